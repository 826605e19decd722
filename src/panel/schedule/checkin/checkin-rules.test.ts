/*
 * Pins down the pure check-in rules at their edges: messages, the list of recent people, the time
 * window, digit grouping and delays.
 */
import { describe, expect, it } from 'vitest';
import type { CheckinAnswer } from '../../../core/records';
import {
  checkinMessage,
  codeRetryDelay,
  groupedCode,
  isWithinCheckinWindow,
  nextCodeDelay,
  withCheckin,
} from './checkin-rules';

/**
 * A plain first confirmation; each case overrides only what it is about.
 */
const answer = (id: string, rest: Partial<CheckinAnswer> = {}): CheckinAnswer => ({
  participant: { id, name: 'Łucja Żak' },
  status: 'present',
  already: false,
  ...rest,
});

// changed_from takes precedence, and null there counts as no change. A repeated code names the
// status only when it is not 'present'.
it.each([
  [{}, 'Łucja Żak — obecność potwierdzona'],
  [{ already: true }, 'Łucja Żak — obecność była już potwierdzona'],
  [{ already: true, status: 'late' }, 'Łucja Żak — obecność była już zapisana (Spóźniony)'],
  [{ changed_from: 'absent' }, 'Łucja Żak — zmieniono z „Nieobecny” na „Obecny”'],
  [{ changed_from: null }, 'Łucja Żak — obecność potwierdzona'],
] as [Partial<CheckinAnswer>, string][])('tells the outcome %j', (rest, message) => {
  expect(checkinMessage(answer('a', rest))).toBe(message);
});

it('keeps the latest eight people, each once', () => {
  let recent: CheckinAnswer[] = [];
  // After ten people the list holds 10 down to 3. The second '4' moves to the front instead of
  // appearing twice, so '3' keeps its place.
  for (const id of ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '4']) recent = withCheckin(recent, answer(id));
  expect(recent.map(({ participant }) => participant?.id)).toEqual(['4', '10', '9', '8', '7', '6', '5', '3']);
});

it('takes codes from half an hour before to half an hour after', () => {
  const meeting = { start: '2026-03-02T16:00:00Z', end: '2026-03-02T17:00:00Z' };
  const at = (time: string) => isWithinCheckinWindow(meeting, Date.parse(`2026-03-02T${time}Z`));
  // Both ends belong to the window; one second beyond either is outside.
  expect([at('15:29:59'), at('15:30:00'), at('17:30:00'), at('17:30:01')]).toEqual([false, true, true, false]);
  // Unreadable times let the code through.
  expect(isWithinCheckinWindow({ start: '?', end: '?' }, 0)).toBe(true);
});

describe('a code', () => {
  it('is read in two groups', () => {
    // Seven digits are left ungrouped.
    expect([groupedCode('12345678'), groupedCode('1234567')]).toEqual(['1234 5678', '1234567']);
  });

  it('is fetched again just after it changed, or ever later after failures', () => {
    const offline = [1, 2, 3, 4, 5].map((failures) => codeRetryDelay('OFFLINE', 0, failures));
    const busy = [1, 2, 3].map((failures) => codeRetryDelay('', 503, failures));
    expect(nextCodeDelay({ refresh_in: 25, period: 30 })).toBe(25_300);
    // A refresh_in of 0 falls back to the period, 30 s, plus the 300 ms margin.
    expect(nextCodeDelay({ refresh_in: 0, period: 30 })).toBe(30_300);
    // 0.1 s would give 400 ms, so the lower limit of one second applies.
    expect(nextCodeDelay({ refresh_in: 0.1 })).toBe(1000);
    // The fourth delay would be 32 s and is cut to 30.
    expect(offline).toEqual([4000, 8000, 16_000, 30_000, 30_000]);
    expect(busy).toEqual([6000, 12_000, 24_000]);
    expect(codeRetryDelay('POLICY_DENIED', 403, 1)).toBeNull();
  });
});
