/*
 * Checks the family calendar panel in a browser: its layout on each listed screen size, the
 * classes of two children in one week, an open class that turns cancelled, swiping between weeks,
 * and recovery from a failed reading. The lessons are built once, relative to the current Monday
 * in Warsaw, and served in place of the API's answer by a route that the shared opening step
 * installs before it loads the page. Later routes for the same address take precedence over that
 * one, which is how two tests change what the calendar gets midway. The tests per screen size skip
 * this step.
 */
import type { Page } from '@playwright/test';
import { addDays, mondayOf, warsawToday, warsawWallTimeToUtc } from '../../src/core/time';
import { expect, expectAccessible, screens, test } from '../support/app';

/**
 * Computed once on load, so the lessons and the day numbers expected after a swipe are counted
 * from the same week.
 */
const monday = mondayOf(warsawToday());
const zuza = { id: 'zuza', name: 'Zuzanna Wójcicka' };
const ignacy = { id: 'ignacy', name: 'Ignacy Wójcicki' };

/**
 * Builds a class of one hour in the shape of the stubbed answer. The hour may be a fraction: 16.5
 * becomes 990 and 1050 minutes after midnight in Warsaw, then UTC. The extra fields are spread
 * last, so they replace the default status or organization.
 */
function lesson(name: string, day: string, hour: number, participants: object[], more: object = {}) {
  const [start, end] = [hour, hour + 1].map((time) => warsawWallTimeToUtc(day, time * 60));
  const organization = 'Klub Zielony Latawiec';
  return { id: name, tenant_id: 'club', name, start, end, status: 'scheduled', organization, participants, ...more };
}

/** Next week on Monday one class of each child and two cancelled ones on Tuesday; Zuzanna returns a week later. */
const next = addDays(monday, 7);
/**
 * Judo at 16 and Chór at 16.5 overlap by half an hour but belong to different children, which
 * gives the collision notice its case. Pływanie falls nine days after that Monday, on a Wednesday,
 * so the Wednesday before it has no class for Zuzanna and a nearest one a week ahead.
 */
const items = [
  lesson('Judo', next, 16, [ignacy]),
  lesson('Chór', next, 16.5, [zuza], { organization: 'Dom Kultury' }),
  lesson('Gitara', addDays(next, 1), 16, [zuza], { status: 'cancelled', cancel_reason: 'Choroba prowadzącego' }),
  lesson('Szachy', addDays(next, 1), 18, [ignacy], { status: 'cancelled' }),
  lesson('Pływanie', addDays(next, 9), 16, [zuza]),
];

async function openCalendar(page: Page) {
  await page.route('**/api/v1/family/calendar', (route) => route.fulfill({ json: { items } }));
  await page.goto('/panel/kalendarz');
  const week = page.getByRole('group', { name: 'Dni tygodnia' });
  await expect(week).toBeVisible();
  return week;
}

for (const [size, viewport] of Object.entries(screens)) {
  test(`the family's real calendar is whole and accessible on a ${size}`, async ({ page, signIn }) => {
    await page.setViewportSize(viewport);
    await signIn('parent');
    await page.goto('/panel/kalendarz');
    const classes = page.getByRole('tabpanel').getByRole('listitem').getByRole('button');
    await classes.first().click();
    await expectAccessible(page);
    await page.getByRole('dialog').getByRole('button', { name: 'Zamknij' }).last().click();
    await expectAccessible(page);
    // A document wider than the viewport would scroll sideways.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBeLessThanOrEqual(viewport.width);
  });
}

test('a parent finds out when each child has classes', async ({ page, signIn }) => {
  await signIn('parent');
  const week = await openCalendar(page);
  await page.getByRole('button', { name: 'Następny tydzień' }).click();
  await week.getByRole('button').first().click();
  const day = page.getByRole('tabpanel');
  await expect(day.getByRole('button', { name: 'Judo' })).toContainText('Ignacy');
  await expect(day.getByRole('button', { name: 'Chór' })).toContainText('Dom Kultury');
  await expect(page.getByRole('region', { name: 'Kolizje terminów' })).toContainText('różne dzieci');

  // Monday and Tuesday both end in this count, so the second match is Tuesday.
  const tuesday = week.getByRole('button', { name: /2 zajęcia$/ }).nth(1);
  await tuesday.click();
  await expect(tuesday.locator('.ov-dot')).toHaveCount(1);
  await day.getByRole('button', { name: 'Gitara' }).click();
  await expect(page.getByRole('dialog')).toContainText('Choroba prowadzącego');
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: 'Zuzanna', exact: true }).click();
  await week.getByRole('button').nth(2).click();
  await expect(day).toContainText('Zuzanna nie ma tego dnia zajęć.');
  await day.getByRole('button', { name: /^Najbliższe: .* · Pływanie$/ }).click();
  // The shortcut's own name also ends in Pływanie; looking within a list item finds the class
  // itself.
  await expect(day.getByRole('listitem').getByRole('button', { name: 'Pływanie' })).toBeVisible();
});

test('the open details of a class say so when it is cancelled', async ({ page, signIn }) => {
  await signIn('parent');
  const week = await openCalendar(page);
  await page.getByRole('button', { name: 'Następny tydzień' }).click();
  await week.getByRole('button').first().click();
  await page.getByRole('button', { name: 'Judo' }).click();
  const details = page.getByRole('dialog');
  await expect(details).toContainText('Ignacy');

  const cancelled = items.map((one) => ({ ...one, status: 'cancelled', cancel_reason: 'Awaria sali' }));
  await page.route('**/api/v1/family/calendar', (route) => route.fulfill({ json: { items: cancelled } }));
  // Nothing is reloaded: this event has to make the page read again, and the dialog that is
  // already open must take over the new status of the same id.
  await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  await expect(details).toContainText('Awaria sali');
});

test('a swipe over the week turns it', async ({ page, signIn }) => {
  await signIn('parent');
  const week = await openCalendar(page);
  // Moves one finger from x = 200 to 200 + by. The distance goes in as an argument because the
  // callback runs in the browser and cannot see the test's variables.
  const swipe = (by: number) =>
    week.evaluate((element, distance) => {
      const touch = (clientX: number) => new Touch({ identifier: 1, target: element, clientX, clientY: 0 });
      const [from, to] = [touch(200), touch(200 + distance)];
      element.dispatchEvent(new TouchEvent('touchstart', { touches: [from], changedTouches: [from], bubbles: true }));
      element.dispatchEvent(new TouchEvent('touchend', { changedTouches: [to], bubbles: true }));
    }, by);
  const first = week.getByRole('button').first().locator('b');
  // 2024-05-06 gives 06 and then 6, as the day is shown without a leading zero.
  const dayOf = (key: string) => String(Number(key.slice(8)));
  // Fifty pixels must leave the week alone and sixty must turn it. Had the first swipe turned it
  // late, the second would land a week too far.
  await swipe(-50);
  await expect(first).toHaveText(dayOf(monday));
  await swipe(-60);
  await expect(first).toHaveText(dayOf(next));
  await swipe(60);
  await expect(first).toHaveText(dayOf(monday));
});

test('the view is remembered, and a calendar that failed to load can be tried again', async ({ page, signIn }) => {
  await signIn('parent');
  await openCalendar(page);
  await page.getByRole('tab', { name: 'Pełny kalendarz' }).click();
  // Fails one reading; after that the route has expired, and the retry falls through to the
  // lessons stubbed by openCalendar.
  await page.route(
    '**/api/v1/family/calendar',
    (route) => route.fulfill({ status: 400, json: { message: 'Trwa przerwa techniczna.' } }),
    { times: 1 },
  );
  await page.reload();
  await expect(page.getByRole('alert')).toContainText('Trwa przerwa techniczna.');
  // A failure must not pass for a family without classes.
  await expect(page.getByText('Kalendarz rodziny jest jeszcze pusty')).toBeHidden();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByRole('tab', { name: 'Pełny kalendarz' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(page.getByText('DOBRY PLAN. WIĘCEJ MOŻLIWOŚCI.')).toBeVisible();
});
