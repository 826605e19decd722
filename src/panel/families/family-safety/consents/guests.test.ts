/*
 * Checks which makeup participants `groupGuests` returns for a group at a fixed moment, using four
 * weekly classes handed over in reverse order, the last of them cancelled.
 */
import { expect, test } from 'vitest';
import type { BootstrapData } from '../../../../core/records';
import { groupGuests } from './guests';

test('the guests of a group are those of its latest class and of the coming ones, each once', () => {
  const held = ['2026-03-02', '2026-03-09', '2026-03-16', '2026-03-23'];
  const classes = held.map((day) => ({ id: day, group_id: 'judo', start: `${day}T16:00:00Z`, status: 'planned' }));
  const visits = { 'long ago': 0, yesterday: 1, soon: 2, cancelled: 3, member: 1 };
  const data = {
    participants: Object.keys(visits).map((id) => ({ id, name: id })),
    enrollments: [{ group_id: 'judo', participant_id: 'member', status: 'active' }],
    occurrences: classes.map((one) => (one.id === held[3] ? { ...one, status: 'cancelled' } : one)).reverse(),
    attendance: [...Object.entries(visits), ['yesterday', 2] as const].map(([participant_id, visit]) => ({
      participant_id,
      occurrence_id: held[visit],
      status: 'makeup',
    })),
  } as unknown as BootstrapData;
  // On 10 March the latest class is that of 9 March, index 1. Index 0 is too old and index 3 is
  // cancelled; "yesterday" attends 1 and 2 but appears once, and the enrolled "member" is left
  // out.
  const guests = groupGuests(data, 'judo', Date.parse('2026-03-10T08:00:00Z'));
  expect(guests.map(({ id }) => id)).toEqual(['yesterday', 'soon']);
});
