import type { PlayerElement, Point, Team } from '../../training/exercise';
import { playersAt } from './elements';

interface RingShape {
  /** How much wider than tall, in percent of the surface. */
  stretch?: number;
  /** The first point's angle in radians; 0 is to the right of the centre. */
  start?: number;
}

/** Whole-number points spread evenly round a centre, clockwise. */
export function ringPoints(
  count: number,
  x: number,
  y: number,
  radius: number,
  { stretch = 1, start = 0 }: RingShape = {},
): Point[] {
  return Array.from({ length: count }, (_, index) => {
    const angle = start + (index * 2 * Math.PI) / count;
    return [roundHalfUp(x + radius * stretch * Math.cos(angle)), roundHalfUp(y + radius * Math.sin(angle))];
  });
}

/** A cosine that should be a half comes out a hair above or below it, which must not decide the rounding. */
function roundHalfUp(value: number): number {
  return Math.round(value + 1e-9);
}

export function ellipseFormation(
  count: number,
  x: number,
  y: number,
  radius: number,
  team: Team = 'A',
  start = 0,
): PlayerElement[] {
  return playersAt(team, ...ringPoints(count, x, y, radius, { stretch: 1.35, start }));
}

/** Every x on every y, row by row: a row, a column or a block. */
export function rowPoints(xs: number[], ys: number[]): Point[] {
  return ys.flatMap((y) => xs.map((x): Point => [x, y]));
}
