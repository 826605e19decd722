/*
 * Pins down the pass rules on small hand-made records: which passes pay for a booking, what the
 * ticket counts, what can be taken back, and which open charge belongs to an ended pass. The
 * `pass` helper gives a usable default, so a case names just the fields it is about. Several cases
 * let `state` and `status` disagree, because the rules read them differently.
 */
import { expect, test } from 'vitest';
import type { Invoice, Pass, PassState } from '../../../core/records';
import { canRevoke, isForEndedPass, passesToBookWith, passTotals, validity } from './pass';

/**
 * The id defaults to the state, so expected lists can name passes by state. A case with a state
 * used before sets its own id.
 */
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
  // An empty participant id matches no pass here, so nobody chosen means nothing to pay with.
  expect(passesToBookWith(passes, '')).toEqual([]);
});

test('the ticket counts the visits of usable passes only', () => {
  // Two usable passes with 3 visits each make 6. The awaiting pass adds to `unpaid` alone, and the
  // expired one to nothing.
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

test.each([
  ['the charge of the pass that ran out', {}, true],
  ['the same without its day of issue', { created_at: undefined, due: '2026-03-01' }, true],
  ['that of the next pass, bought before the first ran out', { created_at: '2026-03-20T09:00:00Z' }, false],
  ['one of the same name issued after the last day', { created_at: '2026-06-01T09:00:00Z' }, false],
  ['a sibling’s', { participant_id: 'staś' }, false],
  ['a month of classes that are called like the pass', { description: 'Zosia · Karnet 4 wejścia, marzec' }, false],
  ['one that is paid', { status: 'paid' }, false],
])('whoever pays is warned of an ended pass: %s: %j, %s', (_, values, expected) => {
  const invoice = {
    participant_id: 'zosia',
    description: 'Zosia · Karnet: Karnet 4 wejścia',
    created_at: '2026-03-01T09:00:00Z',
    status: 'unpaid',
    amount: 36_000,
    ...values,
  } as Invoice;
  const bought = (starts: string, expires: string, state: PassState) =>
    pass(state, { name: 'Karnet 4 wejścia', starts, expires, funded: false });
  // The later pass stands first on purpose: the result must come from sorting by start. A charge
  // issued on 1 March takes the pass of 1–30 March, over by 5 April. One issued on 20 March takes
  // the pass that lasts until 18 April.
  const passes = [
    bought('2026-03-20', '2026-04-18', 'awaiting_payment'),
    bought('2026-03-01', '2026-03-30', 'expired'),
  ];
  expect(isForEndedPass(invoice, passes, '2026-04-05')).toBe(expected);
});
