/*
 * Checks the chart geometry and the spoken summaries against numbers worked out by hand. The
 * helpers build short series from bare amounts or rates, and most widths are picked so that the
 * coordinates come out round.
 */
import { expect, test } from 'vitest';
import { attendanceLayout, niceTicks, revenueLayout, roundedBarPath } from './geometry';
import { attendanceSummary, revenueSummary } from './summaries';

/**
 * Noon UTC on the first of the month is still March in every time zone.
 */
const start = '2026-03-01T12:00:00Z';
/**
 * `previous_year` is left out, so it counts as 0 and doesn't stretch the axis.
 */
const months = (...amounts: (number | null)[]) => amounts.map((amount) => ({ month: '', start, amount }));
const weeks = (...rates: (number | null)[]) => rates.map((rate) => ({ week_start: '', start, rate }));
const places = (count: number) => Array.from({ length: count }, (_, index) => index);

// From 0 to 7,130,000 four steps would be 1,782,500 each, which is rounded up to 2,000,000. Equal
// ends are spread first: 0 and 0 become 0 to 10,000, and -400 twice becomes -400 to 0.
test.each([
  [0, 0, [0, 2500, 5000, 7500, 10_000]],
  [0, 7_130_000, [0, 2_000_000, 4_000_000, 6_000_000, 8_000_000]],
  [-300, 900, [-500, 0, 500, 1000]],
  [-400, -400, [-400, -300, -200, -100, 0]],
])('the axis from %d to %d', (min, max, ticks) => expect(niceTicks(min, max, 4)).toEqual(ticks));

// The bar starts at x 10, is 20 wide and has its base at 100. A top of 98 leaves a height of 2, so
// the corner radius shrinks from 4 to 2; at 99.6 the height is 0.4, below the limit of 0.5.
test.each([
  ['stands', 40, 'M10 100V44Q10 40 14 40H26Q30 40 30 44V100Z'],
  ['hangs', 160, 'M10 100V156Q10 160 14 160H26Q30 160 30 156V100Z'],
  ['is lower than its corners', 98, 'M10 100V100Q10 98 12 98H28Q30 98 30 100V100Z'],
  ['is too low to be seen', 99.6, ''],
])('a bar that %s', (_, top, path) => expect(roundedBarPath(10, 20, 100, top)).toBe(path));

test('a month of refunds lifts the zero line, and a missing amount is none', () => {
  // The ticks run from -500 to 1000 over 186 pixels, so zero lies 1000/1500 of the way down: 14 +
  // 124 = 138.
  const { y } = revenueLayout(months(-300, null, 900), 400);
  expect([y(1000), y(0), y(-500)]).toEqual([14, 138, 200]);
});

test('labels thin out from the latest item backwards', () => {
  // A width of 400 gives slots of about 27.8, under 30, so every third month is labelled.
  expect(places(12).filter(revenueLayout(months(...places(12)), 400).isLabelled)).toEqual([2, 5, 8, 11]);
  // Weeks are about 40.4 apart here, and 64 / 40.4 rounds up to 2.
  expect(places(12).filter(attendanceLayout(weeks(...places(12)), 500).isLabelled)).toEqual([1, 3, 5, 7, 9, 11]);
});

test('the line breaks at a week without marks and reaches the running week dashed', () => {
  // At a width of 456 five weeks lie exactly 100 apart, from 44 to 444.
  const series = weeks(100, 50, null, 0, 50).map((week, at) => ({ ...week, partial: at === 4, in_period: at > 2 }));
  const { line, unfinished, band, weekAt } = attendanceLayout(series, 456);
  expect([line, unfinished]).toEqual(['M44.0 12.0L144.0 97.0M344.0 182.0', 'M344.0 182.0L444.0 97.0']);
  // The period starts at week 3, so the band begins half a step before 344 and is cut off at the
  // right edge of the plot, 444.
  expect(band).toEqual({ x: 294, width: 150 });
  // The halfway point between the first two weeks is 94, so 93 and 95 fall to different weeks.
  // Positions outside the plot go to the nearest end.
  expect([-20, 93, 95, 900].map(weekAt)).toEqual([0, 0, 1, 4]);
});

test('a single week stands in the middle, and a year has a dot on its last week only', () => {
  expect(attendanceLayout(weeks(50), 456).points).toEqual([{ x: 244, y: 97 }]);
  const dots = (count: number) => places(count).filter(attendanceLayout(weeks(...places(count)), 456).hasDot);
  expect([dots(26).length, dots(53)]).toEqual([26, [52]]);
});

test('the sentences name the earliest best month, and weigh the weeks by their marks', () => {
  const april = { month: '', start: '2026-04-01T12:00:00Z', amount: 500 };
  // March and April tie at 500, and the earlier month keeps the title. The total of 1000 grosze
  // reads as 10,00 zł.
  expect(revenueSummary([...months(null, 500), april])).toMatch(/łącznie 10,00\szł; najwyższy miesiąc marzec 2026 /);
  // 2 of 2 and 4 of 8 make 6 of 10, so the average is 60% and not the 75% that the two rates alone
  // would give.
  const marked = weeks(100, 50).map((week, at) => ({ ...week, marked: at ? 8 : 2, attended: at ? 4 : 2 }));
  expect(attendanceSummary(marked)).toBe('Frekwencja tygodniowa w 2 tygodniach: od 50% do 100%; średnio 60%.');
  expect(attendanceSummary(weeks(null))).toBe('Brak zapisanych obecności w tym czasie.');
});
