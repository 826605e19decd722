/*
 * Checks how records that share a name get additions that tell them apart. `tellApart` takes the
 * club's data first, and `distinctName` and `nameOptions` then give names that depend on it, even
 * for lists built elsewhere. What it learned outlasts a test, as do the language and the
 * catalogue, so all three are put back after each one.
 */
import { afterEach, expect, test } from 'vitest';
import { setCatalogue, setLanguage } from '../ui/translation';
import { nameOptions } from './labels';
import { distinctName, tellApart } from './namesakes';
import type { BootstrapData } from './records';

afterEach(() => {
  setCatalogue(undefined);
  setLanguage('pl');
  tellApart({});
});

/** Wednesdays from the 7th of January on. */
const wednesdays = (group_id: string, hour: string, day = 7) =>
  [day, day + 7, day + 14].map((date) => ({ group_id, start: `2026-01-${String(date).padStart(2, '0')}T${hour}:00Z` }));

/**
 * The first two rooms differ in name only by spaces and capitals, and still count as namesakes.
 */
const club = {
  branches: [
    { id: 'north', name: 'Północ' },
    { id: 'south', name: 'Południe' },
  ],
  rooms: [
    { id: 'one', name: 'Sala muzyczna', branch_id: 'north' },
    { id: 'two', name: ' sala  Muzyczna', branch_id: 'south' },
    { id: 'hall', name: 'Hala', branch_id: 'north' },
  ],
  staff: [
    { id: 'staff 1', user_id: 'ewa', name: 'Ewa Lis' },
    { id: 'staff 2', user_id: 'jan', name: 'Jan Kot' },
  ],
} as unknown as BootstrapData;

/**
 * Two groups made with these defaults are alike in everything but `id`, so each case changes just
 * the values that should separate them.
 */
const judo = (id: string, values: object = {}) => ({
  id,
  name: 'Judo',
  instructor_id: 'ewa',
  room_id: 'one',
  created_at: '2026-08-20T09:00:00Z',
  ...values,
});

// Hours are given in UTC and shown in Polish time, so 15:00Z in January reads 16:00. In the
// parallel case, group `a` has three Wednesdays at that hour and one Thursday class, and the usual
// hour wins. Among three groups, neither instructor nor branch is enough alone: the first two
// share Ewa Lis, the last two share Południe, so the labels carry both.
test.each<[string, object[], object[], string[]]>([
  ['a name of its own', [judo('a'), judo('b', { name: 'Judo 2' })], [], ['Judo', 'Judo 2']],
  [
    'the instructor, and not the branch that both share',
    [judo('a'), judo('b', { instructor_id: 'jan', created_at: '' })],
    [],
    ['Judo · Ewa Lis', 'Judo · Jan Kot'],
  ],
  ['the branch', [judo('a'), judo('b', { room_id: 'two' })], [], ['Judo · Północ', 'Judo · Południe']],
  [
    'parallel groups by their usual hour, whatever was moved once',
    [judo('a'), judo('b')],
    [...wednesdays('a', '15:00'), ...wednesdays('b', '16:00'), { group_id: 'a', start: '2026-01-29T16:00:00Z' }],
    ['Judo · Śr 16:00', 'Judo · Śr 17:00'],
  ],
  [
    "last season's group, which has no classes any more",
    [judo('a', { created_at: '2025-08-20T09:00:00Z' }), judo('b')],
    wednesdays('b', '15:00'),
    ['Judo · utworzona 20 sie 2025', 'Judo · Śr 16:00 · utworzona 20 sie 2026'],
  ],
  [
    'no more than needed, also among three',
    [judo('a'), judo('b', { room_id: 'two' }), judo('c', { instructor_id: 'jan', room_id: 'two' })],
    [],
    ['Judo · Ewa Lis · Północ', 'Judo · Ewa Lis · Południe', 'Judo · Jan Kot · Południe'],
  ],
])('groups are told apart by %s', (_, groups, occurrences, expected) => {
  const data = { ...club, groups, occurrences } as BootstrapData;
  tellApart(data);
  expect(nameOptions(data.groups ?? []).map(({ label }) => label)).toEqual(expected);
});

test('rooms of one name bear their branch, also in a list of its own that was there before', () => {
  // These entries carry no `branch_id`, so the branch in the label has to come from the club's
  // room with the same `id`.
  const own = [
    { id: 'two', name: 'Sala muzyczna' },
    { id: 'hall', name: 'Hala' },
  ];
  expect(nameOptions(own)[0]?.label).toBe('Sala muzyczna');
  tellApart(club);
  expect(nameOptions(own).map(({ label }) => label)).toEqual(['Sala muzyczna · Południe', 'Hala']);
  expect([{ id: 'two', name: '' }, undefined].map(distinctName)).toEqual(['', '']);
});

test('of two records of one child the one without a group says so, in whatever list', () => {
  const child = (id: string, birth_date: string) => ({ id, name: 'Ola Lis', birth_date });
  const participants = [child('former', '2015-05-01'), child('new', '2015-05-01'), child('namesake', '2012-03-09')];
  const place = (participant_id: string, status: string) => ({ participant_id, group_id: 'g', status });
  const labels = (...enrollments: object[]) => {
    tellApart({ participants, enrollments } as unknown as BootstrapData);
    // The cut-off part is common to all three labels; what remains is the birth date and, where
    // needed, the note about the group.
    return nameOptions(participants).map(({ label }) => label.replace('Ola Lis · ur. ', ''));
  };
  const [may, march] = ['1 maj 2015', '9 mar 2012'];
  // The date already sets the namesake apart, so it gets no note although it has no enrollment
  // either. The other two share a date, and only `former` lacks an active place.
  expect(labels(place('former', 'cancelled'), place('new', 'active'))).toEqual([`${may} · poza grupą`, may, march]);
  // Here neither of the two has an active place, and in the next line both have one: the note
  // would separate nothing, so it is left out.
  expect(labels(place('former', 'cancelled'))).toEqual([may, may, march]);
  expect(labels(place('former', 'active'), place('new', 'active'))).toEqual([may, may, march]);
});

test('the day and the hour become English with the language', () => {
  tellApart({ ...club, groups: [judo('a'), judo('b')], occurrences: [...wednesdays('a', '15:00')] } as never);
  expect(distinctName({ id: 'a', name: 'Judo' })).toBe('Judo · Śr 16:00');
  // The language changes after `tellApart` and without another call to it, so the day must be
  // translated when the name is asked for.
  setCatalogue({ Śr: 'Wed' });
  setLanguage('en');
  expect(distinctName({ id: 'a', name: 'Judo' })).toBe('Judo · Wed 16:00');
});
