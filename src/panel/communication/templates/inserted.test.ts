/*
 * Checks that a letter follows the writer's choices and keeps what the writer has typed. Most
 * tests go through `choose`: it takes the filled text, edits it as the writer would, lets
 * `takeWritten` turn the values that still stand into placeholders again, and has `refill` put in
 * the next values. `shown` then gives the new text, and `outdated` the words left from earlier
 * choices.
 */
import { expect, test } from 'vitest';
import { applyTemplateValues, type FilledMessage, filledText, outdatedWords, refill, takeWritten } from './inserted';

// The blank `sala` keeps its braces, and the `{sala}` inside the value of `grupa` stays because
// the text is gone through only once. `$&` would repeat the match if the value were a replacement
// string and not the result of a function.
test('values arrive literally, and only in placeholders', () => {
  const text = '{grupa} {Grupa} {g1} {a b} {constructor} {sala}';
  const filled = applyTemplateValues(text, { grupa: ' A $& {sala} ', sala: ' ' });
  expect(filled).toBe('A $& {sala} {Grupa} {g1} {a b} {constructor} {sala}');
});

/**
 * `kwota` and `reszta` are equal here, so only the words beside them tell which is which. `tytul`
 * contains `kto`, which must not count as a value of its own there.
 */
const zofia = {
  kto: 'Zofia Wójcicka',
  kwota: '149,00 zł',
  reszta: '149,00 zł',
  sala: '5',
  tytul: 'R/7 Zofia Wójcicka',
};
const jan = { kto: 'Jan Nowak', kwota: '90,00 zł', reszta: '50,00 zł', sala: 'Basen', tytul: 'R/8 Jan Nowak' };
const letter = '{kto}: {kwota}, zostało {reszta}, sala {sala}. Tytuł: {tytul}.';
const zofias = 'Zofia Wójcicka: 149,00 zł, zostało 149,00 zł, sala 5. Tytuł: R/7 Zofia Wójcicka.';
const jans = 'Jan Nowak: 90,00 zł, zostało 50,00 zł, sala Basen. Tytuł: R/8 Jan Nowak.';

const begun = (body = letter): FilledMessage => ({ subject: '', body, original: body, values: zofia, earlier: [] });

/** Another choice, after the writer has changed the text that stood there. */
function choose(message: FilledMessage, values: Record<string, string>, edits: [old: string, written: string][] = []) {
  // Changes the first match only: '149,00 zł' means the sum of `kwota`, not that of `reszta`.
  const body = edits.reduce((text, [old, written]) => text.replace(old, () => written), filledText(message).body);
  // `takeWritten` has to come first: it looks for the values that the form showed, and `refill`
  // replaces them.
  return refill(takeWritten(message, { subject: '', body }), values);
}

const shown = (message: FilledMessage) => filledText(message).body;
const outdated = (message: FilledMessage) => outdatedWords(message, filledText(message)).join();

// A row has the edits, the text after the change to Jan and the words then told of. In 'za 5
// minut' the 5 has other neighbours than 'sala' and 'Tytuł', so it stays as typed and is told of
// as the old `sala`.
test.each<[string, [string, string][], string, string]>([
  ['nothing', [], jans, ''],
  [
    'words around the values',
    [
      [':', ' ma'],
      ['Tytuł', 'Proszę, w tytule'],
    ],
    'Jan Nowak ma 90,00 zł, zostało 50,00 zł, sala Basen. Proszę, w tytule: R/8 Jan Nowak.',
    '',
  ],
  ['one of two equal values', [['149,00 zł, ', '']], jans.replace('90,00 zł, ', ''), ''],
  ['half a name', [['Zofia', 'Pani']], jans.replace('Jan Nowak', 'Pani Wójcicka'), 'Wójcicka'],
  [
    'half a name and the words before it',
    [['Tytuł: R/7 Zofia', 'Dla']],
    jans.replace('Tytuł: R/8 Jan Nowak', 'Dla Wójcicka'),
    'Wójcicka',
  ],
  [
    'the endings of a name',
    [['Zofia Wójcicka:', 'Od Zofii Wójcickiej']],
    jans.replace('Jan Nowak:', 'Od Zofii Wójcickiej'),
    'Zofii,Wójcickiej',
  ],
  ['the spelling of a sum', [['149,00 zł', '149 zł']], jans.replace('90,00 zł', '149 zł'), '149 zł'],
  ['a value by something else', [['149,00 zł', 'sto złotych']], jans.replace('90,00 zł', 'sto złotych'), ''],
  [
    'a sentence to another place',
    [
      [' Tytuł: R/7 Zofia Wójcicka.', ''],
      ['Zofia', 'Tytuł: R/7 Zofia Wójcicka. Zofia'],
    ],
    'Tytuł: R/8 Jan Nowak. Jan Nowak: 90,00 zł, zostało 50,00 zł, sala Basen.',
    '',
  ],
  ['a number that is also a value', [['sala 5', 'za 5 minut']], jans.replace('sala Basen', 'za 5 minut'), '5'],
  ['a greeting into it', [['.', '. Zofia, do zobaczenia!']], jans.replace('.', '. Zofia, do zobaczenia!'), 'Zofia'],
  ['everything', [[zofias, 'Zmienia się sala.']], 'Zmienia się sala.', ''],
])('after the writer changed %s', (_, edits, text, words) => {
  const message = choose(begun(), jan, edits);
  expect([shown(message), outdated(message)]).toEqual([text, words]);
});

test('no choice gives the placeholders back, and the first choice the first text', () => {
  const message = choose(begun(), { kto: 'Zofia Wójcicka' }, [['.', '! Pa.']]);
  expect(shown(message)).toBe(letter.replace('.', '! Pa.').replace('{kto}', 'Zofia Wójcicka'));
  expect(shown(choose(message, zofia))).toBe(zofias.replace('.', '! Pa.'));
});

test('what an earlier choice left is told of until it is right again', () => {
  const left = choose(choose(begun(), jan, [['Zofia', 'Pani']]), { ...jan, kto: 'Iga Lis' });
  expect(outdated(left)).toBe('Wójcicka');
  // 'Wójcicka' belongs to the present values again, so it is right although it was left from
  // before.
  expect(outdated(choose(left, zofia))).toBe('');
  expect(outdated(choose(left, jan, [['Pani Wójcicka', 'Jan Nowak']]))).toBe('');
});

test('a placeholder that the writer has typed follows the choices too', () => {
  const message = choose(begun(''), jan, [['', 'Sala: {sala}']]);
  expect(shown(choose(message, zofia))).toBe('Sala: 5');
});
