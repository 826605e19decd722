/*
 * Builds the sample organization at awkward moments and checks rules that its parts must keep
 * between them: classes, members, marks, invoices, references and monthly totals. The clock is set
 * first, then one world is built and all checks of that moment read it, some directly from its
 * data and some through the functions that the areas use. The second test builds several worlds
 * and makes sure that a change in one does not reach another.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { allClasses, allInvoices } from '../areas/archive/state';
import { isPublicHoliday } from '../areas/closures/holidays';
import { makeupRefusal } from '../areas/makeup/booking';
import { passesOf } from '../areas/passes/state';
import { seatOffersOf } from '../areas/seat-offers/state';
import { staffingRequestsOf } from '../areas/staffing/state';
import { addDays, days, iso, monthStart, warsawDay, warsawInstant } from '../clock';
import { atWarsaw } from '../small-club';
import { accountOf } from './accounts';
import { sampleWorld } from './index';

// Gives the real clock back even after a failed test, so that a moment set in one test does not
// leak into the next.
afterEach(() => void vi.useRealTimers());

/**
 * Each moment strains something: 00:05 and 00:20 leave no room for a class that began half an hour
 * ago, the last Sunday of March moves the clocks in Warsaw, 29 February exists in leap years only,
 * 26 December and 1 January are holidays, and July has the lower summer charges.
 */
const moments = [
  '2026-10-14 16:42',
  '2026-10-17 03:10',
  '2026-12-24 00:05',
  '2027-03-28 09:30',
  '2028-02-29 22:40',
  '2026-12-26 13:00',
  '2027-01-01 00:20',
  '2027-07-20 17:10',
];

test.each(moments)('the sample organization holds together on %s', (moment) => {
  const [day = '', time = ''] = moment.split(' ');
  // Comes before the world is built, since some functions below are given no time of their own.
  atWarsaw(day, time);
  const now = Date.now();
  const world = sampleWorld(now);
  const { data, accounts } = world;
  const account = (name: string) => accountOf({ accounts }, name);
  const members = (groupId: string) =>
    data.enrollments.filter((e) => e.group_id === groupId && e.status === 'active').map((e) => e.participant_id);

  // The instructor leads a class now, with marks missing, and another one later today; the parent's children are there.
  const today = data.occurrences.filter((one) => warsawDay(one.start) === day && one.status === 'scheduled');
  const own = today.filter(({ instructor_id }) => instructor_id === account('instructor').id);
  // More than ten minutes must be left, so that the class does not end while somebody tries it
  // out. At 16:42 the timetable starts it at 16:00 for 75 minutes, which leaves 33.
  const running = own.find(({ start, end }) => Date.parse(start) <= now && Date.parse(end) > now + 10 * 60_000)!;
  const later = own.find(({ start }) => Date.parse(start) > now)!;
  const marks = data.attendance.filter(({ occurrence_id }) => occurrence_id === running.id).length;
  expect(marks).toBeGreaterThan(0);
  // The list has to be begun but unfinished. With 12 members the timetable marks 60 percent
  // rounded up, which is 8, and leaves 4 open.
  expect(marks).toBeLessThan(members(running.group_id).length);
  for (const { group_id } of [running, later]) {
    expect(members(group_id).some((id) => account('parent').participant_ids.includes(id))).toBe(true);
  }
  const openInvoices = data.invoices.filter(({ status }) => status === 'unpaid').map((i) => i.participant_id);
  expect(account('parent').participant_ids.some((id) => openInvoices.includes(id))).toBe(true);

  // Whatever the parent's first child misses can be made up, in a group that the family sees.
  const [child = ''] = account('parent').participant_ids;
  const coming = data.occurrences.filter(({ start, status }) => status === 'scheduled' && Date.parse(start) > now);
  const published = coming.filter(({ group_id }) =>
    data.groups.some(({ id, published }) => id === group_id && published),
  );
  // A pattern for the credit; the class it stems from is filled in for each missed class below.
  const credit = {
    id: '',
    version: 1,
    participant_id: child,
    status: 'available',
    expires: iso(now + days(30)),
  } as const;
  const missed = coming.filter(({ group_id }) => members(group_id).includes(child));
  // A truthy answer is a refusal, so a class is lost when every published one refuses it. Without
  // any published class, every would be true and all would count as lost, so the check cannot pass
  // on an empty list.
  const lost = missed.filter(({ id }) =>
    published.every((one) => makeupRefusal(world, { ...credit, source_occurrence_id: id }, one)),
  );
  // Guards the next line, which would also hold if the child had no classes at all.
  expect(missed.length).toBeGreaterThan(1);
  expect(lost).toEqual([]);

  // Nobody and no room is in two places at once.
  const held = data.occurrences.filter(({ status }) => status !== 'cancelled');
  // Each pair is compared once, as slice skips the earlier ones. The comparisons are strict, so a
  // class may start at the minute another ends. Two classes without an instructor do not clash
  // over that.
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
      // A year counts as 365.25 days, and two days of slack absorb what leap years shift. For a
      // lowest age of 6 that is 2189.5 days after birth.
      expect(addDays(birth, age_min * 365.25 - 2) <= day, `${participant.name} ${birth}`).toBe(true);
      // One year is added because somebody is still nine until the day of turning ten.
      expect(addDays(birth, (age_max + 1) * 365.25 + 2) >= day, `${participant.name} ${birth}`).toBe(true);
    }
  }

  // Every id names one record, and every reference leads to one.
  const { appointments, ...lists } = data;
  // The appointments hold two lists of their own and are taken apart, so that flat yields single
  // records.
  const records = [...Object.values(lists), appointments.slots, appointments.bookings].flat() as { id: string }[];
  const ids = new Set([...records, ...accounts].map(({ id }) => id));
  // A set drops duplicates, so one repeated id makes it smaller than the count.
  expect(ids.size).toBe(records.length + accounts.length);
  const text = JSON.stringify({
    data,
    seatOffers: seatOffersOf(world),
    passes: passesOf(world),
    staffing: staffingRequestsOf(world),
  });
  // Searching the text finds references at any depth. An id of null has no quotes and is passed
  // over.
  const references = text.matchAll(
    /"(?:group|participant|room|branch|instructor|staff|category|occurrence|source_occurrence|slot|pass)_id":"([^"]+)"/g,
  );
  // Passes are looked up separately, because their ids are not among the records collected above.
  expect([...references].filter(([, id]) => !ids.has(id!) && !passesOf(world).some((pass) => pass.id === id))).toEqual(
    [],
  );

  // Holidays are free but for today's two classes, and every week fits into the planner's nine lanes.
  const onHolidays = allClasses(world).filter(({ start }) => isPublicHoliday(warsawDay(start)));
  // Compared as objects, not by id, so allClasses has to hand out the very objects that stand in
  // data.occurrences.
  expect(onHolidays.filter((one) => one !== running && one !== later)).toEqual([]);
  // Overlap peaks at the start of some class, so counting there is enough. On a Tuesday, ceramics
  // from 16:45 to 18:15 is still on when dance starts at 17:00: two lanes. An empty day takes one.
  const lanes = (date: string) => {
    const classes = data.occurrences.filter(({ start }) => warsawDay(start) === date);
    return Math.max(1, ...classes.map((a) => classes.filter((b) => b.start <= a.start && a.start < b.end).length));
  };
  expect([0, 1, 2, 3, 4, 5, 6].reduce((sum, count) => sum + lanes(addDays(day, count)), 0)).toBeLessThanOrEqual(9);

  // A year of calm figures: families pay half in the summer holidays, and apart from that no month's charges differ
  // from the one before by more than an eighth. Somebody joins in every month.
  const charges = allInvoices(world);
  const months = Array.from({ length: 13 }, (_, age) => monthStart(day, -age));
  const billed = months.map((month) => {
    const first = warsawInstant(month, '00:00');
    const total = charges.reduce((sum, { created_at, amount }) => sum + (created_at === first ? amount : 0), 0);
    // July and August are doubled to undo the half price before months are compared.
    return /-0[78]-/.test(month) ? 2 * total : total;
  });
  const joined = new Set(data.enrollments.map(({ created_at = '' }) => monthStart(warsawDay(created_at))));
  expect(months.slice(1).filter((month) => !joined.has(month))).toEqual([]);
  // Months run from newest to oldest, so the entry after a month is the one before it in time:
  // 9000 after 10000 gives -0.1.
  const changes = billed.slice(1).map((before, index) => billed[index]! / before - 1);
  expect(Math.max(...changes.map(Math.abs))).toBeLessThan(0.125);
  // At least one month must fall, so a steadily rising curve fails.
  expect(Math.min(...changes)).toBeLessThan(0);
  expect(new Set(charges.map(({ name }) => name)).size).toBe(charges.length);

  expect(data.invoices.filter(({ status, updated_at }) => status !== 'unpaid' && !updated_at)).toEqual([]);
  expect(new Set(data.invoices.map(({ status }) => status))).toEqual(
    new Set(['paid', 'unpaid', 'partial', 'cancelled']),
  );
  expect(new Set(staffingRequestsOf(world).map(({ status }) => status)).size).toBe(5);
  expect(new Set(passesOf(world).map(({ state }) => state)).size).toBe(6);
});

test('two copies of one day are the same and do not touch each other', () => {
  const [one, other] = [sampleWorld(), sampleWorld()];
  expect(one.data).toEqual(other.data);
  one.data.participants[0]!.name = 'Ktoś inny';
  // The third world is built after the change, so a list shared between copies would show the new
  // name here.
  expect(sampleWorld().data.participants[0]!.name).toBe(other.data.participants[0]!.name);
});
