/*
 * Follows the sample instructor through a day: starting a class, looking up its attendance list,
 * summing it up and ending it. Most of the tests ask what the plan and the summary dialog do when
 * something comes between, such as a failed start, a second tab, the next class, midnight or a
 * closed area. Tests that move time install the browser's clock before the page opens; it moves
 * the page's time and not the server's. Areas are closed and earlier notes saved through the API
 * under a login of its own, before the instructor signs in and opens the day.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import { formatDate, warsawDayKey, warsawToday } from '../../src/core/time';
import { expect, expectAccessible, screens, test } from '../support/app';
import { signInAs } from '../support/organization';
import { arrange, delayEffects, holdReads } from '../support/trouble';

/** The sample instructor always has one class running and one later today. */
async function openDay(page: Page) {
  // The heading shows that the day has loaded for the right person. Both locators are looked up at
  // each use, so the summary may be returned before any dialog is open.
  await page.goto('/panel');
  await expect(page.getByRole('heading', { name: 'Cześć, Natalia!' })).toBeVisible();
  return { plan: page.getByRole('region', { name: 'Plan zajęć' }), summary: page.getByRole('dialog') };
}

for (const [size, viewport] of Object.entries(screens)) {
  test(`the day is whole and accessible on a ${size}`, async ({ page, signIn }) => {
    await page.setViewportSize(viewport);
    await signIn('instructor');
    const { plan } = await openDay(page);
    // The plan is unfolded first, so that the checks below see its links too.
    await plan.locator('summary').click();
    await expect(plan.getByRole('link').first()).not.toHaveText('Ćwiczenie z biblioteki');
    for (const tab of ['Dzisiejsze zajęcia', 'Nadchodzące', 'Notatki']) {
      await page.getByRole('tab', { name: tab }).click();
      await expectAccessible(page);
      // Content wider than the viewport would make the whole page scroll sideways, so this is
      // measured under all three tabs.
      expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBeLessThanOrEqual(viewport.width);
    }
  });
}

test('on a phone everything urgent stands on the first screen, and a class opens its list', async ({
  page,
  signIn,
}) => {
  await page.setViewportSize(screens.phone);
  await signIn('instructor');
  // Announcements would stand above the day and push its list down.
  await page.route('**/announcements/feed*', (route) => route.fulfill({ json: { items: [] } }));
  await openDay(page);
  const cards = page.getByRole('button', { name: 'Otwórz listę obecności' });
  await expect(cards.filter({ hasText: 'Teraz' })).toContainText('Do uzupełnienia');
  // Index 1 is the second card. That its last bold text is in view tells that the later class is
  // reached without scrolling.
  await expect(cards.nth(1).locator('b').last()).toBeInViewport();
  await cards.first().click();
  await expect(page).toHaveURL(/\/panel\/obecnosci\?occurrence=.+/);
});

test('the buttons of a class stay under the thumb, whatever unfolds with its start', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('instructor');
  const { plan } = await openDay(page);
  const list = plan.getByRole('button', { name: 'Lista obecności' });
  // Announcements can push the day down when they arrive, so the position is measured after they
  // are there.
  await expect(page.getByRole('region', { name: 'Ogłoszenia' })).toBeVisible();
  const place = async () => (await list.boundingBox())?.y;
  const before = await place();
  await plan.getByRole('button', { name: 'Rozpocznij zajęcia' }).click();
  await expect(plan.getByText('Powitanie i rozgrzewka')).toBeVisible();
  // Compared to the pixel: the steps that unfold have to find their room without moving the
  // button.
  expect(await place()).toBe(before);

  // Whoever comes back finds the plan as it was, before the server has answered again.
  await list.click();
  await expect(page).toHaveURL(/obecnosci/);
  // With the sessions held back, the unfolded plan can only come from what the page has kept.
  await holdReads(page, '/learning/sessions?*');
  await page.getByRole('link', { name: 'Mój dzień' }).last().click();
  await expect(plan.getByText('Powitanie i rozgrzewka')).toBeVisible();
});

test('an instructor starts a class, looks up the attendance list while summing it up, and ends it', async ({
  page,
  signIn,
}) => {
  await delayEffects(page);
  await signIn('instructor');
  const { plan, summary } = await openDay(page);
  await plan.getByRole('button', { name: 'Rozpocznij zajęcia' }).click();
  await expect(plan.getByText(/W trakcie od/)).toBeVisible();
  // The outline can no longer be changed once the class runs.
  await expect(plan.getByRole('combobox', { name: 'Konspekt' })).toBeDisabled();

  await plan.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  await summary.getByLabel('Temat zajęć').fill('Gwiazda');
  // The line break is there on purpose: it has to come back unchanged below.
  await summary.getByLabel('Notatki prowadzącego').fill('Powtórzyć\nwyskok');
  // Closing the dialog is not giving up. The draft has to outlive this, then the trip to the
  // attendance list and back.
  await page.keyboard.press('Escape');
  await plan.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  await summary.getByRole('button', { name: 'Uzupełnij obecność' }).click();
  await expect(page).toHaveURL(/\/panel\/obecnosci/);
  await page.goBack();

  await plan.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  await expect(summary.getByLabel('Notatki prowadzącego')).toHaveValue('Powtórzyć\nwyskok');
  // Looked up inside the dialog, because the plan has a button of the same name.
  await summary.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  // The dialog closes when the server has accepted the summary; a refusal leaves it open, as the
  // next test shows.
  await expect(summary).toBeHidden();
  await expect(plan).toContainText('Gwiazda');
  await expect(plan.getByText(/Zakończone o/)).toBeVisible();
});

test('a class that was led on another device can be taken up after the refusal', async ({ context, page, signIn }) => {
  test.slow();
  await signIn('instructor');
  const { plan, summary } = await openDay(page);
  // A second tab shares the login but has its own state, so it can stand for another device.
  const elsewhere = await context.newPage();
  const other = (await openDay(elsewhere)).plan;
  await other.getByRole('button', { name: 'Rozpocznij zajęcia' }).click();
  await expect(other.getByText(/W trakcie od/)).toBeVisible();

  // The refusal stands until the class is seen to run.
  const release = await holdReads(page, '/learning/sessions?*');
  await plan.getByRole('button', { name: 'Rozpocznij zajęcia' }).click();
  await expect(plan.getByRole('alert')).toContainText('już rozpoczęte');
  release();
  // This button appears once the released answer shows the class running, so the click waits for
  // that by itself.
  await plan.getByRole('button', { name: 'Zakończ zajęcia' }).click();

  // The other tab ends the class while the dialog is open here, so the summary below is based on
  // an outdated state.
  await other.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  await elsewhere.getByLabel('Notatki prowadzącego').fill('Ola: uraz kostki');
  await elsewhere.getByRole('dialog').getByRole('button', { name: 'Zakończ zajęcia' }).click();
  await expect(other.getByText(/Zakończone o/)).toBeVisible();

  await summary.getByLabel('Temat zajęć').fill('Gwiazda');
  await summary.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  await expect(summary.getByRole('alert')).toBeVisible();
  // A refusal must not cost the instructor what was typed.
  await expect(summary.getByLabel('Temat zajęć')).toHaveValue('Gwiazda');
  // The other device's notes stand there, and what was written here beside them. Whoever is quicker than the reload, which
  // waits for the dialog to close, opens it once more.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await plan.getByRole('button', { name: 'Popraw podsumowanie' }).click();
    // The short timeout lets an attempt that met the old notes fail soon, so that toPass() can
    // close the dialog and open it again.
    await expect(summary.getByLabel('Notatki prowadzącego')).toHaveValue('Ola: uraz kostki', { timeout: 2000 });
  }).toPass();
  await expect(summary.getByText('Twoja wersja, niezapisana: Gwiazda')).toBeVisible();
  await expectAccessible(page);
  // The fields hold the saved version, so the topic is entered once more. The notes are left alone
  // and have to be kept with it.
  await summary.getByLabel('Temat zajęć').fill('Gwiazda');
  await summary.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(plan).toContainText('Gwiazda');
  await expect(plan).toContainText('Ola: uraz kostki');
});

test('a class whose start has failed is the one that the next press starts, though it has ended', async ({
  page,
  signIn,
}) => {
  // Installed before the page loads, so that the timers the page sets are under its control.
  await page.clock.install();
  await signIn('instructor');
  const { plan } = await openDay(page);
  // Returns the address of the start request, which names the class. Waiting begins before the
  // click, or the request could slip by.
  const start = async () => {
    const sent = page.waitForRequest(/\/start$/);
    await plan.getByRole('button', { name: 'Rozpocznij zajęcia' }).click();
    return (await sent).url();
  };
  await arrange(page, { path: '/learning/sessions/*', method: 'POST', status: 503 });
  const first = await start();
  await expect(plan.getByRole('alert')).toBeVisible();
  // Four steps make 80 minutes, longer than the running class lasts. Several jumps also give the
  // page's timers several turns, as one jump fires a due timer at most once.
  for (let step = 0; step < 4; step++) await page.clock.fastForward('20:00');
  // The same address means the same class, although by the clock the plan could have moved on to
  // the next one.
  expect(await start()).toBe(first);
});

test('a summary keeps its class when the next one begins meanwhile', async ({ page, signIn }) => {
  await page.clock.install();
  await signIn('instructor');
  const { plan, summary } = await openDay(page);
  const classes = plan.getByRole('combobox', { name: 'Zajęcia' });
  // The value of the select is the id of the class, compared with the address of the finish
  // request further down.
  const running = await classes.inputValue();
  await plan.getByRole('button', { name: 'Rozpocznij zajęcia' }).click();
  await plan.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  const first = await summary.locator('.modal-subject').innerText();
  await expect(plan).toContainText(first);

  // The running class lasts 75 minutes, and just after midnight it has only begun.
  await page.clock.fastForward(first.includes('00:00–') ? '01:16:00' : '50:00');
  // First it is made certain that the plan has moved on; without that, the dialog keeping its
  // class would prove nothing.
  await expect(plan.locator('header')).not.toContainText(first);
  await expect(summary).toContainText(first);
  const sent = page.waitForRequest(/\/finish$/);
  await summary.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  expect((await sent).url()).toContain(running);
  await expect(summary).toBeHidden();
  // The plan shows the next class by now, so the first has to be chosen again to see that it was
  // ended.
  await classes.selectOption(running);
  await expect(plan.getByText(/Zakończone o/)).toBeVisible();
});

test('a summary that is open at midnight stays as it is, though the new day is free', async ({ page, signIn }) => {
  const today = warsawToday(Date.now());
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    // Leaves today's and earlier classes, so the day after has none and the screen behind the
    // dialog changes at midnight.
    const occurrences = data.occurrences?.filter(({ start }) => warsawDayKey(start) <= today);
    await route.fulfill({ response, json: { ...data, occurrences } });
  });
  await page.clock.install();
  await signIn('instructor');
  const { plan, summary } = await openDay(page);
  await plan.getByRole('button', { name: 'Rozpocznij zajęcia' }).click();
  await plan.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  const notes = summary.getByLabel('Notatki prowadzącego');
  await notes.fill('Powtórzyć');
  // A full day crosses midnight at whatever hour the test runs.
  await page.clock.fastForward('24:00:00');
  // Attached rather than visible, since the dialog is still open in front of it.
  await expect(page.getByText('Dziś nie masz zajęć')).toBeAttached();
  // The day behind was drawn anew; had the dialog been rebuilt with it, the focus would be lost,
  // and perhaps the text.
  await expect(notes).toBeFocused();
  await notes.pressSequentially(' wyskok');
  await summary.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  await expect(summary).toBeHidden();
});

test('what was noted of a class stands beside the group’s next one', async ({ page, signIn }) => {
  const post = await signInAs(page, { email: 'instructor@przyklad.test', password: 'orvano-przyklad' });
  const { occurrences }: BootstrapData = await (await page.request.get('/api/v1/bootstrap')).json();
  // Times in this ISO form sort as text in the order of time, so plain comparison is enough.
  const now = new Date().toISOString();
  // The start counts and the end does not, so of two classes back to back just one is running.
  const running = occurrences?.find(({ start, end }) => start <= now && now < end);
  // Takes the last match in the list, which is the group's most recent earlier class as long as
  // the list runs in order of time.
  const before = occurrences?.findLast((one) => one.group_id === running?.group_id && one.start < running.start);
  const notes = 'Ola skręciła kostkę, następnym razem bez skoków';
  await post(`/learning/sessions/${before?.id}/finish`, { version: 0, topic: '', notes });
  await signIn('instructor');
  const { plan } = await openDay(page);
  // The texts of neighbouring elements join without a space, so the date and the notes are written
  // together.
  await expect(plan).toContainText(`Poprzednie zajęcia · ${formatDate(before?.start)}${notes}`);
  // The notes belong to the earlier class, and the present one must not look as if it had been
  // led.
  await expect(plan.getByText('Nie rozpoczęto')).toBeVisible();
});

/** Closes an area to everybody of a role. */
async function closeArea(page: Page, role: string, area: string) {
  // This replaces whoever is signed in on the page, so callers sign in as the role they test
  // afterwards.
  const post = await signInAs(page, { email: 'owner@przyklad.test', password: 'orvano-przyklad' });
  const { members } = await (await page.request.get('/api/v1/permissions')).json();
  // find() takes the first member with the role.
  const { user_id, policy } = members.find((one: { role: string }) => one.role === role);
  // Denies reading and nothing else; the other lists stay empty.
  const closed = { deny_read: [area], deny_write: [], branch_ids: [], group_ids: [] };
  // The version is the one just read, or 0 for a member without a policy yet.
  await post(`/permissions/${user_id}`, { ...closed, expected_version: policy?.version ?? 0 });
}

test('who may not see the timetable is told so, and not that the day is free', async ({ page, signIn }) => {
  await closeArea(page, 'instructor', 'schedule');
  await closeArea(page, 'manager', 'schedule');
  await signIn('instructor');
  await openDay(page);
  const told = page.getByText('Nie masz dostępu do planu zajęć. Zwróć się do właściciela lub administratora.');
  await expect(told).toBeVisible();
  // Checked after the message is there, when a claim that the day is free would have had its
  // chance to appear.
  await expect(page.getByText(/Dziś nie masz zajęć|Nie masz dziś/)).toHaveCount(0);
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'Nadchodzące' }).click();
  await expect(told).toBeVisible();

  await signIn('manager');
  await page.goto('/panel');
  // Another card shows that the manager's screen has loaded; before that, a missing week plan
  // would mean nothing.
  await expect(page.getByRole('region', { name: 'Oczekujące płatności' })).toBeVisible();
  await expect(page.getByRole('region', { name: 'Plan tygodnia' })).toHaveCount(0);
});

test('who may not see participants is told so, and not that nobody is enrolled', async ({ page, signIn }) => {
  await closeArea(page, 'instructor', 'participants');
  await signIn('instructor');
  const { plan, summary } = await openDay(page);
  const told = 'Nie masz dostępu do listy uczestników. Zwróć się do właściciela lub administratora.';
  await plan.getByRole('button', { name: 'Rozpocznij zajęcia' }).click();
  await plan.getByRole('button', { name: 'Zakończ zajęcia' }).click();
  // The summary would otherwise show an empty list of children, which reads as if nobody came.
  await expect(summary.getByText(told)).toBeVisible();
  await page.keyboard.press('Escape');
  const cards = page.getByRole('button', { name: 'Otwórz listę obecności' });
  // There must be cards at all before the absence of a text on them says anything.
  await expect(cards).not.toHaveCount(0);
  await expect(page.getByText(/^(Brak uczestników|Uczestnicy: 0)$/)).toHaveCount(0);
  await cards.first().click();
  await expect(page.getByText(told)).toBeVisible();
  // The anchor keeps "10 uczestników" from matching as "0 uczestników".
  await expect(page.getByText(/Brak zapisanych uczestników|^0 uczestników/)).toHaveCount(0);
  await expectAccessible(page);
});
