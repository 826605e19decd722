/*
 * Pins how a failure is told: field messages follow a colon and are parted by semicolons. A null
 * entry and fields that are not a list add nothing, and an error without a text gets the general
 * sentence.
 */
import { expect, test } from 'vitest';
import { ApiError } from '../../../core/api';
import { formatOperationError } from './format';

test.each([
  [new ApiError('Odmowa', { fields: [] }), 'Odmowa'],
  [new ApiError('Odmowa', { fields: [{ message: 'A' }, null, { message: 'B' }] }), 'Odmowa: A; B'],
  [new ApiError('Odmowa', { fields: { title: 'A' } }), 'Odmowa'],
  [new Error(), 'Nie udało się wykonać operacji'],
])('failure %# is told with its fields', (error, told) => {
  expect(formatOperationError(error)).toBe(told);
});
