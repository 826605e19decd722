/*
 * Checks that what the form makes of an item can be turned back into fields without losing the ids
 * of steps or the instant of the next contact.
 */
import { expect, test } from 'vitest';
import { fieldsOf, formOf } from './form';

const step = (id: string, text: string, done = false) => ({ id, text, done });
const task = { id: 't', version: 1, name: 'Zadanie', checklist: [step('a', 'A', true), step('b', 'B')] };

// Blank lines are dropped before places are counted, so C takes over the id of B, and D, with no
// step at its place, gets "step-2". A changed text loses its tick.
test.each([
  [' A \n\nC\nD', [step('a', 'A', true), step('b', 'C'), step('step-2', 'D')]],
  ['X\nA', [step('a', 'X'), step('b', 'A')]],
  [' \n', []],
])('the steps %j are matched by their place', (steps, checklist) => {
  expect(fieldsOf('tasks', { ...formOf('tasks', task), steps }, task).checklist).toEqual(checklist);
});

test('the next contact comes back as it was, or empty when cleared', () => {
  const form = formOf('leads', { follow_up: '2026-07-01T08:30:00.000Z' });
  expect(fieldsOf('leads', form).follow_up).toBe('2026-07-01T08:30:00.000Z');
  expect(fieldsOf('leads', { ...form, follow_up: '' }).follow_up).toBe('');
});
