/*
 * Checks the dashboard that `dashboardFallback` computes from the shared data. Every test goes
 * through `fallback`, which passes one set of stats and one fixed moment, so each expected day
 * count, window and state can be worked out by hand from `now`. Small builders fill in the
 * records, and a case names only the fields it is about. The tests share nothing but constants and
 * builders.
 */
import { describe, expect, test } from 'vitest';
import type {
  AttendanceStatus,
  BootstrapData,
  ClassOccurrence,
  Enrollment,
  Group,
  Invoice,
} from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { dashboardFallback } from './fallback';

/** Noon in Warsaw. */
const now = Date.parse('2026-10-14T10:00:00Z');
const minute = 60_000;
const day = 24 * 60 * minute;
const record = { version: 1 };
const owner = { role: 'owner' } as SessionUser;

/**
 * Gives no `attendance` in the stats, which is why the attendance rate is null in the test of the
 * figures.
 */
const fallback = (data: BootstrapData, user = owner) =>
  dashboardFallback(data, { active_participants: 12, revenue: 4_826_000, today: 3 }, user, now);

const group = (id: string, more: Partial<Group> = {}) =>
  ({ ...record, id, name: `Grupa ${id}`, category: '', capacity: 3, ...more }) as Group;

const place = (participant_id: string, group_id: string, status: Enrollment['status'] = 'active'): Enrollment => ({
  ...record,
  id: `${participant_id} ${group_id}`,
  participant_id,
  group_id,
  status,
});

/** A class of one hour that starts so many milliseconds from now. */
const classIn = (wait: number, more: Partial<ClassOccurrence> = {}): ClassOccurrence => ({
  ...record,
  id: `in ${wait}`,
  group_id: 'a',
  name: 'Balet',
  start: new Date(now + wait).toISOString(),
  end: new Date(now + wait + 60 * minute).toISOString(),
  status: 'scheduled',
  ...more,
});

describe('overdue payments', () => {
  // Due the day before `now` and wholly unpaid unless `more` says otherwise, so by default it is
  // one day overdue with 30,000 grosze open.
  const invoice = (id: string, more: Partial<Invoice>): Invoice => ({
    ...record,
    id,
    name: id,
    participant_id: 'ala',
    amount: 30_000,
    status: 'unpaid',
    due: '2026-10-13',
    ...more,
  });

  // Five invoices fall away: one due today is not late yet, one has no due date, two are closed by
  // their status, and one still marked unpaid has nothing left to pay.
  test('list what is still owed after its due date, the oldest and then the largest first', () => {
    const { overdue } = fallback({
      participants: [{ ...record, id: 'ala', name: 'Ala Nowak' }],
      groups: [group('a'), group('b')],
      enrollments: [place('ala', 'a', 'cancelled'), place('ala', 'b')],
      invoices: [
        invoice('yesterday', { paid_amount: 10_000, status: 'partial' }),
        invoice('larger', {}),
        invoice('old', { due: '2026-09-30', amount: 5000, participant_id: 'gone' }),
        invoice('today', { due: '2026-10-14' }),
        invoice('without a due date', { due: null }),
        invoice('paid', { status: 'paid' }),
        invoice('paid in parts', { paid_amount: 30_000 }),
        invoice('cancelled', { status: 'cancelled' }),
      ],
    });
    // From 30 September to 14 October is 14 days. The two invoices due on the 13th tie at one day,
    // so the open amount decides: 30,000 goes before 30,000 - 10,000 = 20,000.
    expect(overdue?.rows.map((row) => [row.invoice_id, row.days_overdue, row.amount])).toEqual([
      ['old', 14, 5000],
      ['larger', 1, 30_000],
      ['yesterday', 1, 20_000],
    ]);
    expect(overdue).toMatchObject({ count: 3, amount: 55_000 });
    // Her place in group a is cancelled, so the active one in group b gives the name.
    expect(overdue?.rows[1]).toMatchObject({ participant_name: 'Ala Nowak', group_name: 'Grupa b' });
    // The participant `gone` is not in the data, yet the debt stays in the list with null names.
    expect(overdue?.rows[0]).toMatchObject({ participant_name: null, group_name: null });
  });

  // The role is still owner here: the policy alone closes both parts.
  test('are closed to those who may not see money', () => {
    const access_policy = { deny_read: ['finance'], deny_write: [], branch_ids: [], group_ids: [], version: 1 };
    const { overdue, kpis } = fallback({}, { ...owner, access_policy } as unknown as SessionUser);
    expect([overdue, kpis.revenue]).toEqual([null, null]);
  });
});

test('staffing gaps of the next 14 days: nobody, or somebody on leave', () => {
  // The leave runs from day 2 to day 3. A class one minute before its end is hit, while one that
  // starts exactly when it ends is not.
  const leave = (start: number, end: number) => ({
    ...record,
    id: `leave ${start}`,
    name: 'Urlop',
    staff_id: 'iga',
    status: 'leave' as const,
    start: new Date(now + start).toISOString(),
    end: new Date(now + end).toISOString(),
  });
  const { staffing } = fallback({
    // A person without an account must not stand in for a class without an instructor.
    staff: [
      { ...record, id: '1', name: 'Bez konta', role: '', user_id: null },
      { ...record, id: '2', name: 'Iga Żmuda', role: '', user_id: 'iga' },
      { ...record, id: '3', name: 'Iga Ż., zastępstwa', role: '', user_id: 'iga' },
    ],
    availability: [leave(2 * day, 3 * day)],
    occurrences: [
      classIn(14 * day),
      classIn(14 * day + 1),
      classIn(0),
      classIn(minute, { status: 'cancelled' }),
      classIn(3 * day - minute, { instructor_id: 'iga' }),
      classIn(3 * day, { instructor_id: 'iga' }),
    ],
  });
  // The window takes in a start exactly 14 days ahead, but not one a millisecond later, nor one at
  // this very moment. The class on leave comes first although it was given later, since rows go by
  // start.
  expect(staffing.rows.map(({ occurrence_id, reason }) => [occurrence_id, reason])).toEqual([
    [`in ${3 * day - minute}`, 'leave'],
    [`in ${14 * day}`, 'missing'],
  ]);
  expect(staffing.count).toBe(2);
  // Two staff records share the account `iga`; the first one gives the name.
  expect(staffing.rows[0]?.instructor_name).toBe('Iga Żmuda');
  expect(staffing.rows[1]).toMatchObject({ instructor_name: null, path: `/panel/obsada?occurrence=in%20${14 * day}` });
});

test('waiting lists count people by group, the longest first, and pass over unknown groups', () => {
  const { waitlist } = fallback({
    groups: [group('a', { capacity: 1 }), group('b', { capacity: 3 })],
    enrollments: [place('ala', 'a'), place('olek', 'a'), place('ewa', 'b')],
    waitlist: ['a', 'b', 'gone', 'b'].map((group_id) => ({ group_id })),
  });
  expect(waitlist.total).toBe(3);
  // Group a has 2 active places for a capacity of 1, and its free places stop at 0 instead of -1.
  // Group b has 3 - 1 = 2.
  expect(waitlist.rows.map(({ group_id, waiting, free }) => [group_id, waiting, free])).toEqual([
    ['b', 2, 2],
    ['a', 1, 0],
  ]);
});

test('a participant of two groups of one branch counts once', () => {
  const site = { ...record, address: '', city: '' };
  const room = { ...record, name: '', capacity: 0, hourly_cost: 0 };
  const { branches } = fallback({
    branches: [
      { ...site, id: 'empty', name: 'Pusta' },
      { ...site, id: 'full', name: 'Pełna' },
    ],
    rooms: [{ ...room, id: 'hall', branch_id: 'full' }],
    groups: [group('a', { room_id: 'hall' }), group('b', { room_id: 'hall' }), group('online')],
    enrollments: [place('ala', 'a'), place('ala', 'b'), place('ewa', 'b'), place('jan', 'online')],
  });
  // Ala and Ewa make 2, although the groups of the hall have 3 active places. Jan's group has no
  // room, so he counts for no branch.
  expect(branches.rows.map((row) => [row.name, row.active_participants])).toEqual([
    ['Pełna', 2],
    ['Pusta', 0],
  ]);
});

test("today's classes say how far their attendance is", () => {
  const marks = (occurrence_id: string, ...statuses: AttendanceStatus[]) =>
    statuses.map((status, index) => ({ ...record, occurrence_id, participant_id: `p${index}`, status }));
  const over = (hours: number, id: string, more: Partial<ClassOccurrence> = {}) =>
    classIn(-hours * 60 * minute, { id, ...more });
  const { agenda } = fallback({
    groups: [group('a'), group('nobody')],
    participants: ['p0', 'p1', 'p2'].map((id) => ({ ...record, id, name: id })),
    enrollments: ['p0', 'p1', 'p2'].map((id) => place(id, 'a')),
    attendance: [...marks('half', 'present', 'absent'), ...marks('whole', 'late', 'makeup', 'excused')],
    occurrences: [
      classIn(minute, { id: 'later' }),
      classIn(-minute, { id: 'now' }),
      over(5, 'half'),
      over(4, 'whole'),
      over(3, 'forgotten'),
      over(2, 'empty', { group_id: 'nobody' }),
      over(1.5, 'cancelled', { status: 'cancelled' }),
      // Half past midnight in Warsaw: yesterday everywhere further west.
      over(11.5, 'first'),
      over(12.5, 'yesterday'),
      classIn(12 * 60 * minute, { id: 'tomorrow' }),
    ],
  });
  // Group a has three people enrolled. Two marks out of 3 give `partial`, where `absent` is a mark
  // but not attendance; 3 out of 3 give `marked`, with `excused` not counted as attended.
  expect(agenda.rows.map(({ occurrence_id, state, attended }) => [occurrence_id, state, attended])).toEqual([
    ['first', 'to_mark', 0],
    ['half', 'partial', 1],
    ['whole', 'marked', 2],
    ['forgotten', 'to_mark', 0],
    ['empty', 'no_participants', 0],
    ['cancelled', 'cancelled', 0],
    ['now', 'in_progress', 0],
    ['later', 'upcoming', 0],
  ]);
  // Ten classes less two: 12.5 hours before noon is 23:30 of the day before, and 12 hours after
  // noon is midnight, which already belongs to the next day.
  expect(agenda.total).toBe(8);
});

test('figures are those of the panel, without the revenue for the reception', () => {
  expect(fallback({}).kpis).toEqual({
    active_participants: { value: 12 },
    revenue: { value: 4_826_000, alltime: true },
    classes_today: { value: 3 },
    attendance_rate: { value: null, alltime: true },
  });
  // No policy is set here, so it is the role by itself that hides the revenue.
  const { kpis, access } = fallback({}, { role: 'reception' } as SessionUser);
  expect([kpis.revenue, access]).toEqual([null, { revenue: false }]);
});
