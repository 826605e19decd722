/*
 * Draws decorative coloured lines, and in some drawings a ball, as an SVG inside a card. The
 * drawings are fixed data, and a card picks one by its name. Several paths run past the 220 by 340
 * box, so that their ends lie outside it.
 */
import type { Lane } from '../parts/lanes';

/** Each line is a path in a box of 220 by 340, with its colour; the ball is its centre and radius. */
const drawings = {
  week: {
    lines: [
      ['blue', 'M30 50v70M174 170v130'],
      ['pink', 'M30 150v130'],
      ['violet', 'M78 100v110'],
      ['green', 'M78 240v70M174 80v60'],
      ['gold', 'M126 30v100'],
      ['orange', 'M126 160v90'],
    ],
  },
  court: {
    lines: [
      ['gold', 'M260 40H190a130 130 0 0 0 0 260h70'],
      ['orange', 'M260 122h-70a48 48 0 0 0 0 96h70M190 122v96'],
    ],
    ball: { cx: 98, cy: 78, r: 17, class: 'ball lane-violet' },
  },
  tent: { lines: [['violet', 'M20 360 150 130l130 230M98 360l52-100 52 100']], ball: { cx: 70, cy: 110, r: 26 } },
  rings: {
    lines: [
      ['violet', 'M220 10a160 160 0 0 0 0 320'],
      ['pink', 'M220 74a96 96 0 0 0 0 192'],
    ],
    ball: { cx: 152, cy: 102, r: 20 },
  },
  bend: {
    lines: [
      ['blue', 'M50 360V230A170 170 0 0 1 220 60h20'],
      ['green', 'M100 360V230a120 120 0 0 1 120-120h20'],
      ['pink', 'M150 360V230a70 70 0 0 1 70-70h20'],
    ],
    ball: { cx: 100, cy: 250, r: 18 },
  },
  crossing: {
    lines: [
      ['green', 'M60 360 240 60'],
      ['blue', 'M70-20 240 260'],
    ],
    ball: { cx: 180, cy: 160, r: 22 },
  },
} satisfies Record<string, Drawing>;

interface Drawing {
  /**
   * A pair of the lane, which becomes the class `lane-…`, and the path data, which is also the key
   * and so must differ within a drawing.
   */
  lines: [lane: Lane, path: string][];
  /**
   * A `class` given here replaces the default 'ball' instead of adding to it, which is why 'court'
   * repeats the word.
   */
  ball?: { cx: number; cy: number; r: number; class?: string };
}

/**
 * `satisfies` checks the drawings but keeps their exact keys, so this is a union of the names and
 * not just string.
 */
export type DrawingName = keyof typeof drawings;

/** Lines of the hall's floor, for the right edge of a wide card. */
export function FloorDrawing({ name }: { name: DrawingName }) {
  // The wider type makes `ball` readable on every drawing, including 'week', which has none. The
  // SVG fills its area and keeps its right edge: in an area 110 wide and 340 high the scale is 1,
  // and the left 110 units are cut off.
  const { lines, ball }: Drawing = drawings[name];
  return (
    <svg class="mk-lines" viewBox="0 0 220 340" preserveAspectRatio="xMaxYMid slice" aria-hidden="true">
      {lines.map(([lane, path]) => (
        <path key={path} class={`lane-${lane}`} d={path} />
      ))}
      {ball && <circle class="ball" {...ball} />}
    </svg>
  );
}
