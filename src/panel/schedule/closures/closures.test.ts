/*
 * Checks the rules behind the days off: which fields are accepted, which days an entry covers, how
 * many planned classes fall into it and how a refusal is worded. Days are fixed and today is
 * passed in as an argument, so the results do not depend on the clock.
 */
import { expect, test } from 'vitest';
import { ApiError } from '../../../core/api';
import type { BootstrapData, Closure } from '../../../core/records';
import {
  type ClosureFields,
  closureFieldsError,
  closuresOnDay,
  plannedClassesCounter,
  plannerErrorText,
} from './closures';

/**
 * Only the fields these rules read are filled in, hence the cast. Without a branch the entry is
 * for the whole organization.
 */
const closure = (start_day: string, end_day: string, branch_id: string | null = null) =>
  ({ id: start_day, name: 'Ferie', start_day, end_day, branch_id }) as Closure;

// Each case changes one field of a valid entry, and an empty string means no problem. For the
// limit, January to April 2027 have 31 + 28 + 31 + 30 = 120 days, so 1 May lies 120 days after the
// first day and is the last end accepted.
test.each<[string, Partial<ClosureFields>, string]>([
  ['one letter between spaces', { name: ' F ' }, 'Wpisz nazwę (co najmniej 2 znaki).'],
  ['no first day', { from: '' }, 'Wybierz pierwszy dzień.'],
  ['an end before the beginning', { to: '2026-12-31' }, 'Koniec przerwy nie może być przed jej początkiem.'],
  ['a single day', { to: '' }, ''],
  ['121 calendar days', { to: '2027-05-01' }, ''],
  [
    '122 calendar days',
    { to: '2027-05-02' },
    'Jeden wpis może obejmować najwyżej 120 dni. Dłuższą przerwę podziel na części.',
  ],
])('checks a day off with %s', (_, changed, expected) => {
  const fields = {
    name: 'Ferie',
    kind: 'break',
    from: '2027-01-01',
    to: '',
    branch: '',
    note: '',
    ...changed,
  } as const;
  expect(closureFieldsError(fields)).toBe(expected);
});

test('a day off covers its first and its last day', () => {
  const closures = [closure('2027-01-18', '2027-01-31')];
  // The day before, both ends, and the day after.
  const covered = ['2027-01-17', '2027-01-18', '2027-01-31', '2027-02-01'].map(
    (day) => closuresOnDay(closures, day).length,
  );
  expect(covered).toEqual([0, 1, 1, 0]);
});

test('counts the planned classes by their Warsaw day, and for one branch only those in its rooms', () => {
  const data = {
    rooms: [
      { id: 'hall', branch_id: 'north' },
      { id: 'pool', branch_id: 'south' },
    ],
    occurrences: [
      // Half past midnight on the 18th in Warsaw.
      { status: 'scheduled', start: '2027-01-17T23:30:00Z', room_id: 'hall' },
      { status: 'scheduled', start: '2027-01-19T16:00:00Z', room_id: 'pool' },
      { status: 'scheduled', start: '2027-01-19T16:00:00Z', room_id: null },
      { status: 'cancelled', start: '2027-01-19T17:00:00Z', room_id: 'hall' },
      { status: 'scheduled', start: '', room_id: 'hall' },
      { status: 'scheduled', start: '2027-01-16T16:00:00Z', room_id: 'hall' },
    ],
    appointments: {
      slots: ['booked', 'free again'].map((id) => ({ id, start: '2027-01-20T13:00:00Z', room_id: 'pool' })),
      bookings: [
        { id: '1', slot_id: 'booked', status: 'booked' },
        { id: '2', slot_id: 'free again', status: 'cancelled' },
      ],
    },
  } as BootstrapData;
  const plannedIn = plannedClassesCounter(data, '2027-01-17');
  // Three classes, with the one that has no room among them, and the booked slot. The cancelled
  // class, the one without a start, the one on the 16th and the slot whose booking was cancelled
  // stay out.
  expect(plannedIn(closure('2027-01-18', '2027-01-31'))).toBe(4);
  // Only the class in the hall just after midnight; a class without a room counts for no single
  // branch.
  expect(plannedIn(closure('2027-01-18', '2027-01-31', 'north'))).toBe(1);
  // The class in the pool and the booked slot there.
  expect(plannedIn(closure('2027-01-18', '2027-01-31', 'south'))).toBe(2);
  // What was over before today needs no care any more.
  expect(plannedIn(closure('2027-01-10', '2027-01-17'))).toBe(0);
});

test('a refusal says what is wrong with the field', () => {
  const refused = new ApiError('Popraw dane', { fields: { end_day: ['Za długo', 'Za późno'] } });
  // Only the first message of the field is added to the general one.
  expect(plannerErrorText(refused, 'Nie udało się')).toBe('Popraw dane: Za długo');
  expect(plannerErrorText(new ApiError('Brak połączenia'), 'Nie udało się')).toBe('Brak połączenia');
  // With no error to read, the fallback text is used as it stands.
  expect(plannerErrorText(undefined, 'Nie udało się')).toBe('Nie udało się');
});
