/*
 * Checks the sentences of describeDiagram as whole strings or by their endings, in Polish by
 * default and in English. The chess cases also pass through parseFenBoard, which is tested once
 * directly for the fields of a piece.
 */
import { expect, test } from 'vitest';
import type { ExerciseDiagram } from '../exercise';
import { describeDiagram } from './describe';
import { parseFenBoard } from './fen';
import { arrow, wallPass } from './sample-diagrams';

const start = 'rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR';

test('a description counts people, equipment and movement in the order of their first appearance', () => {
  const diagram: ExerciseDiagram = {
    field: 'basketball',
    elements: [
      ...(['B', 'A', 'B'] as const).map((team) => ({ t: 'player' as const, team, x: 1, y: 1 })),
      { t: 'cone', x: 1, y: 1 },
      ...(['dribble', 'run', 'dribble'] as const).map((style) => arrow(style)),
    ],
  };
  expect(describeDiagram(diagram)).toBe(
    'Boisko do koszykówki. Uczestnicy: 3 (Drużyna B: 2, Drużyna A: 1). Przybory: pachołek × 1. Ruch: prowadzenie × 2, bieg × 1.',
  );
  // Changing only the surface also changes the word for a team, since the room does not count as
  // sport.
  expect(describeDiagram({ ...diagram, field: 'room' }, 'en')).toBe(
    'Classroom. Participants: 3 (Group B: 2, Group A: 1). Equipment: cone × 1. Movement: dribble × 2, run × 1.',
  );
});

test('a step is described by itself and named last', () => {
  expect(describeDiagram(wallPass)).toMatch(/pachołek × 2\. Ustawienie\.$/);
  expect(describeDiagram(wallPass, 'pl', 2)).toMatch(/ Ruch: podanie × 1, bieg × 1\. Krok 2 z 3: Podanie .* obrońcy$/);
});

// The last three placements are refused as a whole and count no pieces: one has seven rows, one a
// row of nine squares, one the digit 9.
test.each([
  [` ${start} w KQkq - 0 1`, '32 figury (białe: 16, czarne: 16)'],
  ['4k3/8/8/8/8/8/8/R3K3', '3 figury (białe: 2, czarne: 1)'],
  ['k7/8/8/8/8/8/8', '0 figury (białe: 0, czarne: 0)'],
  ['4p4/8/8/8/8/8/8/8', '0 figury (białe: 0, czarne: 0)'],
  ['k7/9/8/8/8/8/8/8', '0 figury (białe: 0, czarne: 0)'],
])('the position %s holds %s', (value, pieces) => {
  expect(describeDiagram({ field: 'chess', elements: [{ t: 'fen', value }] })).toBe(
    `Szachownica. Pozycja szachowa: ${pieces}.`,
  );
});

test('a piece knows its square', () => {
  // The 2 skips files 0 and 1, and row 5 from the top is rank 8 - 5 = 3.
  expect(parseFenBoard('8/8/8/8/8/2N5/8/8')).toEqual([{ letter: 'n', color: 'white', file: 2, rank: 3, row: 5 }]);
});
