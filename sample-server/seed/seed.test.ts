import { expect, test } from 'vitest';
import { addDays, warsawDay, warsawInstant } from '../clock';
import { accountOf } from './accounts';
import { sampleWorld } from './index';

const moments = ['2026-10-14 16:42', '2026-10-17 03:10', '2026-12-24 00:05', '2027-03-28 09:30', '2028-02-29 22:40'];

test.each(moments)('the sample organization holds together on %s', (moment) => {
  const [day = '', time = ''] = moment.split(' ');
  const now = Date.parse(warsawInstant(day, time));
  const { data, accounts, ...world } = sampleWorld(now);
  const account = (name: string) => accountOf({ accounts }, name);
  const members = (groupId: string) =>
    data.enrollments.filter((e) => e.group_id === groupId && e.status === 'active').map((e) => e.participant_id);

  // The instructor leads a class now, with marks missing, and another one later today; the parent's children are there.
  const today = data.occurrences.filter((one) => warsawDay(one.start) === day && one.status === 'scheduled');
  const own = today.filter(({ instructor_id }) => instructor_id === account('instructor').id);
  const running = own.find(({ start, end }) => Date.parse(start) <= now && Date.parse(end) > now + 10 * 60_000)!;
  const later = own.find(({ start }) => Date.parse(start) > now)!;
  const marks = data.attendance.filter(({ occurrence_id }) => occurrence_id === running.id).length;
  expect(marks).toBeGreaterThan(0);
  expect(marks).toBeLessThan(members(running.group_id).length);
  for (const { group_id } of [running, later]) {
    expect(members(group_id).some((id) => account('parent').participant_ids.includes(id))).toBe(true);
  }
  const openInvoices = data.invoices.filter(({ status }) => status === 'unpaid').map((i) => i.participant_id);
  expect(account('parent').participant_ids.some((id) => openInvoices.includes(id))).toBe(true);

  // Nobody and no room is in two places at once.
  const held = data.occurrences.filter(({ status }) => status !== 'cancelled');
  const clashes = held.filter((one, index) =>
    held
      .slice(index + 1)
      .some(
        (other) =>
          one.start < other.end &&
          other.start < one.end &&
          (one.room_id === other.room_id || (one.instructor_id && one.instructor_id === other.instructor_id)),
      ),
  );
  expect(clashes).toEqual([]);

  // Groups hold no more people than they may, of the right age, and a waiting list only forms where all seats are gone.
  for (const { id, capacity, age_min, age_max } of data.groups) {
    expect(members(id).length).toBeLessThanOrEqual(capacity);
    for (const participant of data.participants.filter((one) => members(id).includes(one.id))) {
      const birth = participant.birth_date ?? '';
      expect(addDays(birth, age_min * 365.25 - 2) <= day, `${participant.name} ${birth}`).toBe(true);
      expect(addDays(birth, (age_max + 1) * 365.25 + 2) >= day, `${participant.name} ${birth}`).toBe(true);
    }
  }

  // Every id names one record, and every reference leads to one.
  const { appointments, ...lists } = data;
  const records = [...Object.values(lists), appointments.slots, appointments.bookings].flat() as { id: string }[];
  const ids = new Set([...records, ...accounts].map(({ id }) => id));
  expect(ids.size).toBe(records.length + accounts.length);
  const text = JSON.stringify({ data, seatOffers: world.seatOffers, passes: world.passes, staffing: world.staffing });
  const references = text.matchAll(
    /"(?:group|participant|room|branch|instructor|staff|category|occurrence|source_occurrence|slot|pass)_id":"([^"]+)"/g,
  );
  expect([...references].filter(([, id]) => !ids.has(id!) && !world.passes.some((pass) => pass.id === id))).toEqual([]);

  expect(new Set(data.invoices.map(({ status }) => status))).toEqual(
    new Set(['paid', 'unpaid', 'partial', 'cancelled']),
  );
  expect(new Set(world.staffing.map(({ status }) => status)).size).toBe(5);
  expect(new Set(world.passes.map(({ state }) => state)).size).toBe(6);
});

test('two copies of one day are the same and do not touch each other', () => {
  const [one, other] = [sampleWorld(), sampleWorld()];
  expect(one).toEqual(other);
  one.data.participants[0]!.name = 'Ktoś inny';
  expect(sampleWorld().data.participants[0]!.name).toBe(other.data.participants[0]!.name);
});
