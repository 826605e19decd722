/*
 * Drives the reports page in a browser and checks what the owner, the administrator and the
 * reception see there. A test signs in first, because the page and the direct API calls share that
 * session, and then opens the page with the server's own report or with one altered by openWith.
 * Failures come from refuse, which has to be arranged before the click or visit that sends the
 * request.
 */
import type { Page } from '@playwright/test';
import type { AnalyticsReport } from '../../src/panel/insight/reports/report';
import { expect, expectAccessible, screens, test } from '../support/app';
import { holdReads } from '../support/trouble';

const card = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * Arranges a single refusal: the next report request fails and the one after it succeeds, so a
 * further failure needs a further call.
 */
const refuse = (page: Page, status: number) =>
  page.request.post('/api/v1/sample/arrange', { data: { path: '/reports/analytics', status, message: 'Przerwa.' } });

/** Opens the reports with some parts of the server's answer replaced. */
async function openWith(page: Page, parts: Partial<AnalyticsReport>) {
  // page.request is not caught by page.route, so this reads the real report, and parts then
  // override single fields of it. The route must stand before goto, or the page would load the
  // unaltered report.
  const report = await (await page.request.get('/api/v1/reports/analytics?period=month')).json();
  await page.route('**/reports/analytics?*', (route) => route.fulfill({ json: { ...report, ...parts } }));
  await page.goto('/panel/raporty');
}

test('the owner chooses a period and a branch and takes the table along', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/raporty');
  await expect(card(page, 'Kluczowe wskaźniki').getByRole('listitem')).toHaveCount(9);
  await expectAccessible(page);
  await tab(page, '90 dni').click();
  await page.reload();
  await expect(card(page, 'Kluczowe wskaźniki')).toContainText('vs poprzednie 90 dni');

  const total = card(page, 'Zestawienie').getByRole('rowheader', { name: 'Razem' });
  await expect(total).toBeVisible();
  // Index 0 stands for all branches, so index 1 is the first single branch, for which the total
  // row goes away.
  await page.getByLabel('Placówka', { exact: true }).selectOption({ index: 1 });
  await expect(total).toBeHidden();
  await tab(page, 'Sale').click();
  // Both waits start together with the click; started after it, they could miss a request or
  // download that comes at once.
  const [request, download] = await Promise.all([
    page.waitForRequest(/analytics\/export/),
    page.waitForEvent('download'),
    page.getByRole('button', { name: 'CSV' }).click(),
  ]);
  expect(request.url()).toMatch(/\?period=90d&branch_id=[\w-]+&dimension=rooms&lang=pl$/);
  expect(download.suggestedFilename()).toBe('Orvano-raport-rooms.csv');
});

test('a failure keeps what there is, and a lost branch gives way to all', async ({ page, signIn }) => {
  await signIn('owner');
  await refuse(page, 400);
  // Holding the dashboard figures back lets the alert be seen while they are still pending.
  const sendFigures = await holdReads(page, '/dashboard');
  const figures = page.waitForResponse('**/api/v1/dashboard');
  await page.goto('/panel/raporty');
  const alert = page.getByRole('alert');
  await expect(alert).toContainText('Przerwa.');
  sendFigures();
  await (await figures).finished();
  // A list with one text also demands exactly one heading: without a report, the source data is
  // the only export on offer.
  await expect(card(page, 'Eksport danych').getByRole('heading', { level: 3 })).toHaveText(['Dane źródłowe']);
  await alert.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(card(page, 'Kluczowe wskaźniki')).toBeVisible();

  await refuse(page, 400);
  await tab(page, 'Rok').click();
  await expect(alert).toContainText('pokazujemy ostatnie dane');
  // The year failed to load, so the figures and their comparison are still those of the month.
  await expect(card(page, 'Kluczowe wskaźniki')).toContainText('vs poprzedni miesiąc do tego dnia');

  await refuse(page, 404);
  await page.getByLabel('Placówka', { exact: true }).selectOption({ index: 1 });
  // A 404 for the branch resets the picker to all branches and loads again; the label for the year
  // shows that the period was kept.
  await expect(card(page, 'Kluczowe wskaźniki')).toContainText('vs poprzedni rok do tego dnia');
  await expect(page.getByLabel('Placówka', { exact: true })).toHaveValue('');
  await expect(alert).toHaveCount(0);
});

test('a chart is read with the keys and as a table', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/raporty');
  const revenue = card(page, 'Przychody miesięcznie');
  await revenue.getByText('Pokaż dane w tabeli').click();
  const months = await revenue.getByRole('rowheader').allTextContents();
  const tip = revenue.locator('.chart-tip');
  await revenue.getByRole('img').focus();
  // With no point chosen yet, the arrow enters at the last of the twelve months, index 11; one
  // step left is index 10.
  await page.keyboard.press('ArrowRight');
  await expect(tip).toContainText(months[11]!);
  await page.keyboard.press('ArrowLeft');
  await expect(tip).toContainText(months[10]!);
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(tip).toBeHidden();
  // Escape also forgets the position: the next arrow begins at the month in progress, not one step
  // left of index 10.
  await page.keyboard.press('ArrowLeft');
  await expect(tip).toContainText('(w toku)');
});

test('rows without a comparison stay last, and a path leads only into the panel', async ({ page, signIn }) => {
  await signIn('owner');
  // The change compares revenue with revenue_prev: Balet with 15,000 after 10,000 is +50%, Judo
  // with 0 after 10,000 is −100%, and Szachy had 0 before, so it shows a dash.
  const group = (name: string, revenue: number, revenue_prev: number) => ({ id: name, name, revenue, revenue_prev });
  const judo = { ...group('Judo', 0, 10_000), path: 'https://example.com/' };
  await openWith(page, { by_group: [judo, group('Szachy', 90_000, 0), group('Balet', 15_000, 10_000)] });
  const breakdown = card(page, 'Zestawienie');
  const names = breakdown.locator('tbody th');
  const sortBy = (name: string) => breakdown.getByRole('button', { name, exact: true }).click();
  await expect(names).toHaveText(['Szachy', 'Balet', 'Judo']);
  await sortBy('Zmiana');
  await expect(breakdown.locator('tbody td:last-child')).toHaveText(['+50%', '−100%', '—']);
  await sortBy('Zmiana');
  // The second click turns the order round, yet Szachy, having no percentage, stays last.
  await expect(names).toHaveText(['Judo', 'Balet', 'Szachy']);
  await sortBy('Grupa');
  await expect(names).toHaveText(['Balet', 'Judo', 'Szachy']);
  await breakdown.getByRole('button', { name: 'Zmiana', exact: true }).dblclick();
  await expect(names).toHaveText(['Judo', 'Balet', 'Szachy']);
  await tab(page, 'Placówki').click();
  await tab(page, 'Grupy').click();
  // Leaving the tab and coming back restores the order by revenue, highest first.
  await expect(names).toHaveText(['Szachy', 'Balet', 'Judo']);
  await expect(page.locator('a[href*="example.com"]')).toHaveCount(0);
});

test('empty series and missing parts break nothing', async ({ page, signIn }) => {
  await signIn('owner');
  await openWith(page, {
    revenue_by_month: [],
    attendance_by_week: [],
    kpis: null,
    completeness: null,
    by_group: null,
  });
  await expect(card(page, 'Przychody miesięcznie')).toContainText('Brak danych w wybranym okresie.');
  await expect(card(page, 'Przychody miesięcznie').getByRole('img')).toHaveCount(0);
  await page.getByRole('img', { name: 'Brak zapisanych obecności w tym czasie.' }).press('ArrowLeft');
  // With by_group null there are no groups to show, so the branches are selected instead.
  await expect(tab(page, 'Placówki')).toHaveAttribute('aria-selected', 'true');
  await expect(card(page, 'Koszty kadry i sal')).not.toContainText('Wpłaty po kosztach');
});

test('an organization without data is led to its first group', async ({ page, signIn }) => {
  await signIn('admin');
  await openWith(page, { empty: true, branches: [] });
  await expect(page.getByRole('link', { name: 'Dodaj pierwszą grupę' })).toHaveAttribute('href', '/panel/grupy');
  await expect(card(page, 'Kluczowe wskaźniki')).toHaveCount(0);
  await expect(page.getByLabel('Placówka', { exact: true })).toHaveCount(0);
  await expectAccessible(page);
});

test.describe('on a phone', () => {
  test.use({ viewport: screens.phone, hasTouch: true });

  test('the reception sees no revenue, and a tapped week stays in sight', async ({ page, signIn }) => {
    await signIn('reception');
    await page.goto('/panel/raporty');
    await expect(page.getByText('Przychody i koszty widzą właściciel, administrator i kierownik.')).toBeVisible();
    await expect(page.getByLabel('Sortuj według').locator(':checked')).toHaveText('Grupa ↑');
    await expect(page.getByLabel('Sortuj według')).not.toContainText('Przychód');
    await expect(page.getByText('Przychody miesięcznie')).toHaveCount(0);

    const attendance = card(page, 'Frekwencja tygodniowo');
    // The tap lands near the left edge, over the first week, and the tip must remain after the
    // finger is lifted.
    await attendance.getByRole('img').tap({ position: { x: 46, y: 150 } });
    const firstWeek = await attendance.locator('tbody th').first().textContent();
    await expect(attendance.locator('.chart-tip')).toContainText(firstWeek!);
    await expectAccessible(page);
  });
});
