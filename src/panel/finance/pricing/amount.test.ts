/*
 * Pins down how typed złoty become grosze, and that a stored amount survives the trip to text and
 * back.
 */
import { expect, test } from 'vitest';
import { formatZlotyInput, parseZlotyAmount } from './amount';

test.each<readonly [string, number | null]>([
  ['149', 14900],
  ['149,5', 14950],
  ['1\u00a0234,56 ZŁ', 123456],
  ['PLN 12.30', 1230],
  ['0,29', 29],
  ['9999999,99', 999999999],
  ['0', 0],
  ...['', '1.234,56', '149,', ',50', '12345678', '-5', '1,5,0', '1,005'].map((typed) => [typed, null] as const),
])('"%s" is %s grosze', (typed, grosze) => {
  expect(parseZlotyAmount(typed)).toBe(grosze);
});

test('a stored amount opens as a text that gives it back', () => {
  // The sample runs from one grosz to 999999999, the largest amount that seven złoty digits can
  // hold.
  for (const grosze of [1, 29, 14900, 123456, 999999999])
    expect(parseZlotyAmount(formatZlotyInput(grosze))).toBe(grosze);
  expect(formatZlotyInput(undefined)).toBe('');
});
