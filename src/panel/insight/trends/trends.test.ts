/*
 * Checks the texts for a changed figure, the path data of the sparkline and the mapping from
 * pointer to value. The tables hold exact strings and coordinates, so a change to the drawing box,
 * its margin or the number formats shows up here.
 */
import { expect, test } from 'vitest';
import { formatMoney } from '../../../core/money';
import { formatWholeMoney } from '../../../core/numbers';
import { positionAt, sparkline } from './sparkline';
import { type KpiFigure, trendWords } from './trend-words';

/**
 * Formatted amounts may hold no-break spaces; swapping them lets the tables use ordinary ones.
 * Undefined passes through, which the cases without words rely on.
 */
const plain = (text: string | undefined) => text?.replaceAll('\u00a0', ' ');
/**
 * The deltas below need not fit these two numbers: `trendWords` takes delta and trend as given and
 * only checks that `previous` is a number.
 */
const known = { value: 90, previous: 80 };

test.each<[string, KpiFigure | null, 'count' | 'money' | 'percent', string | undefined, string | undefined]>([
  ['no figure', null, 'count', undefined, undefined],
  ['no value', { value: null, previous: 3, delta: 1 }, 'count', undefined, undefined],
  ['nothing to compare with', { value: 0, previous: null, delta: null }, 'count', '—', 'Brak danych do porównania'],
  ['no change', { ...known, delta: 0, trend: 'flat' }, 'count', 'bez zmian', 'Bez zmian vs dawniej'],
  [
    'percentage points, whatever the relative change',
    { ...known, delta: -2.36, trend: 'down', change_pct: -3 },
    'percent',
    '−2,4 pp',
    'Spadek o 2,4 pp vs dawniej',
  ],
  [
    'a relative change before the difference',
    { ...known, delta: 10, trend: 'up', change_pct: 12.5 },
    'count',
    '+12,5%',
    'Wzrost o 12,5% vs dawniej',
  ],
  ['a difference', { ...known, delta: 10, trend: 'up', change_pct: null }, 'count', '+10', 'Wzrost o 10 vs dawniej'],
  ['money', { ...known, delta: -123_456, trend: 'down' }, 'money', '−1235 zł', 'Spadek o 1235 zł vs dawniej'],
])('the change of a figure: %s', (_, figure, unit, shown, spoken) => {
  const words = trendWords(figure, { unit, comparison: 'vs dawniej', money: formatWholeMoney });
  expect([plain(words?.shown), plain(words?.spoken)]).toEqual([shown, spoken]);
});

test('money can be told to the grosz', () => {
  // Without `change_pct` the amount comes from the `money` function passed in: 123 456 grosze
  // keeps its 56 here, while `formatWholeMoney` above rounds it to 1235.
  const words = trendWords(
    { ...known, delta: 123_456, trend: 'up' },
    { unit: 'money', comparison: '', money: formatMoney },
  );
  expect(plain(words?.shown)).toBe('+1234,56 zł');
});

// The box of 112 by 36 with margin 4 puts x between 4 and 108, and y between 32 for the lowest and
// 4 for the highest. In [0, 10, 5] the last value lies halfway, at 32 − 0.5 × 28 = 18. Missing
// values keep their place, so the line restarts with M after a gap.
test.each([
  ['a settled series', [0, 10, 5], false, 'M4.0 32.0L56.0 4.0L108.0 18.0', ''],
  ['a last value that still grows', [0, 10, 5], true, 'M4.0 32.0L56.0 4.0', 'M56.0 4.0L108.0 18.0'],
  ['gaps', [null, 0, 10, undefined, 5], false, 'M30.0 32.0L56.0 4.0M108.0 18.0', ''],
  ['an unfinished value that is missing', [0, 10, null], true, 'M4.0 32.0L56.0 4.0', ''],
  ['equal values', [7, 7], false, 'M4.0 18.0L108.0 18.0', ''],
])('the line of %s', (_, values, partial, line, unfinished) => {
  expect(sparkline(values, partial)).toMatchObject({ line, unfinished });
});

test('one value makes no line', () => {
  // The null does not count, which leaves one known value where two are needed.
  expect(sparkline([null, 3], false)).toBeNull();
});

// With twelve values, 0.27 gives (30.24 − 4) / 104 × 11 ≈ 2.8, so 3; the middle gives 5.5, which
// rounds up to 6. Shares in the margins or beyond the edge are clamped to the first or last value.
test.each([
  [0, 0],
  [0.27, 3],
  [0.5, 6],
  [1, 11],
  [1.4, 11],
])('the pointer at %d of the width reads value %d of twelve', (share, position) => {
  expect(positionAt(share, 12)).toBe(position);
});
