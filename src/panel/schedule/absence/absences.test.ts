/*
 * Checks the absence rules against hand-made data and a fixed clock: which classes can be
 * reported, how reports are ordered, and what the pill and the credit label say. Small builders
 * supply only the fields that these functions read and cast the rest away. The class names double
 * as ids, so an expected list reads as the reason why each class is in or out.
 */
import { describe, expect, test } from 'vitest';
import type { AttendanceStatus, BootstrapData, ClassOccurrence, MakeupCredit } from '../../../core/records';
import { absencePill, childAbsences, listedAbsences, makeupCreditLabel, reportableOccurrences } from './absences';

/**
 * Passed to each function under test, so the results don't depend on the real clock.
 */
const now = Date.parse('2026-01-14T18:00Z');
const day = 86_400_000;

/** A class so many days from now. */
const lesson = (id: string, days: number, more: Partial<ClassOccurrence> = {}) =>
  ({
    id,
    name: id,
    group_id: 'group',
    status: 'scheduled',
    start: new Date(now + days * day).toISOString(),
    ...more,
  }) as ClassOccurrence;

/**
 * The report takes the id of its class, which is enough while each class has one report.
 */
const report = (occurrence_id: string, status = 'reported') => ({
  id: occurrence_id,
  participant_id: 'ala',
  occurrence_id,
  status,
});

/**
 * The participant "ala" is active in "group" and has left "left"; "ola" is enrolled nowhere.
 */
function dataOf(occurrences: ClassOccurrence[], more: object = {}) {
  const enrollments = [
    { participant_id: 'ala', group_id: 'group', status: 'active' },
    { participant_id: 'ala', group_id: 'left', status: 'cancelled' },
  ];
  return { occurrences, enrollments, ...more } as BootstrapData;
}

test('an absence can be reported once, for a coming class of the child’s own groups', () => {
  // Each class but "next" and "later" breaks one condition. "begun" starts exactly at `now`, which
  // no longer counts as ahead, and "withdrawn" shows that a report blocks another whatever its
  // status. The report for an unknown class has to be ignored without failing.
  const data = dataOf(
    [
      lesson('later', 3),
      lesson('next', 1),
      lesson('begun', 0),
      lesson('cancelled', 2, { status: 'cancelled' }),
      lesson('completed', 2, { status: 'completed' }),
      lesson('of a group that was left', 2, { group_id: 'left' }),
      lesson('reported', 2),
      lesson('withdrawn', 2),
    ],
    { absences: [report('reported'), report('withdrawn', 'withdrawn'), report('unknown class')] },
  );
  // "later" comes first in the data, so this also proves the sorting by start.
  expect(reportableOccurrences(data, 'ala', now).map(({ id }) => id)).toEqual(['next', 'later']);
  expect(reportableOccurrences(data, 'ola', now)).toEqual([]);
});

test('listed are coming classes first, then those of the last thirty days from the newest back', () => {
  // The limit is inclusive: exactly 30 days back stays, 31 drops out.
  const classes = [lesson('31 days ago', -31), lesson('30 days ago', -30), lesson('yesterday', -1), lesson('next', 1)];
  // Reports are given out of order, so that the expected order can't come from the input.
  const data = dataOf([...classes, lesson('after next', 2)], {
    absences: ['after next', 'yesterday', 'next', '31 days ago', '30 days ago'].map((id) => report(id)),
  });
  const listed = listedAbsences(childAbsences(data, 'ala'), now);
  expect(listed.map(({ occurrence }) => occurrence.id)).toEqual(['next', 'after next', 'yesterday', '30 days ago']);
});

test.each<[string, number, string | undefined, [string, string]]>([
  ['a coming class', 1, 'excused', ['Zgłoszono', 'blue']],
  ['a past class with a mark', -1, 'present', ['Obecny', 'green']],
  ['a past class without a mark', -1, undefined, ['Zgłoszono', 'gold']],
  ['a past class with a mark that nobody knows', -1, 'asleep', ['Zgłoszono', 'gold']],
])('the pill of %s', (_, days, status, expected) => {
  // The cast lets in "asleep", a mark outside the known statuses, which has to end in the same
  // pill as no mark.
  const attendance = status
    ? [{ participant_id: 'ala', occurrence_id: 'one', status: status as AttendanceStatus }]
    : [];
  const data = dataOf([lesson('one', days)], { absences: [report('one')], attendance });
  expect(absencePill(data, childAbsences(data, 'ala')[0]!, now)).toEqual(expected);
});

describe('the make-up credit', () => {
  // Without `expires` the date stays undefined, as for a credit that has no date yet.
  const credit = (status: MakeupCredit['status'], expires?: number) =>
    ({ status, expires: expires && new Date(now + expires * day).toISOString() }) as MakeupCredit;
  // "expired by status" has a date 3 days ahead, so the status alone must decide. The valid one
  // expires 3 days after 14 January, hence the 17th.
  test.each<[string, MakeupCredit | undefined, string]>([
    ['none', undefined, ''],
    ['used', credit('used', 3), 'Kredyt na odrobienie wykorzystany'],
    ['expired by status', credit('expired', 3), 'Kredyt na odrobienie wygasł'],
    ['expired by date', credit('available', -1), 'Kredyt na odrobienie wygasł'],
    ['valid', credit('available', 3), 'Kredyt na odrobienie ważny do 17 stycznia'],
    ['without a date', credit('available'), ''],
  ])('%s', (_, credit, label) => {
    expect(makeupCreditLabel(credit, now)).toBe(label);
  });
});
