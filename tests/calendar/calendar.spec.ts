/*
 * Drives the panel's calendar in a real browser as reception, manager, owner and instructor:
 * moving, repeating and calling off classes, entering days off, using keys and wheel, and copying
 * a semester. One test uses the start page instead, for online meetings. Tests that need classes
 * still to come go through openNextMonth, then reach days by their place in the grid and classes
 * by the title of their chip. Several fetch the real bootstrap answer and alter it on its way to
 * the page; such a route must be in place before the page is loaded.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData, Closure } from '../../src/core/records';
import { addDays, formatDayKey, shortDay, warsawToday } from '../../src/core/time';
import type { TariffList } from '../../src/panel/finance/pricing/tariffs/api';
import { expect, expectAccessible, screens, test } from '../support/app';
import { signInAs } from '../support/organization';
import { arrange } from '../support/trouble';

/**
 * Counting 31 days from the 1st lands in the following month whatever the length of this one:
 * 2026-02-01 gives 2026-03-04, and 2026-03-01 gives 2026-04-01. The slice keeps year and month,
 * such as 2026-04.
 */
const nextMonth = addDays(`${warsawToday().slice(0, 7)}-01`, 31).slice(0, 7);

/** The month after this one: all its classes are still to come. */
async function openNextMonth(page: Page) {
  await page.goto('/panel/kalendarz');
  await page.getByRole('tab', { name: 'Miesiąc' }).click();
  await page.getByRole('button', { name: 'Następny okres' }).click();
}

/** The day buttons of the grid, from the Monday of the first week on. */
const days = (page: Page) => page.getByRole('button', { name: /^\d+ \p{L}+( \d{4})?, \d+ zaj/u });
const agenda = (page: Page) => page.getByRole('listitem').filter({ has: page.getByRole('button') });

test('reception drags a class to a free Sunday and repeats it there weekly', async ({ page, signIn }) => {
  test.slow();
  await page.setViewportSize(screens.desktop);
  await signIn('reception');
  await openNextMonth(page);
  await expect(page.getByRole('tab', { name: 'Miesiąc' })).toHaveCount(1);
  await expectAccessible(page);

  const cells = page.locator('.cal-day');
  // The instructor of this group is never on leave, whichever Sunday it is.
  const movable = '.cal-chip[draggable="true"][title*="Akrobatyka"]:not(.off)';
  // The search starts at index 7, the second week, because the first row can still hold days of
  // the month before. It gives the position of the first later day with a class that can be
  // dragged.
  const from = await cells.evaluateAll(
    (all, selector) => all.findIndex((cell, index) => index >= 7 && cell.querySelector(selector)),
    movable,
  );
  // Rows begin on Monday, so taking off the remainder gives the Monday of that week, and 6 more
  // its Sunday: from 9, 9 - 2 + 6 = 13.
  const sunday = from - (from % 7) + 6;
  const chip = cells.nth(from).locator(movable).first();
  const name = (await chip.getAttribute('title')) ?? '';
  await chip.dragTo(days(page).nth(sunday));
  await page.getByRole('button', { name: 'Sprawdź konflikty i pokaż podgląd' }).click();
  const approve = page.getByRole('button', { name: 'Zatwierdź plan (1)' });
  await expect(approve).toBeVisible();
  await arrange(page, { path: '/calendar/changes/*', method: 'POST', lose: true });
  // The answer to this first approval gets lost. The button must stay usable, and the second click
  // has to end in one moved class.
  await approve.click();
  await expect(page.getByRole('alert')).toHaveText(/^Nie dotarła odpowiedź serwera\./);
  await approve.click();
  await expect(page.getByText('Przeniesiono terminy: 1')).toBeVisible();
  await page.keyboard.press('Escape');

  await days(page).nth(sunday).click();
  await agenda(page).getByRole('button', { name }).click();
  await page.getByRole('button', { name: 'Powtórz co tydzień' }).click();
  await page.getByLabel('Liczba kolejnych tygodni').fill('53');
  await page.getByRole('button', { name: 'Utwórz terminy' }).click();
  await expect(page.getByRole('alert')).toContainText('Podaj liczbę tygodni od 1 do 52.');
  await page.getByLabel('Liczba kolejnych tygodni').fill('2');
  // With days off skipped, a holiday on either Sunday would lower the count; unticked, both weeks
  // are created.
  await page.getByRole('checkbox', { name: /Pomiń dni wolne/ }).uncheck();
  await page.getByRole('button', { name: 'Utwórz terminy' }).click();
  await expect(page.getByText('Utworzono terminy: 2')).toBeVisible();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  // Two weekly repeats reach two rows down in the same column: from cell 13 to cell 27.
  await expect(cells.nth(sunday + 14)).toContainText(name);
});

test('a cancelled class gives credits, offers an announcement and says why', async ({ page, signIn }) => {
  await signIn('reception');
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    const guest = { participant_id: 'guest', status: 'makeup' as const, version: 1 };
    data.participants?.push({ id: 'guest', version: 1, name: 'Wanda Gościnna' });
    // Every class gets the guest, because it is not known beforehand which chip will be picked.
    // The id of the class serves as the id of the attendance too, which keeps these entries
    // distinct.
    for (const { id } of data.occurrences ?? []) data.attendance?.push({ ...guest, id, occurrence_id: id });
    await route.fulfill({ response, json: data });
  });
  await openNextMonth(page);
  const chip = page.locator('.cal-chip[draggable="true"]:not(.off)').last();
  const name = (await chip.getAttribute('title')) ?? '';
  await chip.click();
  await page.getByRole('button', { name: 'Odwołaj zajęcia' }).click();
  const dialog = page.getByRole('dialog', { name: 'Odwołaj zajęcia' });
  await dialog.getByLabel('Powód (widoczny dla rodzin)').fill('  Awaria sali ');
  await expect(dialog.getByText('Odrabia tu: Wanda Gościnna. Ustal inny termin odrabiania.')).toBeVisible();
  await dialog.getByRole('checkbox', { name: /kredyt odrabiania/ }).check();
  await dialog.getByRole('button', { name: 'Odwołaj zajęcia' }).click();
  await expect(dialog.getByRole('status')).toContainText(
    /rodziny z kontem otrzymają powiadomienie\. Przyznane kredyty odrabiania: \d+\./,
  );
  await expect(dialog.getByRole('link', { name: 'Opublikuj ogłoszenie o zmianie' })).toHaveAttribute(
    'href',
    /^\/panel\/ogloszenia\?zmiana=[\w-]+$/,
  );
  await dialog.getByRole('button', { name: 'Zamknij' }).last().click();
  await expect(agenda(page).getByRole('button', { name })).toContainText('Anulowane · Awaria sali');
});

test('who calls off a class hears that it is charged already, unless the fees are closed to them', async ({ page }) => {
  const post = await signInAs(page, { email: 'owner@przyklad.test', password: 'orvano-przyklad' });
  const get = async (path: string) => (await page.request.get(`/api/v1${path}`)).json();
  const { items }: TariffList = await get('/tariffs');
  const tariff = items?.find(({ kind }) => kind === 'per_occurrence');
  const preview = await get(`/tariffs/billing/preview?month=${nextMonth}&tariff_ids=${tariff?.id}`);
  const openDialog = async () => {
    await openNextMonth(page);
    // Days outside the month are shut out, since the preview and the commit cover nextMonth alone.
    // Each call loads the page anew, so data and routes changed in between take effect.
    await page.locator(`.cal-day:not(.outside) .cal-chip[title*="${tariff?.group_name}"]:not(.off)`).last().click();
    await page.getByRole('button', { name: 'Odwołaj zajęcia' }).click();
  };
  const dialog = page.getByRole('dialog', { name: 'Odwołaj zajęcia' });
  const charged = dialog.getByText('Za te zajęcia są już należności. Zmniejsz je „Korektą”.');
  // The wait is set up before the dialog opens, or the answer could slip by. It is awaited before
  // the check that the hint is hidden, which could otherwise pass because nothing had arrived yet.
  const asked = page.waitForResponse('**/tariffs/billing/preview?*');
  await openDialog();
  await asked;
  await expect(dialog.getByText('Nie ma grupy, w której można odrobić te zajęcia.')).toBeVisible();
  await expect(charged).toBeHidden();

  await post('/tariffs/billing/commit', { ...preview, request_key: 'month' });
  await openDialog();
  await expect(charged).toBeVisible();
  await expectAccessible(page);
  const credits = dialog.getByRole('checkbox', { name: /kredyt odrabiania/ });
  // Nobody can use this credit, so it pays for nothing.
  await credits.check();
  await expect(charged).toBeVisible();
  await dialog.getByRole('button', { name: 'Odwołaj zajęcia' }).click();
  await expect(dialog.getByRole('status')).toContainText('Zmniejsz je „Korektą”.');

  // With one category and level for all groups, the class can be made up in another group. The
  // credit is then worth something, and ticking it has to remove the hint that stayed before.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    for (const group of data.groups ?? []) Object.assign(group, { category: 'Ceramika', level: '' });
    await route.fulfill({ response, json: data });
  });
  await openDialog();
  await expect(charged).toBeVisible();
  await credits.check();
  await expect(charged).toBeHidden();
  await page.unroute('**/api/v1/bootstrap');

  // This changes just what the page learns about its user; the session is still the owner's. So it
  // is the page that must refrain from asking about fees.
  await page.route('**/api/v1/me', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), access_policy: { deny_read: ['finance'] } } });
  });
  // Collected from here on, since the earlier dialogs did ask for the preview. The text awaited
  // below shows that the dialog has got its data before the list is searched for /tariffs.
  const questions: string[] = [];
  page.on('request', (request) => questions.push(request.url()));
  await openDialog();
  await expect(dialog.getByText('Nie ma grupy, w której można odrobić te zajęcia.')).toBeVisible();
  expect(questions.filter((url) => url.includes('/tariffs'))).toEqual([]);
});

test('a new day off marks the month behind the dialog at once', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('manager');
  await openNextMonth(page);
  const { items } = await (await page.request.get('/api/v1/closures')).json();
  // Both ends of a closure are days off. Plain string comparison works because the dates are
  // written year first, with leading zeros.
  const isOpen = (date: string) => items.every(({ start_day, end_day }: Closure) => date < start_day || end_day < date);
  // Days 10 to 27 exist in every month and have two digits, so they need no padding. The first one
  // outside all closures is taken.
  const date = String(Array.from({ length: 18 }, (_, index) => `${nextMonth}-${10 + index}`).find(isOpen));
  await page.route('**/api/v1/closures?*', (route) => route.abort());
  await page.getByRole('button', { name: 'Dni wolne' }).click();
  const dialog = page.getByRole('dialog', { name: 'Dni wolne' });
  await expect(dialog.getByRole('alert')).toBeVisible();
  await expect(dialog.getByText('Nie ma jeszcze dni wolnych')).toHaveCount(0);
  await page.unroute('**/api/v1/closures?*');
  await dialog.getByRole('button', { name: 'Dodaj dzień wolny' }).click();
  // The first click opens the form, and this one, on a button of the same name, sends it empty.
  await dialog.getByRole('button', { name: 'Dodaj dzień wolny' }).click();
  await expect(dialog.getByRole('alert')).toHaveText('Wpisz nazwę (co najmniej 2 znaki).');
  await expectAccessible(page);

  await dialog.getByLabel('Nazwa').fill('Zawody w hali');
  // This form runs its own checks; a year in two digits stops it too.
  await dialog.getByLabel('Od', { exact: true }).fill(date.replace(/^20/, '00'));
  await dialog.getByRole('button', { name: 'Dodaj dzień wolny' }).click();
  await expect(dialog.getByLabel('Od', { exact: true })).toBeFocused();
  await dialog.getByLabel('Od', { exact: true }).fill(date);
  await dialog.getByRole('button', { name: 'Dodaj dzień wolny' }).click();
  await expect(dialog.getByRole('status')).toHaveText('Dodano dzień wolny.');
  await dialog.getByRole('button', { name: 'Usuń: Zawody w hali' }).click();
  // Declining keeps the day off, which the calendar behind has to show below. Without exact, the
  // name would also match inside longer ones.
  await dialog.getByRole('button', { name: 'Nie', exact: true }).click();
  await dialog.getByRole('button', { name: 'Zamknij' }).last().click();

  const day = page.getByRole('button', { name: new RegExp(`^${date.slice(8)} .*dzień wolny: Zawody w hali`) });
  await day.click();
  await expect(page.getByText('Dzień wolny: Zawody w hali')).toBeInViewport();
  await expectAccessible(page);
});

test('the arrow keys go through the days and on into the next month', async ({ page, signIn }) => {
  await signIn('instructor');
  await openNextMonth(page);
  // Instructors look at the plan without changing it.
  await expect(page.getByRole('button', { name: 'Dni wolne' })).toHaveCount(0);
  const month = page.getByRole('heading', { name: /^\p{Lu}\p{Ll}+ 20\d\d$/u });
  const before = await month.textContent();
  await page.locator('.cal-date[aria-pressed="true"]').focus();
  // The chosen day is the 1st, so one week down is the 8th. Two weeks up from there pass the 1st
  // into the month before, which the changed heading proves.
  await page.keyboard.press('ArrowDown');
  await expect(page.locator('.cal-date:focus')).toHaveText(/^8/);
  for (let press = 0; press < 2; press++) await page.keyboard.press('ArrowUp');
  await expect(month).not.toHaveText(String(before));
  await expect(page.locator('.cal-date:focus')).toHaveAttribute('aria-pressed', 'true');
});

test('an online meeting opens cut off from the panel, or leaves a link where the browser blocks it', async ({
  page,
  context,
  signIn,
}) => {
  await signIn('instructor');
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data = await response.json();
    for (const group of data.groups) group.has_online = true;
    await route.fulfill({ response, json: data });
  });
  let url = 'javascript:document.title="taken over"';
  // The handler reads url at each request, so assigning a new address later changes the next
  // answer without another route.
  await page.route('**/api/v1/occurrences/*/join', (route) => route.fulfill({ json: { url } }));
  // The meeting opens in a page of its own, which a route on page would not cover; hence the route
  // on the context.
  await context.route('https://spotkania.przyklad.test/*', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<title>Spotkanie</title>' }),
  );
  await page.goto('/panel');
  const join = page.getByRole('button', { name: 'Dołącz online' }).first();
  await join.click();
  await expect(page.getByText('Nieprawidłowy adres')).toBeVisible();
  expect(context.pages()).toHaveLength(1);

  url = 'https://spotkania.przyklad.test/angielski';
  const opened = context.waitForEvent('page');
  await join.click();
  const meeting = await opened;
  await expect(meeting).toHaveTitle('Spotkanie');
  expect(await meeting.evaluate(() => [window.opener, document.referrer])).toEqual([null, '']);

  // A browser that blocks pop-ups returns null from window.open, and this imitates it.
  await page.evaluate(() => {
    window.open = () => null;
  });
  await join.click();
  await expect(page.getByRole('link', { name: 'Otwórz spotkanie' })).toHaveAttribute('href', url);
});

for (const viewport of [screens.desktop, { width: 1366, height: 650 }]) {
  test(`the wheel reads the whole day, then the page, at ${viewport.width} × ${viewport.height}`, async ({
    page,
    signIn,
  }) => {
    await page.setViewportSize(viewport);
    await signIn('owner');
    await page.goto('/panel/kalendarz');
    const grid = page.getByRole('region', { name: /^Siatka planu/ });
    await expect(grid).toBeInViewport({ ratio: 1 });
    await expect(grid.locator('.wp-now')).toBeInViewport();

    // The grid opens with the present hour in view; starting from the top gives the wheel the
    // whole day to read.
    await grid.evaluate((box) => box.scrollTo(0, 0));
    await grid.hover();
    // Pixels still below the view. scrollTop can be a fraction, and rounding it up lets the end
    // count as reached: 900 - 600 - 299.5 would leave half a pixel, while 300 leaves 0.
    const left = () => grid.evaluate((box) => box.scrollHeight - box.clientHeight - Math.ceil(box.scrollTop));
    await expect(async () => {
      await page.mouse.wheel(0, 40);
      expect(await left()).toBeLessThanOrEqual(0);
    }).toPass({ intervals: [50] });
    await expect(grid.locator('.wp-hours span').last()).toBeInViewport();
    await expect(grid.getByRole('button', { name: /Pokaż ten dzień/ }).first()).toBeInViewport({ ratio: 1 });
    // The pointer still rests on the grid, now at its end, so further turns have to move the page.
    // The short timeout lets each try fail quickly and turn the wheel again.
    await expect(async () => {
      await page.mouse.wheel(0, 40);
      await expect(page.getByText(/^Zajęcia w widoku/)).toBeInViewport({ ratio: 1, timeout: 100 });
    }).toPass({ intervals: [50] });
  });
}

test('the copy of a semester names the day that stays empty because the old one was a holiday', async ({
  page,
  signIn,
}) => {
  await signIn('manager');
  await page.goto('/panel/kalendarz');
  const { items } = await (await page.request.get('/api/v1/closures')).json();
  const { start_day }: Closure = items.find(({ name }: Closure) => name === 'Dzień organizacyjny');
  await page.getByRole('button', { name: 'Kopiuj semestr' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Od', { exact: true }).fill(addDays(start_day, -14));
  await dialog.getByLabel('Do', { exact: true }).fill(addDays(start_day, 7));
  // Source and target begin 168 days apart, from -14 to 154, which is 24 whole weeks, so weekdays
  // match. The holiday at day 0 therefore falls on day 168, or 28 + 7 * 20, where no class is
  // copied.
  await dialog.getByLabel('Początek').fill(addDays(start_day, 14 + 7 * 20));
  await dialog.getByRole('button', { name: 'Pokaż podgląd' }).click();
  const empty = formatDayKey(addDays(start_day, 28 + 7 * 20), shortDay);
  await expect(dialog.getByText('Bez zajęć, bo w kopiowanym okresie było wolne:')).toContainText(empty);
});
