/*
 * Checks the way from an exercise to the form and back, with the English texts, the list limits
 * and the refusals on that way.
 */
import { expect, test } from 'vitest';
import { loadDiscipline } from '../../../exercise-library/loaders';
import { bodyOf, type ExerciseForm, formOf, lossesOf, refusalOf } from './exercise-form';

const original = {
  summary: { pl: 'Cel', en: 'Aim' },
  steps: [
    { pl: 'A', en: 'a' },
    { pl: 'B', en: 'b' },
  ],
};
/**
 * Changes only the named form fields, so each case shows the effect of a single edit.
 */
const edited = (changes: Partial<ExerciseForm>) => bodyOf({ ...formOf(original), ...changes }, original);

test('an own version keeps what the form does not show', async () => {
  // The id is taken off because `bodyOf` does not return one, and `toEqual` would report the
  // difference.
  const { id, ...drill } = (await loadDiscipline('koszykowka'))[0]!;
  expect(bodyOf(formOf(drill), drill)).toEqual(drill);
});

test.each([
  [' A \n\nB', ['a', 'b']],
  ['A\nB!', ['a', '']],
  ['B\nA', ['', '']],
])('the steps %j keep the English %j', (steps, english) => {
  // English is matched by place: swapping A and B loses both, though each text still exists.
  // Spaces and blank lines do not count as changes.
  expect(edited({ steps }).steps.map(({ en }) => en)).toEqual(english);
});

test('a changed summary loses its English', () => {
  expect([edited({ summary: 'Cel ' }).summary.en, edited({ summary: 'Cel.' }).summary.en]).toEqual(['Aim', '']);
});

test('lines that do not fit are named, then cut and dropped', () => {
  // The blank line is not counted, which makes the last rule the fifth item, one over the limit of
  // four.
  const safety = ['x'.repeat(201), 'y'.repeat(200), '', 'c', 'd', 'Piąta zasada'].join('\n');
  expect(lossesOf('safety', safety)).toEqual([
    `Pozycja 1 („${'x'.repeat(30)}…”) zostanie skrócona do 200 znaków.`,
    'Pozycja 5 („Piąta zasada”) nie zostanie zapisana.',
  ]);
  expect(edited({ safety }).safety.map(({ pl }) => pl.length)).toEqual([200, 200, 1, 1]);
});

test.each<[Partial<ExerciseForm>, string]>([
  [{ age: { min: '12', max: '6' }, steps: '' }, 'Wartość minimalna nie może przekraczać maksymalnej'],
  [{ steps: ' \n ', levels: [] }, 'Dodaj co najmniej jeden krok przebiegu'],
  [{ levels: [] }, 'Wybierz co najmniej jeden poziom'],
  [{ players: { min: '9', max: '10' } }, ''],
])('%j is refused with "%s"', (changes, refusal) => {
  // The first two cases break two rules each and so fix the order of the checks. The last one
  // proves a numeric comparison: as strings, "9" would exceed "10".
  expect(refusalOf(edited(changes))).toBe(refusal);
});
