/*
 * Follows what a phone keeps when its person leaves: attendance not yet sent, the registration for
 * notifications and the session itself. keepMark fills the queue by cutting off the attendance
 * requests, and a test lifts that route at the moment when sending should become possible. What
 * the phone holds is read straight from its secure storage, and phone.ask questions the server
 * apart from the page. holdWrites stops a request midway, so that something else can happen during
 * a sign-out.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from '../support/app';
import { expect, type PhoneInBrowser, test } from '../support/phone-app';
import { holdWrites } from '../support/trouble';

const attendance = '**/api/v1/attendance';
const waiting = (page: Page) => page.getByText('Czeka na synchronizację');
const panel = (page: Page) => page.getByRole('navigation', { name: 'Szybka nawigacja' });
const queueOf = (phone: PhoneInBrowser) => phone.secure.get('orva_attendance_queue');

/** Somebody has marked a child while nothing came through, although the phone knows of no lost network. */
async function keepMark(page: Page, phone: PhoneInBrowser, role: 'instructor' | 'owner' = 'instructor') {
  await phone.signIn(role);
  await page.goto('/panel/obecnosci');
  // The route is still in place on return. Until the caller lifts it, requests for attendance keep
  // failing and the mark stays in the queue.
  await page.route(attendance, (route) => route.abort());
  await page
    .getByRole('button', { name: /^Status:/ })
    .first()
    .tap();
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  await expect(waiting(page).first()).toBeVisible();
}

/**
 * Does not wait for an outcome, because a question, a failure or the sign-in page may follow, and
 * each test expects its own.
 */
async function signOut(page: Page) {
  await page.locator('.account').tap();
  await page.getByRole('button', { name: 'Wyloguj', exact: true }).tap();
}

async function signIn(page: Page, role: string) {
  await page.getByLabel('E-mail').fill(`${role}@przyklad.test`);
  await page.getByLabel('Hasło', { exact: true }).fill('orvano-przyklad');
  await page.getByRole('button', { name: 'Zaloguj się' }).tap();
  // The navigation shows that the sign-in has gone through, so callers can open another page at
  // once.
  await expect(panel(page)).toBeVisible();
}

test('whatever the server answers, kept attendance goes out with it', async ({ page, phone }) => {
  await keepMark(page, phone);
  await page.unroute(attendance);
  await page.getByRole('tab', { name: 'Szybkie akcje' }).tap();
  await page.getByRole('button', { name: /^Odśwież dane/ }).tap();
  // The queue is read only once below, so the message that the sending is over has to come first.
  await expect(page.getByText('Zsynchronizowano obecności: 1')).toBeVisible();
  expect(queueOf(phone)).toEqual([]);
});

test('whoever signs in on a phone where a mother still is ends her session, and a wrong password does not', async ({
  page,
  phone,
}) => {
  test.slow();
  const { name } = await phone.signIn('parent');
  await page.goto('/');
  await page.getByRole('button', { name: 'Włącz powiadomienia' }).tap();
  // The registration and the offline snapshot are written some time after the press. Waiting for
  // both makes sure that there is something to clear when the next person signs in.
  await expect.poll(() => phone.secure.has('orva_push_owner')).toBe(true);
  await expect.poll(() => phone.secure.has('orva_offline_snapshot_v1')).toBe(true);
  expect(await phone.ask('/notifications/preferences')).toMatchObject({ devices: 1 });

  // An invitation leads here.
  await page.goto('/logowanie');
  await page.getByLabel('E-mail').fill('instructor@przyklad.test');
  await page.getByLabel('Hasło', { exact: true }).fill('pomylone-haslo');
  await page.getByRole('button', { name: 'Zaloguj się' }).tap();
  await expect(page.getByRole('alert')).toContainText('Nieprawidłowy');
  // The same answer as before the mistyped password shows two things: the parent's session still
  // works, and the phone is still registered.
  expect(await phone.ask('/notifications/preferences')).toMatchObject({ devices: 1 });

  await signIn(page, 'instructor');
  // phone.ask still speaks with the parent's session, which has to be refused now that the page
  // belongs to the instructor.
  await expect(phone.ask('/me')).rejects.toThrow('SESSION_EXPIRED');
  expect([phone.secure.has('orva_push_owner'), phone.secure.has('orva_push_token')]).toEqual([false, false]);
  await expect(page.getByRole('button', { name })).toHaveCount(0);
  await signOut(page);
  await expect(page).toHaveURL('/logowanie');
  await phone.signIn('parent');
  // Asked in a new session of the parent, so the zero shows that the server has dropped the device
  // too, not just the phone's own storage.
  expect(await phone.ask('/notifications/preferences')).toMatchObject({ devices: 0 });
});

test('whoever signs out reads of no expired session, though the phone’s other calls hear of one', async ({
  page,
  phone,
}) => {
  await phone.signIn('parent');
  await page.goto('/');
  await page.getByRole('button', { name: 'Włącz powiadomienia' }).tap();
  await expect.poll(() => phone.secure.has('orva_push_owner')).toBe(true);
  // From now on nothing but the sign-out hears of it.
  const release = await holdWrites(page, '/notifications/devices');
  await signOut(page);
  await phone.ask('/auth/logout', {});
  release();
  // The sign-in button shows that the sign-out has finished; a message looked for earlier could
  // still have appeared afterwards.
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
  await expect(page.getByText('Sesja wygasła')).toHaveCount(0);
});

test('signing out sends what the phone keeps', async ({ page, phone }) => {
  await keepMark(page, phone);
  await page.unroute(attendance);
  await signOut(page);
  await expect(page).toHaveURL('/logowanie');
  expect(queueOf(phone)).toEqual([]);
});

test('attendance that cannot be sent is spoken of, stays for its person alone, and goes out at their return', async ({
  page,
  phone,
}) => {
  await keepMark(page, phone);
  const question = page.getByRole('dialog', { name: 'Wyjść przed zapisaniem obecności?' });
  await signOut(page);
  await expect(question).toContainText('Niezapisane listy obecności: 1.');
  await expectAccessible(page);
  // Staying must leave the mark waiting on the page, so that the same question can come up again
  // at the next attempt.
  await question.getByRole('button', { name: 'Zostań' }).tap();
  await expect(waiting(page).first()).toBeVisible();

  await signOut(page);
  await question.getByRole('button', { name: 'Wyjdź' }).tap();
  await expect(page).toHaveURL('/logowanie');
  await page.unroute(attendance);
  await signIn(page, 'owner');
  await page.goto('/panel/obecnosci');
  // The list has to be drawn before the lack of a waiting mark can tell that the owner sees
  // nothing of the instructor's. The queue still holds the one entry all the while.
  await expect(page.getByRole('list', { name: 'Uczestnicy zajęć' })).toBeVisible();
  await expect(waiting(page)).toHaveCount(0);
  expect(queueOf(phone)).toHaveLength(1);

  await signOut(page);
  await expect(page).toHaveURL('/logowanie');
  await signIn(page, 'instructor');
  // Nobody presses anything here: the instructor's return is enough to send the mark. That happens
  // after the panel appears, hence the polling.
  await expect.poll(() => queueOf(phone)).toEqual([]);
});

test('nobody signs out unaware that the server has refused what the phone kept', async ({ page, phone }) => {
  await keepMark(page, phone);
  // The refusal is arranged while the route still blocks attendance, so the kept mark cannot get
  // through before it.
  await phone.ask('/sample/arrange', { path: '/attendance', status: 409, message: 'Ktoś zmienił tę listę.' });
  await page.unroute(attendance);
  // The write is held until the sign-out has been pressed, so the refusal arrives while the person
  // is already leaving.
  const release = await holdWrites(page, '/attendance');
  await signOut(page);
  release();
  const question = page.getByRole('dialog', { name: 'Wyjść przed zapisaniem obecności?' });
  await question.getByRole('button', { name: 'Zostań' }).tap();
  await expect(page.getByText('Obecność nie została zapisana. Ktoś zmienił tę listę.')).toBeVisible();
});

test('attendance stays in its organization while another one is entered', async ({ page, phone }) => {
  await keepMark(page, phone, 'owner');
  const enter = (name: string) => page.getByLabel('Organizacja', { exact: true }).selectOption(`${name} · Właściciel`);
  await page.goto('/panel/konto');
  await enter('Latawiec Zgierz');
  await page.getByRole('dialog').getByRole('button', { name: 'Wyjdź' }).tap();
  await expect(page).toHaveURL('/panel');
  // Lifted only in the other organization. From here the mark could be sent, so the one entry
  // still in the queue shows that it waits for its own.
  await page.unroute(attendance);
  await page.goto('/panel/konto');
  // Gives the page time to load, because the queue is read just once on the next line.
  await expect(page.getByLabel('Organizacja', { exact: true })).toBeVisible();
  expect(queueOf(phone)).toHaveLength(1);
  await enter('Klub Zielony Latawiec');
  await expect.poll(() => queueOf(phone)).toEqual([]);
});

test('the panel is covered while somebody signs out, and back when that fails', async ({ page, phone }) => {
  await phone.signIn('instructor');
  await page.goto('/panel/konto');
  await phone.ask('/sample/arrange', { path: '/auth/logout', status: 503, message: 'Nie udało się wylogować.' });
  // While the request is held the sign-out stays unfinished, which gives time to see that the
  // panel is covered. After the release the arranged 503 arrives and the panel has to come back.
  const release = await holdWrites(page, '/auth/logout');
  await signOut(page);
  await expect(panel(page)).toBeHidden();
  release();
  await expect(page.getByText('Nie udało się wylogować.')).toBeVisible();
  await expect(panel(page)).toBeVisible();
});
