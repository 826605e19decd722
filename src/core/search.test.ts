/*
 * Pins down how typed text finds and ranks Polish names and document numbers. The tables go up the
 * layers of the search: folding, then matching by `wordSearch`, then the order that `searchRows`
 * gives. The last test covers `includesText`, which folds no diacritics.
 */
import { expect, test } from 'vitest';
import { includesText, searchFold, searchRows, searchWords, wordSearch } from './search';

test.each([
  ['Łódź', 'lodz'],
  ['ZAŻÓŁĆ GĘŚLĄ JAŹŃ', 'zazolc gesla jazn'],
  ['Zoe\u0308 é', 'zoe e'],
  [' Ola ', ' ola '],
  ['Søren Đorđe Groß O’Neil', "soren dorde gross o'neil"],
  [undefined, ''],
  [null, ''],
  [12, '12'],
])('%s folds to "%s"', (value, folded) => {
  expect(searchFold(value)).toBe(folded);
});

// The whole typed text may begin inside a word, so "112" finds "0112". Otherwise each typed word
// must begin one: "Gnacy" does not begin "Ignacy".
test.each([
  ['Ignacy Bąk', 'Bąk Ignacy', true],
  ['Ignacy Bąk', ' bak  ig ', true],
  ['Ignacy Bąk', 'Bąk Gnacy', false],
  ['Ignacy Bąk', 'Bąk Ignacy Jan', false],
  ["Patrick O'Neil", 'O’Neil', true],
  ['Ewa Nowak-Kowalska', 'Nowak Kowalska', true],
  ['Ewa Nowak-Kowalska', 'kowalska ewa', true],
  ['Søren Groß', 'soren gross', true],
  ['Олена Шевчук', 'шевчук олена', true],
  ['FV/2026/0112', '112', true],
  ['FV/2026/0112', '2026/01', true],
  ['Piłka nożna', '', true],
])('in "%s" the search "%s" finds its words: %s', (text, query, found) => {
  expect(wordSearch(query)(searchWords(text))).toBe(found);
});

test.each([
  ['Antoni Nowak', 'Antoni Nowak'],
  ['nowak antoni', 'Antoni Nowak'],
  ['Antoni', 'Antoni Nowak'],
  ['Antoni No', 'Antoni Nowak'],
  ['No Antoni', 'Antoni Nowak'],
  ['Anto', 'Antonina Nowak'],
  ['Wójcicka Zu', 'Zuzanna Wójcicka'],
  ['ola', 'Ola Żuk'],
  ['Paweł Jan', 'Paweł Jan Lis'],
  ['lis jan', 'Jan Paweł Lis'],
  ['Ewa Bąk', 'Ewa Bąk'],
  ['bak ewa', 'Ewa Bąk'],
  ['ewa bak-lis', 'Ewa Bąk-Lis'],
  ['Lis Ewa', 'Ewa Bąk-Lis'],
  [' - ', 'Karolaina Lipa-'],
  ['', 'Karolaina Lipa-'],
])('"%s" is meant for %s', (query, meant) => {
  // Near misses stand before the better matches, so list order alone cannot pass. "Ewa Bąk" scores
  // 5 parts of 5, while "Ewa Bąk-Lis" scores 4, since the hyphen keeps "bak" from ending there.
  // "Anto" ties both Antonina and Antoni, and the earlier row wins.
  const people = [
    'Karolaina Lipa-',
    'Antonina Nowak',
    'Antoni Nowak',
    'Zuzanna Wójcicka',
    'Jan Paweł Lis',
    'Paweł Jan Lis',
    'Ola Żuk',
    'Ewa Bąk-Lis',
    'Ewa Bąk',
  ];
  expect(searchRows(people, query, searchWords)[0]).toBe(meant);
});

test('a plain match keeps diacritics and forgives letter case and edge spaces', () => {
  expect(includesText('Basen ŁÓDŹ', ' łódź ')).toBe(true);
  expect(includesText('Basen Łódź', 'lodz')).toBe(false);
  expect(includesText(undefined, '')).toBe(true);
});
