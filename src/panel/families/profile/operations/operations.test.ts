/*
 * Checks the rules behind the operation panels: when a cancellation may be confirmed, which groups
 * are offered for a transfer, what the waiting-list texts say and how large a deduction gets. The
 * functions take plain values and return plain values, so small literals are enough and nothing is
 * mocked.
 */
import { expect, test } from 'vitest';
import { formatMoney } from '../../../../core/money';
import type { EnrollmentTransferPreview } from '../api';
import { mayCancel } from './cancellation';
import { confirmLabel, deductions, transferTargets, waitingNote } from './transfer';

// A blocked action passes with 'retain' but not with 'reverse'. With 'none', settling is what
// stops it, while an action outside the known ones stops nothing.
test.each([
  ['blocked', 'reverse', false, false],
  ['blocked', 'retain', false, true],
  ['none', 'reverse', false, true],
  ['none', 'reverse', true, false],
  ['something new', 'reverse', true, true],
] as const)('%s with %s, settling %s: may be confirmed: %s', (action, choice, settle, allowed) => {
  expect(mayCancel({ action }, choice, settle)).toBe(allowed);
});

test('targets are the groups without an active place, in Polish order', () => {
  // The name doubles as the id, so the enrollments below can point at groups by name.
  const groups = ['Żagle', 'Łucznictwo', 'Judo', 'Lego', 'Muzyka'].map((name) => ({ id: name, name }));
  const targets = transferTargets(groups, [
    { group_id: 'Judo', status: 'active' },
    { group_id: 'Lego', status: 'cancelled' },
  ]);
  // Lego stays because its enrollment is cancelled. Sorting by character code would put Łucznictwo
  // after Muzyka.
  expect(targets.map(({ name }) => name)).toEqual(['Lego', 'Łucznictwo', 'Muzyka', 'Żagle']);
});

test.each([
  [false, 0, /^Grupa jest pełna/, 'Dodaj do listy oczekujących'],
  [false, 3, /oczekujących \(3\)/, 'Dodaj do listy oczekujących'],
  [true, 3, /jest już na liście/, 'Potwierdź miejsce w kolejce'],
])('already waiting: %s, behind %i', (on_waitlist, queue_ahead, note, label) => {
  const seats = { free: 1, capacity: 10, waitlist: 4, on_waitlist, queue_ahead };
  const preview: EnrollmentTransferPreview = { preview_hash: '', outcome: 'waitlist', seats };
  expect(waitingNote(preview)).toMatch(note);
  expect(confirmLabel(preview)).toBe(label);
});

test('an earlier charge takes off no more than the new price', () => {
  const billing = { reopened: 30_000, carried: 0 };
  expect(deductions({ preview_hash: '', outcome: 'transfer', billing, to: { price: 12_000 } })).toEqual({
    reopened: `−${formatMoney(12_000)}`,
    carried: '',
  });
});
