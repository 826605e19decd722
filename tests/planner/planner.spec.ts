/*
 * Checks the planner in the calendar: how a week is drawn, scrolled, printed and read by keyboard,
 * and how classes are added, moved and copied. Most tests sign in, go to next week through
 * openNextWeek and work on the grid and day columns that it returns. Data is prepared in two ways:
 * real classes are posted to the test's own copy of the organization, or the bootstrap answer is
 * rewritten on its way to the page. Both have to happen before the calendar is opened. Layout is
 * judged by measured boxes, so window sizes and pixel offsets matter.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { shiftClock } from '../../scripts/tools/clock.mjs';
import { addDays, mondayOf, warsawToday, warsawWallTimeToUtc, weekdayIndex } from '../../src/core/time';
import { expect, expectAccessible, screens, test } from '../support/app';
import { holdWrites } from '../support/trouble';

/**
 * The Monday after the current week, so what is planned on it lies in the future whatever day the
 * tests run. On a Wednesday it is five days ahead, on a Sunday one.
 */
const monday = addDays(mondayOf(warsawToday()), 7);

/** Calls the server as the signed-in person, on the test's own copy of the organization. */
async function post(context: BrowserContext, path: string, data: object) {
  // The server wants the token of the session with each write, so it is read first and sent back
  // in the header.
  const { csrf } = await (await context.request.get('/api/v1/me')).json();
  const answer = await context.request.post(`/api/v1${path}`, { headers: { 'X-CSRF-Token': csrf }, data });
  // The text of the answer serves as the message, so a refusal shows its reason in the report.
  expect(answer.ok(), await answer.text()).toBe(true);
}

/** A class of no series on the next Monday, before all others. */
async function addSingleClass(context: BrowserContext, name: string) {
  // Takes the first group with its own instructor and the first room, so that the new class refers
  // to records that exist.
  const { groups, rooms } = await (await context.request.get('/api/v1/bootstrap')).json();
  await post(context, '/resources/occurrences', {
    name,
    group_id: groups[0].id,
    room_id: rooms[0].id,
    instructor_id: groups[0].instructor_id,
    start: warsawWallTimeToUtc(monday, 7 * 60),
    end: warsawWallTimeToUtc(monday, 8 * 60),
    status: 'scheduled',
    topic: '',
  });
}

/** Where the plan scrolls to depends on the weekday: it is Wednesday of this week in the browser. */
const onWednesday = (page: Page) => page.addInitScript(shiftClock, (2 - weekdayIndex(warsawToday())) * 86_400_000);

/**
 * The grid scrolls inside itself and may open somewhere in the middle. It is set back to its top
 * left corner, because the tests press at offsets counted from there. The columns are the days in
 * order, so nth(0) is Monday and nth(2) Wednesday.
 */
async function openNextWeek(page: Page) {
  await page.goto('/panel/kalendarz');
  await page.getByRole('button', { name: 'Następny tydzień' }).click();
  await expect(page.getByRole('heading', { name: 'Plan zajęć – Następny tydzień' })).toBeVisible();
  const grid = page.getByRole('region', { name: /^Siatka planu/ });
  await grid.evaluate((element) => element.scrollTo(0, 0));
  return { grid, columns: grid.getByRole('group') };
}

for (const [size, viewport] of Object.entries(screens)) {
  test(`the planner is whole and accessible on a ${size}`, async ({ page, signIn }) => {
    await page.setViewportSize(viewport);
    await signIn('owner');
    await openNextWeek(page);
    // The filters are opened first so that they take part in both the accessibility check and the
    // width.
    await page.getByRole('button', { name: 'Filtry' }).click();
    await expect(page.getByLabel('Grupa')).toBeVisible();
    await expectAccessible(page);
    // A document wider than the window would make the whole page scroll sideways. The grid may be
    // wider, as it scrolls in its own box.
    const width = await page.evaluate(() => document.documentElement.scrollWidth);
    expect(width).toBeLessThanOrEqual(viewport.width);
  });
}

test('each of a dozen classes at one hour has room for its name and hour', async ({ page, signIn }) => {
  await page.setViewportSize(screens.desktop);
  await signIn('owner');
  // Set up before the page opens, as the data is read on loading. The real answer is fetched and
  // just its classes are replaced, so groups, rooms and people still fit.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const data = await (await route.fetch()).json();
    const [start, end] = [9, 10].map((hour) => warsawWallTimeToUtc(monday, hour * 60));
    // Twelve copies of one class with ids from 0 to 11, all from 09:00 to 10:00 on the same day,
    // so they have to share the width of one column.
    const classes = Array.from({ length: 12 }, (_, id) => ({ ...data.occurrences[0], id, start, end, name: 'Balet' }));
    await route.fulfill({ json: { ...data, occurrences: classes } });
  });
  await openNextWeek(page);
  const classes = page.getByRole('button', { name: /^Balet, 09:00/ });
  await expect(classes).toHaveCount(12);
  for (const words of [classes.locator('b'), classes.locator('time')]) {
    // Content that is wider than its box is cut off, so the count of such elements has to be 0 for
    // names as well as hours.
    const cut = await words.evaluateAll((all) => all.filter((one) => one.scrollWidth > one.clientWidth).length);
    expect(cut).toBe(0);
  }
});

test('parallel groups are told apart in a lesson of 45 minutes as in one of 60', async ({ page, signIn }) => {
  await page.setViewportSize(screens.desktop);
  await signIn('owner');
  await page.route('**/api/v1/bootstrap', async (route) => {
    const data = await (await route.fetch()).json();
    const classes = Array.from({ length: 16 }, (_, id) => {
      // Even ids start at 11:00 and last 60 minutes, odd ones at 09:00 and last 45. Id 0 runs from
      // minute 660 to 720 and id 1 from 540 to 585, which puts eight side by side at each hour.
      const start = id % 2 ? 9 * 60 : 11 * 60;
      const [from, to] = [start, start + (id % 2 ? 45 : 60)].map((minute) => warsawWallTimeToUtc(monday, minute));
      return { ...data.occurrences[0], id, start: from, end: to, name: `Szachy od podstaw, osiedle ${id}` };
    });
    await route.fulfill({ json: { ...data, occurrences: classes } });
  });
  await openNextWeek(page);
  const blocks = page.getByRole('button', { name: /^Szachy od podstaw/ });
  await expect(blocks).toHaveCount(16);
  const hidden = await blocks.evaluateAll((all) =>
    all.filter((block) => {
      // The names differ in their last number alone, so what counts is the last bold part of a
      // block, where the name ends.
      const end = [...block.querySelectorAll('b')].at(-1)!;
      const [words, seen] = [end, block].map((one) => one.getBoundingClientRect()) as [DOMRect, DOMRect];
      // One pixel of height is allowed, since the two measures are rounded. The text also has to
      // end in its number and stay inside the block, whose edge would hide the rest.
      const isCut = end.scrollHeight > end.clientHeight + 1 || end.scrollWidth > end.clientWidth;
      return isCut || !/osiedle \d+$/.test(end.textContent) || words.bottom > seen.bottom || words.right > seen.right;
    }),
  );
  expect(hidden).toEqual([]);
});

for (const [size, viewport] of Object.entries(screens)) {
  test(`"Dzisiaj" brings today back beside the hours on a ${size}`, async ({ page, signIn }) => {
    await page.setViewportSize(viewport);
    // Has to be set before the first page loads. With Monday as 0, Wednesday is 2: on a Friday,
    // which is 4, the browser's clock is moved by (2 − 4) × 86,400,000 ms, two days back.
    await onWednesday(page);
    await signIn('owner');
    await page.route('**/api/v1/bootstrap', async (route) => {
      const data = await (await route.fetch()).json();
      // Many at once make every day wide.
      const again = data.occurrences.flatMap((one: { id: string }) =>
        ['a', 'b', 'c'].map((copy) => ({ ...one, id: one.id + copy })),
      );
      await route.fulfill({ json: { ...data, occurrences: again } });
    });
    await page.goto('/panel/kalendarz');
    const grid = page.getByRole('region', { name: /^Siatka planu/ });
    // Gives the gap between the hours and today's column, and how far the grid is scrolled down. A
    // gap of 0 means that today stands directly beside the hours.
    const place = () =>
      grid.evaluate((box) => {
        const [hours, today] = ['.wp-hours', '.wp-col.today'].map((one) =>
          box.querySelector(one)!.getBoundingClientRect(),
        );
        return [Math.round(today!.left - hours!.right), box.scrollTop];
      });
    const first = await place();
    expect(first[0]).toBe(0);
    await grid.evaluate((box) => box.scrollTo(box.scrollWidth, 0));
    // Makes sure that the scrolling has moved the plan. Otherwise the comparison after "Dzisiaj"
    // would hold without the button doing anything.
    expect(await place()).not.toEqual(first);
    await page.getByRole('button', { name: 'Dzisiaj', exact: true }).click();
    expect(await place()).toEqual(first);
  });
}

test('a week that is a little wider than the window begins with Monday while today is in view', async ({
  page,
  signIn,
}) => {
  // At this width the week is slightly too wide, but Wednesday fits in without scrolling. The plan
  // should then stay at its beginning instead of moving today to the edge.
  await page.setViewportSize({ width: 1280, height: 900 });
  await onWednesday(page);
  await signIn('owner');
  await page.goto('/panel/kalendarz');
  const grid = page.getByRole('region', { name: /^Siatka planu/ });
  await expect(grid.getByRole('group').nth(2)).toBeInViewport();
  // The second value guards the case itself: if the week fitted the window, a scroll position of 0
  // would prove nothing.
  expect(
    await grid.evaluate(({ scrollLeft, scrollWidth, clientWidth }) => [scrollLeft, scrollWidth > clientWidth]),
  ).toEqual([0, true]);
});

test('a class is drawn over free space, with what the filters say', async ({ page, signIn }) => {
  await page.setViewportSize(screens.desktop);
  await signIn('owner');
  const { columns } = await openNextWeek(page);
  await page.getByRole('button', { name: 'Filtry' }).click();
  const group = page.getByLabel('Grupa');
  // The name is read before the option is chosen, to compare it with what the editor proposes for
  // the new class.
  const name = await group.locator('option').nth(1).innerText();
  await group.selectOption({ index: 1 });

  const column = columns.first();
  // The mouse works in coordinates of the window, so the column has to be in view before its box
  // is measured.
  await column.scrollIntoViewIfNeeded();
  const { x, y } = (await column.boundingBox())!;
  await page.mouse.move(x + 20, y + 5);
  await page.mouse.down();
  // An hour is 56 pixels high. Pressing 5 below the top gives the start at 07:00, and 76 is 20
  // past the line of 08:00, which gives 08:30 as the end. The steps between make it a drag and not
  // a jump.
  await page.mouse.move(x + 20, y + 56 + 20, { steps: 4 });
  await expect(column.getByText('07:00–08:30')).toBeVisible();
  await page.mouse.up();

  const editor = page.getByRole('dialog');
  await expect(editor.getByLabel('Nazwa zajęć')).toHaveValue(name);
  await expect(editor.getByLabel('Początek')).toHaveValue(`${monday}T07:00`);
  await expect(editor.getByLabel('Koniec')).toHaveValue(`${monday}T08:30`);
});

test('a class dropped on another day shows the plan by itself, always the latest one', async ({
  page,
  context,
  signIn,
}) => {
  await page.setViewportSize(screens.desktop);
  await signIn('owner');
  // Runs from 07:00 to 08:00, which puts it at the top of the Monday column, where the drag can
  // take hold of it.
  await addSingleClass(context, 'Pokaz otwarty');
  const { columns } = await openNextWeek(page);
  const block = page.getByRole('button', { name: /^Pokaz otwarty/ });
  const dialog = page.getByRole('dialog');
  const position = { x: 20, y: 30 };

  // Holds the first preview and lets later ones through, so the second drop is answered before the
  // first.
  const release = await holdWrites(page, '/calendar/changes/preview', 1);
  // Recognizes the held answer by its target, Tuesday. The optional chaining is for answers to
  // requests without a body, whose data is null.
  const late = page.waitForResponse((answer) => answer.request().postDataJSON()?.target_day === addDays(monday, 1));
  await block.dragTo(columns.nth(1), { targetPosition: position });
  await expect(dialog.getByText('Sprawdzanie konfliktów sal, prowadzących i uczestników…')).toBeVisible();
  // Closes the dialog while its preview is still on the way, which leaves an answer that nobody
  // waits for.
  await page.keyboard.press('Escape');
  await block.dragTo(columns.nth(2), { targetPosition: position });
  await expect(dialog.getByText(/^śr\./)).toBeVisible();
  release();
  await late;
  // The late answer for Tuesday must not replace the plan for Wednesday. Without waiting for it
  // above, this would be checked too soon.
  await expect(dialog.getByText(/^wt\./)).toBeHidden();

  const confirm = dialog.getByRole('button', { name: 'Zatwierdź plan (1)' });
  await expect(confirm).toBeFocused();
  await confirm.click();
  await expect(dialog.getByText('Przeniesiono terminy: 1')).toBeVisible();
  await dialog.getByRole('button', { name: 'Zamknij' }).last().click();
  // The class has to keep its hour in the new column, and the focus returns to it, so someone at
  // the keyboard can go on from there.
  await expect(columns.nth(2).getByRole('button', { name: /^Pokaz otwarty, 07:00–08:00/ })).toBeFocused();
});

test('the keyboard reads the plan and moves a class of a series', async ({ page, signIn }) => {
  await signIn('owner');
  const { grid } = await openNextWeek(page);
  const movable = grid.getByRole('button', { name: /Można przenieść na inny dzień/ });
  await movable.first().focus();
  // The label is remembered because the buttons are told apart by it after the focus has moved.
  const first = await movable.first().getAttribute('aria-label');
  await page.keyboard.press('ArrowRight');
  await expect(grid.getByRole('button', { name: first! })).not.toBeFocused();
  // Exactly one block may hold the focus. None would mean that the arrow had led out of the plan.
  await expect(grid.locator('[role=button]:focus')).toHaveCount(1);
  const right = await grid.locator('[role=button]:focus').getAttribute('aria-label');
  await page.keyboard.press('ArrowLeft');
  await expect(grid.locator('[role=button]:focus')).not.toHaveAttribute('aria-label', right!);

  // The way back ends at the nearest hour, where a cancelled class may stand.
  await movable.first().focus();
  await page.keyboard.press('Enter');
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByText('Data i godzina')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(grid.locator('[role=button]:focus')).toHaveCount(1);
  // With Shift the arrow moves the class by a day instead of the focus. For a class of a series
  // the dialog proposes to change this one alone, and the check can be started at once.
  await page.keyboard.press('Shift+ArrowRight');
  await expect(dialog.getByLabel('Zakres zmiany')).toHaveValue('one');
  await expect(dialog.getByRole('button', { name: 'Sprawdź konflikty i pokaż podgląd' })).toBeEnabled();
});

test.describe('abroad', () => {
  // Lagos is one hour ahead of UTC all year. Warsaw is too in winter, but two hours ahead in
  // summer, so the clocks differ for the July date below and agree for the January one.
  test.use({ timezoneId: 'Africa/Lagos' });

  test('the editor of a class says whose clock it shows, when that differs', async ({ page, signIn }) => {
    await signIn('owner');
    await page.goto('/panel/kalendarz');
    await page.getByRole('button', { name: 'Dodaj zajęcia', exact: true }).click();
    const form = page.getByRole('dialog');
    await form.getByLabel('Początek').fill('2031-07-05T18:30');
    await expect(form).toContainText('Wpisujesz czas urządzenia: Africa/Lagos.');
    // The hint depends on the date that was entered and not on today, so it has to go when the
    // date changes.
    await form.getByLabel('Początek').fill('2031-01-05T18:30');
    await expect(form).not.toContainText('Wpisujesz czas urządzenia');
  });
});

test('instructors read the plan', async ({ page, signIn }) => {
  await signIn('instructor');
  const { grid, columns } = await openNextWeek(page);
  await expect(page.getByRole('button', { name: /^Dodaj zajęcia|^Dni wolne|^Kopiuj semestr/ })).toHaveCount(0);
  // Free space opens the editor for an owner. For an instructor the same click must do nothing.
  await columns.first().click({ position: { x: 20, y: 20 } });
  await expect(page.getByRole('dialog')).toBeHidden();
  await grid.locator('[role=button]').first().click();
  // A class can still be opened, but with a single button in its dialog there is nothing to change
  // it with.
  await expect(page.getByRole('dialog').getByRole('button')).toHaveCount(1);
});

test('only the plan is printed, on one page', async ({ page, signIn }) => {
  await signIn('owner');
  const { columns } = await openNextWeek(page);
  // Looks at the page as the printer would while the print window is open.
  await page.evaluate(() => {
    // Stands in for the print window, which a test can't look into. It copies the classes of the
    // html element into the title at the moment of printing, where they can be read afterwards.
    window.print = () => {
      document.title = document.documentElement.className;
    };
  });
  await page.getByRole('button', { name: 'Drukuj' }).click();
  expect(await page.title()).toContain('wp-printing');
  await page.emulateMedia({ media: 'print' });
  await expect(page.getByRole('heading', { name: /^Plan zajęć/ })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Kalendarz' })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Drukuj' })).toBeHidden();
  // A column that had kept the height of a small scrolling box, or collapsed, would fall short of
  // this.
  expect((await columns.last().boundingBox())?.height).toBeGreaterThan(400);
  // Also where two classes stand side by side.
  await page.setViewportSize({ width: 1047, height: 718 });
  // An hour that is taller than the block around it is cut off.
  const cut = (times: Element[]) => times.filter((time) => time.scrollHeight > time.parentElement!.clientHeight).length;
  expect(await columns.locator('time').evaluateAll(cut)).toBe(0);
  // Some browsers print only what they would draw on the screen.
  await page.setViewportSize({ width: 1047, height: 100 });
  const missing = (names: Element[]) => names.filter((b) => !b.checkVisibility({ contentVisibilityAuto: true })).length;
  expect(await columns.locator('b').evaluateAll(missing)).toBe(0);
  // Latin-1 turns each byte into one character, so the file can be searched as text. The word
  // boundary keeps "/Type /Pages", the page tree, from being counted as a page.
  const pdf = (await page.pdf({ preferCSSPageSize: true })).toString('latin1');
  expect(pdf.match(/\/Type\s*\/Page\b/g)).toHaveLength(1);
  // The print class goes after printing with the next input. The key is pressed again in each
  // attempt, and the short limit keeps a failed attempt from using up the time.
  await expect(async () => {
    await page.keyboard.press('Shift');
    await expect(page.locator('html')).not.toHaveClass(/wp-printing/, { timeout: 100 });
  }).toPass();
});

test('on paper three classes side by side keep their hour and first word', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 1047, height: 718 });
  await signIn('owner');
  await page.route('**/api/v1/bootstrap', async (route) => {
    const data = await (await route.fetch()).json();
    const [start, end] = [9, 10].map((hour) => warsawWallTimeToUtc(monday, hour * 60));
    // The three classes share everything but the id, so they stand side by side in a third of the
    // column each.
    const one = { ...data.occurrences[0], start, end, name: 'Judo, białe pasy' };
    await route.fulfill({ json: { ...data, occurrences: [1, 2, 3].map((id) => ({ ...one, id })) } });
  });
  await openNextWeek(page);
  await page.emulateMedia({ media: 'print' });
  const blocks = page.getByRole('button', { name: /^Judo/ });
  await expect(blocks).toHaveCount(3);
  /** The letters that are not cut off. */
  const read = (parts: Element[]) =>
    parts
      .map((part) => {
        const seen = part.parentElement!.getBoundingClientRect();
        const letter = document.createRange();
        // Measures letter by letter with a range over the text node, which has to be the first
        // child of the part. A letter counts as read when it starts inside the block and ends at
        // most one pixel beyond its right and lower edge.
        return [...part.textContent].filter((_, index) => {
          letter.setStart(part.firstChild!, index);
          letter.setEnd(part.firstChild!, index + 1);
          const { left, right, bottom } = letter.getBoundingClientRect();
          return left < seen.right && right <= seen.right + 1 && bottom <= seen.bottom + 1;
        });
      })
      .map((letters) => letters.join(''));
  // The end of the class may be cut off on paper, but the start has to stay whole, and so does the
  // first word of the name.
  expect(await blocks.locator('time').evaluateAll(read)).toEqual(['09:00–', '09:00–', '09:00–']);
  expect(await blocks.locator('b:first-child').evaluateAll(read)).toEqual(['Judo', 'Judo', 'Judo']);
});

test.describe('by touch', () => {
  // Tapping needs a context with touch, and the phone's width makes the columns as narrow as they
  // are in use.
  test.use({ hasTouch: true, viewport: screens.phone });

  test('a tap on free space plans a class, and one on a class opens it', async ({ page, signIn }) => {
    await signIn('owner');
    const { columns } = await openNextWeek(page);
    // At 56 pixels an hour, 60 lies just below the line of 08:00, which gives that start.
    await columns.first().tap({ position: { x: 20, y: 60 } });
    await expect(page.getByRole('dialog').getByLabel('Początek')).toHaveValue(`${monday}T08:00`);
    // Looks again a moment later, because what follows a tap could close a dialog that has just
    // opened under the finger.
    await page.waitForTimeout(400);
    await expect(page.getByRole('dialog')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
    const block = columns.locator('.cal-block').first();
    await block.tap();
    await expect(page.getByRole('dialog')).toBeVisible();
  });
});

test('a semester is copied as the preview showed it', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/kalendarz');
  await page.getByRole('button', { name: 'Kopiuj semestr' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Od', { exact: true }).fill(monday);
  await dialog.getByLabel('Do', { exact: true }).fill(addDays(monday, 6));
  // Seven times twenty days is 140, so the copy starts twenty weeks later, on a Monday again. The
  // source is the whole week from Monday to Sunday.
  await dialog.getByLabel('Początek').fill(addDays(monday, 7 * 20));

  // The choice is changed while the preview is on its way, so the answer that arrives describes a
  // copy that is no longer wanted.
  const release = await holdWrites(page, '/calendar/semester-copy/preview');
  const outdated = page.waitForResponse('**/semester-copy/preview');
  await dialog.getByRole('button', { name: 'Pokaż podgląd' }).click();
  await dialog.getByLabel('Pomiń dni wolne').uncheck();
  release();
  await outdated;
  // The outdated answer must not open the way to creating. The form asks for a new preview
  // instead.
  await expect(dialog.getByRole('button', { name: 'Pokaż podgląd' })).toBeEnabled();
  await dialog.getByRole('button', { name: 'Pokaż podgląd' }).click();

  const create = dialog.getByRole('button', { name: /^Utwórz zajęcia/ });
  await expect(create).toBeVisible();
  const isAnyEntered = dialog.getByText('Sprawdź, czy święta i ferie są już w „Dniach wolnych”.');
  // The reminder about holidays has no place while days off are not skipped. It has to appear once
  // they are, as the second preview shows.
  await expect(isAnyEntered).toHaveCount(0);
  await dialog.getByRole('button', { name: 'Popraw wybór' }).click();
  await dialog.getByLabel('Pomiń dni wolne').check();
  await dialog.getByRole('button', { name: 'Pokaż podgląd' }).click();
  await expect(isAnyEntered).toBeVisible();
  // The number is read from the button before the click and has to come back in the message, so as
  // many classes are made as the preview promised.
  const count = /\d+/.exec(await create.innerText())?.[0];
  await create.click();
  await expect(dialog.getByText(`Skopiowano zajęcia: ${count}`)).toBeVisible();
});
