/*
 * Walks through signing in and out in a real browser, from a guest's redirect to an ended session,
 * a lost password and the choice of language. Tests about the form itself go through fillIn, while
 * those that start from a running session use the signIn fixture. Trouble is staged either by
 * holding a real answer back in the browser or by a POST to /api/v1/sample/arrange, which makes
 * one coming call to the named path fail. Dispatching orva-outdated makes the open page read its
 * data again, and that is how it learns that its session is over.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../support/app';
import { holdReads } from '../support/trouble';

async function fillIn(page: Page, name: string, password = 'orvano-przyklad') {
  await page.getByLabel('E-mail lub alias').fill(`${name}@przyklad.test`);
  await page.getByLabel('Hasło', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
}

// Each pair is a role and the text of the navigation entry that is current after signing in. The
// roles share the address /panel, so the entry's text is what tells their homes apart.
for (const [role, home] of [
  ['owner', 'Pulpit'],
  ['admin', 'Pulpit'],
  ['manager', 'Pulpit'],
  ['reception', 'Pulpit'],
  ['instructor', 'Mój dzień'],
  ['parent', 'Start'],
  ['platform', 'Centrum platformy'],
] as const) {
  test(`${role} signs in and finds the own navigation`, async ({ page }) => {
    await page.goto('/panel/kalendarz');
    await expect(page).toHaveURL('/logowanie');
    await fillIn(page, role);
    // The guest asked for /panel/kalendarz but arrives at the home of the panel, not at the page
    // first asked for.
    await expect(page).toHaveURL('/panel');
    const current = page.getByRole('navigation', { name: 'Nawigacja' }).locator('[aria-current=page]');
    await expect(current).toHaveText(home);
  });
}

test('a slow line offers no second sign-in, and no sign-out ends with an expired session', async ({ page }) => {
  await page.goto('/logowanie');
  // The hold starts after the sign-in page has loaded, so it is meant for the read that follows
  // the form. Calling known() lets the answer through.
  const known = await holdReads(page, '/me');
  // The wait is set up before the form is sent, because a request that left earlier would go
  // unnoticed.
  const asked = page.waitForRequest('**/api/v1/me');
  await fillIn(page, 'owner');
  await asked;
  await expect(page.getByRole('button', { name: 'Proszę czekać…' })).toBeDisabled();
  known();
  await expect(page.locator('.account')).toBeVisible();

  // The server has ended the session, and its answer to another call comes first.
  let release = () => {};
  // Hands the promise's resolver out to the test, which thereby decides when the browser hears
  // that signing out has worked.
  const released = new Promise<void>((done) => {
    release = done;
  });
  // route.fetch reaches the server at once and ends the session there, while the page still waits
  // for its answer. That gap is where the 401 of another call can arrive first.
  await page.route('**/api/v1/auth/logout', async (route) => {
    const response = await route.fetch();
    await released;
    await route.fulfill({ response });
  });
  const refused = page.waitForResponse((answer) => answer.status() === 401);
  await page.locator('.account').click();
  await page.getByRole('button', { name: 'Wyloguj' }).click();
  // Sets off the read that the server now refuses, while the sign-out is still pending in the
  // page.
  await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  await refused;
  // The refusal alone must not move the page: it stays until the sign-out has its own answer.
  await expect(page).toHaveURL('/panel');
  release();
  await expect(page).toHaveURL('/logowanie');
  // A hidden check also passes when the text is not there yet, so it comes after the sign-in page
  // is known to be open.
  await expect(page.getByText('Sesja wygasła')).toBeHidden();
});

test('the way back after signing in leads past the form', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('banner').getByRole('link', { name: 'Zaloguj się' }).click();
  await fillIn(page, 'parent');
  await expect(page).toHaveURL('/panel');
  // The visit went from / to /logowanie to /panel. Going back once lands on /, so the form has
  // left no entry of its own in the history.
  await page.goBack();
  await expect(page).toHaveURL('/');
});

test('an expired session leads to the sign-in page, which says why', async ({ page, signIn }) => {
  // A locator is looked up anew at each check, so this one serves both for the notice that appears
  // and for its absence later.
  const reason = page.getByText('Sesja wygasła. Zaloguj się ponownie.');
  await signIn('owner');
  await page.goto('/panel/grupy');
  // Waits for the groups to be drawn, so that the page's own first load does not use up the
  // refusal arranged next.
  await expect(page.getByRole('article').first()).toBeVisible();
  await page.request.post('/api/v1/sample/arrange', {
    data: { path: '/bootstrap', method: 'GET', status: 401, code: 'SESSION_EXPIRED' },
  });
  await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  await expect(page).toHaveURL('/logowanie');
  await expect(reason).toBeVisible();
  await expectAccessible(page);
  await fillIn(page, 'owner');
  await expect(page).toHaveURL('/panel');

  // An ordinary sign-out after an expired session must not bring the old reason back to the form.
  await page.locator('.account').click();
  await page.getByRole('button', { name: 'Wyloguj' }).click();
  await expect(page).toHaveURL('/logowanie');
  await expect(reason).toBeHidden();
});

test('a wrong password says so, keeps what was typed, and the next try works', async ({ page }) => {
  await page.goto('/logowanie');
  await expectAccessible(page);
  await fillIn(page, 'owner', 'pomylone-haslo');
  await expect(page.getByRole('alert')).toBeVisible();
  // Has to be checked before the next fillIn, which would type the address again and cover up a
  // loss.
  await expect(page.getByLabel('E-mail lub alias')).toHaveValue('owner@przyklad.test');
  await fillIn(page, 'owner');
  await expect(page).toHaveURL('/panel');
});

test('a forgotten password: the sent link sets a new one', async ({ page }) => {
  await page.goto('/odzyskaj-haslo');
  await page.getByLabel('E-mail').fill('parent@przyklad.test');
  await page.getByRole('button', { name: 'Kontynuuj' }).click();
  await expect(page.getByText('Jeśli konto istnieje')).toBeVisible();

  // The link may be opened in the page that asked for it, which then only hears of another fragment.
  const mail = await (await page.request.get('/api/v1/sample/mail')).json();
  await page.goto(mail.items[0].link);
  // The exact match matters, since the label of the repeat field contains the same words and would
  // match as well.
  await page.getByLabel('Nowe hasło', { exact: true }).fill('zupelnie-nowe-haslo');
  // A repeat that differs is tried first: it has to be refused and must leave the link usable for
  // the matching try below.
  await page.getByLabel('Powtórz nowe hasło').fill('zupelnie-inne-haslo');
  await page.getByRole('button', { name: 'Kontynuuj' }).click();
  await expect(page.getByRole('alert')).toHaveText('Hasła nie są takie same');
  await page.getByLabel('Powtórz nowe hasło').fill('zupelnie-nowe-haslo');
  await page.getByRole('button', { name: 'Kontynuuj' }).click();
  // The form vanishes together with the button that had the focus, so the message takes the focus
  // over.
  await expect(page.getByText('Możesz się zalogować')).toBeFocused();
  // The link works once: the form that it opened is gone.
  await expect(page.getByRole('button', { name: 'Kontynuuj' })).toBeHidden();
  await page.getByRole('link', { name: 'Przejdź do logowania' }).click();
  await fillIn(page, 'parent', 'zupelnie-nowe-haslo');
  await expect(page).toHaveURL('/panel');
});

test('the whole page speaks English after one choice, and still after a reload', async ({ page }) => {
  await page.goto('/logowanie');
  await page.getByRole('main').getByRole('combobox').selectOption('en');
  await expect(page.getByRole('heading', { name: 'Good to see you.' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  // The public home page still has its Polish link after the choice. Passing through it must not
  // make the sign-in page forget English.
  await page.goto('/');
  await page.getByRole('banner').getByRole('link', { name: 'Zaloguj się' }).click();
  await expect(page.getByRole('heading', { name: 'Good to see you.' })).toBeVisible();
});

test('a session check that fails offers to try again', async ({ page, signIn }) => {
  await signIn('owner');
  // Arranged between signing in and opening the panel, so the failure meets the check that the
  // panel makes on starting.
  await page.request.post('/api/v1/sample/arrange', {
    data: { path: '/me', status: 500, message: 'Trwa przerwa techniczna.' },
  });
  await page.goto('/panel');
  await expect(page.getByRole('alert')).toContainText('Trwa przerwa techniczna.');
  // The arranged failure counts once, so the retry gets a real answer and the navigation appears
  // without a reload.
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByRole('navigation', { name: 'Nawigacja' })).toBeVisible();
});

test('signing out: a failure leaves the person signed in and says why', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/panel');
  const signOut = async () => {
    await page.locator('.account').click();
    await page.getByRole('button', { name: 'Wyloguj' }).click();
  };
  await page.request.post('/api/v1/sample/arrange', {
    data: { path: '/auth/logout', status: 503, message: 'Nie udało się wylogować.' },
  });
  await signOut();
  await expect(page.getByText('Nie udało się wylogować.')).toBeVisible();
  await expect(page).toHaveURL('/panel');
  // The same steps again, now with the arranged 503 used up, so the person can still leave after a
  // failure.
  await signOut();
  await expect(page).toHaveURL('/logowanie');
  // Opening the panel anew shows that the session is over on the server too, and not just that the
  // page has moved to the form.
  await page.goto('/panel');
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
});

test('unknown places lead back', async ({ page }) => {
  await page.goto('/blog/inny-wpis');
  await expect(page.getByRole('heading', { name: 'Ta strona jest poza planem.' })).toBeVisible();
  await expectAccessible(page);
});
