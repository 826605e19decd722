/*
 * Checks the start screen of the panel for owner, manager and reception, with the server's own
 * answers and with answers changed on the way. The screen draws on two sources, the bootstrap
 * records and the figures from /dashboard/trends, and the tests delay, fail or rewrite one to see
 * what the other still carries. Whatever is to affect the first load has to be arranged before the
 * page is opened. Later changes are followed by an "orva-sync" event, which makes the open panel
 * load again.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import type { DashboardData } from '../../src/panel/insight/dashboard/dashboard-data';
import { expect, expectAccessible, screens, test } from '../support/app';
import { holdReads } from '../support/trouble';

/**
 * Asks the sample server to misbehave. The spread comes last, so a caller could also name another
 * path.
 */
const arrange = (page: Page, trouble: object) =>
  page.request.post('/api/v1/sample/arrange', { data: { path: '/dashboard/trends', ...trouble } });
const figures = (page: Page) => page.getByRole('region', { name: 'Kluczowe wskaźniki' });
const trendsNotice = /Trendy są chwilowo niedostępne/;

for (const [device, viewport] of Object.entries(screens)) {
  test(`the owner sees figures, debts and gaps on a ${device}`, async ({ page, signIn }) => {
    // Set before the page opens, so the first layout already has the size of the device.
    await page.setViewportSize(viewport);
    await signIn('owner');
    await page.goto('/panel');
    await expect(page.getByRole('heading', { name: 'Witaj, Joanna!' })).toBeVisible();
    await expect(figures(page).getByRole('img', { name: /^Trend za ostatnie 12 tygodni: od \d+ do \d+/ })).toHaveCount(
      2,
    );
    await expect(page.getByRole('region', { name: 'Oczekujące płatności' })).toContainText('po terminie');
    await expectAccessible(page);

    const gaps = page.getByRole('region', { name: 'Zastępstwa / Kadra' });
    // There may be several gaps, so the first is followed. Its link has to carry the id of the
    // class, 36 characters of hex digits and hyphens.
    await gaps
      .getByRole('link', { name: /^Zaproponuj zastępstwo: / })
      .first()
      .click();
    await expect(page).toHaveURL(/\/panel\/obsada\?occurrence=[0-9a-f-]{36}$/);
  });
}

test('a class added here counts at once', async ({ page, signIn }) => {
  await signIn('manager');
  // Also for somebody who is faster than the frame's own figures.
  await holdReads(page, '/dashboard');
  await page.goto('/panel');
  // Finds the tile by its link, then the bold element in it whose whole text is digits, so
  // captions and other numbers in the tile do not count.
  const value = figures(page)
    .locator('li', { has: page.getByRole('link', { name: 'Zajęcia dziś' }) })
    .getByText(/^\d+$/)
    .and(page.locator('b'));
  // Read while the server's figures are held, so this number comes from the panel's own records,
  // and so must the higher one at the end.
  const before = Number(await value.textContent());
  await page.getByRole('button', { name: 'Dodaj zajęcia' }).click();
  const form = page.getByRole('dialog');
  await form.getByLabel('Grupa').selectOption({ index: 1 });
  // The sample organization always has classes around the present hour.
  const now = new Date();
  // The Swedish locale writes dates as year-month-day, the form a date-time field takes. The zone
  // matters near midnight: 23:30 UTC is already the next day in Warsaw.
  const today = now.toLocaleDateString('sv', { timeZone: 'Europe/Warsaw' });
  // Keeps the new class hours away from the present and within today. At 10 UTC it gets 23:10, at
  // 15 UTC 05:10; at 23 UTC Warsaw is just past midnight, and 05:10 is still ahead.
  const hour = now.getUTCHours() < 12 ? '23' : '05';
  await form.getByLabel('Początek').fill(`${today}T${hour}:10`);
  await form.getByLabel('Koniec').fill(`${today}T${hour}:40`);
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The text has to match in full: from 4 it goes to exactly 5, without a reload and with the
  // figures still held.
  await expect(value).toHaveText(String(before + 1));
});

test('without trends the screen stands on the data of the panel until they come back', async ({ page, signIn }) => {
  await signIn('owner');
  // Two refusals cover the first load and the first retry, and the second retry gets through. A
  // load that asked twice by itself would use them up early and upset the steps below.
  await arrange(page, { status: 400, times: 2 });
  await page.goto('/panel');
  const retry = page.getByRole('button', { name: 'Spróbuj ponownie' });
  await expect(page.getByText(trendsNotice)).toBeVisible();
  // The panel's records give a total over the whole period, so neither a comparison nor a trend
  // line may stand beside it.
  await expect(figures(page)).toContainText(/Zaksięgowane wpłaty.*łącznie.*cały okres/);
  await expect(figures(page)).not.toContainText('vs');
  await expect(figures(page).getByRole('img')).toHaveCount(0);
  await expect(page.getByRole('region', { name: 'Oczekujące płatności' })).toContainText('po terminie');
  await expectAccessible(page);

  await retry.click();
  // The notice is still there from the first failure, so its presence alone proves nothing. The
  // button being enabled again marks the end of the second attempt.
  await expect(retry).toBeEnabled();
  await expect(page.getByText(trendsNotice)).toBeVisible();
  await retry.click();
  await expect(page.getByText(trendsNotice)).toBeHidden();
  await expect(figures(page)).toContainText('Przychody w tym miesiącu');

  // Figures that were there once stay when a later load fails.
  await arrange(page, { status: 500 });
  // Waiting starts before the event is sent, or a quick answer could be missed.
  const failed = page.waitForResponse(
    (answer) => answer.url().endsWith('/dashboard/trends') && answer.status() === 500,
  );
  await page.evaluate(() => window.dispatchEvent(new CustomEvent('orva-sync', { detail: { sent: 1, conflicts: 0 } })));
  await failed;
  await expect(figures(page)).toContainText('Przychody w tym miesiącu');
  await expect(page.getByText(trendsNotice)).toBeHidden();
});

test('news that come while the figures load leave their answer standing', async ({ page, signIn }) => {
  await signIn('owner');
  // Counts the requests for figures: the first waits for answer() below, and later ones are left
  // open for good.
  let questions = 0;
  let answer = () => {};
  // The executor runs at once, so answer is the real resolver before any request can arrive.
  const answered = new Promise<void>((done) => {
    answer = done;
  });
  await page.route('**/api/v1/dashboard/trends', async (route) => {
    if (questions++ > 0) return;
    await answered;
    // Hands the request on as if it had not been caught, so the genuine figures arrive, late.
    await route.fallback();
  });
  await page.goto('/panel');
  const group = page.getByText('Akrobatyka, starsi').first();
  await expect(group).toBeVisible();

  // Added after the first load, so the new name on the screen proves that the records were read a
  // second time.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('Akrobatyka, starsi', 'Żonglerka') });
  });
  await page.evaluate(() => window.dispatchEvent(new CustomEvent('orva-sync', { detail: { sent: 1, conflicts: 0 } })));
  await expect(page.getByText('Żonglerka').first()).toBeVisible();
  answer();
  // The first request is the one that gets an answer. Had the news made the page drop it, the
  // loading text would stay.
  await expect(page.getByText('Wczytywanie pulpitu…')).toBeHidden();
});

test('a gap that the server counts and does not name stands beside the others', async ({ page, signIn }) => {
  await signIn('owner');
  let unnamed = '';
  await page.route('**/api/v1/dashboard/trends', async (route) => {
    const response = await route.fetch();
    const data: DashboardData = await response.json();
    const { rows } = data.staffing;
    // Takes one missing-instructor row out of the answer and remembers its path. The server's
    // totals stay untouched, so they count one gap more than the rows name.
    unnamed =
      rows.splice(
        rows.findIndex(({ reason }) => reason === 'missing'),
        1,
      )[0]?.path ?? '';
    await route.fulfill({ response, json: data });
  });
  const loaded = page.waitForResponse('**/dashboard/trends');
  await page.goto('/panel');
  // The path is known once the answer has passed through the route, and the locator below is built
  // from it, so this wait has to come first.
  await loaded;
  const gaps = page.getByRole('region', { name: 'Zastępstwa / Kadra' });
  await expect(gaps.locator(`[href="${unnamed}"]`)).toBeVisible();
});

test('before a season, hundreds of gaps leave the next cards in reach', async ({ page, signIn }) => {
  await signIn('owner');
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    // Without instructors, the classes in the records all turn into gaps.
    for (const one of data.occurrences ?? []) one.instructor_id = null;
    await route.fulfill({ response, json: data });
  });
  await page.goto('/panel');
  const gaps = page.getByRole('region', { name: 'Zastępstwa / Kadra' });
  // count() does not wait, hence the poll. More than 15 entries ensure that the height below is
  // measured on a long list.
  await expect.poll(() => gaps.getByRole('listitem').count()).toBeGreaterThan(15);
  // However many gaps there are, the card has to keep to a bounded height in pixels.
  expect((await gaps.boundingBox())?.height).toBeLessThan(800);
  await expectAccessible(page);
});

test('the reception never sees the revenue, also while the figures load', async ({ page, signIn }) => {
  await signIn('reception');
  const release = await holdReads(page, '/dashboard/trends');
  await page.goto('/panel');
  // Attached rather than visible, as the loading text need not be in sight.
  await expect(page.getByText('Wczytywanie pulpitu…')).toBeAttached();
  const waiting = figures(page).getByRole('link', { name: 'Na listach oczekujących' });
  // A figure that does show comes first: an empty region would pass the next check without meaning
  // anything.
  await expect(waiting).toBeVisible();
  await expect(figures(page)).not.toContainText('Przychody');
  release();
  // This text tells that the server's figures have arrived, so the second look is at the finished
  // screen.
  await expect(figures(page)).toContainText('stan bieżący');
  await expect(figures(page)).not.toContainText('Przychody');
});

test('closed payments are said to be closed, and paths of the server stay inside the panel', async ({
  page,
  signIn,
}) => {
  await signIn('manager');
  await page.route('**/api/v1/dashboard/trends', async (route) => {
    const response = await route.fetch();
    const data: DashboardData = await response.json();
    // Two slashes at the start make an address on another host, though it looks like a path. The
    // rows of staffing get a script address instead.
    for (const row of data.agenda.rows) row.path = '//example.test/panel';
    for (const row of data.staffing.rows) row.path = 'javascript:alert(1)';
    // null stands for payments this role may not see, which has to read differently from having no
    // debts.
    await route.fulfill({ response, json: { ...data, overdue: null } });
  });
  await page.goto('/panel');
  const payments = page.getByRole('region', { name: 'Oczekujące płatności' });
  await expect(payments).toContainText('Płatności są poza zakresem Twoich uprawnień.');
  await expect(payments.locator('.total')).toHaveCount(0);
  // evaluateAll() takes the links as they are and does not wait, so it follows the checks on the
  // payments card.
  const addresses = await page.locator('main a').evaluateAll((links) => links.map((link) => link.getAttribute('href')));
  // A link without an address is caught as well, since its null also fails the test for the
  // prefix.
  expect(addresses.filter((address) => !address?.startsWith('/panel/'))).toEqual([]);
});

test('a part that the server leaves out is empty and takes no other with it', async ({ page, signIn }) => {
  await signIn('owner');
  // Parts arrive as null, "overdue" is left out altogether, and the waiting list has a total
  // without rows. The cards have to cope with all three forms.
  await page.route('**/api/v1/dashboard/trends', (route) =>
    route.fulfill({ json: { kpis: null, staffing: null, waitlist: { total: 3 }, branches: null, agenda: null } }),
  );
  await page.goto('/panel');
  // Exact, because "Dziś" would otherwise match any region whose name contains it.
  const card = (name: string) => page.getByRole('region', { name, exact: true });
  await expect(card('Oczekujące płatności')).toContainText('Brak należności po terminie.');
  await expect(card('Zastępstwa / Kadra')).toContainText('Obsada najbliższych zajęć jest kompletna.');
  await expect(card('Listy oczekujące')).toContainText('3 osoby czekają na miejsce');
  await expect(card('Twoje placówki')).toContainText('Brak placówek');
  await expect(card('Dziś')).toContainText('Dziś nie ma zaplanowanych zajęć.');
  // A dash and not 0: the number is unknown.
  await expect(figures(page)).toContainText(/Aktywni uczestnicy\s*—/);

  await page.route('**/api/v1/reports/analytics?*', (route) => route.fulfill({ json: { empty: true, access: null } }));
  await page.goto('/panel/raporty');
  await expect(page.getByText('Raporty pojawią się wraz z pierwszymi danymi')).toBeVisible();
  // An array checks number and order too, so exactly these four exports are on offer when there is
  // nothing to report.
  await expect(card('Eksport danych').getByRole('button')).toHaveText(['Uczestnicy', 'Należności', 'Grupy', 'Kadra']);
});
