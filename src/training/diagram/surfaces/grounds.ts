/*
 * Draws the pool, the running track and the open grass field. Pool and track share the lane count,
 * from which lane widths, ropes, ovals and numbers follow, though some coordinates on the track
 * are fixed for six lanes. Later strokes deliberately cover earlier ones.
 */
import { namedColors } from '../../exercise';
import { centredText, dashed, each, pathEl, repeat, stroke, white } from '../shapes';
import {
  bothEnds,
  drawStripes,
  lineM,
  lineTo,
  rectM,
  type SurfaceDrawing,
  segmentPath,
  stadiumPath,
  surfaceRect,
} from './primitives';

const lanes = 6;

export const drawPool: SurfaceDrawing = (g, p) => {
  // Lanes split the whole height evenly, so no strip is left beside the outer ones.
  const laneWidth = g.h / lanes;
  const laneMarks = (y: number) =>
    segmentPath(g, 2, y, 23, y) +
    bothEnds(g, ({ at }) => segmentPath(g, at(2), y - 0.5, at(2), y + 0.5) + segmentPath(g, at(0), y, at(0.6), y));
  const rope = (from: number, to: number, y: number, color: string) =>
    lineM(g, from, y, to, y, stroke(color, 2.4, dashed('3 2.5')));
  // The base and tip set the direction: −1.4 to −0.8 points down and 14.4 to 13.8 points up, both
  // towards the water.
  const pennant = (x: number, base: number, tip: number) =>
    pathEl(`${segmentPath(g, x - 0.35, base, x + 0.35, base)}${lineTo(g, x, tip)}Z`, { fill: namedColors.red });
  return [
    surfaceRect(g, { fill: p.water }),
    each([0, 2, 4], (i) => rectM(g, 0, i * laneWidth, 25, laneWidth, { fill: p.waterAlt })),
    repeat(lanes, (i) => {
      const y = (i + 0.5) * laneWidth;
      const number = centredText(g.x(-0.8), g.y(y) + 4, i + 1, 11, { fill: p.muted });
      return pathEl(laneMarks(y), stroke(p.laneMark, 3, { opacity: '0.8' })) + number;
    }),
    repeat(lanes - 1, (i) => {
      const y = (i + 1) * laneWidth;
      // The full rope goes first, then its 5 m at each end are painted over in the second colour.
      return rope(0, 25, y, p.ropeA) + rope(0, 5, y, p.ropeB) + rope(20, 25, y, p.ropeB);
    }),
    each([5, 20], (x) => {
      const cord = lineM(g, x, -1.2, x, 14.2, stroke(p.muted, 0.8, { ...dashed('2 4'), opacity: '0.7' }));
      return cord + pennant(x, -1.4, -0.8) + pennant(x, 14.4, 13.8);
    }),
    surfaceRect(g, stroke(white, 3)),
  ].join('');
};

export const drawAthleticsTrack: SurfaceDrawing = (g, p) => {
  // Serves as the left bend's x and as the y of the middle. It equals `radiusAt(6)`, 36.5 + 6 ×
  // 1.22, so the outermost oval touches 0 on the left and at the top.
  const centre = 43.82;
  const finish = 128.21;
  // Accepts fractions: `radiusAt(0.5)` is the middle of lane 1, the innermost, where its number
  // goes.
  const radiusAt = (lane: number) => 36.5 + lane * 1.22;
  const oval = (lane: number) => stadiumPath(g, centre, finish, centre, radiusAt(lane));
  return [
    pathEl(oval(lanes), { fill: p.track }),
    pathEl(oval(0), { fill: p.infield }),
    repeat(lanes + 1, (i) => pathEl(oval(i), stroke(p.line, i === 0 || i === lanes ? 1.8 : 1))),
    lineM(g, finish, 80.32, finish, 87.64, stroke(p.line, 4)),
    repeat(lanes, (i) => centredText(g.x(124.21), g.y(centre + radiusAt(i + 0.5)) + 3.5, i + 1, 8, { fill: p.line })),
  ].join('');
};

export const drawOutdoorField: SurfaceDrawing = (g, p) =>
  drawStripes(g, 12, p.fieldGrass, p.fieldAlt) +
  rectM(g, 1, 1, 58, 38, stroke('rgba(255,255,255,.7)', 1.5, dashed('6 6')));
