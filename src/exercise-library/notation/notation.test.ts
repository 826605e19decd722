/*
 * Checks the drill notation through its public entry point: how a module's defaults and one
 * drill's own fields become a finished record, where the formation and board helpers put things,
 * and how a classroom diagram is moved down. The texts and numbers at the top are shared by the
 * drill tests, which spread the smallest input first and then override single fields. Many
 * expected diagrams are built with the same element helpers as the input, so those cases prove the
 * layout or the fitting and not the helper itself. The placement cases compare against literal
 * coordinates, and they are the ones to work out again by hand when a formula changes.
 */
import { describe, expect, test } from 'vitest';
import type { DiagramElement } from '../../training/exercise';
import {
  cellArrow,
  chessSquare,
  circleZone,
  coneAt,
  conesAt,
  ellipseFormation,
  exerciseAuthoring,
  fitRoomDiagram,
  itemAt,
  playerAt,
  pointArrow,
  progressionDrills,
  rectZone,
  ringPoints,
  type Text,
} from '.';

/**
 * Two texts that differ in both languages, so that a merged record shows whose text won: this one
 * is given by the drill, the next by its module.
 */
const own: Text = ['własny', 'own'];
const shared: Text = ['wspólny', 'shared'];
/**
 * The same two texts as a record stores them: a [Polish, English] pair turns into an object with
 * pl and en.
 */
const ownPair = { pl: 'własny', en: 'own' };
const sharedPair = { pl: 'wspólny', en: 'shared' };
/**
 * The literal types are needed because age, minutes and players are pairs and not arrays of any
 * length; a record holds [2, 16] as { min: 2, max: 16 }, and 'ia' becomes intermediate and
 * advanced.
 */
const numbers = { age: [7, 99], minutes: [5, 10], players: [2, 16], levels: 'ia', intensity: 2 } as const;
/**
 * Spread this before the fields under test: in an object literal the later key wins, so the
 * reverse order would put these texts back.
 */
const least = { title: own, summary: own, steps: [own], coaching: [own] };

// Cases for the merging of three layers: the module's defaults, the drill's own fields and the
// empty values that fill what neither gives.
describe('a drill', () => {
  // The first argument becomes the discipline and the start of each id, the second the surface.
  // The module sets nothing but numbers, so whatever else appears in a record comes from the drill
  // or from the empty defaults.
  const drill = exerciseAuthoring('badminton', 'badminton', { numbers });

  test('that says the least has no setup, empty lists and the bare surface', () => {
    // The strict comparison also fails on a key that is present but undefined, which is how the
    // missing setup is proved. A drill that leaves its diagram out gets one with no elements; null
    // is a separate choice, tested further down.
    expect(drill('tactics', 'wolne-pole', least)).toStrictEqual({
      id: 'badminton.tactics.wolne-pole',
      discipline: 'badminton',
      phase: 'tactics',
      title: ownPair,
      summary: ownPair,
      steps: [ownPair],
      coaching_points: [ownPair],
      variations_easier: [],
      variations_harder: [],
      common_mistakes: [],
      safety: [],
      equipment: [],
      age: { min: 7, max: 99 },
      levels: ['intermediate', 'advanced'],
      minutes: { min: 5, max: 10 },
      players: { min: 2, max: 16 },
      intensity: 2,
      tags: [],
      family_safe: false,
      diagram: { field: 'badminton', elements: [] },
    });
  });

  test('gives way to its module in setup, safety and equipment, and wins in the rest', () => {
    // Fills the same four fields on either side, so that each of them is contested between module
    // and drill.
    const says = (text: Text) => ({ setup: text, safety: [text], equipment: [text], easier: [text] });
    // Besides the contested fields the module sets harder, which the drill leaves out, to show
    // that an uncontested default reaches the record.
    const build = exerciseAuthoring('a', 'room', {
      numbers,
      ...says(shared),
      harder: [shared],
      tags: 'x',
      familySafe: true,
    });
    // The explicit false is deliberate: it has to beat the module's true, so a merge that treated
    // every falsy value as not given would fail here.
    const record = build('game', 'b', {
      ...least,
      ...says(own),
      numbers: { intensity: 1 },
      tags: 'y z',
      familySafe: false,
    });
    // The numbers are merged key by key: intensity 1 comes from the drill while players stays at
    // the module's 2 to 16. Tags are replaced as a whole, so 'x' is gone and 'y z' is split at the
    // space. The partial match ignores fields that are not listed.
    expect(record).toMatchObject({
      setup: sharedPair,
      safety: [sharedPair],
      equipment: [sharedPair],
      variations_easier: [ownPair],
      variations_harder: [sharedPair],
      intensity: 1,
      players: { min: 2, max: 16 },
      tags: ['y', 'z'],
      family_safe: false,
    });
  });

  test('may have another surface and frames, with groups laid out in order', () => {
    // The drill's surface replaces the one given to the module. The first entry of the diagram is
    // a group of two cones and the second a single player, which mixes both permitted forms.
    const { diagram } = drill('game', 'b', {
      ...least,
      surface: 'gym',
      diagram: [[conesAt([1, 2], [3, 4])], playerAt(5, 6)],
      frames: [{ caption: own, elements: [conesAt([7, 8])] }],
    });
    // The group is opened in place, so the cones keep their order and come before the player; the
    // list inside a frame is flattened in the same way, and its caption is turned into a language
    // object.
    expect(diagram).toEqual({
      field: 'gym',
      elements: [coneAt(1, 2), coneAt(3, 4), playerAt(5, 6)],
      frames: [{ caption: ownPair, elements: [coneAt(7, 8)] }],
    });
  });

  test('is fitted where its module asks for it, unless it has no diagram', () => {
    // The fitting function is given once, to the module, and is then applied to the diagrams of
    // its drills.
    const fitted = exerciseAuthoring('a', 'room', { numbers, fit: fitRoomDiagram });
    // At the very top the height is 0, so nothing is left to shrink and the player lands on the 14
    // percent that the whiteboard takes.
    expect(fitted('game', 'b', { ...least, diagram: [playerAt(5, 0)] }).diagram?.elements).toEqual([playerAt(5, 14)]);
    // The fitting function reads the diagram's field straight away and would throw on null, so a
    // drill without a diagram has to bypass it.
    expect(fitted('game', 'b', { ...least, diagram: null }).diagram).toBeNull();
  });

  test('of a progression takes the texts of its table and lies on the surface of its discipline', () => {
    // The table's harder text is deliberately the drill's kind of text, unlike its neighbours, so
    // that a mix-up of easier and harder would show.
    const [record] = progressionDrills('pilka-nozna', {
      equipment: shared,
      safety: shared,
      easier: shared,
      harder: own,
      drills: [
        {
          phase: 'game',
          slug: 'r53-a',
          template: 'stations',
          title: own,
          summary: own,
          setup: own,
          steps: [own, own],
          coaching: own,
        },
      ],
    });
    // The surface is football-half although the discipline is pilka-nozna, which shows that it
    // comes from a lookup. Only the field of the diagram is compared, so the template's figures
    // can be moved without touching this case.
    expect(record).toMatchObject({
      id: 'pilka-nozna.game.r53-a',
      setup: ownPair,
      safety: [sharedPair],
      equipment: [sharedPair],
      variations_easier: [sharedPair],
      variations_harder: [ownPair],
      tags: ['progresja', 'wspolpraca', 'r53'],
      diagram: { field: 'football-half' },
    });
  });
});

// Literal coordinates, in percent from the top left corner, where y grows downwards.
describe('places', () => {
  test('an ellipse starts on the right and runs clockwise', () => {
    // The ellipse is 1.35 times as wide as it is tall: the first x is 50 + 22 * 1.35 = 79.7,
    // rounded to 80. A quarter turn on, y is 58 + 22 = 80, which lies below the centre because y
    // grows downwards, hence clockwise.
    const places = ellipseFormation(8, 50, 58, 22).map(({ x, y }) => `${x},${y}`);
    expect(places.join(' ')).toBe('80,58 71,74 50,80 29,74 20,58 29,42 50,36 71,42');
  });

  test('a ring rounds every half up', () => {
    // Sixty degrees to either side the cosine is a half, so x is 50 + 12.5 = 62.5 or 50 - 12.5 =
    // 37.5. Floating point leaves some of these a hair low; the small amount added before rounding
    // keeps mirrored points equal, at 63 and at 38.
    expect(ringPoints(6, 50, 50, 25).map(([x]) => x)).toEqual([75, 63, 38, 25, 38, 63]);
  });

  test('cells count from the top, squares from the bottom', () => {
    // C10 covers the only two-digit row: everything after the letter is read as the number, giving
    // 5 + 10 * 9 = 95. H is the eighth column, so its centre is at 5 + 10 * 7 = 75.
    expect(cellArrow('move', 'A1', 'H3', 'C10')).toEqual(pointArrow('move', [5, 5], [75, 25], [25, 95]));
    // Row 1 gives 6.25 + 12.5 * 7 = 93.75, near the bottom. For f5 there are five files to the
    // left and three ranks above, hence 68.75 and 43.75.
    expect([...chessSquare('a1'), ...chessSquare('f5')]).toEqual([6.25, 93.75, 68.75, 43.75]);
  });
});

// A height y becomes 14 + round(0.86 * y), so the full range 0 to 100 is squeezed into 14 to 100.
// For example 25 gives 21.5, rounded to 22, and lands on 36; 100 stays at 100. Widths and x
// positions are not touched.
describe('fitting a classroom', () => {
  // Chairs have cases of their own because one within 2 percent of a player, in both directions,
  // moves 4 further down after fitting. At height 24 both land on 35; a chair 2 to the side then
  // goes to 39, while one 3 to the side stays. At 99 the move would give 103 and is capped at 100.
  const chair = (x: number, y: number) => itemAt('chair', x, y);

  // Each row holds a name, the input and the expected result. A rectangle's height shrinks with
  // the room but not below 2, so 1 gives 2 and 44 gives 38. A circle at 50 moves to 57, and its
  // radius is limited to floor(min(55, 41) * 7 / 10) = 28: 40 is cut to that, 20 is left as it is.
  test.each<[string, DiagramElement[], DiagramElement[]]>([
    [
      'heights, halves up',
      [coneAt(9, 25), coneAt(9, 75), coneAt(9, 100)],
      [coneAt(9, 36), coneAt(9, 79), coneAt(9, 100)],
    ],
    ['an arrow', [pointArrow('run', [56, 16], [74, 28])], [pointArrow('run', [56, 28], [74, 38])]],
    ['rectangles', [rectZone(5, 0, 9, 1), rectZone(5, 0, 9, 44)], [rectZone(5, 14, 9, 2), rectZone(5, 14, 9, 38)]],
    ['circles', [circleZone(5, 50, 40), circleZone(5, 50, 20)], [circleZone(5, 57, 28), circleZone(5, 57, 20)]],
    ['a taken chair', [chair(52, 24), playerAt(50, 24)], [chair(52, 39), playerAt(50, 35)]],
    ['a taken chair at the edge', [chair(50, 99), playerAt(50, 99)], [chair(50, 100), playerAt(50, 99)]],
    ['a free chair', [chair(53, 24), playerAt(50, 24)], [chair(53, 35), playerAt(50, 35)]],
  ])('%s', (_, elements, fitted) => {
    // A deep copy, so that a change inside a nested list, such as an arrow's points, would show up
    // in the last comparison as well.
    const before = structuredClone(elements);
    expect(fitRoomDiagram({ field: 'room', elements }).elements).toEqual(fitted);
    // Fitting has to return new objects: a drawing that is used in several places would otherwise
    // slide down again with each call.
    expect(elements).toEqual(before);
  });

  test('frames are fitted, but their chairs stay under the players', () => {
    // The chair is exactly under the player. In the main elements it would end at 39; in a frame
    // both stay at 35, because the step that moves taken chairs is applied to the main elements
    // alone.
    const { frames } = fitRoomDiagram({
      field: 'room',
      elements: [],
      frames: [{ elements: [chair(50, 24), playerAt(50, 24)] }],
    });
    expect(frames).toEqual([{ elements: [chair(50, 35), playerAt(50, 35)] }]);
  });

  test('another surface is left alone', () => {
    // On the classroom surface this cone would land at 14, so an unchanged 0 proves that the field
    // is checked before anything is moved.
    expect(fitRoomDiagram({ field: 'stage', elements: [coneAt(5, 0)] }).elements).toEqual([coneAt(5, 0)]);
  });
});
