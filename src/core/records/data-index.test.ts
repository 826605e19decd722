/*
 * Checks who is expected at a class, how many of them are marked, and which guests a message to
 * groups would miss. Each test builds plain objects cast to the record types and compares the ids
 * or counts that come back. Instants are in UTC, while a class day ends at midnight in Warsaw,
 * 23:00Z in January.
 */
import { expect, test, vi } from 'vitest';
import type { AttendanceMark, BootstrapData, ClassOccurrence, Enrollment } from '.';
import { attendanceProgress, classMembers, comingGuests } from '.';

test('a class expects who had a place by the end of its day, or an earlier one then, and who was marked there', () => {
  const now = { status: 'active' } as const;
  const later = { ...now, created_at: '2026-01-14T08:00:00Z' };
  const earlier = { status: 'cancelled', created_at: '2025-09-01T08:00:00Z' } as const;
  // All six have an active place now, and either held one between 16:00Z and 23:00Z or have a
  // mark. A transfer at 17:30Z still overlaps that span. Without `created_at` the time is NaN, no
  // comparison holds, and the place counts.
  const places: Record<string, Partial<Enrollment>[]> = {
    before: [{ ...now, created_at: '2026-01-12T08:00:00Z' }],
    'at the desk, after it': [{ ...now, created_at: '2026-01-12T22:59:00Z' }],
    'later, and marked': [later],
    'cancelled by mistake and given back': [later, { ...earlier, cancelled_at: '2026-01-13T08:00:00Z' }],
    'moved away after it, and back': [
      { ...earlier, status: 'transferred', cancelled_at: '2026-01-12T17:30:00Z' },
      later,
    ],
    'nobody knows when': [now],
  };
  // 23:00Z is midnight itself, already too late. A place that ended at 15:00Z was over before the
  // start, a cancelled one without `cancelled_at` is skipped, and the last person has no active
  // place any more.
  const others: typeof places = {
    'the day after': [{ ...now, created_at: '2026-01-12T23:00:00Z' }],
    'left before it, and came back': [{ ...earlier, cancelled_at: '2026-01-12T15:00:00Z' }, later],
    'waited for a place': [{ ...earlier, cancelled_at: null }, later],
    'left after it': [{ ...earlier, cancelled_at: '2026-01-13T08:00:00Z' }],
  };
  const all = Object.entries({ ...places, ...others });
  const data: BootstrapData = {
    participants: all.map(([id]) => ({ id, version: 1, name: id })),
    enrollments: all.flatMap(([participant_id, own]) =>
      own.map((place) => ({ participant_id, group_id: 'judo', ...place }) as Enrollment),
    ),
    attendance: [{ occurrence_id: 'monday', participant_id: 'later, and marked' } as AttendanceMark],
  };
  const monday = { id: 'monday', group_id: 'judo', start: '2026-01-12T16:00:00Z', end: '2026-01-12T17:00:00Z' };
  expect(classMembers(data, monday as ClassOccurrence).map(({ id }) => id)).toEqual(Object.keys(places));
  expect(attendanceProgress(data, monday as ClassOccurrence)).toEqual({ total: 6, marked: 1, complete: false });
});

test('the first class of a new group waits for those whom the desk enters within a week, also while it is marked', () => {
  const tuesday = { group_id: 'judo', status: 'active', created_at: '2026-01-13T08:00:00Z' };
  // Nobody held a place on Monday, so the limit moves a week, from 23:00Z on the 12th to 23:00Z on
  // the 19th, which is itself too late.
  const enrollments = [
    { ...tuesday, participant_id: 'ala' },
    { ...tuesday, participant_id: 'ola' },
    { ...tuesday, participant_id: 'a week later', created_at: '2026-01-19T23:00:00Z' },
  ] as Enrollment[];
  const left = { group_id: 'judo', participant_id: 'jan', created_at: '2025-09-01T08:00:00Z' };
  const monday = { id: 'monday', group_id: 'judo', start: '2026-01-12T16:00:00Z', end: '2026-01-12T17:00:00Z' };
  const marked = (participant_id: string, status = 'present') => ({
    attendance: [{ occurrence_id: 'monday', participant_id, status }] as AttendanceMark[],
  });
  // `more` replaces whole lists, so a case that adds an enrollment must repeat the shared ones.
  const expected = (more: BootstrapData = {}) => {
    const participants = ['ala', 'ola', 'a week later', 'jan'].map((id) => ({ id, version: 1, name: id }));
    return classMembers({ participants, enrollments, ...more }, monday as ClassOccurrence).map(({ id }) => id);
  };
  expect(expected()).toEqual(['ala', 'ola']);
  // A mark proves earlier members only if its participant has no place in the group at all; ala
  // has one, though it began later.
  expect(expected(marked('ala'))).toEqual(['ala', 'ola']);
  expect(expected(marked('jan', 'makeup'))).toEqual(['ala', 'ola']);
  // Somebody else's class, whose children have all left since.
  expect(expected(marked('jan'))).toEqual([]);
  // This place ran until Tuesday, so the group had a member on Monday and the week of grace falls
  // away.
  const transferred = { ...left, status: 'transferred', cancelled_at: '2026-01-13T08:00:00Z' } as Enrollment;
  expect(expected({ enrollments: [...enrollments, transferred] })).toEqual([]);
  // Marked there, and moved on since: the others stay.
  const movedOn = { ...tuesday, participant_id: 'jan', status: 'transferred', cancelled_at: '2026-01-15T08:00:00Z' };
  expect(expected({ ...marked('jan'), enrollments: [...enrollments, movedOn as Enrollment] })).toEqual(['ala', 'ola']);
  const waited = { ...left, status: 'cancelled', cancelled_at: null } as Enrollment;
  expect(expected({ enrollments: [...enrollments, waited] })).toEqual(['ala', 'ola']);
});

test('a guest is left out until a week after the class, but not by a word to a group of their own', () => {
  const at = (id: string, end: string) => ({ id, group_id: 'judo', status: 'scheduled', end: `2026-01-${end}` });
  const marks = { past: ['ala'], now: ['jan'], next: ['jan', 'iga'] };
  const data = {
    participants: ['ala', 'jan', 'iga'].map((id) => ({ id, version: 1, name: id })),
    enrollments: [{ participant_id: 'iga', group_id: 'chess', status: 'active' }],
    occurrences: [at('past', '12T17:00Z'), at('now', '12T19:00Z'), at('next', '19T17:00Z')],
    attendance: Object.entries(marks).flatMap(([occurrence_id, guests]) =>
      guests.map((participant_id) => ({ occurrence_id, participant_id, status: 'makeup' })),
    ),
  } as BootstrapData;
  // The default `after` becomes 18:00Z on the 12th: the class that ended at 17:00Z drops out, the
  // one at 19:00Z counts. It is worked out at each call, so the clock must be set first.
  vi.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-01-19T18:00Z'));
  const leftOut = (...groups: string[]) => comingGuests(data, groups).map(({ id }) => id);
  expect(leftOut('judo')).toEqual(['jan', 'iga']);
  // A message to chess reaches iga, who has a place there.
  expect(leftOut('judo', 'chess')).toEqual(['jan']);
});
