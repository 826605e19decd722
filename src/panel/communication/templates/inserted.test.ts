import { expect, test } from 'vitest';
import { applyTemplateValues, followText, outdatedKeys, standingKeys, unmarked } from './inserted';

test('values arrive literally, and only in placeholders', () => {
  const held = applyTemplateValues(unmarked('{grupa} {Grupa} {g1} {a b} {constructor} {sala}'), {
    grupa: ' A $& {sala} ',
    sala: ' ',
  });
  expect(held.text).toBe('A $& {sala} {Grupa} {g1} {a b} {constructor} {sala}');
  expect(standingKeys(held)).toEqual(['grupa']);
});

const ala = { kto: 'Ala', kwota: '149,00 zł', reszta: '149,00 zł', tytul: 'R/7 Ala' };
const jan = { kto: 'Jan', kwota: '90,00 zł', reszta: '50,00 zł', tytul: 'R/8 Jan' };
const letter = '{kto}: {kwota}, zostało {reszta}. Tytuł: {tytul}.';
const alas = 'Ala: 149,00 zł, zostało 149,00 zł. Tytuł: R/7 Ala.';
const jans = 'Jan: 90,00 zł, zostało 50,00 zł. Tytuł: R/8 Jan.';

/** What another choice makes of the letter to Ala after these edits, and which of her data it leaves. */
function rewritten(edits: [old: string, written: string][], chosen: Record<string, string> = jan) {
  let held = applyTemplateValues(unmarked(letter), ala);
  for (const [old, written] of edits)
    held = followText(
      held,
      held.text.replace(old, () => written),
      ala,
    );
  held = applyTemplateValues(held, chosen);
  return [held.text, outdatedKeys(held, chosen).join()];
}

test.each<[string, [string, string][], string, string]>([
  ['nothing', [], jans, ''],
  [
    'words around the values',
    [
      [':', ' ma'],
      ['Tytuł', 'W tytule'],
    ],
    'Jan ma 90,00 zł, zostało 50,00 zł. W tytule: R/8 Jan.',
    '',
  ],
  [
    'several places at once',
    [[alas, alas.replace('Ala:', 'Cześć Ala,').replace('.', '!')]],
    jans.replace('Jan:', 'Cześć Jan,').replace('.', '!'),
    '',
  ],
  ['one of two equal values', [['149,00 zł, ', '']], 'Jan: zostało 50,00 zł. Tytuł: R/8 Jan.', ''],
  ['a value, which stays', [['149', '100']], 'Jan: 100,00 zł, zostało 50,00 zł. Tytuł: R/8 Jan.', 'kwota'],
  [
    'a value by something else',
    [['149,00 zł', 'sto złotych']],
    'Jan: sto złotych, zostało 50,00 zł. Tytuł: R/8 Jan.',
    'kwota',
  ],
  [
    'a value letter by letter',
    [
      ['Ala:', 'Al:'],
      ['Al:', 'A:'],
      ['A:', 'Ali:'],
    ],
    'Ali: 90,00 zł, zostało 50,00 zł. Tytuł: R/8 Jan.',
    'kto',
  ],
  [
    'what stands beside a value, letter by letter',
    [
      ['Ala: ', 'Ala:'],
      ['Ala:149', 'Ala149'],
      ['Ala149', 'Ala 149'],
      ['Ala', 'AAla'],
      ['AAla', 'A Ala'],
    ],
    'A Jan 90,00 zł, zostało 50,00 zł. Tytuł: R/8 Jan.',
    '',
  ],
  ['what follows a value that ends alike', [['Ala:', 'Ala ma:']], jans.replace('Jan:', 'Jan ma:'), ''],
  [
    'a value from behind, up to the next comma',
    [
      ['149,00 zł,', '149,00,'],
      ['149,00,', '149,,'],
      ['149,,', '149,'],
      ['149,', ','],
    ],
    'Jan: , zostało 50,00 zł. Tytuł: R/8 Jan.',
    '',
  ],
  ['the ending of a name', [['Ala', 'Alan']], 'Alan: 90,00 zł, zostało 50,00 zł. Tytuł: R/8 Jan.', 'kto'],
  ['a word that holds a value', [['Tytuł', 'Alarm']], 'Jan: 90,00 zł, zostało 50,00 zł. Alarm: R/8 Jan.', ''],
  [
    'the same words typed by the writer',
    [['.', ' (149,00 zł; Ala).']],
    'Jan: 90,00 zł, zostało 50,00 zł (149,00 zł; Ala). Tytuł: R/8 Jan.',
    '',
  ],
  ['a sentence away', [[' Tytuł: R/7 Ala.', '']], 'Jan: 90,00 zł, zostało 50,00 zł.', ''],
  [
    'a sentence to another place',
    [
      [' Tytuł: R/7 Ala.', ''],
      ['Ala', 'Tytuł: R/7 Ala. Ala'],
    ],
    'Tytuł: R/8 Jan. Jan: 90,00 zł, zostało 50,00 zł.',
    '',
  ],
  [
    'a sentence away, and back again',
    [
      [' Tytuł: R/7 Ala.', ''],
      ['.', '. Tytuł: R/7 Ala.'],
    ],
    jans,
    '',
  ],
  ['words up into a value', [['Tytuł: R/7', 'Dla']], 'Jan: 90,00 zł, zostało 50,00 zł. Dla Ala.', 'tytul'],
  ['words out of a value', [['zł, zostało', 'i']], 'Jan: 149,00 i 50,00 zł. Tytuł: R/8 Jan.', 'kwota'],
  [
    'words up into a value, and has undone it',
    [
      ['Tytuł: R/7', 'D'],
      ['D ', 'Dla '],
      ['Dla', 'Tytuł: R/7'],
    ],
    jans,
    '',
  ],
  ['everything', [[alas, 'Do zobaczenia!']], 'Do zobaczenia!', ''],
  ['everything by words that end alike', [[alas, 'Zmienia się sala.']], 'Zmienia się sala.', ''],
])('after the writer changed %s', (_, edits, text, outdated) => expect(rewritten(edits)).toEqual([text, outdated]));

test('a word in the place of two values stands there once', () => {
  let held = applyTemplateValues(unmarked('{kto} {kwota}'), ala);
  for (const text of [' 149,00 zł', ' ', 'Pa']) held = followText(held, text, ala);
  expect(applyTemplateValues(held, jan).text).toBe('Pa');
});

test('no choice gives the placeholders back, and the first choice the first text', () => {
  const held = followText(applyTemplateValues(unmarked(letter), ala), `${alas} Pa!`, ala);
  const undone = applyTemplateValues(held, { kto: 'Ala' });
  expect(undone.text).toBe('Ala: {kwota}, zostało {reszta}. Tytuł: {tytul}. Pa!');
  expect(applyTemplateValues(undone, ala)).toEqual(held);
});

test('a changed value counts as the writer’s own until the next choice, and again once it is corrected', () => {
  let held = followText(applyTemplateValues(unmarked('Kwota: {kwota}'), ala), 'Kwota: 100 zł', ala);
  expect([outdatedKeys(held, ala), standingKeys(held)]).toEqual([[], []]);
  held = applyTemplateValues(held, jan);
  expect(outdatedKeys(held, jan)).toEqual(['kwota']);
  expect(outdatedKeys(applyTemplateValues(held, ala), ala)).toEqual([]);
  held = followText(held, 'Kwota: 80 zł', jan);
  expect([held.text, outdatedKeys(held, jan)]).toEqual(['Kwota: 80 zł', []]);
});
