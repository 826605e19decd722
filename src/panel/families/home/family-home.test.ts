/*
 * Checks the calculations behind the family's home page without rendering it: which classes belong
 * to whom, the plan for today, the count for the week, the money due, the photograph, place and
 * instructor of a class, and the shortcuts. Small builders make partial records, cast to the full
 * types, so a test names only the fields it depends on. Times are given in UTC and expectations
 * follow the day in Warsaw, which is one hour ahead on these dates in March.
 */
import { describe, expect, test } from 'vitest';
import { classPlaceText } from '../../../core/class-place';
import type { EnabledModules, OrgModuleKey } from '../../../core/modules';
import type {
  AttendanceMark,
  BootstrapData,
  ClassOccurrence,
  Enrollment,
  Group,
  Invoice,
  StaffProfile,
} from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { classPhotoKey, instructorName, isRoomChanged } from './class-facts';
import { classSlots, familyPlan, weekCount } from './class-slots';
import { moneyDue } from './money-due';
import { quickLinksFor } from './quick-links';

/** A Sunday. */
const today = '2026-03-15';

/**
 * Belongs to the group "judo" unless `more` says otherwise, since `more` is spread last.
 */
const lesson = (id: string, start: string, status = 'scheduled', more: Partial<ClassOccurrence> = {}) =>
  ({ id, group_id: 'judo', start, status, ...more }) as ClassOccurrence;

/**
 * The enrollments hold the awkward cases on purpose: "olek" is in "judo" twice, "ala" has a
 * cancelled place in "chess", and the one active place there belongs to somebody outside the
 * family. Each call builds new lists, so a test may change its own data.
 */
const family = (occurrences: ClassOccurrence[]) =>
  ({
    participants: [{ id: 'ala' }, { id: 'olek' }],
    groups: [{ id: 'judo' }, { id: 'chess' }],
    enrollments: [
      { participant_id: 'olek', group_id: 'judo', status: 'active' },
      { participant_id: 'ala', group_id: 'judo', status: 'active' },
      { participant_id: 'olek', group_id: 'judo', status: 'active' },
      { participant_id: 'someone else', group_id: 'chess', status: 'active' },
      { participant_id: 'ala', group_id: 'chess', status: 'cancelled' },
    ],
    occurrences,
  }) as unknown as BootstrapData;

const idsOf = (slots: readonly { occurrence: ClassOccurrence }[]) => slots.map(({ occurrence }) => occurrence.id);

test('only classes that the children attend count, with those who attend them', () => {
  // Given out of order, so the result also proves the sorting by start.
  const data = family([
    lesson('later', '2026-03-17T15:00Z'),
    lesson('a group that was left', '2026-03-16T15:00Z', 'scheduled', { group_id: 'chess' }),
    lesson('earlier', '2026-03-16T15:00Z'),
  ]);
  expect(idsOf(classSlots(data, ''))).toEqual(['earlier', 'later']);
  // The order comes from the enrollments, where "olek" is first, and not from the participants.
  // The doubled enrollment gives him one entry.
  expect(classSlots(data, '')[0]?.kids.map(({ id }) => id)).toEqual(['olek', 'ala']);
  expect(classSlots(data, 'ala')[0]?.kids.map(({ id }) => id)).toEqual(['ala']);
  // Data without any lists must give an empty result and not throw.
  expect(classSlots({}, '')).toEqual([]);
});

test('a child who makes a class up comes to that one alone, and reports no absence from it', () => {
  const mark = (participant_id: string, occurrence_id: string, status = 'makeup') =>
    ({ participant_id, occurrence_id, status, version: 1 }) as AttendanceMark;
  // Four cases: a class of their own group, one made up in another group, one where the mark is
  // not "makeup", and one with a member and a guest together.
  const data = family([
    lesson('own', '2026-03-16T15:00Z'),
    lesson('made up', '2026-03-17T15:00Z', 'scheduled', { group_id: 'chess' }),
    lesson('given up', '2026-03-18T15:00Z', 'scheduled', { group_id: 'chess' }),
    lesson('shared', '2026-03-19T15:00Z', 'scheduled', { group_id: 'dance' }),
  ]);
  // The family has no group record for "dance", yet the enrollment is enough for the class to
  // appear.
  data.enrollments?.push({ participant_id: 'olek', group_id: 'dance', status: 'active' } as Enrollment);
  // The first mark is for a child who is already a member, which must not list him twice. The last
  // one belongs to a person outside the family and must bring nobody in.
  data.attendance = [
    mark('olek', 'own'),
    mark('ala', 'made up'),
    mark('ala', 'given up', 'excused'),
    mark('ala', 'shared'),
    mark('someone else', 'given up'),
  ];
  // Reduces each slot to its id, the children who come and the first member; undefined there means
  // that guests alone come.
  const comingOf = (child: string) =>
    classSlots(data, child).map(({ occurrence, kids, members }) => [
      occurrence.id,
      kids.map(({ id }) => id),
      members[0]?.id,
    ]);
  // "given up" is missing because neither of its marks makes a guest of a child in this family.
  expect(comingOf('')).toEqual([
    ['own', ['olek', 'ala'], 'olek'],
    ['made up', ['ala'], undefined],
    ['shared', ['olek', 'ala'], 'olek'],
  ]);
  // Narrowed to "ala", the shared class loses its member: she comes to it only as a guest.
  expect(comingOf('ala')).toEqual([
    ['own', ['ala'], 'ala'],
    ['made up', ['ala'], undefined],
    ['shared', ['ala'], undefined],
  ]);
});

describe('the plan', () => {
  // One class a day from 16 to 21 March; the second is cancelled and the third completed.
  const coming = [1, 2, 3, 4, 5, 6].map((day) =>
    lesson(`day ${day}`, `2026-03-${15 + day}T15:00Z`, day === 2 ? 'cancelled' : day === 3 ? 'completed' : 'scheduled'),
  );
  const planOf = (...todays: ClassOccurrence[]) => {
    const { isToday, main, next } = familyPlan(classSlots(family([...todays, ...coming]), ''), today);
    return { isToday, main: idsOf(main), next: idsOf(next) };
  };

  // Of the days that follow, the completed third is skipped while the cancelled second stays, so
  // the family learns that it is off. That makes days 1, 2 and 4.
  test('shows today, also when all of it is over or cancelled, and three classes that follow', () => {
    expect(planOf(lesson('cancelled', '2026-03-15T08:00Z', 'cancelled'))).toEqual({
      isToday: true,
      main: ['cancelled'],
      next: ['day 1', 'day 2', 'day 4'],
    });
  });

  test('shows the next five when today is free, by the day in Warsaw', () => {
    // 23:30 UTC on the 15th is 00:30 on the 16th in Warsaw, so this class is not today's and comes
    // before day 1. The class of the 14th is neither today's nor upcoming.
    expect(planOf(lesson('just after midnight', '2026-03-15T23:30Z'), lesson('past', '2026-03-14T15:00Z'))).toEqual({
      isToday: false,
      main: ['just after midnight', 'day 1', 'day 2', 'day 4', 'day 5'],
      next: [],
    });
  });
});

// The week runs from Monday 9 to Sunday 15 March. In Warsaw 22:59 UTC is still 23:59 of the same
// day and 23:00 is midnight, so the times lie on both sides of each edge. Monday's completed class
// and today's remain.
test('the week of a Sunday began six days before it, and cancelled classes do not count', () => {
  const slots = classSlots(
    family([
      lesson('last week', '2026-03-08T22:59Z'),
      lesson('Monday', '2026-03-08T23:00Z', 'completed'),
      lesson('cancelled', '2026-03-12T15:00Z', 'cancelled'),
      lesson('today', '2026-03-15T22:59Z'),
      lesson('next week', '2026-03-15T23:00Z'),
    ]),
    '',
  );
  expect(weekCount(slots, today)).toBe(2);
});

describe('what is left to pay', () => {
  const invoice = (amount: number, more: Partial<Invoice> = {}) =>
    ({ amount, status: 'unpaid', participant_id: 'ala', ...more }) as Invoice;
  // The first three are open: 10000, 20000 - 5000 = 15000 and 7000, together 32000. The other
  // three have nothing left to pay, and their early dates must not become the nearest one.
  const invoices = [
    invoice(10000, { due: '2026-03-20' }),
    invoice(20000, { paid_amount: 5000, status: 'partial', due: today, participant_id: 'olek' }),
    invoice(7000, { due: '', participant_id: undefined }),
    invoice(3000, { paid_amount: 3000, due: '2026-01-01' }),
    invoice(4000, { status: 'cancelled', due: '2026-01-01' }),
    invoice(4000, { status: 'paid', due: '2026-01-01' }),
  ];
  // A charge due today is not overdue until the day after. The one without a participant counts
  // for the family but not for a single child, which leaves "ala" with 10000.
  test.each([
    ['the family', '', today, { total: 32000, count: 3, due: today, overdue: false }],
    ['the family a day later', '', '2026-03-16', { total: 32000, count: 3, due: today, overdue: true }],
    ['one child', 'ala', today, { total: 10000, count: 1, due: '2026-03-20', overdue: false }],
    ['a child without charges', 'ola', today, { total: 0, count: 0, due: '', overdue: false }],
  ])('%s', (_, child, day, expected) => {
    expect(moneyDue(invoices, child, day)).toEqual(expected);
  });
});

// A group's image wins unless it is "sport" or missing; then the category decides.
test.each<[string, Partial<Group> | undefined, string]>([
  ['its own photograph', { category: 'Muzyka', image: 'dance' }, 'dance'],
  ['the first photograph gives way to a telling category', { category: 'Muzyka', image: 'sport' }, 'music'],
  ['but not to a name that says nothing', { category: 'Klub wtorkowy', image: 'sport' }, 'sport'],
  ['a category that only its words explain', { category: 'Żeglarstwo dla dorosłych' }, 'swimming'],
  ['no group', undefined, 'sport'],
])('the photograph of a class: %s', (_, group, expected) => {
  expect(classPhotoKey(group as Group)).toBe(expected);
});

test('where a class takes place and who leads it', () => {
  const hall = { id: 'hall', name: 'Hala' };
  expect(classPlaceText({ delivery: 'online' }, hall)).toBe('Online');
  expect(classPlaceText({ delivery: 'hybrid' }, hall)).toBe('Hala · także online');
  expect(classPlaceText({ delivery: 'hybrid' }, undefined)).toBe('Szczegóły u organizatora');

  const group = { room_id: 'hall', instructor_id: 'user 1' } as Group;
  // "gym" in place of the group's "hall". The checks after it each take away one condition: the
  // class is on, it is not online, and its own room is known.
  const moved = lesson('one', '2026-03-16T15:00Z', 'scheduled', { room_id: 'gym' });
  expect(isRoomChanged({ group, occurrence: moved })).toBe(true);
  expect(isRoomChanged({ group, occurrence: { ...moved, status: 'cancelled' } })).toBe(false);
  expect(isRoomChanged({ group: { ...group, delivery: 'online' }, occurrence: moved })).toBe(false);
  expect(isRoomChanged({ group, occurrence: { ...moved, room_id: null } })).toBe(false);

  const staff = [
    { id: 'staff 1', user_id: 'user 1', name: 'Ewa' },
    { id: 'staff 2', user_id: null, name: 'Jan' },
  ] as StaffProfile[];
  // "user 1" is found by `user_id` and "staff 2" by `id`. The last check makes sure that an
  // unknown instructor does not turn into the group's.
  expect(instructorName({ group, occurrence: moved }, staff)).toBe('Ewa');
  expect(instructorName({ group, occurrence: { ...moved, instructor_id: 'staff 2' } }, staff)).toBe('Jan');
  expect(instructorName({ group, occurrence: { ...moved, instructor_id: 'gone' } }, staff)).toBeUndefined();
});

// Unknown modules hide nothing. With only "learning" enabled, "postepy" goes, while "wiadomosci"
// stays because it needs no module. Closing the area "learning" removes both "postepy" and
// "materialy".
test.each<[string, OrgModuleKey[] | undefined, string[], string[]]>([
  ['modules not yet known', undefined, [], ['odkrywaj', 'odrabianie', 'postepy', 'materialy', 'wiadomosci']],
  ['without progress', ['learning'], [], ['odkrywaj', 'odrabianie', 'materialy', 'wiadomosci']],
  ['areas that are closed', undefined, ['learning', 'messages'], ['odkrywaj', 'odrabianie']],
])('quick links: %s', (_, modules, closed, expected) => {
  const user = { access_policy: { deny_read: closed } } as unknown as SessionUser;
  const enabled: EnabledModules | undefined = modules && new Set(modules);
  expect(quickLinksFor(user, enabled).map(({ section }) => section)).toEqual(expected);
});
