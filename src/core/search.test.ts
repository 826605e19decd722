import { expect, test } from 'vitest';
import { includesText, searchFold } from './search';

test.each([
  ['Łódź', 'lodz'],
  ['ZAŻÓŁĆ GĘŚLĄ JAŹŃ', 'zazolc gesla jazn'],
  ['Zoe\u0308 é', 'zoe e'],
  [' Ola ', ' ola '],
  [undefined, ''],
  [null, ''],
  [12, '12'],
])('%s folds to "%s"', (value, folded) => {
  expect(searchFold(value)).toBe(folded);
});

test('a plain match keeps diacritics and forgives letter case and edge spaces', () => {
  expect(includesText('Basen ŁÓDŹ', ' łódź ')).toBe(true);
  expect(includesText('Basen Łódź', 'lodz')).toBe(false);
  expect(includesText(undefined, '')).toBe(true);
});
