import type { Figure } from '../../../core/numbers';
import { linePaths, type Point } from './series';

/** The drawing's own units; it is stretched to the place that it has. */
export const box = { width: 112, height: 36, margin: 4 };

interface Sparkline {
  /** One place per value; a missing value has none. */
  points: (Point | null)[];
  /** Path data of what is settled. */
  line: string;
  /** Path data of the way to an unfinished last value. */
  unfinished: string;
  first: number;
  last: number;
  lowest: number;
  highest: number;
}

/** The geometry of a small line chart; null for fewer than two values. `partial`: the last value is still growing. */
export function sparkline(values: readonly Figure[], partial: boolean): Sparkline | null {
  const known = values.filter((value) => typeof value === 'number');
  const [first] = known;
  const last = known.at(-1);
  if (first === undefined || last === undefined || known.length < 2) return null;
  const lowest = Math.min(...known);
  const highest = Math.max(...known);
  const { width, height, margin } = box;
  const points = values.map((value, index) =>
    typeof value === 'number'
      ? {
          x: margin + (index * (width - 2 * margin)) / (values.length - 1),
          y:
            highest === lowest
              ? height / 2
              : height - margin - ((value - lowest) / (highest - lowest)) * (height - 2 * margin),
        }
      : null,
  );

  return { points, ...linePaths(points, partial), first, last, lowest, highest };
}

/** The value under the pointer, which stands at this share of the drawing's width. */
export function positionAt(share: number, count: number): number {
  const { width, margin } = box;
  const position = Math.round(((share * width - margin) / (width - 2 * margin)) * (count - 1));
  return Math.min(count - 1, Math.max(0, position));
}
