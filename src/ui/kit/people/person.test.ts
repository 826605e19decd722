/*
 * Checks the age, avatar and two-language helpers against fixed inputs. The age tests share one
 * fixed day, and afterEach puts the language and the catalogue back, so that the switch to English
 * in the last test reaches no other.
 */
import { afterEach, describe, expect, test } from 'vitest';
import { setCatalogue, setLanguage } from '../../translation';
import { pickLocalized } from '../pick-localized';
import { ageFromBirthDate, ageLabel } from './age';
import { avatarInitials, avatarTone } from './avatar';

afterEach(() => {
  setLanguage('pl');
  setCatalogue(undefined);
});

describe('age', () => {
  // Months count from zero, so this is 14 October 2026, five minutes past midnight. A birthday
  // counts from the start of the local day: whoever was born on 2016-10-14 is already 10.
  const today = new Date(2026, 9, 14, 0, 5);

  // The pattern looks only at the beginning, so '2016-10-14T08:00:00Z' passes it and fails as a
  // date once the noon is appended. '1906-10-14' would give 120, just past the limit.
  test.each([
    ['2016-10-15', 9],
    ['2016-10-14', 10],
    ['2026-10-14', 0],
    ['2026-10-15', null],
    ['1906-10-14', null],
    ['1906-10-15', 119],
    ['2016-10-14T08:00:00Z', null],
    ['2016-13-40', null],
    ['14.10.2016', null],
    [undefined, null],
  ])('born %j', (birthDate, age) => {
    expect(ageFromBirthDate(birthDate, today)).toBe(age);
  });

  test.each([
    [0, '0 lat'],
    [1, '1 rok'],
    [2, '2 lata'],
    [5, '5 lat'],
    [12, '12 lat'],
    [22, '22 lata'],
    [104, '104 lata'],
    [112, '112 lat'],
  ])('the words for %i years', (age, label) => {
    // 31 January has passed by the fixed day, so the age is exactly the difference in years.
    expect(ageLabel(`${2026 - age}-01-31`, today)).toBe(label);
  });

  test('no age gives no words', () => {
    expect(ageLabel('', today)).toBe('');
  });
});

describe('avatar', () => {
  test.each([
    ['Anna Maria Wiśniewska', 'AM'],
    ['  łucja ', 'Ł'],
    ['', '?'],
    [undefined, '?'],
    ['   ', ''],
    ['😀la Nowak', '😀N'],
  ])('the initials of %j', (name, initials) => {
    expect(avatarInitials(name)).toBe(initials);
  });

  test('the tone follows the text, however long it is', () => {
    const first = 'linear-gradient(135deg, #8b7cf6, #5d5fef)';
    expect([avatarTone(''), avatarTone(undefined)]).toEqual([first, first]);
    // 'a' is 97, 97 mod 8 is 1; a long text must not lose its last digits to rounding.
    expect(avatarTone('a')).toBe('linear-gradient(135deg, #f6a07a, #e2637f)');
    const long = '0190a5f0-5b7e-7c39-9d0c-7f6a5c2b1e44';
    const hash = [...long].reduce((sum, character) => (sum * 31n + BigInt(character.charCodeAt(0))) % 2n ** 32n, 0n);
    // The codes of a to h are 97 to 104, with the remainders 1 to 7 and then 0, so the map holds a
    // tone for every possible hash.
    const tones = [...'abcdefgh'].map((letter) => [BigInt(letter.charCodeAt(0)) % 8n, avatarTone(letter)] as const);
    expect(avatarTone(long)).toBe(new Map(tones).get(hash % 8n));
  });
});

test('a text in two languages never stays empty while one side is written', () => {
  const both = { pl: 'Drabinka', en: 'Ladder' };
  expect([
    pickLocalized(both),
    pickLocalized({ en: 'Ladder' }),
    pickLocalized('Drabinka'),
    pickLocalized(null),
  ]).toEqual(['Drabinka', 'Ladder', '', '']);
  setLanguage('en');
  expect([pickLocalized(both), pickLocalized({ pl: 'Drabinka', en: '' }), pickLocalized({})]).toEqual([
    'Ladder',
    'Drabinka',
    '',
  ]);
});
