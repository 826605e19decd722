/*
 * Covers the time when the panel shows data older than the server's. Loads of the shared data are
 * held, rewritten or cut off, and an event tells the page to ask again. The sign for old data, the
 * text of an empty search, open dialogs and typed text are then compared with what the person
 * should still see. A first load has to succeed before any of this, since there is otherwise
 * nothing to be behind.
 */
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdReads } from '../support/trouble';

test.use({ viewport: screens.phone });

test('whoever looks for a new child whose answer was lost is told that the list is old', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/uczestnicy');
  const sign = page.locator('.behind-sign');
  const form = page.getByRole('dialog', { name: 'Dodaj — Uczestnicy' });
  await expect(page.getByRole('article').first()).toBeVisible();
  // Held after the first articles are there, so the list has data, but the reload that follows the
  // new child cannot finish.
  const release = await holdReads(page, '/bootstrap');
  await arrange(page, { path: '/resources/participants', method: 'POST', lose: true });
  await page.getByRole('button', { name: 'Dodaj uczestnika' }).click();
  await form.getByLabel('Imię i nazwisko').fill('Nina Nowicjuszka');
  await form.getByLabel('Data urodzenia').fill('2017-05-12');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The child may have been saved or not, and the form cannot tell which. It therefore advises a
  // look before another try, and the search below is that look.
  await expect(form.getByRole('alert')).toContainText('Sprawdź to, zanim spróbujesz ponownie.');
  await form.getByRole('button', { name: 'Anuluj' }).click();

  await page.getByLabel('Szukaj w sekcji').fill('Nowicjuszka');
  // No match in an old list does not mean that the child is missing. Until the reload is through,
  // the place of the result must speak of loading and not of an empty result.
  await expect(sign).toHaveText('Wczytujemy najnowsze dane…');
  await expect(page.getByRole('main').getByText('Wczytujemy najnowsze dane…')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Brak wyników dla wybranego filtra' })).toBeHidden();
  await expectAccessible(page);
  release();
  // A count of exactly one shows that the write whose answer was lost did take place, and took
  // place once.
  await expect(page.getByRole('article').filter({ hasText: 'Nina Nowicjuszka' })).toHaveCount(1);
  await expect(sign).toBeEmpty();
});

test('what lies open stays, and follows the data, when a colleague renames its subject', async ({ page, signIn }) => {
  await page.setViewportSize(screens.desktop);
  await signIn('reception');
  // Gives the page a copy of the server's data with each occurrence of the name replaced, then
  // makes it ask again. page.request is not caught by page.route, so a second call starts from the
  // real data, and nothing is changed on the server.
  const rename = async (from: string) => {
    const data = await (await page.request.get('/api/v1/bootstrap')).text();
    await page.route('**/api/v1/bootstrap', (route) => route.fulfill({ body: data.replaceAll(from, 'Nowa nazwa') }));
    await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  };
  const dialog = page.getByRole('dialog');
  await page.goto('/panel/uczestnicy');
  await page.getByLabel('Szukaj w sekcji').fill('Zuzanna Wójcicka');
  await page.getByRole('button', { name: 'Profil i historia: Zuzanna Wójcicka' }).click();
  await dialog.getByRole('tab', { name: 'Zapisy' }).click();
  await dialog.getByRole('button', { name: 'Przenieś' }).first().click();
  const reason = dialog.getByLabel('Powód (opcjonalnie)');
  await reason.fill('Późniejsza godzina');
  await rename('Zuzanna Wójcicka');
  // The filter still holds the old name, so the list behind the dialog loses its match. The dialog
  // was opened from that list and must outlive it, with the typed reason as proof that it was not
  // built anew.
  await expect(page.getByRole('heading', { name: 'Brak wyników dla wybranego filtra' })).toBeAttached();
  await expect(reason).toHaveValue('Późniejsza godzina');
  // Without this the calendar would still be given the data with the replaced name.
  await page.unrouteAll();

  await page.goto('/panel/kalendarz');
  await page.getByRole('tab', { name: 'Miesiąc' }).click();
  await page
    .locator('.cal button', { hasText: /\d\d:\d\d/ })
    .first()
    .click();
  // The heading names whatever class the first entry with a time belongs to. Reading it from the
  // dialog keeps the test free of any particular timetable.
  await rename(await dialog.getByRole('heading').innerText());
  await expect(dialog.getByRole('heading')).toHaveText('Nowa nazwa');
});

test('data that do not come are called old, and nothing moves for it', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/uczestnicy');
  const search = page.getByLabel('Szukaj w sekcji');
  await search.fill('Nikt taki');
  // The position is taken while the data are still fresh. Equal boxes later mean that the sign
  // appeared without pushing the search field or changing its size.
  const before = await search.boundingBox();
  const sign = page.locator('.behind-sign');
  // Cut off after the first load, so there is a screen to keep. With old data and no load to wait
  // for, the empty result is shown again, beside the sign.
  await page.route('**/api/v1/bootstrap', (route) => route.abort());
  await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  await expect(sign).toHaveText('Dane mogą być nieaktualne');
  await expect(page.getByRole('heading', { name: 'Brak wyników dla wybranego filtra' })).toBeVisible();
  expect(await search.boundingBox()).toEqual(before);
  await expectAccessible(page);
  await page.unroute('**/api/v1/bootstrap');
  // The next try by itself may be far off.
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(sign).toBeEmpty();
});
