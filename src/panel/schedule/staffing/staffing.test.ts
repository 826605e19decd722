/*
 * Checks the staffing rules without drawing a screen: the steps open to a person in each state,
 * the requests in each view and the classes that can get a substitute. The records are casts
 * holding just a few fields, so a rule that starts to read another field finds undefined here
 * until the helpers supply it.
 */
import { expect, test } from 'vitest';
import type { ClassOccurrence, StaffingRequest, StaffingStatus } from '../../../core/records';
import type { UserRole } from '../../../core/session';
import { classesToCover, requestSteps, requestsIn } from './staffing';

/**
 * The id repeats the status, so the expected lists of ids below read as lists of states.
 */
const request = (status: StaffingStatus) =>
  ({ id: status, status, requester_id: 'iga', original_id: 'jan', target_id: 'ola' }) as StaffingRequest;

/**
 * The names come in the order of the keys that requestSteps returns, so reordering them there
 * changes these strings.
 */
const steps = (status: StaffingStatus, id: string, role: UserRole) =>
  Object.entries(requestSteps(request(status), { id, role }))
    .filter(([, allowed]) => allowed)
    .map(([step]) => step)
    .join(' ');

// After the role comes one string per state, in the order of `states` below. Ola as a manager gets
// 'answer cancel' for 'offered': she answers as the target and cancels as staff.
test.each<[person: string, role: UserRole, ...steps: string[]]>([
  ['office', 'reception', 'propose cancel', 'cancel', 'approve cancel', '', ''],
  ['iga', 'instructor', 'cancel', 'cancel', 'cancel', '', ''],
  ['jan', 'instructor', 'cancel', 'cancel', 'cancel', '', ''],
  ['ola', 'instructor', '', 'answer', '', '', ''],
  ['ola', 'manager', 'propose cancel', 'answer cancel', 'approve cancel', '', ''],
])('%s as %s may take only the steps of the state', (person, role, ...expected) => {
  const states: StaffingStatus[] = ['open', 'offered', 'accepted', 'applied', 'cancelled'];
  expect(states.map((status) => steps(status, person, role))).toEqual(expected);
});

test('the views of the requests', () => {
  const all = (['open', 'offered', 'accepted', 'applied', 'cancelled'] as const).map(request);
  const ids = (view: 'active' | 'all' | 'mine', id: string) =>
    requestsIn(view, all, { id, role: 'owner' }).map((one) => one.id);
  expect(ids('active', 'ola')).toEqual(['open', 'offered', 'accepted']);
  expect(ids('all', 'ola')).toHaveLength(5);
  // Iga is the requester but not the target, so nothing waits for her answer, even with the role
  // of owner.
  expect([ids('mine', 'ola'), ids('mine', 'iga')]).toEqual([['offered'], []]);
});

test('a substitute is asked for only for coming classes, by instructors only for their own', () => {
  // 'begun' starts at exactly this moment and is left out; 'soon' starts a minute later and stays.
  const now = Date.parse('2026-03-10T12:00:00Z');
  const at = (id: string, start: string, status: ClassOccurrence['status'] = 'scheduled', instructor_id = 'jan') =>
    ({ id, start, status, instructor_id }) as ClassOccurrence;
  const occurrences = [
    at('later', '2026-03-12T12:00:00Z'),
    at('begun', '2026-03-10T12:00:00Z'),
    at('called off', '2026-03-11T12:00:00Z', 'cancelled'),
    at('soon', '2026-03-10T12:01:00Z'),
    at('other', '2026-03-11T12:00:00Z', 'scheduled', 'iga'),
  ];
  const offered = (role: UserRole) => classesToCover({ occurrences }, { id: 'jan', role }, now).map(({ id }) => id);
  // Sorted by start, 10, 11 and 12 March, although 'later' comes first in the data.
  expect(offered('owner')).toEqual(['soon', 'other', 'later']);
  expect(offered('instructor')).toEqual(['soon', 'later']);
});
