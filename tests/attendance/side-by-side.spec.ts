/*
 * Lets an instructor and the reception edit the same attendance list at once and checks whose
 * status and note survive. The instructor works in page and the desk in a second page from
 * secondPerson, opened at the same class. Before each test the names of three children are read
 * into ala, ola and reported, which the tests then share. The usual course is that both change a
 * row, the desk saves first, the instructor is refused, refreshes, reads what the desk has saved
 * and saves again. The final word is read from the server as a pair of status and note.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import { expect, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

const rows = (page: Page) => page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
const rowOf = (page: Page, name: string) => rows(page).filter({ hasText: name });
/**
 * The exact match is needed because names are otherwise compared as parts and without regard to
 * case: "Obecny" would also find "Nieobecny".
 */
const mark = (page: Page, name: string, status: string) =>
  rowOf(page, name).getByRole('button', { name: status, exact: true }).click();
const expectStatus = (page: Page, name: string, status: string) =>
  expect(rowOf(page, name).getByRole('button', { name: status, exact: true })).toHaveAttribute('aria-pressed', 'true');
const refused = (page: Page) => page.getByRole('alert').filter({ hasText: 'Ktoś w międzyczasie zmienił tę listę.' });

/**
 * Use this where the save is expected to succeed. Tests that expect a refusal press the button
 * themselves, since this waits for the success message.
 */
async function save(page: Page) {
  await page.getByRole('button', { name: 'Zapisz obecność' }).click();
  await expect(page.getByText(/^Zapisano obecność/)).toBeVisible();
}

/** Types at the end of a child's note, or wipes it. */
async function write(page: Page, name: string, text?: string) {
  await rowOf(page, name)
    .getByRole('button', { name: /^Więcej opcji/ })
    .click();
  await page.getByRole('button', { name: /^(Dodaj|Edytuj) notatkę$/ }).click();
  const field = page.getByLabel('Notatka do obecności');
  await expect(field).toBeFocused();
  // With text the caret goes to the end, so " lewa" after "Kostka" gives "Kostka lewa". Without it
  // everything is selected, and the Delete below empties the note.
  await field.press(text ? 'Control+End' : 'Control+A');
  if (text) await field.pressSequentially(text);
  else await field.press('Delete');
  await page.keyboard.press('Escape');
}

/**
 * Reads past the page, with its cookies but outside its routes, so the result is not what the
 * screen believes. It gives status and note as a pair, or undefined when the child has no mark in
 * this class.
 */
async function onServer(page: Page, name: string) {
  const data: BootstrapData = await (await page.request.get('/api/v1/bootstrap')).json();
  const occurrence = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  const id = data.participants?.find((one) => one.name === name)?.id;
  const found = data.attendance?.find((one) => one.occurrence_id === occurrence && one.participant_id === id);
  return found && [found.status, found.note];
}

// The helpers press a separate button for each status, which the list offers at this width.
test.use({ viewport: screens.desktop });

/** Children of the running class: two whom nobody has marked, and one whose absence was reported. */
let ala = '';
let ola = '';
let reported = '';

test.beforeEach(async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  // Reading the names below does not wait, so at least one row has to be visible first.
  await expect(rows(page).first()).toBeVisible();
  const names = (all: ReturnType<typeof rows>) => all.locator('.ova-who b').allTextContents();
  // No pressed button means that nobody has chosen a status. The child with the reported absence
  // is found by "Do zapisania" instead.
  const unmarked = rows(page).filter({ hasNot: page.locator('[aria-pressed="true"]') });
  [ala = '', ola = ''] = await names(unmarked);
  [reported = ''] = await names(rows(page).filter({ hasText: 'Do zapisania' }));
});

/** The reception at the same list. */
async function openDesk(page: Page, secondPerson: (role: 'reception') => Promise<Page>) {
  const desk = await secondPerson('reception');
  // Opens the desk at the class that the instructor has selected, since both must work on the same
  // list to get in each other's way.
  await desk.goto(`/panel/obecnosci?occurrence=${await page.getByLabel('Wybierz inne zajęcia').inputValue()}`);
  return desk;
}

test('a saved note is added to, and wiped, also when the answer is lost', async ({ page }) => {
  await mark(page, ala, 'Obecny');
  await write(page, ala, 'Kostka');
  await save(page);
  await write(page, ala, ' lewa');
  await save(page);
  await write(page, ala, '\nLód ');
  await save(page);
  // Three saves have built up one note. The space typed after "Lód" is gone, so the end of a note
  // is trimmed, while the line break inside it stays.
  expect(await onServer(page, ala)).toEqual(['present', 'Kostka lewa\nLód']);

  await write(page, ala);
  // The answer to the wiping save gets lost. The instructor sees an error and saves again, and
  // that repetition must neither be refused nor bring the old note back.
  await arrange(page, { path: '/attendance', lose: true });
  await page.getByRole('button', { name: 'Zapisz obecność' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await save(page);
  expect(await onServer(page, ala)).toEqual(['present', '']);
});

/** The instructor's list is refused, and tells what the desk has saved of the child meanwhile. */
async function meetDesksNote(page: Page, secondPerson: (role: 'reception') => Promise<Page>) {
  const desk = await openDesk(page, secondPerson);
  await mark(page, ala, 'Spóźniony');
  await write(page, ala, 'Korek');
  // The instructor's changes are made but not saved when the desk saves its own. This order makes
  // the instructor's list the outdated one.
  await mark(desk, ala, 'Obecny');
  await write(desk, ala, 'Mama odbierze o 17');
  await save(desk);
  await page.getByRole('button', { name: 'Zapisz obecność' }).click();
  await refused(page).getByRole('button', { name: 'Odśwież dane' }).click();
  await expect(rowOf(page, ala)).toContainText('Ktoś zmienił status na: Obecny · Notatka: Mama odbierze o 17');
}

test("the desk's note is read before one's own replaces it", async ({ page, secondPerson }) => {
  await meetDesksNote(page, secondPerson);
  // Saving works now because the refresh has shown the desk's version. The instructor's status and
  // note then replace both parts of it.
  await save(page);
  expect(await onServer(page, ala)).toEqual(['late', 'Korek']);
});

test('a note that the desk has removed is told before one that adds to it brings it back', async ({
  page,
  secondPerson,
}) => {
  await mark(page, ala, 'Obecny');
  await write(page, ala, 'Kostka');
  await save(page);
  const desk = await openDesk(page, secondPerson);
  await write(page, ala, ' lewa');
  // Where no note has stood, none is missing.
  await mark(page, ola, 'Spóźniony');
  await write(page, ola, 'Korek');
  await mark(desk, ola, 'Obecny');
  // The desk wipes "Kostka" while the instructor is adding to it. Saving "Kostka lewa" would
  // restore words that the desk has just removed, so this has to be told first.
  await write(desk, ala);
  await save(desk);
  await page.getByRole('button', { name: 'Zapisz obecność' }).click();
  await refused(page).getByRole('button', { name: 'Odśwież dane' }).click();
  // The dash tells that the desk's version has no note any more. For the other child no note
  // existed before, so the message ends after the status.
  await expect(rowOf(page, ala)).toContainText('Ktoś zmienił status na: Obecny · Notatka: —');
  await expect(rowOf(page, ola).getByText(/^Ktoś zmienił/)).toHaveText('Ktoś zmienił status na: Obecny');
});

// In both cases the instructor ends with no note of their own, wiped either before the save or
// after its refusal. An emptied field must then not count as an order to delete what the desk
// wrote.
for (const way of ['typed and wiped', 'typed, refused and wiped']) {
  test(`a note that was ${way} leaves the desk's new one`, async ({ page, secondPerson }) => {
    await mark(page, ala, 'Obecny');
    await save(page);
    const desk = await openDesk(page, secondPerson);
    await mark(page, ala, 'Spóźniony');
    await write(page, ala, 'Korek');
    if (way === 'typed and wiped') await write(page, ala);
    await write(desk, ala, 'Mama odbierze o 17');
    await save(desk);
    await page.getByRole('button', { name: 'Zapisz obecność' }).click();
    await expect(refused(page)).toBeVisible();
    if (way.includes('refused')) await write(page, ala);
    await refused(page).getByRole('button', { name: 'Odśwież dane' }).click();
    await expect(rowOf(page, ala)).toContainText('Ktoś zmienił status na: Obecny');
    await save(page);
    // Each side keeps what it really changed: the status is the instructor's "late", the note is
    // the desk's.
    expect(await onServer(page, ala)).toEqual(['late', 'Mama odbierze o 17']);
  });
}

test("a row taken back after a lost answer leaves the desk's new note, and neither refuses the other", async ({
  page,
  secondPerson,
}) => {
  await mark(page, ala, 'Obecny');
  await save(page);
  const desk = await openDesk(page, secondPerson);
  await mark(page, ala, 'Spóźniony');
  // One save is aborted and the page cannot tell whether it arrived. Later saves get through.
  await page.route('**/api/v1/attendance', (route) => route.abort(), { times: 1 });
  await page.getByRole('button', { name: 'Zapisz obecność' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await rowOf(page, ala)
    .getByRole('button', { name: /^Więcej opcji/ })
    .click();
  // Takes the row back to the saved Obecny, although an unanswered save with Spóźniony and a note
  // exists. Nothing of it may reach the server later.
  await page.getByRole('button', { name: 'Przywróć zapisany stan' }).click();
  await page.keyboard.press('Escape');
  await write(desk, ala, 'Mama odbierze o 17');
  await save(desk);
  // The desk has saved first, and this save must still pass without a refusal. The restored row
  // may not send its old, empty note over the new one.
  await save(page);
  await expect(rowOf(page, ala)).toContainText('Notatka');
  expect(await onServer(page, ala)).toEqual(['present', 'Mama odbierze o 17']);
});

test("who gives up a note of their own leaves the desk's, and wipes that one only by hand", async ({
  page,
  secondPerson,
}) => {
  await meetDesksNote(page, secondPerson);
  // Wipes the instructor's own "Korek". What remains is the desk's note, which the save must leave
  // in place.
  await write(page, ala);
  await save(page);
  expect(await onServer(page, ala)).toEqual(['late', 'Mama odbierze o 17']);

  // The same step means something else now: the field holds the desk's note, so emptying it is a
  // deliberate deletion and has to be saved.
  await write(page, ala);
  await save(page);
  expect(await onServer(page, ala)).toEqual(['late', '']);
});

test("what the desk has marked keeps the instructor's list from nobody else", async ({ page, secondPerson }) => {
  const desk = await openDesk(page, secondPerson);
  await mark(desk, reported, 'Obecny');
  // Both sides give this child the same status. Equal marks are no conflict, so the instructor's
  // save below must go through without a refusal.
  await mark(desk, ola, 'Nieobecny');
  await save(desk);
  await mark(page, ala, 'Spóźniony');
  await mark(page, ola, 'Nieobecny');
  await save(page);
  // The instructor's list still proposed the reported absence when the desk marked the child
  // present. A mere proposal has to give way to a mark that somebody made.
  await expectStatus(page, reported, 'Obecny');
  expect([await onServer(page, ala), await onServer(page, reported)]).toEqual([
    ['late', ''],
    ['present', ''],
  ]);

  // The roles are turned round: the desk has an unsaved Obecny while the instructor saves
  // Nieobecny, so this time it is the desk that is refused.
  await mark(desk, ala, 'Obecny');
  await mark(page, ala, 'Nieobecny');
  await save(page);
  await desk.getByRole('button', { name: 'Zapisz obecność' }).click();
  await refused(desk).getByRole('button', { name: 'Odśwież dane' }).click();
  await expect(rowOf(desk, ala)).toContainText('Ktoś zmienił status na: Nieobecny');
  // The refresh tells of the other status but leaves the desk's own choice selected, so it can
  // still be saved on purpose.
  await expectStatus(desk, ala, 'Obecny');
});
