/*
 * Checks that sortRows puts Ł between L and M, compares digits inside texts by their value, and
 * keeps blanks last even when descending.
 */
import { expect, test } from 'vitest';
import { type SortValue, sortRows } from './sorting';

test.each<[SortValue[], boolean, SortValue[]]>([
  [['Żaneta', 'Łucja', '', 'Maja', 'Lena'], false, ['Lena', 'Łucja', 'Maja', 'Żaneta', '']],
  [['Sala 10', 'Sala 2'], false, ['Sala 2', 'Sala 10']],
  [[null, 0, -5, 12, -1.5], false, [-5, -1.5, 0, 12, null]],
  [[null, 0, -5, 12], true, [12, 0, -5, null]],
])('%j, descending: %s', (values, descending, expected) => {
  expect(sortRows(values, (value) => value, descending)).toEqual(expected);
});
