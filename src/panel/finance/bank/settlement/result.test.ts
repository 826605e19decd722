/*
 * Checks what `resultOf` makes of a failed settlement, depending on the error and on the transfers
 * loaded since.
 */
import { expect, test } from 'vitest';
import { ApiError, offlineError } from '../../../../core/api';
import type { BankTransaction, TransferStatus } from '../api';
import { resultOf } from './result';

/**
 * Ids follow the position, so two calls give different objects with the same ids, as a reload
 * does. Passing `sent` itself as the current list plays the case where nothing was loaded since.
 */
const transfers = (...statuses: TransferStatus[]): BankTransaction[] =>
  statuses.map((status, n) => ({ id: `t${n}`, version: 1, status, amount: 100, currency: 'PLN' }));
const sent = transfers('pending', 'pending');
const unreadable = new ApiError('?', { status: 200, code: 'INVALID_RESPONSE' });

// The last two columns are the settled count, null for unknown, and the number of failures.
test.each([
  ['no answer, all booked', offlineError(), transfers('settled', 'settled'), 2, 0],
  ['an unreadable answer, half booked', unreadable, transfers('settled', 'pending'), 1, 1],
  ['a gateway that gave up, nothing booked', new ApiError('?', { status: 504 }), transfers('pending', 'pending'), 0, 1],
  ['no answer, and nothing loaded since', offlineError(), sent, null, 1],
  ['no answer, and nothing to read', offlineError(), undefined, null, 1],
  ['a refusal', new ApiError('?', { status: 403 }), undefined, 0, 1],
])('%s', (_, error, current, settled, failures) => {
  const result = resultOf({ sent, error }, current);
  expect([result.settled, result.failures.length]).toEqual([settled, failures]);
});
