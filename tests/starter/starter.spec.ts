/*
 * Tests the starter library, from the first import in a new organization to a lesson plan made of
 * an imported template. Each test reaches the library through the panel and works with packs by
 * their visible names. Refusals are arranged and slow answers held before the press they are meant
 * for, and the same button is then pressed again to show that nothing got stuck.
 */
import { expect, expectAccessible, test } from '../support/app';
import { registerOrganization } from '../support/organization';
import { arrange, holdReads } from '../support/trouble';

test('a new organization is led to the library and imports, also after a refusal', async ({ page }) => {
  await registerOrganization(page);
  await page.goto('/panel');
  await page.getByRole('button', { name: 'Otwórz Bibliotekę startową' }).click();
  await expect(page.getByRole('tab', { name: /^Wszystkie/ })).toHaveAttribute('aria-selected', 'true');

  await page.getByRole('button', { name: 'Podgląd pakietu: Wiadomości do rodzin' }).click();
  const pack = page.getByRole('dialog', { name: 'Wiadomości do rodzin' });
  const confirm = page.getByRole('dialog', { name: 'Potwierdź import' });
  await pack.getByLabel('Szukaj w pakiecie').fill('platnosc po');
  // The search is typed without Polish letters and has to leave a single checkbox, as uncheck
  // fails on several. Entries the search hides stay chosen: 9 are imported although none of them
  // is in view, and the unticked one does not count as skipped.
  await pack.getByRole('checkbox').uncheck();
  await expectAccessible(page);
  await arrange(page, { path: '/starter-library/import', method: 'POST', status: 403, message: 'Nie teraz.' });
  // The same two presses are made twice. The first import is refused, and the pack has to stay
  // open with its choice for the second one to succeed.
  for (const outcome of ['Nie teraz.', 'Dodano 9, pominięto 0']) {
    await pack.getByRole('button', { name: 'Importuj zaznaczone' }).click();
    await confirm.getByRole('button', { name: 'Importuj', exact: true }).click();
    await expect(confirm).toBeHidden();
    await expect(page.getByText(outcome).last()).toBeInViewport();
  }
  await expect(pack).toBeHidden();

  const chess = page.getByRole('article', { name: 'Szachy' });
  await chess.getByRole('checkbox').check();
  // The result of the former import goes away with the next choice, so it can't be taken for that
  // of the chess pack.
  await expect(page.getByText('Dodano 9')).toBeHidden();
  await page.getByRole('button', { name: 'Importuj wybrane' }).click();
  await confirm.getByRole('button', { name: 'Importuj', exact: true }).click();
  await expect(page.getByText('Znajdziesz je w: Programy')).toBeInViewport();
  await expect(chess).toContainText('Zaimportowane');
  await expect(chess.getByRole('checkbox')).toHaveCount(0);

  await page.goto('/panel/programy');
  await expect(page.getByText('Szachy: program roczny')).toBeVisible();
});

test('of two quick changes of language the later one wins', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/biblioteka');
  const release = await holdReads(page, '/starter-library?locale=en');
  const english = page.waitForRequest(/locale=en/);
  await page.getByRole('tab', { name: 'Angielski' }).click();
  // The English request must be on its way before Polish is chosen, otherwise there would be no
  // older answer to come in late.
  await english;
  const polish = page.waitForResponse(/locale=pl/);
  await page.getByRole('tab', { name: 'Polski' }).click();
  await polish;
  release();
  // The English answer is read to its end before the page is looked at. If it were still under
  // way, the Polish pack would be there in either case.
  await (await (await english).response())?.finished();
  await page.getByRole('button', { name: 'Podgląd pakietu: Pływanie' }).click();
  await expect(page.getByRole('dialog', { name: 'Pływanie' })).toBeVisible();
  await expect(page.getByText('Swimming')).toHaveCount(0);
});

test('the packs follow the language of the program', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/biblioteka');
  await expect(page.getByRole('article', { name: 'Pływanie' })).toBeVisible();
  await page.getByRole('combobox', { name: 'Język' }).selectOption('en');
  await expect(page.getByRole('article', { name: 'Swimming' })).toBeVisible();
});

test('reception may not import, but makes a lesson plan of an imported template', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/biblioteka');
  await expect(page.getByText('Możesz przeglądać wszystkie treści.')).toBeVisible();
  await page.getByRole('button', { name: 'Podgląd pakietu: Pływanie' }).click();
  const pack = page.getByRole('dialog', { name: 'Pływanie' });
  await pack.getByText('Pływanie: pierwsze kroki').click();
  // Looks at the whole page, so neither the packs nor the entries of the open one may offer a
  // choice.
  await expect(page.getByRole('checkbox')).toHaveCount(0);

  await arrange(page, { path: '/resources/groups', method: 'GET', status: 400, message: 'Chwila przerwy.' });
  const open = pack.getByRole('button', { name: 'Utwórz konspekt dla grupy' });
  await open.click();
  await expect(pack.getByRole('alert')).toHaveText('Chwila przerwy.');
  // The form has its own closing button, and the pack around it stays open. Opening the form again
  // has to ask for the groups anew, since the first attempt brought none.
  await pack.locator('form').getByRole('button', { name: 'Zamknij' }).click();
  await open.click();
  await pack.getByLabel('Grupa').selectOption({ index: 1 });
  await pack.getByRole('button', { name: 'Zapisz' }).click();
  await expect(pack.getByRole('status')).toContainText('Konspekt utworzono');
  await expectAccessible(page);

  await page.goto('/panel/materialy');
  await expect(page.getByText('Pływanie: pierwsze kroki').first()).toBeVisible();
});
