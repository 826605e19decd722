/*
 * Checks the exercise module through its index: how the setup and the steps combine into frames,
 * how the markup helpers treat odd input, and what surfaces and labels fall back to. The frame and
 * caption cases share one diagram with a setup and three steps. Damaged data is cast past the
 * types, since stored diagrams may hold anything.
 */
import { describe, expect, test } from 'vitest';
import {
  clampNumber,
  type DiagramElement,
  diagramIdHash,
  diagramLabel,
  type ExerciseDiagram,
  equipmentLabel,
  frameCount,
  frameElements,
  polylinePath,
  round1,
  stepCaption,
  surfaceKeyOf,
  surfaceRegistry,
  svgElement,
  svgGroup,
  teamLabel,
} from '.';

describe('frames', () => {
  const player: DiagramElement = { t: 'player', x: 10, y: 10 };
  const moved: DiagramElement = { t: 'player', x: 60, y: 10 };
  const cone: DiagramElement = { t: 'cone', x: 20, y: 20 };
  // Only the colour differs from `cone`, which is enough for the two to count as different items.
  const redCone: DiagramElement = { ...cone, color: 'red' };
  const mark: DiagramElement = { t: 'number', x: 5, y: 5, n: 1 };
  const diagram: ExerciseDiagram = {
    field: 'gym',
    elements: [player, cone, mark],
    frames: [
      { caption: { pl: 'Bieg', en: '' }, elements: [moved] },
      { elements: [redCone] },
      { elements: [{ ...cone, x: 20.04 }] },
    ],
  };

  // The order of each expected list matters: what stays of the setup comes first, then the step's
  // own elements. In the fourth case 20.04 rounds to 20, so the step's cone matches the setup's
  // cone and takes its place.
  test.each([
    ['the setup', 0, [player, cone, mark]],
    ['a player replaces the players alone', 1, [cone, mark, moved]],
    ['equipment is added to the setup, not to the step before', 2, [player, cone, mark, redCone]],
    ['a repeated item is drawn once', 3, [player, mark, { ...cone, x: 20.04 }]],
    ['a step that is not there', 4, [player, cone, mark]],
  ])('%s', (_, frame, elements) => expect(frameElements(diagram, frame)).toEqual(elements));

  test('a damaged diagram gives what it can, and four steps at most', () => {
    // The list is cut to four steps, which with the setup makes five frames. The fifth entry, the
    // one with `moved`, is thus never reached, and frame 5 shows the setup like the rest.
    const frames = [null, { elements: 'x' }, 7, {}, { elements: [moved] }];
    const damaged = { elements: [null, 'cone', player], frames } as unknown as ExerciseDiagram;
    expect([frameCount(damaged), frameCount(null)]).toEqual([5, 1]);
    for (const frame of [0, 1, 2, 3, 4, 5]) expect(frameElements(damaged, frame)).toEqual([player]);
  });

  // The first step has an empty English caption and so shows the Polish one; the second has none
  // and gets the numbered template.
  test.each([
    [0, 'en', 'Setup'],
    [1, 'en', 'Bieg'],
    [2, 'en', 'Step 2 of 3'],
    [2, 'de', 'Krok 2 z 3'],
  ])('frame %i in %s is captioned %s', (frame, language, caption) => {
    expect(stepCaption(diagram, frame, language)).toBe(caption);
  });
});

describe('markup', () => {
  test('numbers are rounded with halves upwards, and what is no number gives way', () => {
    // Scaled by ten, -2.25 is -22.5, which `Math.round` takes up to -22, hence -2.2 and not -2.3.
    expect([-2.25, 2.25, -0.01, '3.14', 'abc', Number.POSITIVE_INFINITY].map(round1)).toEqual([
      -2.2, 2.3, 0, 3.1, 0, 0,
    ]);
    // Clamping does not round, so 42.5 comes back whole.
    expect([150, 'abc', null, 42.5].map((value) => clampNumber(value, 1, 100))).toEqual([100, 1, 1, 42.5]);
    expect(
      polylinePath([
        [10, 20],
        [30.06, 40],
      ]),
    ).toBe('M10 20L30.1 40');
  });

  test('attributes are escaped, and empty ones left out', () => {
    // Zero is a real value and stays, unlike empty text, false and undefined. The NUL character is
    // dropped, as XML cannot hold it.
    expect(svgElement('a', { x: 0, y: 1.26, b: '', c: false, d: undefined, e: `"><&'\u0000` })).toBe(
      '<a x="0" y="1.3" e="&quot;&gt;&lt;&amp;&#39;"/>',
    );
    expect([svgElement('a', {}, ''), svgGroup({ x: 1 }, '')]).toEqual(['<a></a>', '']);
  });

  test('the hash is FNV-1a', () => {
    // The value is above 2^31, so this also covers the unsigned shift, without which the text
    // would begin with a minus.
    expect(diagramIdHash('foobar')).toBe((0xbf9cf968).toString(36));
  });
});

test('a surface is as high as its proportions say, and an unknown one is the outdoor field', () => {
  // 600 * 4.5 / 8 is 337.5 and rounds to 338; 400 * 8 / 6 is 533.3 and rounds to 533.
  expect([surfaceRegistry['table-tennis'].H, surfaceRegistry.wall.H]).toEqual([338, 533]);
  // `constructor` stands for the names that every object inherits, which must not pass for entries
  // of the table.
  expect(['pool', 'boisko', 'constructor', undefined].map(surfaceKeyOf)).toEqual(['pool', 'field', 'field', 'field']);
});

test('words follow the surface, and an unknown one stands for itself', () => {
  expect([teamLabel('pl', 'A', true), teamLabel('en', 'coach', false), teamLabel('pl', 'gk', false)]).toEqual([
    'Drużyna A',
    'Instructor',
    'Bramkarz',
  ]);
  expect([diagramLabel('en', 'constructor'), equipmentLabel('pl', 'sled')]).toEqual(['constructor', 'sled']);
});
