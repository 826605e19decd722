/*
 * Pins down how a condition's value changes when its operator changes and when the draft is sent.
 * The cases run through ruleOf, so they cover withOperator and the conversion to grosze together.
 */
import { expect, test } from 'vitest';
import { newWorkflow } from '../templates';
import { movedUp, ruleOf, withOperator } from './draft';

test.each([
  ['5', 'greater_than', 5],
  [5, 'equals', '5'],
  ['5', 'exists', undefined],
])('the value %j under %s is stored as %j', (value, operator, stored) => {
  // Each case starts from "less_than" and switches to the operator under test.
  const conditions = [withOperator({ field: 'amount', operator: 'less_than', value }, operator)];
  // toEqual treats a missing key like undefined, which is how the "exists" case passes although
  // withOperator drops the value.
  expect(ruleOf({ ...newWorkflow, conditions }).conditions).toEqual([{ field: 'amount', operator, value: stored }]);
});

test.each([
  ['amount', 'greater_than', '149,00', 14900],
  ['amount', 'equals', '149,5', '14950'],
  ['amount', 'equals', '', ''],
  ['amount', 'less_than', 149.5, 149.5],
  ['hours', 'less_than', '1.5', 1.5],
  ['hours', 'equals', '1,50', '1,50'],
])('the condition %s %s %j is sent with %j', (field, operator, value, sent) => {
  const conditions = [{ field, operator, value }];
  expect(ruleOf({ ...newWorkflow, conditions }).conditions).toEqual([{ field, operator, value: sent }]);
});

test('an action changes places with the one above', () => {
  expect(movedUp(['a', 'b', 'c'], 2)).toEqual(['a', 'c', 'b']);
});
