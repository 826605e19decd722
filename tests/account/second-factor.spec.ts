/*
 * Walks through signing in with a second factor in a real browser: the password form, the
 * authenticator code, recovery codes and the forced set-up. enterPassword handles the password
 * step, and the account name passed to it decides what follows: mfa@ is asked for a code, enrol@
 * has to set the factor up first. One shared password serves both accounts and is typed again
 * where the panel wants it confirmed. Routes answer for the server where a test needs a lost
 * connection or an expired set-up.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../support/app';

const password = 'orvano-przyklad';

/**
 * Returns right after the click without waiting for an outcome, so the caller must await whatever
 * it expects next.
 */
async function enterPassword(page: Page, name: string) {
  await page.getByLabel('E-mail lub alias').fill(name);
  await page.getByLabel('Hasło', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
}

test('signing in asks for the second factor', async ({ page }) => {
  await page.goto('/logowanie');
  await enterPassword(page, 'mfa@przyklad.test');
  // As it is pasted from the application.
  await expect(page.getByLabel('Kod uwierzytelniający')).toBeFocused();
  // insertText sends the text to whichever element has focus, as one input without key presses,
  // which is why focus is checked first. The eight characters hold six digits: a field cut off at
  // six before dropping spaces would keep " 123 4", four digits.
  await page.keyboard.insertText(' 123 456');
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await expect(page).toHaveURL('/panel');
  await expect(page.getByRole('button', { name: /Bożena Kłos/ })).toBeVisible();

  await page.goto('/panel/konto');
  await page.getByRole('button', { name: 'Usuń konto' }).click();
  await page.getByLabel('Kod 2FA lub kod odzyskiwania').focus();
  await page.keyboard.insertText(' abcdef-012345');
  // The leading space is gone but the hyphen stays. Nothing is submitted, so the account is not
  // deleted.
  await expect(page.getByLabel('Kod 2FA lub kod odzyskiwania')).toHaveValue('abcdef-012345');
});

test('a recovery code opens the panel once', async ({ page }) => {
  const enterCode = async (written: string) => {
    await page.getByRole('button', { name: 'Użyj kodu odzyskiwania' }).click();
    await page.getByLabel('Kod odzyskiwania 2FA').pressSequentially(written);
    await page.keyboard.press('Enter');
  };
  await page.goto('/panel/konto');
  await enterPassword(page, 'mfa@przyklad.test');
  await enterCode('ABCDEF 012345');
  await expect(page).toHaveURL('/panel');

  await page.goto('/panel/konto');
  await expect(page.getByText('2FA włączone · 0 kodów dostępnych')).toBeVisible();
  await page.getByRole('button', { name: 'Wyloguj się' }).click();
  await enterPassword(page, 'mfa@przyklad.test');
  // The same code as before in another spelling: lower case with a hyphen instead of upper case
  // with a space. Both must count as one code, or the second use would not be refused as spent.
  await enterCode('abcdef-012345');
  await expect(page.getByRole('alert')).toContainText('Kod jest nieprawidłowy lub został już użyty.');
});

test('whoever must have a second factor sets it up before the panel opens', async ({ page }) => {
  await page.goto('/logowanie');
  await enterPassword(page, 'enrol@przyklad.test');
  await expect(page.getByRole('heading', { name: 'Zabezpiecz konto administratora' })).toBeVisible();
  await page.goto('/panel/uczestnicy');
  await expect(page.getByText('2FA wymaga konfiguracji')).toBeVisible();
  // toBeHidden also passes while nothing is drawn yet, so it follows a check for text that must be
  // there.
  await expect(page.getByText('Twoje aktywne sesje')).toBeHidden();
  await expectAccessible(page);

  await page.getByLabel('Aktualne hasło').fill(password);
  await page.getByRole('button', { name: 'Rozpocznij konfigurację' }).click();
  const code = page.getByLabel('Kod z aplikacji uwierzytelniającej');
  await code.fill('000000');
  await page.getByRole('button', { name: 'Potwierdź drugi składnik' }).click();
  await expect(page.getByRole('alert')).toContainText('Kod uwierzytelniający jest nieprawidłowy.');
  // The same field takes the right code after a wrong one, so a refusal must not end the set-up.
  await code.fill('123456');
  await page.getByRole('button', { name: 'Potwierdź drugi składnik' }).click();

  // A locator looks the page up afresh at each use, so the later count after the failure checks
  // what is on the screen then.
  const codes = page.getByText(/^[0-9a-f]{6}-[0-9a-f]{6}$/);
  await expect(codes).toHaveCount(10);
  await expectAccessible(page);
  const continueButton = page.getByRole('button', { name: 'Zachowałem kody — kontynuuj' });

  // Without a connection the codes stay in sight: nobody can ask for them again here.
  await page.route('**/api/v1/me', (route) => route.abort());
  await continueButton.click();
  await expect(page.getByRole('alert')).toContainText('Nie udało się sprawdzić sesji.');
  await expect(codes).toHaveCount(10);
  // Must come before the second press, which would otherwise fail like the first.
  await page.unroute('**/api/v1/me');

  // The flag goes to sessionStorage because that outlives a page load in the same tab, while a
  // variable on window would not.
  await page.evaluate(() => window.addEventListener('orva-toast', () => sessionStorage.setItem('told', 'yes')));
  await continueButton.click();
  await expect(page.getByRole('button', { name: /Szymon Łapiński/ })).toBeVisible();
  // No failure follows her into the panel.
  expect(await page.evaluate(() => sessionStorage.getItem('told'))).toBeNull();
});

test('a set-up that has expired can be started again', async ({ page }) => {
  // Installed before the page opens, so that its timers run on the fake clock from the start.
  await page.clock.install();
  await page.goto('/logowanie');
  await enterPassword(page, 'enrol@przyklad.test');
  await page.getByLabel('Aktualne hasło').fill(password);
  await page.getByRole('button', { name: 'Rozpocznij konfigurację' }).click();
  await page.getByLabel('Kod z aplikacji uwierzytelniającej').fill('123456');
  await page.clock.fastForward('10:01');
  // The fake clock moves time in the browser alone. The server's answer to a late code therefore
  // has to be supplied here.
  const answer = { status: 410, json: { code: 'MFA_SETUP_EXPIRED', message: 'Konfiguracja wygasła.' } };
  await page.route('**/api/v1/auth/mfa/confirm', (route) => route.fulfill(answer));
  await page.getByRole('button', { name: 'Potwierdź drugi składnik' }).click();
  await expect(page.getByRole('alert')).toContainText('Konfiguracja wygasła.');
  await expect(page.getByRole('button', { name: 'Rozpocznij konfigurację' })).toBeEnabled();
});

test('new recovery codes need the password and a code', async ({ page }) => {
  await page.goto('/logowanie');
  await enterPassword(page, 'mfa@przyklad.test');
  await page.getByLabel('Kod uwierzytelniający').fill('123456');
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await expect(page).toHaveURL('/panel');
  await page.goto('/panel/konto');

  const card = page.getByRole('region', { name: 'Bezpieczeństwo konta' });
  const rotate = card.getByRole('button', { name: 'Wymień kody odzyskiwania' });
  await card.getByLabel('Aktualne hasło').fill('nie to hasło');
  await expect(rotate).toBeDisabled();
  await card.getByLabel('Bieżący kod 2FA').fill('123456');
  await rotate.click();
  await expect(card.getByRole('alert')).toContainText('Aktualne hasło jest nieprawidłowe.');
  // A refused password leaves the code in place, so one field needs correcting, not two.
  await expect(card.getByLabel('Bieżący kod 2FA')).toHaveValue('123456');

  await card.getByLabel('Aktualne hasło').fill(password);
  await rotate.click();
  await expect(card.getByText(/^[0-9a-f]{6}-[0-9a-f]{6}$/)).toHaveCount(10);
  await card.getByRole('button', { name: 'Zachowałem kody — kontynuuj' }).click();
  await expect(card.getByText('2FA włączone · 10 kodów dostępnych')).toBeVisible();
  await expect(card.getByLabel('Aktualne hasło')).toHaveValue('');
  await expect(page.getByText('Wymieniono kody odzyskiwania')).toBeVisible();
});
