/*
 * Draws the courts and the table that a net divides. Each drawing lays down the filled court, then
 * its lines, then the net across them. The net takes its x from half the surface width, while the
 * courts use fixed coordinates, so a court has to sit centred on its surface or the two part.
 */
import type { Palette } from '../../exercise';
import type { SurfaceGeometry } from '../geometry';
import { dashed, each, outlined, roundCaps, stroke, white } from '../shapes';
import { bothEnds, circleM, lineM, lineStyle, rectM, type SurfaceDrawing } from './primitives';

/** A net seen from above, across the middle of the court. */
function net(g: SurfaceGeometry, p: Palette, top: number, bottom: number, { width = 3.5, mesh = '2 3' } = {}) {
  // The thick dark line goes first and thin white dashes over it suggest the mesh.
  const x = g.w / 2;
  return (
    lineM(g, x, top, x, bottom, stroke(p.ink, width, roundCaps)) +
    lineM(g, x, top, x, bottom, stroke(white, 1, dashed(mesh)))
  );
}

function netWithPosts(g: SurfaceGeometry, p: Palette, top: number, bottom: number, postRadius: number) {
  return net(g, p, top, bottom) + each([top, bottom], (y) => circleM(g, g.w / 2, y, postRadius, { fill: p.ink }));
}

/**
 * The lines at 9 and 15 lie 3 either side of the net at 12. Their dashed extensions are drawn
 * beyond the top sideline only.
 */
export const drawVolleyballCourt: SurfaceDrawing = (g, p) => {
  const line = lineStyle(p);
  return [
    rectM(g, 3, 3, 18, 9, { fill: p.vbCourt }),
    rectM(g, 3, 3, 18, 9, line),
    each([12, 9, 15], (x) => lineM(g, x, 3, x, 12, line)),
    each([9, 15], (x) => lineM(g, x, 1.6, x, 2.6, { ...line, ...dashed('3 3') })),
    netWithPosts(g, p, 2, 13, 0.28),
  ].join('');
};

/**
 * The service lines are 6.4 from the net, which has to fall at 3.5 + 23.77 / 2 = 15.385. That
 * gives x 8.985 and 21.785.
 */
export const drawTennisCourt: SurfaceDrawing = (g, p) => {
  const line = lineStyle(p);
  return [
    rectM(g, 3.5, 2, 23.77, 10.97, { fill: p.tennis }),
    rectM(g, 3.5, 2, 23.77, 10.97, line),
    each([3.37, 11.6], (y) => lineM(g, 3.5, y, 27.27, y, line)),
    each([8.985, 21.785], (x) => lineM(g, x, 3.37, x, 11.6, line)),
    lineM(g, 8.985, 7.485, 21.785, 7.485, line),
    bothEnds(g, ({ at }) => lineM(g, at(3.5), 7.485, at(3.85), 7.485, line)),
    netWithPosts(g, p, 1.086, 13.884, 0.22),
  ].join('');
};

/**
 * The centre line stops at 6.22 from each end, which leaves the strip beside the net open. This
 * net has no posts.
 */
export const drawBadmintonCourt: SurfaceDrawing = (g, p) => {
  const line = lineStyle(p);
  return [
    rectM(g, 1.5, 1.5, 13.4, 6.1, { fill: p.badminton }),
    rectM(g, 1.5, 1.5, 13.4, 6.1, line),
    each([1.96, 7.14], (y) => lineM(g, 1.5, y, 14.9, y, line)),
    each([6.22, 10.18, 2.26, 14.14], (x) => lineM(g, x, 1.5, x, 7.6, line)),
    bothEnds(g, ({ at }) => lineM(g, at(1.5), 4.55, at(6.22), 4.55, line)),
    net(g, p, 1.2, 7.9, { width: 3 }),
  ].join('');
};

/**
 * The shadow is the table's rectangle moved by 0.06 and 0.08, and has to be painted before it.
 */
export const drawTableTennisTable: SurfaceDrawing = (g, p) =>
  [
    rectM(g, 0.15, 0.15, 7.7, 4.2, stroke('rgba(255,255,255,.35)', 1.5, dashed('10 6'))),
    rectM(g, 2.69, 1.5675, 2.74, 1.525, { fill: 'rgba(0,0,0,.25)', rx: 3 }),
    rectM(g, 2.63, 1.4875, 2.74, 1.525, outlined(p.ttTable, white, 2.5)),
    lineM(g, 2.63, 2.25, 5.37, 2.25, stroke(white, 1)),
    net(g, p, 1.3275, 3.1725, { mesh: '2 2' }),
  ].join('');
