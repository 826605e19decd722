import { expect, test } from 'vitest';
import { newWorkflow } from '../templates';
import { movedUp, ruleOf, withOperator } from './draft';

test.each([
  ['5', 'greater_than', 5],
  [5, 'equals', '5'],
  ['5', 'exists', undefined],
])('the value %j under %s is stored as %j', (value, operator, stored) => {
  const conditions = [withOperator({ field: 'amount', operator: 'less_than', value }, operator)];
  expect(ruleOf({ ...newWorkflow, conditions }).conditions).toEqual([{ field: 'amount', operator, value: stored }]);
});

test('an action changes places with the one above', () => {
  expect(movedUp(['a', 'b', 'c'], 2)).toEqual(['a', 'c', 'b']);
});
