/*
 * Checks Warsaw wall time, day arithmetic, the written dates and the ticking clock, with most
 * weight on the nights when the clocks or the year change. The functions get fixed instants and
 * day keys, and the system time is set where a result depends on the present. The expected texts
 * are Polish except where a test switches the language, and the date-time field is checked against
 * the device's zone instead of Warsaw's.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { runHook } from '../../tests/support/hook';
import { setCatalogue, setLanguage } from '../ui/translation';
import { playPage } from './testing';
import {
  addDays,
  daysBetween,
  deviceDateTimeInput,
  deviceDateTimeToUtc,
  formatDate,
  formatDayKey,
  formatDayRange,
  formatTime,
  minutesToClock,
  mondayOf,
  relativeDayWord,
  useNow,
  warsawDayKey,
  warsawToday,
  warsawWallClock,
  warsawWallTimeToUtc,
  weekdayIndex,
  weekOf,
} from './time';

// The language is shared by the tests of the file: without this, one that switches to English
// would change the texts of those after it. Real timers also take back a date that was set by
// setSystemTime alone.
afterEach(() => {
  setLanguage('pl');
  setCatalogue(undefined);
  vi.useRealTimers();
});

// Warsaw is one hour ahead in winter and two in summer: 22:30 UTC is 23:30 of the same day in
// January, so 1410 minutes, but 00:30 of the next day in July.
test.each([
  ['2024-03-30T23:30:00Z', '2024-03-31', 30],
  ['2024-07-15T22:30:00Z', '2024-07-16', 30],
  ['2024-01-15T22:30:00Z', '2024-01-15', 23 * 60 + 30],
  ['2024-06-01T22:00:00Z', '2024-06-02', 0],
  ['1990-05-01T22:30:00Z', '1990-05-02', 30],
])('%s in Warsaw is %s, %i minutes after midnight', (instant, day, min) => {
  expect(warsawWallClock(instant)).toEqual({ day, min });
  expect(warsawDayKey(instant)).toBe(day);
  expect(warsawDayKey(new Date(instant))).toBe(day);
  expect(warsawToday(Date.parse(instant))).toBe(day);
});

// Null has to be caught before a Date is made of it, since new Date(null) is a valid one at the
// start of 1970.
test.each([null, undefined, '', 'soon', Number.NaN])('an instant that reads %s gives empty texts', (instant) => {
  expect([warsawDayKey(instant), formatDate(instant), formatTime(instant), deviceDateTimeInput(instant)]).toEqual(
    Array(4).fill(''),
  );
});

// 150 minutes on 31 March is 02:30, which the clock skips. The search begins at 01:30 UTC, where
// Warsaw reads 03:30, goes to 00:30 (reads 01:30), back to 01:30 and again to 00:30. It never
// settles, so the odd number of rounds decides the result. On 27 October the first estimate, 01:30
// UTC, already reads 02:30 in winter time and stays.
test.each([
  ['2024-01-10', 17 * 60, '2024-01-10T16:00:00.000Z'],
  ['2024-07-10', 17 * 60, '2024-07-10T15:00:00.000Z'],
  ['2024-03-31', 0, '2024-03-30T23:00:00.000Z'],
  ['2024-03-31', 150, '2024-03-31T00:30:00.000Z'],
  ['2024-03-31', 180, '2024-03-31T01:00:00.000Z'],
  ['2024-10-27', 150, '2024-10-27T01:30:00.000Z'],
  ['2024-06-01', 1440, '2024-06-01T22:00:00.000Z'],
  ['', 0, ''],
])('the wall time %s and %i minutes is %s', (day, minutes, instant) => {
  expect(warsawWallTimeToUtc(day, minutes)).toBe(instant);
});

test('days are counted across changes of the clock and of the year', () => {
  expect(addDays('2024-03-30', 1)).toBe('2024-03-31');
  expect(addDays('2024-10-26', 2)).toBe('2024-10-28');
  expect(addDays('2024-01-01', -1)).toBe('2023-12-31');
  expect(daysBetween('2024-03-30', '2024-04-02')).toBe(3);
  // 2024 is a leap year, so 29 February lies between.
  expect(daysBetween('2024-03-01', '2024-02-28')).toBe(-2);
});

// getUTCDay counts from Sunday 0, which (0 + 6) % 7 turns into 6; the Wednesday of 1 January 2025,
// 3, becomes 2.
test.each([
  ['2024-03-25', 0, '2024-03-25'],
  ['2024-03-31', 6, '2024-03-25'],
  ['2025-01-01', 2, '2024-12-30'],
])('%s is weekday %i of the week from %s', (day, index, monday) => {
  expect([weekdayIndex(day), mondayOf(day), weekOf(day)[0], weekOf(day)[index]]).toEqual([index, monday, monday, day]);
});

test('dates and times are written for Warsaw in the language of the interface', () => {
  // In Warsaw it is 23:30 and still 2024, so a day of 2024 is written without its year and one of
  // 2023 with it.
  vi.setSystemTime('2024-12-31T22:30:00Z');
  const instant = '2024-03-31T22:30:00Z';
  expect([formatDate(instant), formatTime(instant)]).toEqual(['1 kwietnia', '00:30']);
  expect(formatDate(instant, { day: 'numeric', month: 'short', year: 'numeric' })).toBe('1 kwi 2024');
  // A zone among the options wins over Warsaw, where this instant is already 1 April.
  expect(formatDate(instant, { day: 'numeric', timeZone: 'UTC' })).toBe('31');
  expect(['2024-07-15', '2023-07-15'].map((day) => formatDayKey(day))).toEqual(['15 lipca', '15 lipca 2023']);
  // The end of a day stays 24:00 and does not wrap to 00:00.
  expect([minutesToClock(0), minutesToClock(545), minutesToClock(1440)]).toEqual(['00:00', '09:05', '24:00']);
  setLanguage('en');
  expect([formatDate(instant), formatTime(instant)]).toEqual(['1 April', '00:30']);
});

// Instants are first turned into Warsaw days: 22:00 UTC on 31 August is midnight of 1 September
// there. Months are compared together with their year, so September 2024 and September 2025 are
// not drawn together as one.
test.each([
  ['2024-09-01', '2024-09-01', 'niedziela, 1 września 2024'],
  ['2024-09-01', '2024-09-07', '1–7 września 2024'],
  ['2024-09-29', '2024-10-05', '29 września – 5 października 2024'],
  ['2024-12-30', '2025-01-05', '30 grudnia 2024 – 5 stycznia 2025'],
  ['2024-09-01', '2025-09-07', '1 września 2024 – 7 września 2025'],
  ['2024-08-31T22:00:00Z', '2024-09-07T00:00:00Z', '1–7 września 2024'],
  ['2024-09-01', null, 'niedziela, 1 września 2024'],
])('the days from %s to %s read %s', (from, to, text) => {
  expect(formatDayRange(from, to)).toBe(text);
});

test.each([
  ['2024-02-29', 'Wczoraj'],
  ['2024-03-01', 'Dziś'],
  ['2024-03-02', 'Jutro'],
  ['2024-03-03', ''],
])('on 1 March %s is "%s"', (day, word) => {
  expect(relativeDayWord(day, '2024-03-01')).toBe(word);
});

test("a date-time field shows and reads the device's own clock", () => {
  // The tests run in New York: five hours behind UTC in winter, four in summer.
  expect(deviceDateTimeInput('2024-01-15T18:30:00Z')).toBe('2024-01-15T13:30');
  expect(deviceDateTimeInput('2024-07-15T02:30:00Z')).toBe('2024-07-14T22:30');
  // A value without a zone is parsed as the device's local time, so four hours are added here.
  expect(deviceDateTimeToUtc('2024-07-14T22:30')).toBe('2024-07-15T02:30:00.000Z');
  expect(deviceDateTimeToUtc('')).toBe('');
});

test('the clock of a screen moves on every interval and on return, and stops with the screen', async () => {
  const page = playPage();
  // The timers have to be faked before the hook starts, or its interval would run on real time and
  // escape the count at the end.
  vi.useFakeTimers({ now: 1_000_000 });
  const screen = await runHook(() => useNow(), undefined);
  expect(screen.current).toBe(1_000_000);
  await screen.step(() => vi.advanceTimersByTime(60_000));
  expect(screen.current).toBe(1_060_000);
  page.show(false);
  // Moving the system time fires no timer, so the new reading comes from the page being shown
  // again.
  vi.setSystemTime(90_000_000);
  await screen.step(() => page.show(true));
  expect(screen.current).toBe(90_000_000);
  await screen.close();
  expect(vi.getTimerCount()).toBe(0);
  vi.unstubAllGlobals();
});
