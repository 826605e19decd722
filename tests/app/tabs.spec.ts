/*
 * Opens two tabs of one browser context, which share cookies and storage, and checks what becomes
 * of a half-filled form in the first when the second changes the organization or the session. A
 * changed organization must drop the form, while a new sign-in by the same person must leave it
 * fit to save.
 */
import { expect, test } from '../support/app';

for (const state of ['awake', 'asleep'] as const) {
  test(`what was typed in a tab that is ${state} does not land in the organization that another one enters`, async ({
    page,
    context,
    signIn,
  }) => {
    await signIn('owner');
    // A browser tells nothing to a tab that it has put to sleep.
    if (state === 'asleep') {
      // Runs before the page's own scripts, so this listener stands first on the window and keeps
      // storage events from those added later.
      await page.addInitScript(() => addEventListener('storage', (event) => event.stopImmediatePropagation(), true));
    }
    await page.goto('/panel/placowki');
    await page.getByRole('button', { name: 'Dodaj placówkę' }).click();
    const form = page.getByRole('dialog', { name: 'Dodaj — Twoje placówki' });
    for (const label of ['Nazwa placówki', 'Adres', 'Miasto']) await form.getByLabel(label).fill('Lipowa');

    const other = await context.newPage();
    await other.goto('/panel/konto');
    await other.getByLabel('Organizacja').selectOption('Latawiec Zgierz · Właściciel');
    await expect(other).toHaveURL('/panel');
    await expect(other.getByRole('link', { name: 'Latawiec Zgierz' })).toBeVisible();
    // The notice is for the other tab; the one that made the choice must not show it to itself.
    await expect(other.getByText('W innej karcie')).toBeHidden();

    // The tab that heard nothing finds out on saving. The awake one has to react without any
    // click.
    if (state === 'asleep') await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
    await expect(page.getByText('W innej karcie wybrano organizację Latawiec Zgierz.')).toBeVisible();
    await expect(page).toHaveURL('/panel');
    await expect(page.getByRole('link', { name: 'Latawiec Zgierz' })).toBeVisible();
    // Asks the server itself, since a record saved to the wrong organization might not show on the
    // page.
    const { branches } = await (await page.request.get('/api/v1/bootstrap')).json();
    expect(branches.filter(({ name }: { name: string }) => name === 'Lipowa')).toEqual([]);
  });
}

test('what was typed stands and is saved after the same person has signed in anew in another tab', async ({
  page,
  context,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/placowki');
  await page.getByRole('button', { name: 'Dodaj placówkę' }).click();
  const form = page.getByRole('dialog', { name: 'Dodaj — Twoje placówki' });
  for (const label of ['Nazwa placówki', 'Adres', 'Miasto']) await form.getByLabel(label).fill('Lipowa');
  // Ends the session for both tabs, as they share the cookie, and the first tab is not told.
  await context.clearCookies({ name: 'orva_session' });

  const other = await context.newPage();
  await other.goto('/panel');
  await expect(other).toHaveURL('/logowanie');
  // A failed try comes before the right one, so that it is seen not to harm the form waiting in
  // the first tab.
  for (const password of ['pomylone-haslo', 'orvano-przyklad']) {
    await other.getByLabel('E-mail lub alias').fill('owner@przyklad.test');
    await other.getByLabel('Hasło', { exact: true }).fill(password);
    await other.getByRole('button', { name: 'Zaloguj się' }).click();
    if (password.startsWith('pomylone')) await expect(other.getByRole('alert')).toBeVisible();
  }
  await expect(other).toHaveURL('/panel');

  // The form was filled under the old session and has to be saved under the new one without being
  // typed again.
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(page.getByRole('article').filter({ hasText: 'Lipowa' })).toBeVisible();
});
