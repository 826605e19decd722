/*
 * Runs checkReviewContent over sample texts: offensive words in many disguises, harmless texts
 * that come close, contact data, capitals, the order of the rules and very long runs. The helper
 * found shrinks a verdict to a string such as "phone in title", or to an empty one for a text that
 * passes, so the tests compare plain strings.
 */
import { expect, test } from 'vitest';
import { checkReviewContent } from './content';

function found(text: string, title = ''): string {
  const verdict = checkReviewContent({ title, text });
  return verdict.ok ? '' : `${verdict.rule} in ${verdict.field}`;
}

test.each([
  ['inside a word, stretched', 'To mnie wkuuurrwia'],
  ['a whole word with a prefix', 'horseshit'],
  ['with diacritics', 'Gówno warte'],
  ['in digits and signs', 'sh1t'],
  ['with a sign that is no letter', 'du$pa'],
  ['with an exclamation mark inside and behind', 'sh!t!'],
  ['with a Cyrillic look-alike', 'dup\u0430'],
  ['masked', 'k**wa'],
  ['masked and wrapped in asterisks', '**f*ck**'],
  ['with a soft hyphen', 'du\u00adpa'],
  ['split', 'ku rwa'],
  ['split behind a prefix', 'wku rwia'],
  ['spelled out', 'no i d.u.p.a z tego'],
  ['spelled out and stretched', 'a a a a a a s s s s s s'],
])('an offensive word is found: %s', (_, text) => {
  expect(found(text)).toBe('profanity in text');
});

test.each([
  '',
  'Trener wysłuchuje dzieci, a one lubią ruch, kolorowankę i fagot. Głównie sukces!',
  'As a class assistant who really reads, I pass and assess. A bit cheap.',
  'Daje bardzo dużo, moje bąble są zadowolone',
  '\u0441\u043e\u0441\u043a',
  'Ocena: ***** i k*****wa',
  'Od 12.03.2024 17:30 mamy 600 700 80 wejść',
  '600 - 700 - 800',
  'Plik raport.pdf i moja.planeta',
  'ABCDEFGHIJK 123!',
  'ABCDEFGHIJKLMNopqrst',
])('%j passes', (text) => {
  // Several of these stop just short of a rule. Eleven capitals are one fewer than the twelve
  // letters needed, and 14 capitals out of 20 letters are exactly seven tenths, not more. The
  // phone pattern allows two signs between digits, and " - " is three.
  expect(found(text)).toBe('');
});

test.each([
  ['Pisz: ala@klub.example', 'email'],
  ['ala  malpa klub kropka pl', 'email'],
  ['ala [at] poczta (dot) klub.com albo www.klub', 'email'],
  ['hxxps://klub, 600 700 800', 'url'],
  ['WWW . klub', 'url'],
  ['zapisy.klub.pl', 'url'],
  ['zapisy dot klub (kropka) pl', 'url'],
  ['+48 600 700 800', 'phone'],
  ['600--700--800', 'phone'],
  ['ABCDEFGHIJKL', 'caps'],
  ['ABCDEFGHIJKLMNOpqrst', 'caps'],
])('%j breaks the rule %s', (text, rule) => {
  // The near neighbours of the passing texts: twelve capitals are enough, 15 out of 20 exceed
  // seven tenths, and "--" is still short enough to join digits. Where a text holds two kinds, the
  // e-mail is reported before the link and the link before the phone number.
  expect(found(text)).toBe(`${rule} in text`);
});

test('words come before contact data, and the title before the text', () => {
  // The link in the title would be found first if each field went through all the rules before the
  // next.
  expect(found('dupa', 'klub.pl')).toBe('profanity in text');
  expect(found('ala@klub.pl', '600 700 800')).toBe('phone in title');
  // Together the fields have 17 capitals among 21 letters, and 170 > 147. The text alone has five
  // letters, too few to count, so the title is named.
  expect(found('Dobry', 'NAJLEPSZY PROGRAM')).toBe('caps in title');
});

// At twenty times the longest review, a check that is not linear runs into the test's time limit.
test.each(['s', 'a', 'a ', 's ', 'x!', '!', 'a.', 'a dot ', ' ', 'k'])(
  'a text of nothing but %j is checked in time',
  (unit) => {
    // The count is divided by the unit's length, so "a" is repeated 30,000 times and "a dot "
    // 5,000 times, for texts of about equal length. The x on both sides keeps the run away from
    // the ends of the text.
    expect(found(`x ${unit.repeat(30_000 / unit.length)}x`)).toBe('');
  },
);
