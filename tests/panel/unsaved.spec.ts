/*
 * Types into forms of the panel and then leaves, switches or lets a held answer arrive, to see
 * whether the text survives and whether a question is asked first. holdWrites and holdReads keep
 * requests waiting and return the function that lets them through. A hold is set just ahead of the
 * action whose request it has to catch, so what stands between hold and release describes the
 * screen while the answer is on its way.
 */
import { expect, test } from '../support/app';
import { holdReads, holdWrites } from '../support/trouble';

test('without the code of our question the browser asks before typed work goes', async ({ page, signIn }) => {
  // Any request with LeaveQuestion in its address fails, so the page cannot load its own dialog
  // and the browser's has to step in.
  await page.route(/LeaveQuestion/, (route) => route.abort());
  await signIn('owner');
  await page.goto('/panel/strona');
  await page.getByLabel('Nagłówek').fill('Latawiec');
  const link = page.getByRole('link', { name: 'Kalendarz' }).first();
  // The listener must stand before the click, as Playwright dismisses a dialog nobody listens for.
  // Each once serves a single dialog: the first is refused and the text stays, the second is
  // accepted and the page goes.
  page.once('dialog', (question) => question.dismiss());
  await link.click();
  await expect(page.getByLabel('Nagłówek')).toHaveValue('Latawiec');
  page.once('dialog', (question) => question.accept());
  await link.click();
  await expect(page).toHaveURL('/panel/kalendarz');
});

test("a late answer closes no other child's absence form", async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel');
  const answer = await holdWrites(page, '/absences');
  const report = page.getByRole('dialog', { name: 'Zgłoś nieobecność' });
  // Both children are reported through the same dialog, so the reason carries the child's name and
  // tells at the end whose text is in the field.
  const fill = async (child: string) => {
    await page.getByRole('button', { name: 'Zgłoś nieobecność' }).click();
    await report.getByLabel('Uczestnik').selectOption({ label: child });
    await report.getByLabel('Termin zajęć').selectOption({ index: 1 });
    await report.getByLabel('Powód').fill(`Grypa: ${child}`);
  };
  await fill('Zuzanna Wójcicka');
  await report.getByRole('button', { name: 'Potwierdź nieobecność' }).click();
  // What is being sent can no longer be changed, and is left with an easy mind.
  await expect(report.getByLabel('Powód')).not.toBeEditable();
  await report.getByRole('button', { name: 'Anuluj' }).click();
  await fill('Ignacy Wójcicki');
  // The first child's answer comes only now, with the second child's form open and filled in. The
  // notice is awaited before the field is read, so the check falls after the answer has been dealt
  // with.
  answer();
  await expect(page.getByText('Zgłoszona nieobecność')).toBeVisible();
  await expect(report.getByLabel('Powód')).toHaveValue('Grypa: Ignacy Wójcicki');
  await report.getByRole('button', { name: 'Potwierdź nieobecność' }).click();
  await expect(page.getByText('Zgłoszone nieobecności: 2')).toBeVisible();
});

test('withdrawn consents are asked about before another child is looked at', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/bezpieczenstwo-rodziny');
  await page.getByRole('tab', { name: 'Zgody na wizerunek' }).click();
  const consent = page.getByRole('checkbox', { checked: true }).first();
  await consent.uncheck();
  const question = page.getByRole('dialog', { name: 'Opuścić formularz?' });
  // Counting starts at 0, so this is the second child, not the one whose consents are open.
  const other = page.getByRole('group', { name: 'Wybierz uczestnika' }).getByRole('button').nth(1);
  await other.click();
  await question.getByRole('button', { name: 'Wróć do formularza' }).click();
  await page.getByRole('button', { name: 'Zapisz zgody' }).click();
  await expect(page.getByText('Zgody zapisane.')).toBeVisible();
  // The same click that raised the question before now goes through, because saving left nothing
  // unsaved.
  await other.click();
  await expect(other).toHaveAttribute('aria-pressed', 'true');
});

test('nobody is asked about rows that have been imported', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/import');
  // A header and one row, hence the 1 in the message about created participants.
  await page.getByLabel('Treść do importu').fill('name;birth_date\nMichał Żuk;2017-05-12');
  await page.getByRole('button', { name: 'Sprawdź przed importem' }).click();
  await page.getByRole('button', { name: 'Potwierdź import' }).click();
  await expect(page.getByText('Utworzono uczestników: 1')).toBeVisible();
  // No step here answers a question, so if one were asked the address would not change and the
  // next check would fail.
  await page.getByRole('link', { name: 'Kalendarz' }).first().click();
  await expect(page).toHaveURL('/panel/kalendarz');
});

test('a note is written on while the stage of its task is being saved', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/zadania');
  await page.getByRole('button', { name: 'Zamówić nowe maty' }).click();
  const answer = await holdWrites(page, '/work/tasks/*');
  await page.getByRole('button', { name: 'W toku', exact: true }).click();
  const note = page.getByLabel('Dodaj notatkę');
  await note.fill('Hurtownia oddzwoni');
  answer();
  // The new version number shows that the saved stage has reached the screen. Reading the note
  // before that would not tell whether the refresh wipes it.
  await expect(page.getByText('Wersja 2')).toBeVisible();
  await expect(note).toHaveValue('Hurtownia oddzwoni');
});

test('a size is chosen while another shirt is being put into the cart', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  const shirts = page.getByRole('article').filter({ has: page.getByLabel('Rozmiar · kolor') });
  const answer = await holdWrites(page, '/store/cart');
  await shirts.first().getByRole('button', { name: 'Dodaj', exact: true }).click();
  // Once the first shirt's field is read-only the request is known to be under way, and the second
  // shirt is tried during it.
  await expect(shirts.first().getByLabel('Rozmiar · kolor')).toHaveJSProperty('readOnly', true);
  const size = shirts.nth(1).getByLabel('Rozmiar · kolor');
  const first = await size.inputValue();
  await size.press('ArrowDown');
  await expect(size).not.toHaveValue(first);
  answer();
});

test('a form that opens while the screen still loads after the last one can be left', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/obsada');
  const ask = page.getByRole('button', { name: 'Zgłoś zastępstwo' });
  const form = page.getByRole('dialog', { name: 'Prośba o zastępstwo' });
  await ask.click();
  await form.getByLabel('Informacja dla organizatora').fill('Wyjazd na zawody.');
  // Set after the screen has loaded once, so that it catches the reading that follows the sent
  // request and not the first one.
  const answer = await holdReads(page, '/staffing');
  await form.getByRole('button', { name: 'Wyślij prośbę' }).click();
  await expect(form).toBeHidden();
  await ask.click();
  // Nothing was typed into the second form, so Escape has to close it without a question, while
  // the read is still held.
  await form.press('Escape');
  await expect(form).toBeHidden();
  answer();
});
