/*
 * Plays handing children over to whoever collects them, while the family's data changes behind the
 * open screen. Staff work in one page, opened through openDesk in the tests about the list of a
 * class; in several tests a parent's page writes to the API through motherOn, without touching any
 * screen. What the two share is the server's data, so the order matters: the staff page loads
 * first, then the change is made, then the staff page's clock is moved on and the test looks at
 * what the screen made of the new answer. Roster requests are also held, replaced or aborted to
 * play a slow or broken line.
 */
import type { Page } from '@playwright/test';
import type { AbsenceReport, BootstrapData } from '../../src/core/records';
import type { FamilySafetyOverview, HandoverRoster } from '../../src/panel/families/family-safety/records';
import { expect, screens, test } from '../support/app';
import { holdReads } from '../support/trouble';

const section = '/panel/bezpieczenstwo-rodziny';
const roster = '/family-safety/occurrences/*/roster';
/**
 * Milliseconds for the page's fake clock. The tests jump this far and then expect the screen to
 * show what has changed on the server in the meantime.
 */
const halfMinute = 30_000;
/**
 * Sent whole, both to add a new person and to overwrite an existing one. The screen shows just the
 * end of the phone number, so 600 100 200 is looked for as "…200" in the options below.
 */
const neighbour = { name: 'Ewa Kruk', relation: 'sąsiadka', phone: '600 100 200', note: '' };

/** What Ignacy's mother does on her phone meanwhile. */
async function motherOn(phone: Page) {
  // Goes through the request context of the phone's page, which shares its cookies, so these calls
  // count as the signed-in parent's.
  const read = async (path: string) => (await phone.request.get(`/api/v1${path}`)).json();
  const { csrf } = await read('/me');
  // Each write carries the token read once at the start, and has to succeed: a refused change
  // fails the test here instead of later, as a puzzling expectation on the staff's screen.
  const write = async (method: string, path: string, data: object) => {
    const sent = { method, data, headers: { 'X-CSRF-Token': csrf } };
    await expect(await phone.request.fetch(`/api/v1/family-safety${path}`, sent)).toBeOK();
  };
  // Read anew for each change, because the writes below send the version they expect to replace. A
  // child kept from an earlier call could carry an old version after the first write.
  const ignacy = async () => {
    const { children }: FamilySafetyOverview = await read('/family-safety/overview');
    const child = children?.find(({ name }) => name === 'Ignacy Wójcicki');
    if (!child) throw new Error('She has no Ignacy');
    return child;
  };
  // The first person on Ignacy's list is taken to be the grandmother. The change is spread after
  // the version, so it may hold any fields, from a lone active flag to a whole new person.
  const changeGrandmother = async (change: object) => {
    const [grandmother] = (await ignacy()).pickup.persons;
    await write('PATCH', `/pickup-persons/${grandmother?.id}`, { expected_version: grandmother?.version, ...change });
  };
  return {
    noteOnGrandmother: (note: string) =>
      changeGrandmother({ name: 'Krystyna Wójcicka', relation: 'babcia', phone: '600 000 901', note }),
    withdrawGrandmother: () => changeGrandmother({ active: false }),
    // Adds a second record beside the grandmother's, unlike writeNeighbourOverGrandmother, which
    // puts the same details into her record and keeps its id.
    async nameNeighbour() {
      await write('POST', '/pickup-persons', { participant_id: (await ignacy()).id, ...neighbour });
    },
    writeNeighbourOverGrandmother: () => changeGrandmother(neighbour),
    // The body names no permission at all, just the version of the consent being replaced; the
    // board is then expected to stop saying "tak".
    async refusePictures() {
      const { id, consent } = await ignacy();
      await write('PUT', `/media-consents/${id}`, { expected_version: consent.version });
    },
  };
}

/** Opens the list of the class that is running now. */
async function openDesk(page: Page) {
  // Has to come before the page is opened, so that the timers the page starts belong to the fake
  // clock and fastForward can move them.
  await page.clock.install();
  await page.goto(section);
  const classes = page.getByRole('combobox', { name: 'Zajęcia' });
  // More than one option can bear this name, so the first is taken and then selected by its value,
  // which is not shared as the label may be.
  const running = classes.getByRole('option', { name: 'Akrobatyka, młodsi' }).first();
  await classes.selectOption(await running.getAttribute('value'));
  const dialog = page.getByRole('dialog');
  // These are locators, looked up again at each use, so they survive a redrawn list. Names given
  // as strings match in part: submit also finds "Zarejestruj odbiór · Krystyna Wójcicka", but not
  // the button while it reads "Sprawdzanie…". The lookahead in others leaves out names that begin
  // with Ignacy.
  return {
    ignacy: page.getByRole('button', { name: 'Zarejestruj odbiór: Ignacy Wójcicki' }),
    others: page.getByRole('button', { name: /^Zarejestruj odbiór: (?!Ignacy)/ }),
    dialog,
    person: dialog.getByLabel('Osoba odbierająca'),
    checking: dialog.getByRole('button', { name: 'Sprawdzanie…' }),
    submit: dialog.getByRole('button', { name: 'Zarejestruj odbiór' }),
  };
}

test('nobody is handed a child whose mother has just ruled her out', async ({ page, signIn, secondPerson }) => {
  await signIn('instructor');
  await page.setViewportSize(screens.phone);
  const mother = await motherOn(await secondPerson('parent'));
  const { ignacy, dialog, person, checking, submit } = await openDesk(page);
  // The list must have loaded before the mother writes her note; otherwise the first load could
  // already contain it and the check on opening would prove nothing.
  await expect(ignacy).toBeEnabled();
  await mother.noteOnGrandmother('Dziś proszę NIE wydawać dziecka babci.');
  // Put in place before the click, so that the question asked by the opening dialog is the one
  // that hangs.
  const release = await holdReads(page, roster);
  await ignacy.click();
  await expect(checking).toBeDisabled();
  await expect(dialog.getByText('Notatka opiekuna: Sprawdzanie…')).toBeVisible();
  // An impatient Enter during the check must not record anything: the dialog still has to be
  // there, with the note, once the answer is released.
  await page.keyboard.press('Enter');
  release();
  await expect(dialog.getByText('NIE wydawać dziecka babci')).toBeVisible();
  await expect(submit).toBeEnabled();

  await dialog.getByLabel('Notatka').fill('Czeka w szatni');
  // The neighbour is added before the grandmother is withdrawn, so the list has somebody to offer
  // when its preselected person disappears.
  await mother.nameNeighbour();
  await mother.withdrawGrandmother();
  await page.clock.fastForward(halfMinute);
  await expect(person).toHaveText(/Wybierz osobę.*Ewa Kruk/);
  // The text of a select holds its options, so the line above proves that Ewa Kruk is offered. The
  // empty value proves that she was not silently chosen in the grandmother's place.
  await expect(person).toHaveValue('');
  // Pressed with nobody chosen. The dialog has to stay open, since the next step picks a person in
  // it.
  await submit.click();
  await person.selectOption({ label: 'Ewa Kruk · sąsiadka · tel. …200' });
  await submit.click();
  await expect(page.getByText('Zarejestrowano odbiór: Ignacy Wójcicki · Ewa Kruk (sąsiadka).')).toBeVisible();
});

test('the button says who collects the child', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.setViewportSize({ width: 360, height: 740 });
  const { ignacy, dialog, submit } = await openDesk(page);
  await ignacy.click();
  await expect(submit).toHaveText('Zarejestruj odbiór · Krystyna Wójcicka');
  // Listening starts after sign-in and after the dialog has opened, so the list holds just the
  // POST requests caused by the key presses and choices below.
  const sent: string[] = [];
  page.on('request', (request) => request.method() === 'POST' && sent.push(request.url()));
  // The key that has opened the dialog, pressed once more.
  await page.keyboard.press('Enter');
  await dialog.getByText('Opiekun osobiście').click();
  await page.keyboard.press('Enter');
  // Without exact, the label would also match "Opiekun osobiście", the choice clicked just above.
  await dialog.getByLabel('Opiekun', { exact: true }).selectOption('Marek Wójcicki');
  await expect(submit).toHaveText('Zarejestruj odbiór · Marek Wójcicki');
  await dialog.getByText('Kod od opiekuna').click();
  // A code names nobody yet, so the button drops the name. A string given to toHaveText has to
  // match the whole text, so a leftover "· Marek Wójcicki" would fail.
  await expect(submit).toHaveText('Zarejestruj odbiór');
  expect(sent).toEqual([]);
});

test('an absent child does not look like one who waits, and a family without an account is asked for no code', async ({
  page,
  signIn,
}) => {
  // Fields common to the reports and marks below. The id "class" is also the occurrence of the
  // made-up roster, which is how the two answers are tied together.
  const inClass = { occurrence_id: 'class', version: 1, created_at: '' };
  const report = (id: string): AbsenceReport => ({ ...inClass, id, participant_id: id, status: 'reported' });
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    // Four cases: Jan is reported absent, Ola is reported but then marked present, Ewa's report is
    // withdrawn, and Iga has no report but is marked absent.
    data.absences?.push(report('Jan'), report('Ola'), { ...report('Ewa'), status: 'withdrawn' });
    data.attendance?.push({ ...inClass, participant_id: 'Ola', status: 'present' });
    data.attendance?.push({ ...inClass, participant_id: 'Iga', status: 'absent' });
    await route.fulfill({ response, json: data });
  });
  // The words expected beside each name. Ola's mark outweighs her report and Ewa's report no
  // longer counts, so both look like children who wait.
  const rows = { Jan: 'Zgłoszona nieobecność', Ola: '', Ewa: '', Iga: 'Nieobecny' };
  // Empty persons and guardians make each of these a family without an account, which the last
  // expectation relies on.
  const items = Object.keys(rows).map((name) => ({ participant_id: name, name, persons: [], guardians: [] }));
  const hours = { from: '2026-03-09T15:00:00Z', until: '2026-03-10T01:00:00Z' };
  const json: HandoverRoster = { occurrence: { id: 'class' }, can_record: true, window: hours, items };
  // The wildcard in the path gives this roster to whichever class the screen opens, so no class
  // has to be selected here.
  await page.route(`**/api/v1${roster}`, (route) => route.fulfill({ json }));
  await signIn('instructor');
  await page.goto(section);
  // The array checks number and order as well as text. Jan becomes "Jan Zgłoszona nieobecność",
  // while "Ola " is trimmed to "Ola", so an unexpected word beside her fails.
  await expect(page.locator('.fs-people b')).toHaveText(Object.entries(rows).map((words) => words.join(' ').trim()));
  await page.getByRole('button', { name: 'Zarejestruj odbiór: Ola' }).click();
  await expect(page.getByText('Rodzina nie ma konta i nie wygeneruje kodu.')).toBeVisible();
});

test('who is written over with another name is no longer chosen', async ({ page, signIn, secondPerson }) => {
  await signIn('instructor');
  const mother = await motherOn(await secondPerson('parent'));
  const { ignacy, person, submit } = await openDesk(page);
  await ignacy.click();
  await expect(person).toHaveText(/Krystyna/);
  await expect(submit).toBeEnabled();
  // The record keeps its id and gets another person's name, relation and phone. A choice
  // remembered by id alone would now stand for somebody whom the instructor never picked.
  await mother.writeNeighbourOverGrandmother();
  await page.clock.fastForward(halfMinute);
  // Waiting for the new name first makes sure that the empty value is read from the refreshed
  // list.
  await expect(person).toHaveText(/Ewa Kruk/);
  await expect(person).toHaveValue('');
  await person.selectOption({ label: 'Ewa Kruk · sąsiadka · tel. …200' });
  await submit.click();
  await expect(page.getByText('Zarejestrowano odbiór: Ignacy Wójcicki · Ewa Kruk (sąsiadka).')).toBeVisible();
});

test('the next child is looked up while the first question hangs, and for ten seconds at most', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  const mother = await motherOn(await secondPerson('parent'));
  const { ignacy, others, dialog, checking, submit } = await openDesk(page);
  await expect(ignacy).toBeEnabled();
  // Here a single read is held, the one for the other child. Ignacy's question, asked next, has to
  // be answered while the first still waits.
  const release = await holdReads(page, roster, 1);
  await others.first().click();
  await expect(checking).toBeVisible();
  await page.keyboard.press('Escape');
  // Written after the list was loaded, so seeing this note proves that Ignacy was looked up on
  // opening and not shown from the older answer.
  await mother.noteOnGrandmother('Nie babcia.');
  await ignacy.click();
  await expect(dialog.getByText('Notatka opiekuna: Nie babcia.')).toBeVisible();
  await expect(submit).toBeEnabled();
  release();
  await page.keyboard.press('Escape');

  // No count this time, so the reads stay held until releaseAll, and the dialog must manage
  // without an answer.
  const releaseAll = await holdReads(page, roster);
  await ignacy.click();
  await expect(checking).toBeVisible();
  // Ten seconds on the page's clock, not of waiting. After them the child can be handed over from
  // the older data, but with a warning beside it.
  await page.clock.fastForward(10_000);
  await expect(submit).toBeEnabled();
  const warning = dialog.getByText('Dane mogą być nieaktualne');
  await expect(warning).toBeVisible();
  // The phone comes out of the pocket, with the dialog still open.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // Coming back to the page asks again, even though the earlier question gave up. Its answer then
  // has to take the warning away.
  await expect(checking).toBeVisible();
  releaseAll();
  await expect(submit).toBeEnabled();
  await expect(warning).toBeHidden();
});

test('when the line drops, the next press still meets the same child', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.setViewportSize(screens.phone);
  const { others, dialog, submit } = await openDesk(page);
  const last = others.last();
  await last.click();
  await expect(submit).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  // The label reads "Zarejestruj odbiór: " and then the name, so the part after the colon is the
  // child expected in the dialog at the end.
  const name = String(await last.getAttribute('aria-label')).split(': ')[1];
  // Remembered in viewport coordinates before the line drops, as a finger would aim at the place
  // and not at the element.
  const { x, y } = (await last.boundingBox()) ?? { x: 0, y: 0 };
  // An iPhone's browser holds nothing in its place when something comes above it.
  await page.evaluate(() => document.documentElement.style.setProperty('overflow-anchor', 'none'));
  await page.route(`**/api/v1${roster}`, (route) => route.abort());
  await page.clock.fastForward(halfMinute);
  await expect(page.getByRole('alert')).toContainText('Brak połączenia');
  await page.clock.runFor(100);
  // A bare mouse click at the old place. Clicking through the locator would follow the button to
  // wherever the alert had pushed it, and the test could not fail.
  await page.mouse.click(x + 20, y + 20);
  await expect(dialog).toContainText(`Odbiór: ${name}`);
});

test('whoever types a code stays with it when the mother names a person', async ({ page, signIn, secondPerson }) => {
  await signIn('instructor');
  const mother = await motherOn(await secondPerson('parent'));
  const { ignacy, dialog, person, submit } = await openDesk(page);
  await expect(ignacy).toBeEnabled();
  // Withdrawn before the dialog opens, so nobody is on the list and the code field is there at
  // once.
  await mother.withdrawGrandmother();
  await ignacy.click();
  const code = dialog.getByLabel('Kod odbioru (6 cyfr)');
  await code.pressSequentially('123');
  await mother.nameNeighbour();
  await page.clock.fastForward(halfMinute);
  await expect(dialog.getByText('Osoba z listy upoważnionych')).toBeVisible();
  // Checked before typing goes on, because pressSequentially focuses the field by itself and would
  // hide a lost focus. The digits then join up: 123 and 456 give 123456.
  await expect(code).toBeFocused();
  await code.pressSequentially('456');
  await expect(code).toHaveValue('123456');
  await expect(submit).toBeEnabled();
  await dialog.getByText('Osoba z listy upoważnionych').click();
  // Moving over to the list is left to the instructor, and even then the newly named person is
  // offered but not chosen.
  await expect(person).toHaveValue('');
});

test('the office reads who has just collected a child', async ({ page, signIn, secondPerson }) => {
  await signIn('reception');
  await page.clock.install();
  await page.goto(section);
  await page.getByRole('tab', { name: 'Rejestr odbiorów' }).click();
  // The register must be open before the handover is recorded, so that the entry can reach it just
  // by a later read.
  await expect(page.getByText('Ostatnie 100 wpisów')).toBeVisible();
  const { ignacy, dialog, submit } = await openDesk(await secondPerson('instructor'));
  await ignacy.click();
  await dialog.getByLabel('Notatka').fill('Wyszli przed końcem');
  await submit.click();
  await expect(dialog).toBeHidden();
  // Moves the reception's clock; the note typed by the instructor is what identifies the new
  // entry.
  await page.clock.fastForward(halfMinute);
  await expect(page.getByText('Wyszli przed końcem')).toBeVisible();
});

test('a consent that is withdrawn while the board is open no longer reads "tak"', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  const mother = await motherOn(await secondPerson('parent'));
  await page.clock.install();
  await page.goto(section);
  await page.getByRole('tab', { name: 'Zgody na wizerunek' }).click();
  await page.getByLabel('Grupa').selectOption({ label: 'Akrobatyka, młodsi' });
  const ignacy = page.getByRole('article').filter({ hasText: 'Ignacy Wójcicki' });
  // Seen first, so that its absence after the refusal means a change and not a board that had not
  // loaded.
  await expect(ignacy).toContainText('tak');
  await mother.refusePictures();
  await page.clock.fastForward(halfMinute);
  await expect(ignacy).not.toContainText('tak');

  // Nor does a line that drops take away the child whom she looks up.
  await page.setViewportSize(screens.phone);
  await page.getByLabel('Grupa').click();
  const last = page.getByRole('article').last();
  await last.scrollIntoViewIfNeeded();
  await page.route('**/api/v1/family-safety/media-consents*', (route) => route.abort());
  await page.clock.fastForward(halfMinute);
  await expect(page.getByRole('alert')).toContainText('Brak połączenia');
  // Lets the page's short timers run after the alert has appeared, so that the position is judged
  // once the screen has settled.
  await page.clock.runFor(100);
  await expect(last).toBeInViewport();
});
