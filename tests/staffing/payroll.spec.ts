/*
 * Checks that the payroll page never lets anyone approve an amount other than the one on the
 * screen. The tests change the month while answers are late, failing or impossible to ask for, and
 * change the underlying data from a second session, then watch the headings, the buttons and the
 * requests sent. The functions returned by holdReads and holdWrites let the held requests go, so
 * what is checked before calling them is the state in between. The last finished month is worked
 * out from the month field, since the current one cannot be approved.
 */
import { addDays } from '../../src/core/time';
import { expect, expectAccessible, test } from '../support/app';
import { arrange, holdReads, holdWrites } from '../support/trouble';

test('pay is approved only in the month that is shown, one person at a time', async ({ page, signIn }) => {
  await signIn('manager');
  const approvals: { month: string }[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/payroll/approve')) approvals.push(request.postDataJSON());
  });
  await page.goto('/panel/wynagrodzenia');
  const month = page.getByLabel('Miesiąc rozliczenia');
  const cards = page.getByRole('article').filter({ hasText: 'Stawka godzinowa' });
  const approve = page.getByRole('button', { name: 'Zatwierdź rozliczenie' });
  await expect(approve.first()).toBeEnabled();
  const present = await month.inputValue();

  const answerMarch = await holdReads(page, '/payroll?month=2026-03');
  // Waiting begins before the month is chosen, so that the held answer is caught when it is let
  // go.
  const late = page.waitForResponse(/month=2026-03/);
  await month.fill('2026-03');
  await expect(approve.first()).toBeDisabled();
  await month.fill('2026-04');
  await expect(page.getByRole('heading', { name: 'kwiecień 2026' })).toBeVisible();
  answerMarch();
  await (await late).finished();
  // Nothing signals that a late answer was ignored, so the page gets a moment in which it could
  // wrongly go back to March.
  await page.waitForTimeout(200);
  await expect(page.getByRole('heading', { name: 'kwiecień 2026' })).toBeVisible();

  await arrange(page, { path: '/payroll', status: 400, message: 'Rozliczenia są chwilowo niedostępne.' });
  await month.fill('2026-05');
  await expect(page.getByRole('alert')).toContainText('Rozliczenia są chwilowo niedostępne.');
  await expect(approve.first()).toBeDisabled();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByRole('heading', { name: 'maj 2026' })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();

  // A browser without a field for months shows plain text.
  await month.evaluate((field: HTMLInputElement) => Object.assign(field, { type: 'text' }));
  // The month may also be typed this way round and must still be read as June 2026.
  await month.fill('6/2026');
  await expect(page.getByRole('heading', { name: 'czerwiec 2026' })).toBeVisible();
  // What a year looks like on the way to 2026 is no month either.
  for (const typed of ['lipiec', '0202-07']) {
    await month.fill(typed);
    await expect(month).toHaveAttribute('aria-invalid', 'true');
    await expect(page.getByRole('status').filter({ hasText: 'Wpisz rok i miesiąc, np. 2026-11' })).toBeVisible();
    // The last valid month stays in the heading, but with no button at all: the field and the
    // figures no longer agree.
    await expect(page.getByRole('heading', { name: 'czerwiec 2026' })).toBeVisible();
    await expect(approve).toHaveCount(0);
  }
  await expectAccessible(page);

  await month.fill(present);
  await expect(approve.first()).toBeEnabled();
  await approve.first().click();
  await expect(page.getByRole('alert')).toContainText('dopiero po zakończeniu miesiąca');
  // The server refused this approval, but it was sent and noted. It is taken out so that the final
  // list holds just the approval that follows.
  approvals.pop();

  // The day before the first of the month, cut to year and month: 2026-03-01 gives 2026-02-28 and
  // so 2026-02; from January it leads to December of the year before.
  const last = addDays(`${present}-01`, -1).slice(0, 7);
  await month.fill(last);
  await expect(approve.first()).toBeEnabled();
  const release = await holdWrites(page, '/payroll/approve');
  await approve.first().click();
  // While one approval is under way, the other person's button is locked as well.
  await expect(cards.nth(1).getByRole('button')).toBeDisabled();
  release();
  await expect(cards.first().getByText('Zatwierdzono rozliczenie')).toBeVisible();
  await expect(cards.nth(1).getByRole('button')).toBeEnabled();
  expect(approvals).toEqual([expect.objectContaining({ month: last })]);
});

test('a figure that the server does not know is a dash, and hours without a rate are told before they are approved', async ({
  page,
  signIn,
}) => {
  await signIn('manager');
  // Money is in hundredths: 8000 shows as 80,00, and 12 hours at that rate make 96000, shown as
  // 960,00.
  const known = { staff_id: 's1', name: 'Olga Nowa', hourly_rate: 8000, recorded_hours: 12, recorded_amount: 96000 };
  const row = { ...known, planned_hours: null, planned_amount: null, approved: false };
  // Earned before the rate was taken away.
  const earlier = { ...row, staff_id: 's3', name: 'Ewa Dawna', hourly_rate: 0 };
  const unpaid = { ...row, staff_id: 's2', name: 'Jan Nowy', hourly_rate: 0, recorded_amount: 0 };
  await page.route('**/api/v1/payroll?*', (route) => route.fulfill({ json: { items: [row, earlier, unpaid] } }));
  await page.goto('/panel/wynagrodzenia');
  const cards = page.getByRole('article');
  // The second and fourth figures are the planned ones. Unknown has to look different from zero,
  // so they are dashes.
  await expect(cards.first().getByRole('definition')).toHaveText([/^80,00/, '—', '12.0 h', '—', /^960,00/]);
  const told = page.getByText('Brak stawki. Uzupełnij ją w Kadrze przed zatwierdzeniem.');
  // Two rows have no rate, but one of them has an amount for its hours. Only the row with hours
  // and a zero amount is warned about.
  await expect(told).toHaveCount(1);
  // The warning does not lock the button.
  await expect(cards.last().filter({ has: told }).getByRole('button')).toBeEnabled();
});

test('the office corrects who led a class, and nobody approves the former amount', async ({
  page,
  signIn,
  secondPerson,
}) => {
  // Installed before the page loads, so that the test can bring on its regular refresh without
  // waiting.
  await page.clock.install();
  await signIn('manager');
  await page.goto('/panel/wynagrodzenia');
  const month = page.getByLabel('Miesiąc rozliczenia');
  const last = addDays(`${await month.inputValue()}-01`, -1).slice(0, 7);
  await month.fill(last);
  const amount = page.getByRole('article').first().getByRole('definition').last();
  await expect(page.getByRole('button', { name: 'Zatwierdź rozliczenie' }).first()).toBeEnabled();
  const before = await amount.innerText();

  const { request } = await secondPerson('owner');
  const [{ csrf }, { staff, occurrences }, { items }] = await Promise.all(
    ['me', 'bootstrap', `payroll?month=${last}`].map(async (path) => (await request.get(`/api/v1/${path}`)).json()),
  );
  // Payroll rows name the staff record, classes name the user, so each id is translated through
  // the staff list. The first row is the one whose amount the page shows first.
  const [ill, substitute] = items.map(
    ({ staff_id }: { staff_id: string }) => staff.find(({ id }: { id: string }) => id === staff_id).user_id,
  );
  const { id, version } = occurrences.find(
    ({ start, instructor_id }: Record<string, string>) => start?.startsWith(last) && instructor_id === ill,
  );
  // The version read above goes along with the change, so it applies to the class as it was read.
  const change = { data: { version, instructor_id: substitute }, headers: { 'X-CSRF-Token': csrf } };
  await expect(await request.patch(`/api/v1/resources/occurrences/${id}`, change)).toBeOK();
  // No reload here: the new amount must arrive by the page's own refresh, which falls within 31
  // seconds.
  await page.clock.runFor(31_000);
  await expect(amount).not.toHaveText(before);

  // A line that drops moves no button under the finger.
  await page.route('**/api/v1/payroll?*', (route) => route.abort());
  for (const _ of ['first', 'second']) {
    // Each round waits for its own failed request, so the alert is checked after two refreshes
    // have really failed.
    const failure = page.waitForEvent('requestfailed');
    await page.clock.runFor(31_000);
    await failure;
  }
  await expect(page.getByRole('alert')).toBeHidden();
});
