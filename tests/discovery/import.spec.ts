/*
 * Tests importing participants from a CSV file or typed text: check, confirm, then undo. One test
 * follows rows and participants through a full round with refusals, another loses the answer of a
 * commit, and the last edits the text while a check is under way. An undo belongs to the import
 * that created people, so the order of commits within each test matters.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../support/app';

const csvField = (page: Page) => page.getByLabel('Treść do importu');
const button = (page: Page, name: string) => page.getByRole('button', { name });

test('a spreadsheet is checked, imported and undone, also after a repeat that created nobody', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/import');
  const status = page.getByRole('main').getByRole('status');
  // Counts on the server, so that the outcome does not rest on what the screen claims.
  const imported = async () => {
    const { participants } = await (await page.request.get('/api/v1/bootstrap')).json();
    return participants.filter(({ name }: { name: string }) => name.startsWith('Michał Żuk')).length;
  };
  await expect(button(page, 'Sprawdź przed importem')).toBeDisabled();

  // "Michał Żuk" in windows-1250.
  const rows = Array.from({ length: 12 }, (_, place) => `Micha\xb3 \xafuk ${place};2017-05-12`);
  // Latin1 writes each character as one byte, which keeps the codes of the two Polish letters.
  // With the header as row 1, the good rows are 2 to 13 and the forty with a dotted date are 14 to
  // 53. Ten of the twelve good ones are previewed; 25 further errors beyond those listed means
  // that fifteen are shown.
  const buffer = Buffer.from(
    ['name;birth_date', ...rows, ...Array(40).fill('Ewa Lis;12.05.2017')].join('\r\n'),
    'latin1',
  );
  await page.getByLabel('Plik CSV').setInputFiles({ name: 'dzieci.csv', mimeType: 'text/csv', buffer });
  await button(page, 'Sprawdź przed importem').click();
  await expect(page.getByText('Poprawne: 12')).toBeVisible();
  await expect(page.getByRole('listitem').filter({ hasText: 'Michał Żuk' })).toHaveCount(10);
  await expect(page.getByText('Wiersz 14: Podaj datę urodzenia')).toBeVisible();
  await expect(page.getByText('i 25 więcej')).toBeVisible();
  // Bad rows block the import until the user agrees to skip them.
  await expect(button(page, 'Potwierdź import')).toBeDisabled();
  await page.getByLabel('Pomiń niepoprawne wiersze').check();
  await button(page, 'Potwierdź import').click();
  await expect(status).toHaveText('Utworzono uczestników: 12');
  await expect(page.getByText('Cofniesz go tylko, dopóki nie opuścisz tego ekranu.')).toBeInViewport();
  await expectAccessible(page);
  // The same list again creates nobody, but the undo must still belong to the first import: the
  // count falls from 12 to 0 at the end.
  await button(page, 'Potwierdź import').click();
  await expect(status).toHaveText('Utworzono uczestników: 0');
  expect(await imported()).toBe(12);

  // One failed undo must leave the button in place for another try.
  await page.route('**/rollback', (route) => route.fulfill({ status: 503, json: { message: 'Przerwa.' } }), {
    times: 1,
  });
  await button(page, 'Cofnij ostatni import').click();
  await expect(status).toContainText('Przerwa.');
  await button(page, 'Cofnij ostatni import').click();
  await expect(status).toHaveText('Import cofnięty. Historia pozostaje zachowana.');
  await expect(button(page, 'Cofnij ostatni import')).toBeHidden();
  expect(await imported()).toBe(0);

  // The success of the undone import does not come back when a later refusal's text is edited.
  await page.request.post('/api/v1/sample/arrange', {
    data: { path: '/import/commit', method: 'POST', status: 403, message: 'Nie teraz.' },
  });
  await button(page, 'Potwierdź import').click();
  await expect(status).toHaveText('Nie teraz.');
  // Editing withdraws the checked list and its button, while the last message stays until the next
  // check.
  await csvField(page).fill('imie;data');
  await expect(button(page, 'Potwierdź import')).toBeHidden();
  await expect(status).toHaveText('Nie teraz.');
  await button(page, 'Sprawdź przed importem').click();
  await expect(status).toContainText('Pierwszy wiersz musi zawierać');
});

test('after a lost answer neither the repeat, which creates nobody, nor an earlier list is offered for undoing', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/import');
  const status = page.getByRole('main').getByRole('status');
  await csvField(page).fill('name;birth_date\nJan Lis;2016-01-02');
  await button(page, 'Sprawdź przed importem').click();
  await button(page, 'Potwierdź import').click();
  await expect(button(page, 'Cofnij ostatni import')).toBeVisible();
  // A second list after a successful one, so an undo for Jan is on offer when the answer for Ewa
  // is lost. Left there, it would take back the wrong import.
  await csvField(page).fill('name;birth_date\nEwa Lis;2018-01-02');
  await button(page, 'Sprawdź przed importem').click();
  await page.request.post('/api/v1/sample/arrange', { data: { path: '/import/commit', method: 'POST', lose: true } });
  await button(page, 'Potwierdź import').click();
  await expect(status).toContainText('Zmiana mogła zostać zapisana.');
  await expect(button(page, 'Cofnij ostatni import')).toBeHidden();
  await button(page, 'Potwierdź import').click();
  // The lost commit had gone through, so the repeat finds Ewa present and creates nobody.
  await expect(status).toContainText('Osoby z tego pliku są już na liście.');
  await expect(button(page, 'Potwierdź import')).toBeEnabled();
  await expect(button(page, 'Cofnij ostatni import')).toBeHidden();
});

test('a check that is answered after the text was edited is dropped', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/panel/import');
  await page.route(
    '**/import/preview',
    async (route) => {
      // The edit happens while the check is held in the route, so its answer describes a text that
      // is gone.
      await csvField(page).fill('name;birth_date\nEwa Lis;2018-01-02');
      await route.continue();
    },
    { times: 1 },
  );
  await csvField(page).fill('name;birth_date\nJan Lis;2017-05-12');
  // Waits from before the click, so the end of the held request cannot slip by.
  const late = page.waitForEvent('requestfinished', (request) => request.url().endsWith('/import/preview'));
  await button(page, 'Sprawdź przed importem').click();
  await late;
  await expect(button(page, 'Sprawdź przed importem')).toBeEnabled();
  await expect(button(page, 'Potwierdź import')).toBeHidden();
  await button(page, 'Sprawdź przed importem').click();
  // The locator has to match a single item, so a leftover Jan would fail it.
  await expect(page.getByRole('listitem').filter({ hasText: ' Lis' })).toHaveText(/^Ewa Lis/);
});
