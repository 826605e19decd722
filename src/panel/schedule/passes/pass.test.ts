import { expect, test } from 'vitest';
import type { Pass, PassState } from '../../../core/records';
import { passesToBookWith, passLook, passState, passTotals, validity } from './pass';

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

test('a state that nobody knows yet is shown by its name', () => {
  expect(passLook(pass('frozen' as PassState))).toEqual({ label: 'frozen', tone: 'muted' });
});

test('a status in another vocabulary leaves the state as it is', () => {
  expect(passState(pass('exhausted', { status: 'archived' as PassState }))).toBe('exhausted');
});

test('days as people chose them', () => {
  expect(validity({ starts: '2026-03-01', expires: '2026-03-30' })).toBe('1 mar 2026 – 30 mar 2026');
});
