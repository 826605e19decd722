/*
 * Covers what people do with their own data and what an owner does with that of others: accepting
 * documents, withdrawing a consent, leaving an organization and anonymizing a participant. The
 * tests use sample accounts, except the one about leaving, which registers its own organization
 * and prepares a second member through direct calls before it opens the page. Dialogs are at the
 * centre: what they keep when closed, where the focus goes, and where an error appears once they
 * are gone.
 */
import { expect, expectAccessible, test } from '../support/app';
import { founder, registerOrganization, signInAs } from '../support/organization';
import { holdWrites } from '../support/trouble';

/**
 * The fallback applies only when the variable is not set at all; an empty one is kept as it is.
 */
const password = process.env.ORVANO_SAMPLE_PASSWORD ?? 'orvano-przyklad';

test('overdue documents open by themselves; a consent is given and withdrawn', async ({ page }) => {
  await signInAs(page, { email: 'beata.jozwiak@przyklad.test', password });
  await page.goto('/panel');
  const dialog = page.getByRole('dialog');
  const save = dialog.getByRole('button', { name: 'Zapisz akceptację' });
  // Nothing is clicked before this, so the dialog has to open without help.
  await dialog.getByRole('checkbox').first().check();
  await expect(save).toBeDisabled();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Przeczytaj i zaakceptuj' }).click();
  // Only the last box is ticked after reopening. The click below waits until the button is
  // enabled, and the first box is not ticked a second time.
  await dialog.getByRole('checkbox').last().check();
  await save.click();
  await expect(page.getByRole('button', { name: 'Przeczytaj i zaakceptuj' })).toHaveCount(0);

  await page.goto('/panel/konto');
  const card = page.getByRole('region', { name: 'Dokumenty i zgody' });
  await card.getByRole('button', { name: 'Przeczytaj i wyraź zgodę' }).click();
  await expect(dialog.getByRole('checkbox')).toHaveCount(2);
  await page.keyboard.press('Escape');
  // Enter goes to whatever has the focus, so the next step works only if closing the dialog gave
  // the focus back to this button.
  await expect(card.getByRole('button', { name: 'Przeczytaj i wyraź zgodę' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(dialog).toBeVisible();
  for (const box of await dialog.getByRole('checkbox').all()) await box.check();
  await dialog.getByRole('button', { name: 'Wyrażam zgodę' }).click();
  await card.getByRole('button', { name: 'Wycofaj' }).click();
  await expect(card.getByText(/^wycofano/)).toBeVisible();
});

test('a sole owner hands the organization over, plans to leave and thinks again', async ({ page }) => {
  const post = await registerOrganization(page);
  // The second member joins before the account page is opened, so that there is somebody to hand
  // the organization to.
  const { url } = await post<{ url: string }>('/members/invite', { email: 'admin@przyklad.test', role: 'admin' });
  const consents = { terms: true, privacy: true, age_adult: true };
  // The token is the last part of the link: one that ends in "token=abc" gives "abc". The invited
  // person has an account already and therefore sends its existing password.
  await post('/public/invite/accept', { token: url.split('token=')[1], existing_password: password, ...consents });
  await page.goto('/panel/konto');
  const card = page.getByRole('region', { name: 'Usuń konto' });
  // A sole owner cannot leave. The same button is pressed further down, after the handover, and
  // has to be enabled by then.
  await expect(card.getByRole('button', { name: 'Usuń konto…' })).toBeDisabled();
  await expectAccessible(page);
  await card.getByLabel('Aktualne hasło').fill(founder.password);
  await card.getByLabel('Kod 2FA').fill(founder.otp);
  await card.getByRole('button', { name: 'Przekaż własność' }).click();
  await expect(card.getByText('Akademia Żuraw (Administrator)')).toBeVisible();
  await expect(card.getByRole('button', { name: 'Odśwież panel' })).toBeVisible();

  await card.getByRole('button', { name: 'Usuń konto…' }).click();
  const dialog = page.getByRole('dialog');
  // The dialog asks for the password and the code again, although both were just given for the
  // handover.
  await dialog.getByLabel('Aktualne hasło').fill(founder.password);
  await dialog.getByLabel('Kod 2FA').fill(founder.otp);
  await dialog.getByRole('checkbox').check();
  await dialog.getByRole('button', { name: 'Zaplanuj usunięcie konta' }).click();
  await page.getByRole('button', { name: 'Anuluj usunięcie konta' }).click();
  await expect(card.getByText('Usunięcie konta zostało anulowane.')).toBeVisible();
});

test('a mistyped password is told also after the dialog was left; the right one anonymizes', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/ochrona-danych');
  const open = page.getByRole('button', { name: /^Anonimizuj:/ }).first();
  const dialog = page.getByRole('dialog');
  const send = dialog.getByRole('button', { name: 'Anonimizuj dane' });
  // Leaves the dialog open after sending, so that the caller decides whether to stay for the
  // answer or to walk away.
  const mistype = async () => {
    await open.click();
    await dialog.getByLabel('Twoje hasło').fill('pomyłka');
    await dialog.getByRole('checkbox').check();
    await send.click();
  };
  // Held back before the first try, the answer arrives only once the dialog is closed. The error
  // must then appear on the page and name the action it belongs to.
  const release = await holdWrites(page, '/privacy/participants/*/anonymize');
  await mistype();
  await dialog.getByRole('button', { name: 'Wróć' }).click();
  release();
  await expect(page.getByText(/Anonimizuj dane: Aktualne hasło jest nieprawidłowe\./)).toBeVisible();

  await mistype();
  await expect(dialog.getByRole('alert')).toHaveText('Aktualne hasło jest nieprawidłowe.');
  await expectAccessible(page);
  // Only the password is corrected: the tick has to survive the refusal.
  await dialog.getByLabel('Twoje hasło').fill(password);
  await send.click();
  await expect(page.getByText('Zanonimizowani: 1')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await page.getByLabel('Szukaj uczestnika').fill('zanonim');
  // A list of one pattern demands exactly one item, so a second match of the search would fail
  // too.
  await expect(page.getByRole('list', { name: 'Uczestnicy' }).getByRole('listitem')).toHaveText([
    /Uczestnik zanonimizowany/,
  ]);
});
