/*
 * Reads the points back out of the rendered SVG text and checks the geometry of shafts, waves,
 * arches and heads. Paths come in the order halos, lines, head, and the tests pick them by that
 * position.
 */
import { expect, test } from 'vitest';
import type { ArrowElement, ArrowStyle, Point } from '../exercise';
import { renderArrow } from './arrows';
import { smoothArrowPath } from './curves';
import { arrow } from './sample-diagrams';

/**
 * The mapping returns coordinates unchanged, so percentages can be read as pixels.
 */
const draw = (element: ArrowElement) => renderArrow(element, (x, y) => [Number(x), Number(y)]);

/** The points of every path of an arrow: halos, lines, head. */
function pathsOf(element: ArrowElement): Point[][] {
  return [...draw(element).matchAll(/ d="M([^"Z]+)/g)].map(([, data]) =>
    data!.split('L').map((pair) => pair.split(' ').map(Number) as [number, number]),
  );
}

const rightwards = (style: ArrowStyle, length: number) => arrow(style, [0, 50], [length, 50]);

test('the curve passes through every point, with a sample about every 4 px', () => {
  const curve = smoothArrowPath([
    [0, 0],
    [40, 0],
    [40, 80],
  ]);
  // 40 px give 10 samples and 80 px give 20, plus the starting point.
  expect(curve).toHaveLength(31);
  expect(curve[10]).toEqual([40, 0]);
  expect(curve[30]).toEqual([40, 80]);
  // The curve bulges away from the coming turn, hence the -5 on a stretch whose ends both have y
  // 0.
  expect(curve[5]).toEqual([20, -5]);
});

// A filled head takes 0.8 * 11 = 8.8 px off the shaft. For a shot the scale 1.25 makes that 11, so
// its lines end at 89.
test.each([
  ['pass', ['91.2,50'], '100,50 89,56 89,44'],
  ['throw', ['98,50'], '89,56 100,50 89,44'],
  ['shot', ['89,52.3', '89,47.7'], '100,50 86.3,57.5 86.3,42.5'],
] as const)('the lines of a %s end under a head whose tip is the true end', (style, ends, head) => {
  const paths = pathsOf(rightwards(style, 100));
  // There is one halo for each line, so this skips the halos and leaves out the head.
  expect(paths.slice(ends.length, -1).map((line) => String(line.at(-1)))).toEqual(ends);
  expect(paths.at(-1)!.join(' ')).toBe(head);
});

// Without the 8.8 px under the head, 100 and 10 px remain: 100 / 22 rounds to 5, and 10 / 22
// rounds to 0 but is raised to 1.
test.each([
  [108.8, 5],
  [18.8, 1],
])('a jump of %d px has %d arches, all on its left', (length, arches) => {
  const heights = pathsOf(rightwards('jump', length))[1]!.map(([, y]) => 50 - y);
  expect(Math.min(...heights)).toBe(0);
  // The uneven comparison counts a flat top of two equal samples once.
  expect(heights.filter((height, i) => height > heights[i - 1]! && height >= heights[i + 1]!)).toHaveLength(arches);
});

test('a wave swings to both sides and is flat at both ends', () => {
  const swings = pathsOf(rightwards('swim', 200))[1]!.map(([, y]) => y - 50);
  expect([swings[0], swings.at(-1)]).toEqual([0, 0]);
  expect(Math.max(...swings)).toBeCloseTo(4, 0);
  expect(Math.min(...swings)).toBeCloseTo(-4, 0);
});

test('points that creep less than half a pixel at a time draw nothing', () => {
  expect(draw(arrow('run', [0, 0], [0.4, 0], [0.8, 0]))).toBe('');
});

test('only the first eight pairs count', () => {
  // The two malformed entries do not use up places, so the eighth valid point, at 70, is the tip.
  const points = [[5], 'x', ...Array.from({ length: 10 }, (_, i) => [i * 10, 0])] as unknown as Point[];
  expect(pathsOf(arrow('pass', ...points)).at(-1)![0]).toEqual([70, 0]);
});

test.each(['sprint', 'constructor'])('the unknown style %s draws like a run and keeps its name', (style) => {
  expect(draw(rightwards(style as ArrowStyle, 50))).toBe(draw(rightwards('run', 50)).replace('"run"', `"${style}"`));
});
