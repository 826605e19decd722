/*
 * Computes arrow paths as lists of points. smoothArrowPath turns sparse points into a dense
 * polyline; trimPathEnd shortens a polyline and offsetPath shifts it sideways, both measuring it
 * through pathLengths. A new array is returned and the input array stays unchanged.
 */
import type { Point } from '../exercise';

export function distance(a: Point, b: Point): number {
  return Math.hypot(b[0] - a[0], b[1] - a[1]);
}

/** A uniform Catmull-Rom spline through every point, sampled about every 4 px. */
export function smoothArrowPath(points: readonly Point[]): Point[] {
  const samples = points.slice(0, 1);
  for (let i = 0; i < points.length - 1; i++) {
    const from = points[i]!;
    const to = points[i + 1]!;
    // An end without a neighbour stands in for it, so two points give a straight line.
    const before = points[i - 1] ?? from;
    const after = points[i + 2] ?? to;
    const bezier = (axis: 0 | 1, t: number) => {
      const first = from[axis] + (to[axis] - before[axis]) / 6;
      const second = to[axis] - (after[axis] - from[axis]) / 6;
      const u = 1 - t;
      return u * u * u * from[axis] + 3 * u * u * t * first + 3 * u * t * t * second + t * t * t * to[axis];
    };
    // A 10 px stretch gives 3 steps: samples at 1/3 and 2/3, then the exact end point.
    const steps = Math.max(2, Math.ceil(distance(from, to) / 4));
    for (let step = 1; step < steps; step++) samples.push([bezier(0, step / steps), bezier(1, step / steps)]);
    samples.push(to);
  }
  return samples;
}

/** The running length at each point. */
function pathLengths(points: readonly Point[]): number[] {
  let length = 0;
  return points.map((point, i) => (length += distance(points[i - 1] ?? point, point)));
}

export function trimPathEnd(points: readonly Point[], length: number): Point[] {
  const lengths = pathLengths(points);
  const keep = Math.max(0, (lengths.at(-1) ?? 0) - length);
  // The strict comparison passes over index 0 and repeated points, so the distance divided by
  // below is above zero. Lengths 0, 10, 20 trimmed by 4 give keep 16 and share 0.6.
  const beyond = lengths.findIndex((running) => running > keep);
  if (beyond < 0) return [...points];

  const from = points[beyond - 1]!;
  const to = points[beyond]!;
  const share = (keep - lengths[beyond - 1]!) / distance(from, to);
  return [...points.slice(0, beyond), [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share]];
}

/** How far to the right of the direction of travel a line lies at a running length. */
export type Offset = (running: number, total: number) => number;

export function offsetPath(points: readonly Point[], offset: Offset): Point[] {
  const lengths = pathLengths(points);
  const total = lengths.at(-1) || 1;
  return points.map((point, i) => {
    const before = points[i - 1] ?? point;
    const after = points[i + 1] ?? point;
    // Neighbours that coincide give a zero chord, hence the divisor 1.
    const reach = offset(lengths[i]!, total) / (distance(before, after) || 1);
    return [point[0] - (after[1] - before[1]) * reach, point[1] + (after[0] - before[0]) * reach];
  });
}
