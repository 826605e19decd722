import { expect, test } from 'vitest';
import type { Pass, PassState } from '../../../core/records';
import { canRevoke, passesToBookWith, passTotals, validity } from './pass';

const pass = (state: PassState, values: Partial<Pass> = {}) =>
  ({ id: state, state, participant_id: 'zosia', remaining: 3, funded: true, ...values }) as Pass;

test('a booking is paid only with a usable, paid pass of the same participant that has visits left', () => {
  const passes = [
    pass('active'),
    pass('scheduled'),
    pass('awaiting_payment'),
    pass('expired'),
    pass('revoked'),
    pass('active', { id: 'other child', participant_id: 'staś' }),
    pass('active', { id: 'empty', remaining: 0 }),
    pass('active', { id: 'unpaid', funded: false }),
    pass('active', { id: 'taken back', status: 'revoked' }),
    pass('expired', { id: 'run out', status: 'active' }),
  ];
  expect(passesToBookWith(passes, 'zosia').map(({ id }) => id)).toEqual(['active', 'scheduled']);
  expect(passesToBookWith(passes, '')).toEqual([]);
});

test('the ticket counts the visits of usable passes only', () => {
  expect(passTotals([pass('active'), pass('scheduled'), pass('awaiting_payment'), pass('expired')])).toEqual({
    visits: 6,
    usable: 2,
    unpaid: 1,
  });
});

test('an unpaid pass stays unpaid whatever its status says', () => {
  expect(passTotals([pass('awaiting_payment', { status: 'active' })])).toEqual({ visits: 0, usable: 0, unpaid: 1 });
});

test.each([
  ['active', {}, true],
  ['frozen', {}, true],
  ['exhausted', { remaining: 0 }, false],
  ['awaiting_payment', { funded: false }, true],
  ['expired', {}, false],
  ['expired', { status: 'active' }, false],
  ['expired', { funded: false }, true],
  ['active', { status: 'revoked' }, false],
  ['revoked', { status: 'archived', funded: false }, false],
])('a pass in the state %s with %j can be taken back: %s', (state, values, expected) => {
  expect(canRevoke(pass(state as PassState, values as Partial<Pass>))).toBe(expected);
});

test('days as people chose them', () => {
  expect(validity({ starts: '2026-03-01', expires: '2026-03-30' })).toBe('1 mar 2026 – 30 mar 2026');
});
