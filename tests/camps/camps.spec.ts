/*
 * Follows camp turns from both sides: families book, wait and cancel, while the office admits,
 * marks, edits and reprices, often in a second session at the same time. To bring about a clash, a
 * test writes behind the open page, loses an answer or holds a read back, then checks what the
 * dialog says and, in places, what the server has stored. Order matters throughout: a lost answer
 * or held read is arranged before the click that meets it, and a change behind the page comes
 * after the page has loaded its data.
 */
import type { Page } from '@playwright/test';
import type { EventOffer } from '../../src/core/records';
import type { CampsData, CampTurn } from '../../src/panel/events/camps/api';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdReads, holdWrites } from '../support/trouble';

/**
 * The heading is matched exactly, because a plain name matches any part of it and “turnus I” would
 * also find “turnus II”.
 */
const turn = (page: Page, name: string) =>
  page.getByRole('article').filter({ has: page.getByRole('heading', { name, exact: true }) });
/**
 * Takes the first match on the whole page, so where several turns offer the same button, the
 * topmost one is pressed.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();
const firstName = (name: string) => name.split(' ')[0];
/** The question's own button, which has the words of the one that asks. */
const answer = (page: Page, name: string) => page.getByRole('dialog', { name }).getByRole('button', { name });

test('a family waits for a full turn and the office admits it in order', async ({ page, signIn, secondPerson }) => {
  await signIn('parent');
  await page.setViewportSize(screens.phone);
  await page.goto('/panel/branze');
  await expect(turn(page, 'Zimowisko: turnus I')).toContainText('0 Twoich zapisów · limit 10');
  await expect(page.getByRole('tab')).toHaveCount(0);
  await turn(page, 'Zimowisko: turnus I').getByRole('button').click();
  await press(page, 'Zapisz na turnus');
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Brak miejsc.');
  await expectAccessible(page);
  await page.getByLabel('Uczestnik').selectOption({ index: 2 });
  // The refusal belongs to the child it was given for, so choosing another clears it.
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveCount(0);
  await page.getByLabel('Jeżeli zabraknie miejsc').check();
  await press(page, 'Zapisz na turnus');
  await expect(page.getByText('Zapis sprawdzono.')).toBeVisible();
  await expect(turn(page, 'Zimowisko: turnus I')).toContainText('0 Twoich zapisów · limit 10 · lista oczekujących: 1');

  const office = await secondPerson('reception');
  await office.goto('/panel/branze');
  // The parent's page counts her own bookings; the office sees all of them, ten places taken and
  // three children waiting, her new entry included.
  await expect(turn(office, 'Zimowisko: turnus I')).toContainText('10 zapisanych · limit 10 · lista oczekujących: 3');
  await turn(office, 'Zimowisko: turnus I').getByRole('button', { name: 'Szczegóły i zapisy' }).click();
  // The locator is evaluated anew at each use, so its count falls from 3 to 2 once somebody is
  // admitted.
  const waiting = office.getByRole('dialog').getByRole('listitem').filter({ hasText: 'Lista oczekujących' });
  await expect(waiting).toHaveCount(3);
  await office.getByRole('button', { name: 'Anuluj zapis' }).first().press('Enter');
  await answer(office, 'Anuluj zapis').press('Enter');
  await expect(office.getByText('Anulowany').first()).toBeVisible();
  // A place has just become free, yet the last in line must be refused while others wait ahead.
  // The first match pressed afterwards is the one whose turn it is.
  await waiting.last().getByRole('button', { name: 'Przyjmij z listy' }).click();
  await expect(office.getByRole('dialog', { name: 'Przyjmij z listy' })).toContainText(
    '1890,00 zł · zaliczka 400,00 zł',
  );
  await answer(office, 'Przyjmij z listy').click();
  await expect(office.getByRole('dialog').getByRole('alert')).toContainText('Najpierw rozpatrz pierwszą osobę');
  await press(office, /^Przyjmij z listy/);
  await answer(office, 'Przyjmij z listy').click();
  await expect(waiting).toHaveCount(2);
  // The row's button goes away once the child is admitted; focus must still be somewhere in the
  // dialog, or keyboard users would lose their place.
  await expect(office.getByRole('dialog').locator(':focus')).toHaveCount(1);
  await expectAccessible(office);
});

/** Writes as the person who is signed in there. */
async function write(page: Page, method: 'POST' | 'PATCH', path: string, data: object) {
  // page.request shares the cookies of the page, so the token belongs to the person signed in
  // there. A refused write fails the test at once through toBeOK.
  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  await expect(
    await page.request.fetch(`/api/v1${path}`, { method, data, headers: { 'X-CSRF-Token': csrf } }),
  ).toBeOK();
}

test('a place is given up by an answer alone, and the answer holds for what was asked', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  await page.setViewportSize({ ...screens.phone, width: 360 });
  const office = await secondPerson('reception');
  // Read through the office, whose answer also covers the bookings of other families; the loop
  // over the waiting list below needs them.
  const camps = async (): Promise<CampsData> => (await office.request.get('/api/v1/industry')).json();
  const full = (await camps()).turns.find(({ name }) => name === 'Zimowisko: turnus I') as CampTurn;
  const [child] = (await (await page.request.get('/api/v1/bootstrap')).json()).participants;
  const reference = crypto.randomUUID();
  const order = { turn_id: full.id, participant_id: child.id, waitlist: true, reference };
  await write(page, 'POST', '/industry/bookings', order);
  const booking = async () =>
    (await camps()).bookings.find((one) => one.turn_id === full.id && one.participant_id === child.id);
  // Gathers the address of each cancellation the page sends. It has to stay empty through all the
  // ways of leaving the question.
  const sent: string[] = [];
  page.on('request', (request) => request.url().endsWith('/cancel') && sent.push(request.url()));

  await page.goto('/panel/branze');
  await turn(page, full.name).getByRole('button').click();
  const cancel = page.getByRole('button', { name: `Anuluj zapis: ${child.name}` });
  const question = page.getByRole('dialog', { name: 'Anuluj zapis' });
  await cancel.press('Enter');
  await expect(question).toContainText(`${child.name} · ${full.name}`);
  await expect(question).toContainText('Miejsce na liście oczekujących przepadnie.');
  await expectAccessible(page);
  // The question was opened with Enter, and a second Enter must not confirm it: it closes with
  // nothing sent. The double click below checks the same for the mouse, where the second click
  // must leave the question standing.
  await page.keyboard.press('Enter');
  await expect(question).toBeHidden();
  await cancel.dblclick();
  await expect(question).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();
  await cancel.click();
  await question.getByRole('button', { name: 'Wróć' }).click();
  await expect(question).toBeHidden();
  expect(sent).toEqual([]);

  // She gives up waiting, while the office has just given her child a place.
  await cancel.click();
  // Ten places are taken and three children wait, hers among them, so 13 places have room for all.
  // The loop then promotes the waiting ones in the order of the list, since the server refuses
  // whoever is not first.
  await write(office, 'POST', `/industry/turns/${full.id}`, { ...full, capacity: 13, expected_version: full.version });
  for (const { id, version, turn_id, status } of (await camps()).bookings) {
    if (turn_id !== full.id || status !== 'waiting') continue;
    await write(office, 'POST', `/industry/bookings/${id}/promote`, { expected_version: version, confirm: true });
  }
  // Makes the page read its data again, as on a return to the tab. The row behind the question
  // changes to booked, but the question keeps the words under which it was asked.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  const row = page.getByRole('dialog').getByRole('listitem').filter({ hasText: child.name });
  await expect(row).toContainText('Zapisany');
  await expect(question).toContainText('Miejsce na liście oczekujących przepadnie.');
  await answer(page, 'Anuluj zapis').click();
  // She agreed to lose a waiting place, not a booked one, so her answer is refused and the booking
  // stays.
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Zapis zmienił się');
  await expect(question).toHaveCount(0);
  expect((await booking())?.status).toBe('booked');

  // With the reads cut off as well, the page cannot learn what became of the cancellation, and the
  // row keeps its old state until this route is lifted.
  await page.route('**/api/v1/industry', (route) => route.abort());
  await arrange(page, { path: '/industry/bookings/*', lose: true });
  await cancel.click();
  await expect(question).toContainText(
    'Miejsce może przypaść kolejnej osobie. Potem sprawdź należność w Płatnościach.',
  );
  await answer(page, 'Anuluj zapis').click();
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  await expect(row).toContainText('Zapisany');
  await page.unroute('**/api/v1/industry');
  await cancel.click();
  await answer(page, 'Anuluj zapis').click();
  await expect(row).toContainText('Anulowany');
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveCount(0);
  // Three writes make version 3: the order, the promotion and one cancellation. The repeated click
  // after the lost answer must not count as a fourth.
  expect(await booking()).toMatchObject({ status: 'cancelled', version: 3 });
});

test('at a running camp a wrong mark is taken back, and a family keeps its place and its debt', async ({
  page,
  signIn,
  secondPerson,
}) => {
  const office = await secondPerson('reception');
  const row = (of: Page) => of.getByRole('dialog').getByRole('listitem').filter({ hasText: 'Zuzanna Wójcicka' });
  await office.goto('/panel/branze');
  await turn(office, 'Półkolonie z Latawcem').getByRole('button', { name: 'Szczegóły i zapisy' }).click();
  await row(office).getByRole('button', { name: 'Nieobecny dzisiaj' }).click();
  await expect(row(office)).toContainText('Zapisany · Nieobecny');
  // The pattern is tied to the beginning because a plain name ignores case and matches parts, so
  // “Obecny dzisiaj” would also find “Nieobecny dzisiaj”.
  await row(office)
    .getByRole('button', { name: /^Obecny dzisiaj/ })
    .click();
  await expect(row(office)).toContainText('Zapisany · Obecny');

  await signIn('parent');
  await page.goto('/panel/branze');
  await turn(page, 'Półkolonie z Latawcem').getByRole('button').click();
  await expect(row(page)).toContainText('Zapisany');
  await expect(row(page).getByRole('button')).toHaveCount(0);
  await expect(page.getByText('Miejsca na rozpoczętym turnusie nie anulujesz tutaj.')).toBeVisible();
  await expect(page.getByText('Odbiór dziecka ustal z organizatorem.')).toBeVisible();
});

test('the office reads a note on a camp’s child there, and whom no announcement reaches', async ({ page, signIn }) => {
  await signIn('manager');
  const name = 'Ola Kowal';
  const note = 'Uczulenie na orzechy';
  await write(page, 'POST', '/resources/participants', { name, birth_date: '2016-05-04', notes: note });
  const { participants } = await (await page.request.get('/api/v1/bootstrap')).json();
  const participant_id = participants.find((one: { name: string }) => one.name === name).id;
  const { turns } = await (await page.request.get('/api/v1/industry')).json();
  const order = { turn_id: turns[0].id, participant_id, waitlist: false, reference: crypto.randomUUID() };
  await page.goto('/panel/branze');
  // The list has to be loaded before the booking is written, or the page would already know of it
  // and the case would not arise.
  await expect(page.getByRole('button', { name: 'Edytuj' }).first()).toBeVisible();
  // Whoever books while the list is open is to hear of a change, too.
  await write(page, 'POST', '/industry/bookings', order);

  const apart = page.getByText('Osobno powiadom rodziny spoza grup z listy zapisów.');
  await press(page, 'Edytuj');
  // Withdrawing the turn brings the hint up while the form is still open. A changed transport plan
  // brings it after saving, so in between it is hidden.
  await page.getByLabel('Opublikuj turnus').uncheck();
  await expect(apart).toBeVisible();
  await page.getByLabel('Opublikuj turnus').check();
  await page.getByLabel('Plan transportu').fill('Powrót o 14:00');
  await expect(apart).toBeHidden();
  await press(page, 'Zapisz z kontrolą dostępności');
  await expect(apart).toBeVisible();

  await press(page, 'Szczegóły i zapisy');
  const row = page.getByRole('dialog').getByRole('listitem').filter({ hasText: 'poza grupą' });
  await expect(row).toHaveCount(1);
  // Name, status and note are joined without spaces, because they are read as the plain text of
  // neighbouring elements.
  await expect(row).toContainText(`${name}Zapisany · poza grupą${note}`);
  await expectAccessible(page);
});

test('whoever puts off or withdraws a booked turn reads what does not follow by itself', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/panel/branze');
  await press(page, 'Edytuj');
  // Three beginnings for three hints: none may show before an edit, and the later end, the later
  // payment and the withdrawal together bring up all of them.
  const hints = page.getByText(/^(W „Obozach|Sprawdź termin wystawionych|Jeśli odwołujesz)/);
  await expect(hints).toHaveCount(0);
  for (const label of ['Do dnia', 'Termin dopłaty']) await page.getByLabel(label).fill('2040-07-01');
  await page.getByLabel('Opublikuj turnus').uncheck();
  await expect(hints).toHaveCount(3);
  await expectAccessible(page);
});

test('a booking names its child, and proposes none who has a place', async ({ page, signIn, secondPerson }) => {
  const office = await secondPerson('reception');
  const child = (of: Page) => of.getByRole('dialog').getByLabel('Uczestnik', { exact: true });
  await office.goto('/panel/branze');
  await turn(office, 'Zimowisko: turnus II').getByRole('button', { name: 'Szczegóły i zapisy' }).click();
  // The office books for many families, so no child is proposed and one has to be chosen.
  await expect(child(office)).toHaveValue('');
  await office.goto('/panel/obozy');
  await press(office, 'Zapisz uczestnika');
  await expect(child(office)).toHaveValue('');

  await signIn('parent');
  const [first, second] = (await (await page.request.get('/api/v1/bootstrap')).json()).participants;
  await page.goto('/panel/branze');
  await turn(page, 'Półkolonie z Latawcem').getByRole('button').click();
  // The first child already has a place at this camp, so the second is proposed and named on the
  // button.
  await expect(page.getByRole('button', { name: `Zapisz na turnus · ${firstName(second.name)}` })).toBeEnabled();
  await page.keyboard.press('Escape');

  // The father has put the first child on the list since the page was loaded.
  const { turns } = await (await page.request.get('/api/v1/industry')).json();
  const { id: turn_id } = turns.find(({ name }: CampTurn) => name === 'Zimowisko: turnus I');
  // The answer to the next read is held until show() is called. Until then the dialog works from
  // old data and proposes the first child; the fresh list has that child waiting, so the proposal
  // has to go.
  const show = await holdReads(page, '/industry');
  const order = { turn_id, participant_id: first.id, waitlist: true, reference: crypto.randomUUID() };
  await write(page, 'POST', '/industry/bookings', order);
  await turn(page, 'Zimowisko: turnus I').getByRole('button').click();
  await expect(child(page)).toHaveValue(first.id);
  show();
  await expect(child(page)).toHaveValue('');
  await page.keyboard.press('Escape');

  await turn(page, 'Zimowisko: turnus II').getByRole('button').click();
  await page.getByRole('link', { name: 'Dokumenty do akceptacji: Regulamin zajęć' }).click();
  await expect(page).toHaveURL(/dokumenty/);
});

test('whoever has lost the answer to a booking sees it before she books another child', async ({ page, signIn }) => {
  await signIn('parent');
  const [, second, third] = (await (await page.request.get('/api/v1/bootstrap')).json()).participants;
  await page.goto('/panel/branze');
  await turn(page, 'Półkolonie z Latawcem').getByRole('button').click();
  await arrange(page, { path: '/industry/bookings', lose: true });
  await press(page, `Zapisz na turnus · ${firstName(second.name)}`);
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  await expect(dialog.getByRole('listitem').filter({ hasText: second.name })).toContainText('Zapisany');
  // Repeated after the list has been refreshed, which must not wipe out the alert.
  await expect(dialog.getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  await dialog.getByLabel('Uczestnik', { exact: true }).selectOption(third.id);
  await press(page, `Zapisz na turnus · ${firstName(third.name)}`);
  // The first press for the third child stops at a request to look at the earlier booking; the
  // second one sends the order.
  await expect(dialog.getByRole('alert')).toContainText('Sprawdź to teraz');
  await press(page, `Zapisz na turnus · ${firstName(third.name)}`);
  await expect(dialog).toBeHidden();
  // One place from before, the one whose answer was lost, and the new one.
  await expect(turn(page, 'Półkolonie z Latawcem')).toContainText('3 Twoje zapisy');
});

test('whoever books reads the price that the office has set since the page was opened', async ({
  page,
  signIn,
  secondPerson,
}) => {
  const office = await secondPerson('reception');
  const read = async (path: string) => (await office.request.get(`/api/v1${path}`)).json();
  const name = 'Zimowisko: turnus dla nastolatków';
  const saveTurn = async (change: Partial<CampTurn>) => {
    // The stored turn is read anew for each change, so that expected_version matches it. The
    // change is spread last, and its fields win over the stored ones.
    const stored = (await read('/industry')).turns.find((one: CampTurn) => one.name === name);
    const terms = { ...stored, expected_version: stored.version, ...change };
    await write(office, 'POST', `/industry/turns/${stored.id}`, terms);
  };
  await saveTurn({ published: true });
  await signIn('parent');
  const dialog = page.getByRole('dialog');

  await page.goto('/panel/branze');
  await expect(turn(page, name)).toContainText('1890,00 zł');
  // Amounts are in grosze: 199_000 is 1990,00 zł. The open page still has 1890,00 zł, and its
  // dialog must not take an order until it has checked.
  await saveTurn({ price: 199_000 });
  const showCamps = await holdReads(page, '/industry');
  await turn(page, name).getByRole('button').click();
  await expect(dialog.getByRole('button', { name: 'Sprawdzanie…' })).toBeDisabled();
  showCamps();
  await expect(dialog.getByRole('button', { name: 'Zapisz na turnus' })).toBeEnabled();
  await expect(dialog).toContainText('Opłata 1990,00 zł');
  // Whoever means to tick the box by Enter has ordered nothing.
  await holdWrites(page, '/industry/bookings');
  await dialog.getByRole('checkbox').press('Enter');
  // Had Enter sent an order, it would now be held without an answer; a button that is ready shows
  // that nothing is under way.
  await expect(dialog.getByRole('button', { name: 'Zapisz na turnus' })).toBeEnabled();

  await page.goto('/panel/obozy');
  const workshop = page.getByRole('article').filter({ hasText: 'Warsztat: zbuduj własną lampę' });
  await expect(workshop).toBeVisible();
  const changeEvent = async (change: Partial<EventOffer>) => {
    const { events } = await read('/bootstrap');
    const { id, version } = events.find((one: EventOffer) => one.name.startsWith('Warsztat'));
    await write(office, 'PATCH', `/resources/events/${id}`, { version, ...change });
  };
  await changeEvent({ price: 19_500 });
  const showEvents = await holdReads(page, '/resources/events');
  await workshop.getByRole('button', { name: 'Zapisz uczestnika' }).click();
  await expect(dialog.getByRole('button', { name: 'Sprawdzanie…' })).toBeDisabled();
  showEvents();
  await expect(dialog.getByRole('button', { name: 'Potwierdź zapis' })).toBeEnabled();
  await expect(dialog).toContainText('Opłata: 195,00 zł');
  // On a Mac, Enter in the list of children presses the form's first button.
  await holdWrites(page, '/event-bookings');
  await dialog.locator('form button').first().dispatchEvent('click');
  await expect(dialog.getByRole('button', { name: 'Potwierdź zapis' })).toBeEnabled();

  // These days are past, so the offer stays listed but can no longer be booked.
  await changeEvent({ start: '2025-02-10', end: '2025-02-14' });
  await page.goto('/panel/obozy');
  await expect(workshop).toContainText('10–14 lutego 2025');
  await expect(workshop.getByRole('button')).toHaveCount(0);
});

test('a new turn goes out in grosze, without the blank lines of its checklist', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/branze');
  await press(page, 'Dodaj turnus');
  await page.getByLabel('Nazwa').fill('Lato');
  for (const label of ['Od dnia', 'Do dnia', 'Termin dopłaty']) await page.getByLabel(label).fill('2040-07-01');
  // No event has such days, and beside a turn of another one families would book the event itself.
  await expect(page.getByLabel('Wydarzenie')).toHaveValue('');
  await page.getByLabel('Wydarzenie').selectOption({ index: 1 });
  await page.getByLabel('Cena · PLN').fill('499.99');
  await page.getByLabel('Lista rzeczy').fill('Czapka\n\nKrem\n');
  await expectAccessible(page);
  const sent = page.waitForRequest('**/industry/turns');
  await press(page, 'Zapisz z kontrolą dostępności');
  // The price of 499.99 zł becomes the whole number 49_999, and the checklist loses its blank
  // lines. Version 0 goes with a turn not stored before. The deposit of 100 zł was not typed here,
  // so it comes from the form itself.
  const terms = { kind: 'turns', price: 49_999, deposit: 10_000, checklist: ['Czapka', 'Krem'], expected_version: 0 };
  expect((await sent).postDataJSON()).toMatchObject(terms);
  await expect(turn(page, 'Lato')).toContainText('Szkic');
});

test('what was typed after a lost answer is saved over it', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/branze');
  await press(page, 'Edytuj');
  await arrange(page, { path: '/industry/turns/*', lose: true });
  await page.getByLabel('Nazwa').fill('Pierwsza wersja');
  await press(page, 'Zapisz z kontrolą dostępności');
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  // The server may already hold the first name under a version the form has not seen. Saving again
  // must neither fail because of that nor lose the later text.
  await page.getByLabel('Nazwa').fill('Druga wersja');
  await page.getByLabel('Plan transportu').fill('Pieszo');
  await press(page, 'Zapisz z kontrolą dostępności');
  await expect(turn(page, 'Druga wersja')).toBeVisible();
  await expect(page.getByText('Powiedz o tym rodzinom w Ogłoszeniach.')).toBeVisible();
});

test('a turn that requires a document which is gone can still be saved', async ({ page, signIn }) => {
  await signIn('owner');
  await page.route('**/api/v1/industry', async (route) => {
    const json = await (await route.fetch()).json();
    // No document on offer has this id, so the form can show it just as unavailable; unticking
    // that box drops it.
    for (const one of json.turns) one.documents = ['gone'];
    await route.fulfill({ json });
  });
  await page.goto('/panel/branze');
  await press(page, 'Edytuj');
  await expect(page.getByLabel('Standardy ochrony małoletnich')).toHaveCount(0);
  await page.getByLabel('Dokument niedostępny').uncheck();
  await press(page, 'Zapisz z kontrolą dostępności');
  // The pattern is tied to the end of the text, so no further hint may follow the message.
  await expect(page.getByText('Zmiany zapisane z kontrolą')).toHaveText(/historii\.$/);
});

test.describe('on a device in New York', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('a reservation keeps the device time and is made once after a lost answer', async ({ page, signIn }) => {
    await signIn('manager');
    await page.goto('/panel/branze');
    await page.getByRole('tab', { name: 'Zasoby i rezerwacje' }).click();
    const rows = (hasText: string) => page.getByRole('listitem').filter({ hasText });
    await expect(rows('Nagłośnienie').getByRole('button', { name: 'Zarezerwuj' })).toBeDisabled();
    const enter = async () => {
      await rows('Tory na basenie').getByRole('button', { name: 'Zarezerwuj' }).click();
      await page.getByLabel('Rozpoczęcie').fill('2040-01-10T09:00');
      await page.getByLabel('Zakończenie').fill('2040-01-10T11:00');
    };
    const leave = async () => {
      await page.keyboard.press('Escape');
      await press(page, 'Odrzuć i przejdź');
    };
    await enter();
    await arrange(page, { path: '/industry/reservations', lose: true });
    const sent = page.waitForRequest('**/industry/reservations');
    await press(page, 'Zapisz z kontrolą dostępności');
    // In January New York is five hours behind UTC, hence 09:00 becomes 14:00Z. The zone of the
    // device counts, not that of Warsaw.
    expect((await sent).postDataJSON().start).toBe('2040-01-10T14:00:00.000Z');
    await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
    await leave();
    await enter();
    await press(page, 'Zapisz z kontrolą dostępności');
    // The same reservation entered again after the lost answer leads back to the earlier one
    // instead of making a second.
    await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Sprawdź to teraz.');
    await leave();
    // Given an array, Playwright compares the whole list, so exactly one row may be there; its
    // hours are again in the time of the device.
    await expect(rows('2040')).toHaveText([/09:00 — .*11:00 · 1 szt/]);
    await expectAccessible(page);
    await rows('2040').getByRole('button', { name: 'Zwolnij zasób' }).click();
    await expect(rows('2040')).toContainText('Zwolniono');
  });
});
