/*
 * Checks how the phone app behaves when the server can't be reached, from the kept plan that
 * replaces the panel to the way back. Tests sign in through the phone fixture, and those that need
 * a kept plan open the app online first and wait until the snapshot lies in secure storage. Then
 * the connection is cut with phone.connected, or chosen reads are held so that the signal is there
 * but no answer comes. After that the page is opened again, or told that it was resumed, and the
 * test looks at the screen and at what is left in storage.
 */
import type { BootstrapData } from '../../src/core/records';
import { expectAccessible } from '../support/app';
import { expect, test } from '../support/phone-app';
import { holdReads } from '../support/trouble';

test('without a connection the kept plan shows, and waiting attendance is sent once it is back', async ({
  page,
  phone,
}) => {
  const user = await phone.signIn('instructor');
  await page.goto('/');
  // The snapshot is polled for because it is written some time after the page has loaded. Cutting
  // the connection before that would leave nothing to show.
  await expect.poll(() => phone.secure.has('orva_offline_snapshot_v1')).toBe(true);

  // Saved in the hall's cellar, before the app was closed.
  const data: BootstrapData = await phone.ask('/bootstrap');
  // Both lookups end in a non-null assertion, so the sample data must hold a class of this
  // instructor that is not cancelled, in a group with an active member.
  const lesson = data.occurrences!.find(
    ({ instructor_id, status }) => instructor_id === user.id && status !== 'cancelled',
  )!;
  const member = data.enrollments!.find(({ group_id, status }) => group_id === lesson.group_id && status === 'active')!;
  const mark = data.attendance!.find(
    (one) => one.occurrence_id === lesson.id && one.participant_id === member.participant_id,
  );
  // The version comes from the mark that is already on the server, and stays undefined when the
  // member has none for this class.
  const items = [{ participant_id: member.participant_id, status: 'late', version: mark?.version, note: 'Korek' }];
  // Puts the entry straight into storage, as if an earlier run of the app had left it there. It
  // carries the person and the organization it belongs to, taken from the same sign-in.
  phone.secure.set('orva_attendance_queue', [
    { id: 'e1', body: { occurrence_id: lesson.id, items }, user_id: user.id, tenant_id: user.tenant_id },
  ]);

  phone.connected = false;
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Twój plan bez internetu' })).toBeVisible();
  await expect(page.getByText('Obecności czekające na wysłanie: 1.')).toBeVisible();
  await expect(page.getByRole('region', { name: 'Dzisiaj' }).getByRole('listitem')).not.toHaveCount(0);
  await expectAccessible(page);
  // The connection is still down here, so a retry has to end in offline mode again.
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByText('Tryb offline')).toBeVisible();

  await phone.connect(true);
  // Once sent, the entry is gone but the key stays, holding an empty list.
  await expect.poll(() => phone.secure.get('orva_attendance_queue')).toEqual([]);
  // An empty queue would also result from an entry that was thrown away, so the server is asked
  // whether the note has arrived.
  const { attendance }: BootstrapData = await phone.ask('/bootstrap');
  expect(attendance).toContainEqual(expect.objectContaining({ occurrence_id: lesson.id, note: 'Korek' }));
  // Nobody needs to press anything.
  await expect(page.getByRole('navigation', { name: 'Szybka nawigacja' })).toBeVisible();
});

test('a signal that never answers leads to the kept plan, whose training plan stays until it is closed', async ({
  page,
  phone,
}) => {
  await phone.signIn('instructor');
  await page.goto('/');
  await expect.poll(() => phone.secure.get('orva_offline_snapshot_v1')).toMatchObject({ coaching_allowed: true });

  // Held from the second visit on, since the first one needs the answer to store its snapshot.
  const release = await holdReads(page, '/me');
  await page.goto('/');
  const plan = page.getByRole('heading', { name: 'Twój plan bez internetu' });
  // The app has to give up waiting by itself, which takes longer than the usual limit of an
  // expectation.
  await expect(plan).toBeVisible({ timeout: 30_000 });
  await page.getByRole('button', { name: 'Ułóż trening' }).click();
  await expect(page.getByText('Dostępne bez internetu')).toBeVisible();

  // The wait is set up before the release, or the answer could pass before anybody listens.
  const answered = page.waitForResponse('**/api/v1/me');
  release();
  await answered;
  await phone.connect(true);
  await phone.raise('App', 'resume');
  const panel = page.getByRole('navigation', { name: 'Szybka nawigacja' });
  // The server answers again and the app was resumed, yet the panel must not push aside the
  // training plan that is open.
  await expect(panel).toBeHidden();
  await expect(page.getByText('Dostępne bez internetu')).toBeVisible();
  await page.getByRole('button', { name: 'Zamknij planowanie treningu' }).click();
  await expect(panel).toBeVisible();
});

test('a signal that brings the person but no data leads to the kept plan as well, and back', async ({
  page,
  phone,
}) => {
  await phone.signIn('parent');
  await page.goto('/');
  await expect.poll(() => phone.secure.has('orva_offline_snapshot_v1')).toBe(true);

  // Holds the data alone: /me still answers, so the app knows who is signed in but has nothing to
  // show them.
  const release = await holdReads(page, '/bootstrap');
  await page.goto('/');
  const problem = page.getByRole('alert').filter({ hasText: 'Brak połączenia z serwerem.' });
  await expect(problem).toBeVisible({ timeout: 30_000 });
  await page.getByRole('button', { name: 'Twój plan bez internetu' }).click();
  await expect(page.getByRole('region', { name: 'Dzisiaj' }).getByRole('listitem')).not.toHaveCount(0);

  release();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByRole('heading', { name: 'Dzień dobry, Agata!' })).toBeVisible();
});

test('a kept plan that stays open goes with the days', async ({ page, phone }) => {
  await phone.signIn('instructor');
  // The clock is replaced before the page loads, so that the timers of the app run on it and can
  // be moved by hand.
  await page.clock.install();
  await page.goto('/');
  await expect.poll(() => phone.secure.has('orva_offline_snapshot_v1')).toBe(true);
  phone.connected = false;
  await page.goto('/');
  const classes = (day: string) => page.getByRole('region', { name: day }).getByRole('listitem');
  // Tomorrow's first class is remembered before the time moves. A day later the same text has to
  // stand first under today.
  const tomorrow = await classes('Jutro').first().innerText();
  // A plan that has just been drawn does not follow the time yet.
  await page.clock.runFor(1000);
  await page.clock.fastForward('24:00:00');
  // Compared by inner text because it was read that way; plain text content could differ in its
  // white space.
  await expect(classes('Dzisiaj').first()).toHaveText(tomorrow, { useInnerText: true });
});

test('without a connection and without a kept plan the app says so', async ({ page, phone }) => {
  await phone.signIn('parent');
  phone.connected = false;
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Brak połączenia' })).toBeVisible();
  // The splash screen has to go on this path too, although there is neither an answer nor a plan.
  await expect.poll(() => phone.countCalls('SplashScreen.hide')).toBe(1);
});

test('the notice of a lost connection goes with the network, or with a retry', async ({ page, phone }) => {
  await phone.signIn('instructor');
  const notice = page.getByRole('status').filter({ hasText: 'Brak połączenia z serwerem.' });
  // Each round ends with the connection restored, so the next one can load the list online before
  // it cuts the line again.
  for (const way of ['network', 'retry']) {
    await page.goto('/panel/obecnosci');
    await expect(page.getByRole('list', { name: 'Uczestnicy zajęć' })).toBeVisible();
    phone.connected = false;
    await phone.raise('App', 'resume');
    await expect(notice).toBeVisible();
    if (way === 'network') await phone.connect(true);
    else {
      // The app asks by itself, too, which would take the notice away before the tap: so the line is back after it.
      const retry = notice.getByRole('button', { name: 'Spróbuj ponownie' });
      // Leaves a mark on the window when the button is clicked, which the route below reads to
      // learn that the retry came from a tap.
      await retry.evaluate((button) =>
        button.addEventListener('click', () => Object.assign(window, { pressed: true })),
      );
      await page.route('**/api/v1/**', async (route) => {
        // Until the mark is there, requests meet a dead line. Once connected is true, the
        // assignment is skipped and the page is not asked again.
        phone.connected ||= await page.evaluate(() => 'pressed' in window);
        await route.fallback();
      });
      await retry.tap();
    }
    await expect(notice).toBeHidden();
  }
});

test('an expired session forgets the kept plan', async ({ page, phone }) => {
  await phone.signIn('instructor');
  await page.goto('/');
  await expect.poll(() => phone.secure.has('orva_offline_snapshot_v1')).toBe(true);
  // The next read of the data is answered with an expired session, and the resume below makes the
  // app ask for it.
  await phone.ask('/sample/arrange', { path: '/bootstrap', status: 401, code: 'SESSION_EXPIRED' });
  await phone.raise('App', 'resume');
  await expect.poll(() => phone.secure.has('orva_offline_snapshot_v1')).toBe(false);
});
