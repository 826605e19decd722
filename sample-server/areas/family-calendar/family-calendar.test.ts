/*
 * Checks that the family calendar merges group classes, a guest visit, an individual appointment
 * and classes of another organization into one ordered list. Entries of other children are mixed
 * in to show that they stay out.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { FamilyClass } from '../../../src/core/records';
import { smallClub } from '../../small-club';

// Gives the real clock back, so that a faked one does not leak into the next test.
afterEach(() => void vi.useRealTimers());

test('a family sees the classes of its children from everywhere, in order and in one form', async () => {
  const { world, addClass, parent, natalia } = await smallClub();
  addClass('chess', '2026-03-12', '17:00', { group_id: 'chess' });
  // This start carries an offset, so the answer must turn it into 16:00 UTC.
  addClass('dance', '2026-03-11', '17:00', { start: '2026-03-11T17:00:00+01:00' });
  addClass('strangers', '2026-03-11', '18:00', { group_id: 'another' });
  addClass('as a guest', '2026-03-13', '18:00', { group_id: 'another' });
  world.data.attendance.push({ version: 1, occurrence_id: 'as a guest', participant_id: 'ala', status: 'makeup' });
  const time = { start: '2026-03-12T08:00:00Z', end: '2026-03-12T09:00:00Z', instructor_id: natalia, room_id: 'hall' };
  const solo = { id: 'solo', version: 1, name: 'solo', price: 0, cancel_hours: 0, available: false, ...time };
  world.data.appointments.slots.push(solo);
  // Both children book the same slot, but only the booking of the family's own child may appear.
  for (const participant_id of ['ala', 'ewa']) {
    const booking = { id: `${participant_id} solo`, version: 1, slot_id: 'solo', participant_id, participant_name: '' };
    world.data.appointments.bookings.push({ ...booking, status: 'booked' });
  }

  const items: FamilyClass[] = (await parent('/family/calendar')).answer.items;
  const here = items.filter(({ tenant_id }) => tenant_id === world.organization.id);
  expect(here).toMatchObject([
    { id: 'dance', participants: [{ id: 'ala' }], group_name: 'dance', room_name: 'Sala duża' },
    { id: 'ala solo', participants: [{ id: 'ala' }], individual: true },
    { id: 'chess', participants: [{ id: 'olek' }], category: 'Edukacja' },
    { id: 'as a guest', participants: [{ id: 'ala' }] },
  ]);
  expect(new Set(items.map(({ organization }) => organization)).size).toBe(2);
  const starts = items.map(({ start }) => start);
  expect(starts).toEqual([...starts].sort());
  // Joining start and end lets one pattern, applied twice, check both.
  for (const { start, end } of items) expect(start + end).toMatch(/^(\d{4}-\d\d-\d\dT\d\d:\d\d:00\.000Z){2}$/);
});
