/*
 * Draws the courts and pitches with a goal or basket, plus the ice rink, as SVG strings in paint
 * order. Most markings are written once for the left end, and `bothEnds` runs the callback again
 * for the right. There `at` mirrors a single x, `boxAt` gives the left edge a rectangle needs, and
 * `inwards` flips the arc's sweep. Coloured areas come before the lines that border them,
 * otherwise the fill would cover half of each stroke.
 */
import { namedColors, type Palette } from '../../exercise';
import type { SurfaceGeometry } from '../geometry';
import { dashed, each, outlined, pathEl, repeat, roundCaps, stroke } from '../shapes';
import {
  arcPath,
  arcTo,
  bothEnds,
  type CourtEnd,
  circleM,
  clockwise,
  counterClockwise,
  drawStripes,
  goalAreaPath,
  goalFrame,
  lineM,
  lineStyle,
  lineTo,
  rectM,
  type SurfaceDrawing,
  segmentPath,
  spotM,
  surfaceRect,
} from './primitives';

/**
 * The arc at the box belongs to a circle of 9.15 about the spot at 11, 34. The box line is 5.5
 * further in, so the arc meets it √(9.15² − 5.5²) ≈ 7.31 from the middle, at y 26.69 and 41.31.
 * `boxAt(-2)` puts the goal outside the pitch at either end.
 */
export const drawFootballPitch: SurfaceDrawing = (g, p) => {
  const line = lineStyle(p);
  return [
    drawStripes(g, 12, p.grass, p.grassAlt),
    surfaceRect(g, line),
    lineM(g, 52.5, 0, 52.5, 68, line),
    circleM(g, 52.5, 34, 9.15, line),
    spotM(g, 52.5, 34, p),
    bothEnds(g, ({ at, boxAt, inwards }) =>
      [
        rectM(g, boxAt(16.5), 13.84, 16.5, 40.32, line),
        rectM(g, boxAt(5.5), 24.84, 5.5, 18.32, line),
        spotM(g, at(11), 34, p),
        pathEl(arcPath(g, at(16.5), 26.69, 9.15, at(16.5), 41.31, inwards), line),
        pathEl(arcPath(g, at(1), 0, 1, at(0), 1, inwards) + arcPath(g, at(0), 67, 1, at(1), 68, inwards), line),
        goalFrame(g, p, boxAt(-2), 30.34, 2, 7.32),
      ].join(''),
    ),
  ].join('');
};

/**
 * The goal line lies along the top here, so x and y swap roles against the full pitch. Both large
 * arcs run left to right: counter-clockwise bulges down from the box, clockwise bulges up from the
 * halfway line. Corner arcs appear only at the top, since the bottom edge is the halfway line.
 */
export const drawHalfFootballPitch: SurfaceDrawing = (g, p) => {
  const line = lineStyle(p);
  return [
    drawStripes(g, 10, p.grass, p.grassAlt, false),
    surfaceRect(g, line),
    rectM(g, 13.84, 0, 40.32, 16.5, line),
    rectM(g, 24.84, 0, 18.32, 5.5, line),
    spotM(g, 34, 11, p),
    pathEl(arcPath(g, 26.69, 16.5, 9.15, 41.31, 16.5, counterClockwise), line),
    pathEl(arcPath(g, 24.85, 52.5, 9.15, 43.15, 52.5, clockwise), line),
    spotM(g, 34, 52.5, p),
    bothEnds(g, ({ at, inwards }) => pathEl(arcPath(g, at(1), 0, 1, at(0), 1, inwards), line)),
    goalFrame(g, p, 30.34, -2, 7.32, 2),
  ].join('');
};

/**
 * Shared by futsal and handball. The posts at y 8.5 and 11.5 must agree with those built into
 * `goalAreaPath`.
 */
function hallGoals(g: SurfaceGeometry, p: Palette): string {
  return bothEnds(g, ({ boxAt }) => goalFrame(g, p, boxAt(-1), 8.5, 1, 3));
}

/**
 * The spots are listed for both ends at once, mirrored about x 20: 6 with 34 and 10 with 30.
 */
export const drawFutsalCourt: SurfaceDrawing = (g, p) => {
  const line = lineStyle(p);
  return [
    surfaceRect(g, { fill: p.futsal }),
    surfaceRect(g, line),
    lineM(g, 20, 0, 20, 20, line),
    circleM(g, 20, 10, 3, line),
    bothEnds(g, (end) => pathEl(goalAreaPath(g, 6, end), line)),
    each([6, 10, 20, 30, 34], (x) => spotM(g, x, 10, p, 0.15)),
    hallGoals(g, p),
  ].join('');
};

export const drawHandballCourt: SurfaceDrawing = (g, p) => {
  const line = lineStyle(p);
  // The arc has radius 9 about the post at y 8.5 and would leave the court at the sideline. It
  // therefore starts where it crosses y 0, at x √(81 − 72.25) ≈ 2.958.
  const freeThrowLine = ({ at, inwards }: CourtEnd) =>
    arcPath(g, at(2.958), 0, 9, at(9), 8.5, inwards) + lineTo(g, at(9), 11.5) + arcTo(g, 9, at(2.958), 20, inwards);
  // The filled goal areas get a `Z` to close them along the goal line. The same path is stroked
  // later without it, as the court outline already draws that side.
  return [
    surfaceRect(g, { fill: p.handball }),
    bothEnds(g, (end) => pathEl(`${goalAreaPath(g, 6, end)}Z`, { fill: p.handballArea })),
    surfaceRect(g, line),
    lineM(g, 20, 0, 20, 20, line),
    bothEnds(g, (end) => pathEl(goalAreaPath(g, 6, end), line)),
    bothEnds(g, (end) => pathEl(freeThrowLine(end), { ...line, ...dashed('7 6') })),
    bothEnds(g, ({ at }) => lineM(g, at(7), 9.5, at(7), 10.5, line)),
    hallGoals(g, p),
  ].join('');
};

export const drawBasketballCourt: SurfaceDrawing = (g, p) => {
  const line = lineStyle(p);
  // Straight pieces run 0.9 inside the sidelines until they meet the arc about the ring at 1.575,
  // 7.5: 1.575 + √(6.75² − 6.6²) ≈ 2.99.
  const threePointLine = ({ at, inwards }: CourtEnd) =>
    segmentPath(g, at(0), 0.9, at(2.99), 0.9) + arcTo(g, 6.75, at(2.99), 14.1, inwards) + lineTo(g, at(0), 14.1);
  return [
    surfaceRect(g, { fill: p.wood }),
    repeat(29, (i) => lineM(g, 0, (i + 1) / 2, 28, (i + 1) / 2, stroke(p.floorLine, 0.7))),
    bothEnds(g, ({ boxAt }) => rectM(g, boxAt(5.8), 5.05, 5.8, 4.9, { fill: p.paint })),
    circleM(g, 14, 7.5, 1.8, { fill: p.paint }),
    surfaceRect(g, line),
    lineM(g, 14, 0, 14, 15, line),
    circleM(g, 14, 7.5, 1.8, line),
    bothEnds(g, (end) => {
      const { at, boxAt, inwards, outwards } = end;
      // The chord from 5.7 to 9.3 is twice the radius of 1.8, so each arc is a half circle and the
      // sweep alone picks the solid or the dashed half.
      return [
        rectM(g, boxAt(5.8), 5.05, 5.8, 4.9, line),
        pathEl(arcPath(g, at(5.8), 5.7, 1.8, at(5.8), 9.3, inwards), line),
        pathEl(arcPath(g, at(5.8), 5.7, 1.8, at(5.8), 9.3, outwards), { ...line, ...dashed('5 5') }),
        pathEl(threePointLine(end), line),
        lineM(g, at(1.2), 6.6, at(1.2), 8.4, stroke(p.ink, 3, roundCaps)),
        circleM(g, at(1.575), 7.5, 0.23, stroke(namedColors.orange, 2)),
      ].join('');
    }),
  ].join('');
};

export const drawIceRink: SurfaceDrawing = (g, p) => {
  // `rx` reaches the SVG unconverted, so it needs the scale here. The ice and the closing wall
  // stroke share it to keep their corners aligned.
  const corners = { rx: 8.5 * g.scale };
  const dot = (x: number, y: number, fill: string) => circleM(g, x, y, 0.3, { fill });
  const faceOff = (x: number, y: number, color: string) => circleM(g, x, y, 4.5, stroke(color, 1.5)) + dot(x, y, color);
  // The line at 4 starts at y 1.6 because the rounded corner cuts in to about 1.29 there. The wall
  // comes last and covers the ends of the lines that run edge to edge.
  return [
    rectM(g, -1.2, -1.2, 62.4, 32.4, { fill: p.boards, rx: 9.5 * g.scale }),
    surfaceRect(g, { fill: p.ice, ...corners }),
    lineM(g, 30, 0, 30, 30, stroke(p.iceRed, 4)),
    faceOff(30, 15, p.iceBlue),
    bothEnds(g, ({ at, inwards }) =>
      [
        lineM(g, at(22.5), 0, at(22.5), 30, stroke(p.iceBlue, 4)),
        lineM(g, at(4), 1.6, at(4), 28.4, stroke(p.iceRed, 1.2)),
        each([8, 22], (y) => faceOff(at(10), y, p.iceRed) + dot(at(24), y, p.iceRed)),
        pathEl(`${arcPath(g, at(4), 13.2, 1.8, at(4), 16.8, inwards)}Z`, outlined(p.crease, p.iceRed, 1)),
      ].join(''),
    ),
    each([2.9, 56], (x) => rectM(g, x, 14.1, 1.1, 1.8, stroke(p.iceRed, 2))),
    surfaceRect(g, stroke(p.wall, 2.5, corners)),
  ].join('');
};
