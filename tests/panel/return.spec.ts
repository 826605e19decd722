/*
 * Lets minutes, days or weeks pass under an open page and checks that it then shows the right
 * class, marks and codes. A fake clock is installed before each test, and `fastForward` stands for
 * the time in which nobody looked at the page. The clock belongs to the browser alone, so where
 * the server's data must change as well, a route alters the answer on its way. Several tests read
 * the selected class first and compare it with the one chosen afterwards.
 */
import type { Page } from '@playwright/test';
import { expect, screens, test } from '../support/app';

/**
 * In milliseconds, the unit in which `fastForward` takes a number; elsewhere it gets text such as
 * '24:00:00'.
 */
const day = 24 * 3600 * 1000;
const week = 7 * day;

test.use({ viewport: screens.desktop });

// Has to come before a page is opened, so that its scripts take dates and timers from the fake
// clock from the start.
test.beforeEach(({ page }) => page.clock.install());

test('next week begins with its own attendance list, and asks about last week’s marks', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  const classes = page.getByLabel('Wybierz inne zajęcia');
  const lastWeek = await classes.inputValue();
  // Leaves a mark unsaved, which is what the page has to ask about when the week is over.
  await page.getByRole('button', { name: 'Spóźniony' }).first().click();
  await page.clock.fastForward(week);
  await page
    .getByRole('dialog', { name: 'Niezapisane zmiany' })
    .getByRole('button', { name: 'Zapisz i przejdź' })
    .click();
  await expect(page.getByText(/Zapisano obecność/)).toBeVisible();
  await expect(classes).not.toHaveValue(lastWeek);

  // The address names the class, as it does for whoever comes from the day's plan.
  await page.goto(`/panel/obecnosci?occurrence=${lastWeek}`);
  await expect(classes).toHaveValue(lastWeek);
  // Nothing is marked this time, so the page may move on without a question.
  await page.clock.fastForward(week);
  await expect(classes).not.toHaveValue(lastWeek);
  // The query has to go together with the old class, or a reload would lead back to it.
  await expect(page).toHaveURL('/panel/obecnosci');
});

test('the next day’s pick-up desk stands at its own class', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/bezpieczenstwo-rodziny');
  const classes = page.getByRole('combobox', { name: 'Zajęcia' });
  await expect(page.getByRole('button', { name: /^Zarejestruj odbiór/ }).first()).toBeVisible();
  const yesterday = await classes.inputValue();
  // The server does not follow the page's clock, so its answer is altered: yesterday's class can
  // no longer be recorded, and all else stays as fetched. The route comes before the jump in time,
  // so that whatever the page loads after it is already altered.
  await page.route('**/family-safety/overview', async (route) => {
    const answer = await (await route.fetch()).json();
    answer.occurrences.find(({ id }: { id: string }) => id === yesterday).can_record = false;
    await route.fulfill({ json: answer });
  });
  await page.clock.fastForward('24:00:00');
  await expect(classes).not.toHaveValue(yesterday);
});

/** Opens the attendance list and, over it, what a person may well leave open when the phone goes into a pocket. */
async function leaveSomethingOpen(page: Page) {
  await page.goto('/panel/obecnosci');
  await expect(page.getByRole('list', { name: 'Uczestnicy zajęć' })).toBeVisible();
  await page
    .getByRole('button', { name: /^Powiadomienia/ })
    .first()
    .click();
  return page.getByRole('dialog', { name: 'Centrum powiadomień' });
}

test('whoever closes a window after days marks today’s class, not the old one', async ({ page, signIn }) => {
  await signIn('instructor');
  const left = await leaveSomethingOpen(page);
  const old = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  await page.clock.fastForward(3 * day);
  await left.getByRole('button', { name: 'Zamknij' }).click();
  await page.getByRole('button', { name: 'Spóźniony' }).first().click();
  // The wait begins before the click and is awaited after it; begun later, it could miss the
  // request.
  const saved = page.waitForRequest('**/attendance');
  await page.getByRole('button', { name: 'Zapisz obecność' }).click();
  // The body of the request decides which class gets the marks, whatever the page shows.
  expect((await saved).postDataJSON().occurrence_id).not.toBe(old);
});

test('a child that was reported absent meanwhile is not marked present with the others', async ({ page, signIn }) => {
  await signIn('instructor');
  const left = await leaveSomethingOpen(page);
  const occurrence_id = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  const ofThisClass = (one: Record<string, string>) => one.occurrence_id === occurrence_id;
  const data = await (await page.request.get('/api/v1/bootstrap')).json();
  // Whoever already has a mark or a reported absence is left out, so the child picked below has
  // neither and the new report alone can explain the result.
  const known = [...data.attendance, ...data.absences].filter(ofThisClass).map((one) => one.participant_id);
  const { group_id } = data.occurrences.find(({ id }: { id: string }) => id === occurrence_id);
  const { participant_id } = data.enrollments.find(
    (one: Record<string, string>) =>
      one.group_id === group_id && one.status === 'active' && !known.includes(one.participant_id),
  );
  const report = { id: 'new', participant_id, occurrence_id, status: 'reported', created_at: new Date().toISOString() };
  // Answers with the data read above plus one report. The server itself never learns of the
  // absence; the page meets it when it next loads this address.
  await page.route('**/api/v1/bootstrap', (route) =>
    route.fulfill({ json: { ...data, absences: [...data.absences, report] } }),
  );

  await page.clock.fastForward('00:12:00');
  await left.getByRole('button', { name: 'Zamknij' }).click();
  await page.getByRole('button', { name: 'Oznacz wszystkich jako obecnych' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Tylko nieoznaczonych' }).click();
  const saved = page.waitForRequest('**/attendance');
  await page.getByRole('button', { name: 'Zapisz obecność' }).click();
  const { items } = (await saved).postDataJSON();
  // The button marks those who have no mark yet, and this child had none when the list was opened.
  // The request has to carry the child as excused and not as present.
  expect(items).toContainEqual(expect.objectContaining({ participant_id, status: 'excused' }));
});

test('a pickup code that is shown only once stays until it has been used', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/bezpieczenstwo-rodziny');
  await page.getByRole('tab', { name: 'Odbiór dziecka' }).click();
  const box = page.getByRole('region', { name: 'Kod odbioru' });
  await page.getByRole('button', { name: 'Wygeneruj kod odbioru dla Krystyna' }).click();
  await expect(page.getByText('Aktywny kod do')).toBeVisible();
  // Keeps the whole text of the box, code included, for the comparison after the reload.
  const code = await box.innerText();
  const overview = '**/family-safety/overview';
  let loaded = page.waitForResponse(overview);
  await page.clock.fastForward('24:00:00');
  await loaded;
  // The overview has been loaded again by now, and it must not replace the code that is on the
  // screen.
  expect(await box.innerText()).toBe(code);

  await page.route(overview, async (route) => {
    const answer = await (await route.fetch()).json();
    // Empties the list of codes for every child, which is how the page learns that the code has
    // been used.
    for (const { pickup } of answer.children) pickup.codes = [];
    await route.fulfill({ json: answer });
  });
  // A new wait for the second load, again begun before the clock moves, as the earlier one is
  // already settled.
  loaded = page.waitForResponse(overview);
  await page.clock.fastForward('00:15:00');
  await loaded;
  await expect(box).toBeHidden();
});
