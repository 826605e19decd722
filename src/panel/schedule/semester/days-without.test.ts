/*
 * Checks which days of a copied semester are reported as lacking classes, using one plan and a
 * different set of closures for each case.
 */
import { expect, test } from 'vitest';
import type { Closure, SemesterCopyPlan } from '../../../core/records';
import { daysWithout } from './days-without';

const term = (name: string, start: string, room_name = 'Sala') => ({ name, start, room_name });
/** November 2026, copied to the next November. */
const plan = {
  source: { from: '2026-11-02', to: '2026-11-29' },
  target: { from: '2027-11-01', to: '2027-11-28' },
  weeks: 52,
  items: [
    ...['01', '22'].map((day) => term('Judo', `2027-11-${day}T16:00:00Z`)),
    ...['01', '22'].map((day) => term('Kraul', `2027-11-${day}T16:00:00Z`, 'Basen')),
    // After midnight in Warsaw: on Wednesdays.
    ...['02', '23'].map((day) => term('Astronomia', `2027-11-${day}T23:30:00Z`)),
    term('Półkolonie', '2027-11-15T08:00:00Z'),
  ],
} as SemesterCopyPlan;
/**
 * Id, name and branch share one word, so 'Basen' is both a room and the branch it belongs to.
 */
const rooms = ['Sala', 'Basen'].map((name) => ({ id: name, version: 1, name, branch_id: name }));
const branches = [{ id: 'Basen', version: 1, name: 'Pływalnia' }];
/**
 * Passing undefined for the end keeps a single day; a null branch closes them all.
 */
const off = (start_day: string, end_day = start_day, branch_id: string | null = null) =>
  ({ start_day, end_day, branch_id }) as Closure;

// 52 weeks are 364 days, so 2026-11-09 answers to 2027-11-08. In the camp's week the Monday and
// the Wednesday are missed, while Półkolonie, held once, sets no weekday of its own.
test.each([
  ['a Monday that was off', [off('2026-11-09')], ['pon., 8 lis']],
  ['a weekday without classes', [off('2026-11-13')], []],
  ['a day off again', [off('2026-11-09'), off('2027-11-08')], []],
  ['a day off again in each branch', [off('2026-11-09'), off('2027-11-08', undefined, 'Basen')], ['pon., 8 lis']],
  ['a week with a camp', [off('2026-11-16', '2026-11-20')], ['pon., 15 lis', 'śr., 17 lis']],
  ['a day on which one branch was closed', [off('2026-11-09', undefined, 'Basen')], ['pon., 8 lis · Pływalnia']],
  ['a day off that held its classes all the same', [off('2026-11-02')], []],
])('a copied semester lacks the classes of %s', (_, closures, days) => {
  // Judo and Kraul both miss the same Monday, yet it is expected once.
  expect(daysWithout(plan, closures, { rooms, branches } as object)).toEqual(days);
});
