/*
 * Checks that counts of a repeated state are summed, that a missing summary gives 0, and that an
 * unlisted state keeps its raw name.
 */
import { expect, test } from 'vitest';
import { countInState, deliveryState } from './states';

test('entries of one state are added up', () => {
  const summary = [
    { status: 'queued', count: 2 },
    { status: 'failed', count: 9 },
    { status: 'queued', count: 3 },
  ];
  expect([countInState({ summary }, 'queued'), countInState({}, 'queued')]).toEqual([5, 0]);
});

test('a state of a newer server shows its name and offers nothing', () => {
  expect(deliveryState('bounced')).toEqual({ label: 'bounced', tone: 'gold' });
});
