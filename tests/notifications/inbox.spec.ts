/*
 * Checks the notification inbox, in the dialog behind the bell and on its own page: reading
 * entries, marking them, searching, paging and following an entry to its target. Most tests use
 * the seeded notifications of a role and change the page's requests by routes, to shorten a page,
 * cut off loading or forge an answer. The unread state shown has to agree with what the person has
 * really been able to see.
 */
import { expect, expectAccessible, screens, test } from '../support/app';

test('the bell opens the inbox, and an entry leads to its place', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('owner');
  await page.goto('/panel/placowki?tab=dostawy');
  const count = page.locator('.topbar .ov-count');
  // `parseInt` stops at the first character that is no digit, so "5 nowych" gives 5 and further
  // text in the counter does no harm.
  const before = Number.parseInt((await count.textContent()) ?? '', 10);
  await page.getByRole('button', { name: /^Powiadomienia/ }).click();
  const dialog = page.getByRole('dialog', { name: 'Centrum powiadomień' });
  const entry = dialog.getByRole('button', { name: /Nowy zapis/ });
  await expect(entry).toContainText('nieprzeczytane');
  await expect(dialog.getByRole('tab')).toHaveCount(2);
  await expectAccessible(page);

  await entry.click();
  await expect(page).toHaveURL('/panel/grupy');
  await expect(dialog).toBeHidden();
  // Opening one unread entry lowers the counter by exactly one.
  await expect(count).toContainText(String(before - 1));
});

test('marking by keyboard keeps the focus; a search keeps everything from being marked', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/powiadomienia');
  const row = page.getByRole('listitem').filter({ hasText: 'Zwolniło się miejsce' });
  await row.getByRole('button', { name: 'Oznacz jako przeczytane' }).press('Enter');
  // The button changes its name once the entry is read. Focus has to be on the renamed button, or
  // a keyboard user would have to start again from the top.
  await expect(row.getByRole('button', { name: 'Oznacz jako nieprzeczytane' })).toBeFocused();

  const markAll = page.getByRole('button', { name: 'Przeczytaj wszystkie' });
  const search = page.getByRole('searchbox', { name: 'Szukaj w powiadomieniach' });
  await search.fill('nowa należność');
  await expect(markAll).toHaveAttribute('title', /Wyczyść wyszukiwanie/);
  await expect(markAll).toBeDisabled();
  // Spaces alone do not count as a search, so marking everything becomes possible again.
  await search.fill('  ');
  await page.getByLabel('Filtr powiadomień').selectOption('Nieprzeczytane');
  await markAll.click();
  await expect(page.getByText('Nie masz nieprzeczytanych powiadomień.')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Powiadomienia/ }).locator('.ov-count')).toBeHidden();
});

test('what arrives after the list was loaded stays unread when all is marked', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  await page.goto('/panel/powiadomienia');
  const markAll = page.getByRole('button', { name: 'Przeczytaj wszystkie' });
  // The button is enabled only with the list loaded. Cutting off the inbox before that would leave
  // nothing to mark.
  await expect(markAll).toBeEnabled();
  // From here on the page cannot fetch the list again, so it does not learn of the message sent
  // next.
  await page.route('**/notifications/inbox?*', (route) => route.abort());

  const { id: recipient_id } = await (await page.request.get('/api/v1/me')).json();
  const { request } = await secondPerson('instructor');
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const data = { recipient_id, subject: 'Zgubiona piłka', body: 'Czeka w recepcji.' };
  const answer = request.post('/api/v1/message-center/send', { data, headers: { 'X-CSRF-Token': csrf } });
  await expect(await answer).toBeOK();
  await markAll.click();
  // Enabled again, the button shows that marking has ended; only then may the routes be lifted.
  await expect(markAll).toBeEnabled();

  await page.unrouteAll();
  await page.getByRole('button', { name: 'Odśwież powiadomienia' }).click();
  const unread = page.getByRole('button', { name: 'Oznacz jako przeczytane' });
  // Exactly one entry is still unread, the one that came after loading. Marking covered the list
  // as the person saw it and not everything on the server.
  await expect(page.getByRole('listitem').filter({ has: unread })).toHaveText([/Zgubiona piłka/]);
});

test('older pages follow the first', async ({ page, signIn }) => {
  await signIn('owner');
  // Shrinks the page from 30 entries to 4, so the seeded notifications are enough for a second
  // page.
  await page.route('**/notifications/inbox?*', (route) =>
    route.continue({ url: route.request().url().replace('limit=30', 'limit=4') }),
  );
  await page.goto('/panel/powiadomienia');
  await expect(page.getByRole('button', { name: /Nowy zapis/ })).toBeVisible();
  await expect(page.getByText('Kopia danych')).toBeHidden();
  // `all()` does not wait, so it has to follow the check that the first entries are there.
  const { length: shown } = await page.locator('.nc-open').all();
  await page.getByRole('button', { name: 'Pokaż starsze powiadomienia' }).click();
  await expect(page.getByText('Kopia danych')).toBeVisible();
  // Indexes start at 0, so with 4 entries shown before, `nth(4)` is the fifth: the first of those
  // just loaded gets the focus.
  await expect(page.locator('.nc-open').nth(shown)).toBeFocused();
  await expect(page.getByRole('button', { name: /Nowy zapis/ })).toBeVisible();
});

test('a target is followed unless it is gone or outside the panel', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/powiadomienia');
  const notice = page.getByRole('status').filter({ hasText: 'Ta informacja nie jest już dostępna.' });
  await page.getByRole('button', { name: /Kopia danych/ }).click();
  await notice.getByRole('button', { name: 'Zamknij informację' }).click();
  await expect(notice).toBeHidden();

  // The path starts inside the panel, but ".." leads out of it, to "/logowanie". A check of the
  // beginning alone would let it through.
  await page.route('**/notifications/*/open', (route) =>
    route.fulfill({ json: { available: true, path: '/panel/../logowanie' } }),
  );
  await page.getByRole('button', { name: /Nowy zapis/ }).click();
  await expect(notice).toBeVisible();
  await expect(page).toHaveURL('/panel/powiadomienia');

  const path = '/panel/wiadomosci?od=Jan%20Kos';
  // A route added later is asked first, so this answer replaces the forged one above without
  // removing it.
  await page.route('**/notifications/*/open', (route) => route.fulfill({ json: { available: true, path } }));
  await page.getByRole('button', { name: /Nowy zapis/ }).click();
  // The query has to arrive unchanged, with its "%20" neither decoded nor encoded a second time.
  await expect(page).toHaveURL(path);
});

test('a failed load does not claim that the inbox is empty', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.route('**/notifications/inbox?*', (route) =>
    route.fulfill({ status: 400, json: { message: 'Przerwa.' } }),
  );
  await page.goto('/panel/powiadomienia');
  await expect(page.getByRole('alert')).toContainText('Przerwa.');
  // An empty list after a failure means that nothing is known, so the text for an empty inbox must
  // not appear beside the error.
  await expect(page.getByText('pojawią się tutaj')).toBeHidden();
  await page.unrouteAll();
  // With the route lifted, trying again has to load the entries and also clear the error.
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByRole('button', { name: /Zgłoszona nieobecność/ })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});
