/*
 * Checks money in both directions: grosze to text for reading, and typed text back to whole grosze
 * or null. The last test joins the two.
 */
import { afterEach, expect, test } from 'vitest';
import { setLanguage } from '../ui/translation';
import { formatMoney, moneyAsTyped, parseMoney, readGrosze } from './money';

afterEach(() => setLanguage('pl'));

/**
 * `Intl` writes no-break spaces between digit groups and beside the currency, which would not
 * equal the plain ones expected here.
 */
const plainSpaces = (text: string) => text.replace(/\s/g, ' ');

test.each([
  [250, '2,50 zł'],
  [14900, '149,00 zł'],
  [1_234_567, '12 345,67 zł'],
  [-500, '-5,00 zł'],
  [undefined, '0,00 zł'],
  [Number.NaN, '0,00 zł'],
])('%s grosze read %s', (grosze, text) => {
  expect(plainSpaces(formatMoney(grosze))).toBe(text);
});

test('money follows the language of the interface', () => {
  setLanguage('en');
  expect(plainSpaces(formatMoney(123456))).toBe('PLN 1,234.56');
});

// `1.15` needs the rounding, as 1.15 * 100 falls just below 115. `1,234` fails because three
// digits follow the sign.
test.each([
  ['149', 14900],
  ['149,9', 14990],
  [' 1 490.05 ', 149005],
  ['1\u00a0490,00', 149000],
  ['1.15', 115],
  ['-5', -500],
  ['0', 0],
  ['', null],
  ['1,234', null],
  ['1.490,00', null],
  ['12 zł', null],
  ['1e3', null],
])('typed "%s" is %s grosze', (typed, grosze) => {
  expect(parseMoney(typed)).toBe(grosze);
});

// Without a decimal sign the text is grosze, so `1 490` is 1490; with one it is złoty, so `149,`
// is 14900.
test.each([
  ['14900', 14900],
  ['1 490', 1490],
  ['149,00', 14900],
  ['149.5', 14950],
  ['149,', 14900],
  ['0,5', 50],
  ['1 490,00', 149000],
  ['149,00 zł', null],
  ['1.490', null],
  ['', null],
  [14900, 14900],
  [149.5, 149.5],
])('in a field in grosze %j is %s', (value, grosze) => {
  expect(readGrosze(value)).toBe(grosze);
});

test('a field shows what it can read back', () => {
  for (const grosze of [0, 5, 115, 14900, 1_000_001]) expect(parseMoney(moneyAsTyped(grosze))).toBe(grosze);
});
