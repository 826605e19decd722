/*
 * Walks through registration, invitation links and the access panel in a real browser, finding
 * controls mostly by their Polish labels and roles. The first test is one long story: the
 * founder's page creates the organization and the invitation, the link read from that page is
 * opened in a separate context, and a change of permissions on the first page is then checked on
 * the second. The others each cover one risk, such as expired links, hidden error lines or number
 * formats. Network trouble is arranged just before the press that is to meet it, so the order of
 * these lines matters.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../support/app';
import { founder, signInAs } from '../support/organization';
import { arrange } from '../support/trouble';

/**
 * The exact match keeps a short name such as "Dalej" from also finding longer names that contain
 * it; a click on several matches fails.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/**
 * The count is awaited first because all() does not wait: on a form still being drawn it would
 * return an empty list, and the loop would tick nothing without complaint. A form with more or
 * fewer than three required boxes fails here.
 */
async function tickRequired(page: Page) {
  const boxes = page.getByRole('checkbox', { name: /Wymagane/ });
  await expect(boxes).toHaveCount(3);
  for (const box of await boxes.all()) await box.check();
}

test('a stranger registers, invites a colleague and narrows what she may see', async ({ page, browser, baseURL }) => {
  // Triples the time limit, since two people go through several forms in one test.
  test.slow();
  const scripts: string[] = [];
  // Listening starts before the first goto, so that the first requests are caught too. Despite the
  // name, the list holds the address of each request of this page, not only scripts, and it serves
  // two checks below. The colleague's page has no such listener.
  page.on('request', (request) => scripts.push(request.url()));
  await page.goto('/rejestracja');
  await press(page, 'Dalej');
  await expect(page.getByRole('alert')).toHaveText('Podaj nazwę organizacji');
  // The number is typed with its hyphens. The name and the town are never typed: both must come
  // from the lookup.
  await page.getByLabel('NIP').fill('526-025-02-74');
  await press(page, 'Pobierz dane z wykazu VAT');
  await expect(page.getByLabel('Nazwa organizacji')).toHaveValue('Akademia Żuraw sp. z o.o.');
  await expectAccessible(page);
  // A double click must move on by one step only. Were the second click taken by the next step,
  // the address fields would already be gone.
  await page.getByRole('button', { name: 'Dalej' }).dblclick();
  await expect(page.getByLabel('Miejscowość')).toHaveValue('Warszawa');
  await press(page, 'Dalej');
  await page.getByLabel('Imię i nazwisko').fill(founder.name);
  // This address is already taken, which comes out only when the whole form is sent.
  await page.getByLabel('E-mail').fill('owner@przyklad.test');
  await page.getByLabel('Hasło', { exact: true }).fill(founder.password);
  await page.getByLabel('Powtórz hasło').fill(founder.password);
  await press(page, 'Dalej');
  await tickRequired(page);
  await press(page, 'Utwórz organizację');
  await expect(page.getByRole('alert')).toContainText('Konto z tym adresem już istnieje');
  // The e-mail field is filled straight after the refusal, so the form must have returned to that
  // step by itself. The passwords and the ticks are not entered again and have to survive the way
  // back.
  await page.getByLabel('E-mail').fill(founder.email);
  await press(page, 'Dalej');
  await arrange(page, { path: '/public/register', lose: true });
  await press(page, 'Utwórz organizację');
  await expect(page.getByRole('alert')).toContainText('Brak połączenia');
  // The same registration is sent once more after its answer was lost. It must end in success, not
  // in the message about an existing account.
  await press(page, 'Utwórz organizację');
  await expect(page.getByRole('heading', { name: 'Organizacja utworzona' })).toBeFocused();
  // Whoever only registers must not download the panel. This has to be checked before the sign-in,
  // because the panel is opened right after it.
  expect(scripts.filter((url) => /\/Panel[-.]/.test(url))).toEqual([]);

  await signInAs(page, founder);
  await page.goto('/panel/dostepy');
  await expect(page.getByRole('article')).toHaveCount(1);
  await press(page, 'Zaproś osobę');
  const colleague = { email: 'ola@zuraw.test', password: 'dlugie-haslo-oli' };
  await page.getByLabel('E-mail osoby zapraszanej').fill(colleague.email);
  await page.getByLabel('Rola', { exact: true }).selectOption('Recepcja');
  // Two quick clicks must create one invitation; the recorded requests are counted below.
  await page.getByRole('button', { name: 'Utwórz zaproszenie' }).dblclick();
  const link = await page.getByLabel('Prywatny link zaproszenia').inputValue();
  await expectAccessible(page);
  expect(scripts.filter((url) => url.endsWith('/members/invite'))).toHaveLength(1);

  // A separate context has its own cookies, so the colleague arrives as a stranger while the
  // founder stays signed in on the first page.
  const hers = await browser.newContext({ baseURL });
  const her = await hers.newPage();
  await her.goto(link);
  await her.getByLabel('Imię i nazwisko').fill('Ola Nowak');
  await her.getByLabel('Hasło dla nowego konta').fill(colleague.password);
  await expect(her.getByRole('button', { name: 'Przyjmij zaproszenie' })).toBeDisabled();
  await tickRequired(her);
  await arrange(her, { path: '/public/invite/accept', lose: true });
  await press(her, 'Przyjmij zaproszenie');
  await expect(her.getByRole('alert')).toBeVisible();
  await press(her, 'Przyjmij zaproszenie');
  // After a lost answer the page cannot tell whether the account exists, so it sends her to the
  // sign-in. That the sign-in below works with her chosen password shows that it does.
  await expect(her.getByText('Spróbuj się zalogować hasłem')).toBeVisible();
  await expect(her.getByRole('link', { name: 'Zaloguj się' })).toBeFocused();
  await expectAccessible(her);
  await signInAs(her, colleague);
  // Payments are open to her at first. Without this step the refusal at the end would prove
  // nothing about the change.
  await her.goto('/panel/platnosci');
  await expect(her.getByRole('heading', { name: 'Płatności', level: 1 })).toBeVisible();

  await page.goto('/panel/uprawnienia');
  await page.getByRole('button', { name: /Skonfiguruj/ }).click();
  await page.getByLabel('Odczyt · Płatności i finanse').uncheck();
  await press(page, 'Zapisz uprawnienia');
  await expect(page.getByText('Uprawnienia zapisano.')).toBeVisible();
  // A reload is enough: the narrowed permissions must reach a session that was opened before the
  // change, without a new sign-in.
  await her.reload();
  await expect(her.getByText('Ta sekcja nie jest dostępna dla Twojej roli')).toBeVisible();
  await hers.close();
});

test('an expired invitation is not told as accepted after a press without a network or an answer', async ({
  context,
  page,
}) => {
  await page.goto('/zaproszenie#token=wygasly');
  await page.getByLabel('Imię i nazwisko').fill('Ola Nowak');
  await page.getByLabel('Hasło dla nowego konta').fill('dlugie-haslo-oli');
  await tickRequired(page);
  // Offline, the request never leaves the browser, so the next answer may still plainly say that
  // the invitation has expired. After a lost answer that is no longer certain, hence the different
  // texts expected below.
  await context.setOffline(true);
  await press(page, 'Przyjmij zaproszenie');
  await expect(page.getByRole('alert')).toContainText('Brak połączenia');
  await context.setOffline(false);
  await press(page, 'Przyjmij zaproszenie');
  await expect(page.getByRole('alert')).toContainText('wygasło');
  await arrange(page, { path: '/public/invite/accept', lose: true });
  await press(page, 'Przyjmij zaproszenie');
  await expect(page.getByRole('alert')).not.toContainText('wygasło');
  await press(page, 'Przyjmij zaproszenie');
  await expect(page.getByText('poproś o nowe zaproszenie')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Zaloguj się' })).toBeFocused();
});

test('whoever has forgotten the password of an account sets another one beside the invitation', async ({ page }) => {
  await page.goto('/zaproszenie#token=drugi-klub');
  await page.getByLabel('Imię i nazwisko').fill('Jan Nowak');
  await page.getByLabel('Hasło dla nowego konta').fill('dlugie-haslo-jana');
  await tickRequired(page);
  await arrange(page, { path: '/public/invite/accept', status: 409, code: 'EXISTING_IDENTITY' });
  await press(page, 'Przyjmij zaproszenie');
  // The wait starts before the click and is awaited after it, otherwise a quickly opened window
  // could be missed. The form stays in the first tab and keeps what was typed.
  const opened = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Nie pamiętasz hasła?' }).click();
  await expect((await opened).getByRole('heading', { name: 'Odzyskaj dostęp.' })).toBeVisible();
  await expect(page.getByLabel('Imię i nazwisko')).toHaveValue('Jan Nowak');
});

test('on a small phone every refusal of the registration is in sight', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 664 });
  await page.goto('/rejestracja');
  const refusal = page.getByRole('alert');
  // Being in the viewport is not enough, as a fixed bar may still cover the line. So the element
  // at the line's centre is looked up too: it has to be the line itself or something inside it.
  const expectInSight = async (text: string) => {
    await expect(refusal).toHaveText(text);
    await expect(refusal).toBeInViewport({ ratio: 1 });
    const isOnTop = await refusal.evaluate((line) => {
      const { left, right, top, bottom } = line.getBoundingClientRect();
      return line.contains(document.elementFromPoint((left + right) / 2, (top + bottom) / 2));
    });
    expect(isOnTop).toBe(true);
  };
  // Sent from the first field, as the phone's keyboard does it: the line stands far below.
  for (let attempt = 0; attempt < 2; attempt++) {
    // Scrolls back up before each attempt. The second time the same text already stands there, and
    // it must be brought into sight again all the same.
    await page.evaluate(() => scrollTo(0, 0));
    await page.getByLabel('Nazwa organizacji').press('Enter');
    await expectInSight('Podaj nazwę organizacji');
  }

  await page.getByLabel('Nazwa organizacji').fill(founder.name);
  await press(page, 'Dalej');
  // The second press leaves the address step with nothing typed into it.
  await press(page, 'Dalej');
  await page.getByLabel('Imię i nazwisko').fill(founder.name);
  await page.getByLabel('E-mail').fill(founder.email);
  await page.getByLabel('Hasło', { exact: true }).fill(founder.password);
  await page.getByLabel('Powtórz hasło').fill(founder.password);
  await press(page, 'Dalej');
  await tickRequired(page);
  const message = 'Taki numer ma już inna organizacja.';
  // The server refuses a field of the first step while the last one is on screen, so the form has
  // to go back and show the message there.
  await arrange(page, { path: '/public/register', status: 422, message, fields: { tax_no: message } });
  await press(page, 'Utwórz organizację');
  await expect(page.getByLabel('Nazwa organizacji')).toBeVisible();
  await expectInSight(message);
});

test('numbers are registered as people write them', async ({ page }) => {
  await page.goto('/rejestracja');
  await page.getByLabel('Nazwa organizacji').fill(founder.name);
  // Locators are looked up on use, so the postal code may be named before its step is shown.
  const [regon, code] = [page.getByLabel('REGON'), page.getByLabel('Kod pocztowy')];
  // Typed key by key, as a person does, so that the field handles each character. Of the eleven
  // typed, the nine digits remain: 000000017.
  await regon.pressSequentially('000 000-017');
  await regon.press('Enter');
  // A phone's keyboard leaves a blank behind what it has offered.
  await code.pressSequentially('00-950 ');
  await press(page, 'Dalej');
  await expect(page.getByLabel('Imię i nazwisko')).toBeVisible();
  await press(page, 'Wstecz');
  await expect(code).toHaveValue('00-950');
  await press(page, 'Wstecz');
  await expect(regon).toHaveValue('000000017');
});

test('access is taken away only after a yes', async ({ page, signIn }) => {
  await signIn('admin');
  await page.goto('/panel/dostepy');
  const card = (name: string) => page.getByRole('article').filter({ hasText: name });
  await card('Żaneta Olszańska').getByRole('button').click();
  for (const name of ['Joanna Świątek', 'Łukasz Brzeziński']) await expect(card(name).locator('button')).toHaveCount(0);
  // The handler must stand before the press, because a native question blocks the page until it is
  // answered. It works once, so the second press needs its own.
  page.once('dialog', (question) => {
    expect(question.message()).toContain('Przejrzyj potem jej zajęcia');
    return question.dismiss();
  });
  // Refused, the question changes nothing: the button is still there to be pressed again.
  await press(page, 'Odbierz dostęp');
  page.once('dialog', (question) => question.accept());
  await press(page, 'Odbierz dostęp');
  await expect(page.getByText('Dostęp został odebrany.')).toBeVisible();
  await expect(card('Żaneta Olszańska')).toHaveCount(0);

  // A mother who gets a post here loses sight of her children's classes and bills.
  await card('Agata Wójcicka').getByRole('button').click();
  await page.getByLabel('Rola w organizacji').selectOption('instructor');
  // Nothing is saved here: the warning has to appear as soon as the role is chosen.
  await expect(page.getByText('Ta osoba zobaczy tylko panel kadry.')).toBeVisible();
});
