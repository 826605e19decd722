// Drawings for the kit's page and the tests.
import {
  type ArrowElement,
  type ArrowStyle,
  arrowStyles,
  type ExerciseDiagram,
  equipmentKinds,
  type Point,
  type SurfaceKey,
  teams,
} from '../exercise';

/**
 * The rest parameter gathers the points in call order, so their order is the arrow's course:
 * `arrow('run', a, b, c)` yields `points: [a, b, c]`.
 */
export function arrow(style: ArrowStyle, ...points: Point[]): ArrowElement {
  return { t: 'arrow', style, points };
}

/**
 * The pieces in `elements` are listed once, and the frames add only arrows and captions. Each step
 * picks up near where the last one stopped: the dribble ends at 36, 62 and the next run starts at
 * 36, 57, while the pass ends at 66, 48 beside player 2 at 69, 46. Move a player and the arrows
 * that meet it have to move too.
 */
export const wallPass: ExerciseDiagram = {
  field: 'football-half',
  elements: [
    { t: 'player', team: 'A', label: '1', x: 29, y: 86 },
    { t: 'player', team: 'A', label: '2', x: 69, y: 46 },
    { t: 'player', team: 'B', x: 46, y: 44 },
    { t: 'player', team: 'gk', x: 46, y: 4 },
    { t: 'player', team: 'coach', x: 82, y: 76 },
    { t: 'ball', x: 33, y: 83 },
    { t: 'cone', x: 23, y: 84 },
    { t: 'cone', x: 37, y: 84 },
  ],
  frames: [
    {
      caption: { pl: 'Prowadzenie na obrońcę', en: 'Dribble at the defender' },
      elements: [arrow('dribble', [30, 81], [36, 62])],
    },
    {
      caption: { pl: 'Podanie i bieg za plecy obrońcy', en: 'Pass and run behind the defender' },
      elements: [arrow('pass', [39, 59], [66, 48]), arrow('run', [36, 57], [33, 43], [42, 28])],
    },
    {
      caption: { pl: 'Odegranie za obrońcę i strzał', en: 'Return pass and shot' },
      elements: [arrow('pass', [67, 43], [48, 27]), arrow('shot', [46, 22], [53, 1])],
    },
  ],
};

/** Every kind of token and arrow. */
export const everySign: ExerciseDiagram = {
  field: 'gym',
  elements: [
    ...teams.map((team, i) => ({ t: 'player' as const, team, x: 8 + i * 8, y: 12 })),
    { t: 'number', n: 12, x: 52, y: 12 },
    { t: 'zone', shape: 'rect', x: 60, y: 7, w: 22, h: 11 },
    { t: 'zone', shape: 'circle', color: 'green', x: 91, y: 13, r: 4 },
    { t: 'text', text: 'Strefa startu', en: 'Starting zone', x: 71, y: 12 },
    ...equipmentKinds.map((t, i) => ({ t, x: 8 + (i % 8) * 12, y: 28 + Math.floor(i / 8) * 15 })),
    ...arrowStyles.map((style, i) => arrow(style, [3 + i * 12, 92], [6 + i * 12, 78], [13 + i * 12, 69])),
  ],
};

export function sampleOn(field: SurfaceKey): ExerciseDiagram {
  // Chess takes a single position element instead of players and arrows.
  if (field === 'chess') {
    return {
      field,
      elements: [{ t: 'fen', value: 'r1bqkbnr/pppp1ppp/2n5/4p3/4P3/5N2/PPPP1PPP/RNBQKB1R w KQkq - 2 3' }],
    };
  }
  // The run keeps 4 units of x clear of both players: it leaves A (x 25) at 29 and stops before B
  // (x 72) at 68.
  return {
    field,
    elements: [
      { t: 'player', team: 'A', x: 25, y: 58 },
      { t: 'player', team: 'B', x: 72, y: 35 },
      arrow('run', [29, 56], [48, 38], [68, 35]),
    ],
  };
}
