/*
 * Feeds short pieces of code through the real parser and checks what the catalogue functions read
 * from them. Uses and entries are first tested alone, then compared with each other in the last
 * test.
 */
import { parseSync } from 'vite';
import { expect, test } from 'vitest';
import { compareTexts, readEntries, readUses } from './catalogue.mjs';

const source = (file, code) => ({ file, program: parseSync(file, code).program, lineOf: () => 1 });
/**
 * The import is needed in front, because readUses ignores calls whose names don't come from the
 * translation module.
 */
const usesOf = (code) =>
  readUses(source('a.tsx', `import { plural, text, translate } from '../ui/translation';\n${code}`));
/**
 * As part of a declaration the braces are read as an object, not as a block.
 */
const entriesOf = (code, file = 'en/a.ts') => readEntries(source(file, `const texts = ${code};`));

test.each([
  [`translate('Zapisz')`, 'Zapisz'],
  [`translate(busy ? 'Zapisywanie…' : name || \`Zapisz\`)`, 'Zapisywanie…', 'Zapisz'],
  [`translate('Pierwsza część, ' + 'druga część')`, 'Pierwsza część, druga część'],
  [`translate({ on: 'Włączone', off: 'Wyłączone' }[state]!)`, 'Włączone', 'Wyłączone'],
  [`translate(polishForm(n, '{0} dzień', '{0} dni', '{0} dni'), n)`, '{0} dzień', '{0} dni', '{0} dni'],
  [`const labels = { paid: text('Opłacona') }; translate(labels[status])`, 'Opłacona'],
  [`plural(n, 'grupa', 'grupy', 'grup')`, 'grupa', 'grup'],
  [`(<p title={translate('Tytuł')}>{translate('Treść')}</p>)`, 'Tytuł', 'Treść'],
  [`response.text('nie tekst')`],
])('finds the Polish texts of %s', (code, ...texts) => {
  const { uses, faults } = usesOf(code);
  // The last key is the text itself; a singular from plural has "1 grupa" before it.
  expect(uses.map(({ keys }) => keys.at(-1))).toEqual(texts);
  expect(faults).toEqual([]);
});

test.each([
  ['translate(`Witaj, ${' + 'name}`)', 'a value inside the text'],
  [`translate('Witaj, ' + name)`, 'a value inside the text'],
  [`translate('{0} z {1}', done)`, '2 placeholders, the call 1 values'],
  [`translate('Razem: {0}', done, all)`, '1 placeholders, the call 2 values'],
])('refuses %s', (code, fault) => {
  expect(usesOf(code).faults).toEqual([expect.stringContaining(fault)]);
});

test('tells texts without English, English that nobody uses and English given twice', () => {
  const { uses } = usesOf(`
    translate('Tak'); translate('tak'); translate(' miejsc'); translate('Termin: ');
    plural(n, 'zajęcia', 'zajęcia', 'zajęć'); plural(n, 'pole', 'pola', 'pól');
  `);
  const entries = [
    ...entriesOf(`{ Tak: 'Yes', miejsc: 'places', 'Termin: ': 'Date: ', 'Termin:': 'Due:',
      '1 zajęcia': '1 class', zajęć: 'classes', pole: 'field' }`),
    ...entriesOf(`{ Tak: 'Yeah', miejsc: 'places' }`, 'en/b.ts'),
    ...entriesOf(`{ 'Nie znaleziono wpisu.': 'The entry was not found.' }`, 'en/server.ts'),
  ];
  // "zajęcia" is met by "1 zajęcia" and "pole" by its plain entry, but "pól" has none. The middle
  // form "pola" goes unmentioned because it is never looked up, and the unused entry of server.ts
  // is allowed.
  expect(compareTexts(uses, entries)).toEqual([
    'en/b.ts:1: already stands at en/a.ts:1: "Tak"',
    'en/b.ts:1: already stands at en/a.ts:1: "miejsc"',
    'a.tsx:1: no English for "tak"',
    'a.tsx:1: no English for "pól"',
    'en/a.ts:1: nobody uses "Termin:"',
  ]);
});
