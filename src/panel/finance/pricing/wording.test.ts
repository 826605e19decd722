/*
 * Pins down what the pricing labels say when their input is incomplete or unknown.
 */
import { expect, test } from 'vitest';
import { ApiError } from '../../../core/api';
import { formatMonthLabel, formatShortDay, invoiceStatusChip, pricingErrorText } from './wording';

test.each([
  [
    new ApiError('Błąd', { fields: [{ field: 'amount' }, { field: 'due_day' }] }),
    'Sprawdź pola formularza: amount, due_day',
  ],
  [new ApiError('Błąd', { fields: [] }), 'Błąd'],
  [new ApiError('Błąd', { fields: [null] }), 'Błąd'],
  [new ApiError(''), 'Nie wyszło.'],
])('a failure names its fields, else its message, else the fallback (%#)', (error, said) => {
  expect(pricingErrorText(error, 'Nie wyszło.')).toBe(said);
});

test('what is missing or unknown still has a label', () => {
  // '2026-13' has the shape of a month key but names no month, so it has to come back as it was,
  // like 'lato'.
  expect(['2026-10', '2026-13', 'lato'].map(formatMonthLabel)).toEqual(['październik 2026', '2026-13', 'lato']);
  expect(['2026-10-21', null].map(formatShortDay)).toEqual(['21 paź 2026', '—']);
  // Every plain object inherits 'constructor', so this fails if the status lookup accepts
  // inherited keys.
  expect(invoiceStatusChip('constructor').label).toBe('Do zapłaty');
});
