/*
 * Checks how noticeOf converts a window to instants and which windows it refuses. The time zone is
 * fixed to New York for every test, so the results do not depend on the machine that runs them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { emptyForm, noticeOf } from './notice';

beforeEach(() => void vi.stubEnv('TZ', 'America/New_York'));
afterEach(() => void vi.unstubAllEnvs());

const between = (visible_from: string, visible_to: string) => noticeOf({ ...emptyForm, visible_from, visible_to });

test('each end of the window is read with the offset that the device has at that moment', () => {
  // Clocks there go forward on 14 March 2027, between the two ends: noon is 17:00 UTC on the 13th
  // but 16:00 UTC on the 15th.
  expect(between('2027-03-13T12:00', '2027-03-15T12:00')).toMatchObject({
    visible_from: '2027-03-13T17:00:00.000Z',
    visible_to: '2027-03-15T16:00:00.000Z',
  });
});

test('a window of exactly 30 days passes', () => {
  expect(() => between('2027-05-01T10:00', '2027-05-31T10:00')).not.toThrow();
});

test.each([
  ['', 'Podaj poprawne daty'],
  ['2027-05-01T10:00', 'późniejszy niż początek'],
  ['2027-05-31T10:01', 'najwyżej 30 dni'],
])('the end "%s" is refused', (end, objection) => {
  expect(() => between('2027-05-01T10:00', end)).toThrow(objection);
});
