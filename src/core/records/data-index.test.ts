import { expect, test } from 'vitest';
import type { AttendanceMark, BootstrapData, ClassOccurrence, Enrollment } from '.';
import { attendanceProgress, classMembers } from '.';

test('a class expects who had a place by then and who was marked there, not who came to the group later', () => {
  const places = {
    before: '2026-01-12T08:00:00Z',
    'at the desk, while it ran': '2026-01-12T16:10:00Z',
    later: '2026-01-14T08:00:00Z',
    'later, and marked': '2026-01-14T08:00:00Z',
    'nobody knows when': undefined,
  };
  const data: BootstrapData = {
    participants: Object.keys(places).map((id) => ({ id, version: 1, name: id })),
    enrollments: Object.entries(places).map(
      ([participant_id, created_at]) =>
        ({ participant_id, group_id: 'judo', status: 'active', created_at }) as Enrollment,
    ),
    attendance: [{ occurrence_id: 'monday', participant_id: 'later, and marked' } as AttendanceMark],
  };
  const monday = { id: 'monday', group_id: 'judo', end: '2026-01-12T17:00:00Z' } as ClassOccurrence;
  expect(classMembers(data, monday).map(({ id }) => id)).toEqual(Object.keys(places).filter((id) => id !== 'later'));
  expect(attendanceProgress(data, monday)).toEqual({ total: 4, marked: 1, complete: false });
});
