// What the surfaces are drawn with. Lengths are metres from the surface's top-left corner, stroke widths pixels.
import { type Palette, round1, type SvgAttributes, svgElement } from '../../exercise';
import type { SurfaceGeometry } from '../geometry';
import { circle, outlined, pathEl, rect, repeat, roundJoins, stroke } from '../shapes';

export type SurfaceDrawing = (g: SurfaceGeometry, p: Palette, lang: string, position?: string) => string;

/** The sweep of an arc as seen on screen. */
export const clockwise = 1;
export const counterClockwise = 0;
type Sweep = typeof clockwise | typeof counterClockwise;

export function lineStyle(p: Palette, width = 2): SvgAttributes {
  return stroke(p.line, width, roundJoins);
}

export function rectM(g: SurfaceGeometry, x: number, y: number, w: number, h: number, attributes: SvgAttributes) {
  return rect(g.x(x), g.y(y), w * g.scale, h * g.scale, attributes);
}

/** A rectangle over the whole surface, without the margins. */
export function surfaceRect(g: SurfaceGeometry, attributes: SvgAttributes): string {
  return rectM(g, 0, 0, g.w, g.h, attributes);
}

export function surfaceBackground(g: SurfaceGeometry, fill: string): string {
  return rect(0, 0, g.canvasWidth, g.canvasHeight, { fill });
}

export function lineM(g: SurfaceGeometry, x1: number, y1: number, x2: number, y2: number, attributes: SvgAttributes) {
  return svgElement('line', { x1: g.x(x1), y1: g.y(y1), x2: g.x(x2), y2: g.y(y2), ...attributes });
}

export function circleM(g: SurfaceGeometry, x: number, y: number, radius: number, attributes: SvgAttributes): string {
  return circle(g.x(x), g.y(y), radius * g.scale, attributes);
}

export function spotM(g: SurfaceGeometry, x: number, y: number, p: Palette, radius = 0.25): string {
  return circleM(g, x, y, radius, { fill: p.line });
}

function pointM(g: SurfaceGeometry, x: number, y: number): string {
  return `${round1(g.x(x))} ${round1(g.y(y))}`;
}

export function moveTo(g: SurfaceGeometry, x: number, y: number): string {
  return `M${pointM(g, x, y)}`;
}

export function lineTo(g: SurfaceGeometry, x: number, y: number): string {
  return `L${pointM(g, x, y)}`;
}

export function arcTo(g: SurfaceGeometry, radius: number, x: number, y: number, sweep: Sweep): string {
  const r = round1(radius * g.scale);
  return `A${r} ${r} 0 0 ${sweep} ${pointM(g, x, y)}`;
}

export function segmentPath(g: SurfaceGeometry, x1: number, y1: number, x2: number, y2: number): string {
  return moveTo(g, x1, y1) + lineTo(g, x2, y2);
}

export function arcPath(g: SurfaceGeometry, x1: number, y1: number, r: number, x2: number, y2: number, sweep: Sweep) {
  return moveTo(g, x1, y1) + arcTo(g, r, x2, y2, sweep);
}

/** One end of a court whose other end is its mirror image. */
export interface CourtEnd {
  /** The x that lies so far in from this end's line. */
  at: (distance: number) => number;
  /** The left edge of a box that reaches from this end's line so far in (or, when negative, out). */
  boxAt: (depth: number) => number;
  /** The sweeps of an arc, drawn downwards, that bulges towards the centre and away from it. */
  inwards: Sweep;
  outwards: Sweep;
}

function courtEnd(g: SurfaceGeometry, right: boolean): CourtEnd {
  const at = (distance: number) => (right ? g.w - distance : distance);
  const boxAt = (depth: number) => Math.min(at(0), at(depth));
  return { at, boxAt, inwards: right ? counterClockwise : clockwise, outwards: right ? clockwise : counterClockwise };
}

export function bothEnds(g: SurfaceGeometry, draw: (end: CourtEnd) => string): string {
  return draw(courtEnd(g, false)) + draw(courtEnd(g, true));
}

export function drawStripes(g: SurfaceGeometry, count: number, first: string, second: string, across = true): string {
  const share = (across ? g.width : g.height) / count;
  // Half a pixel over its share, so that no seam shows between two bands.
  const band = share + 0.5;
  return repeat(count, (i) => {
    const start = g.margin + i * share;
    const paint = { fill: i % 2 ? second : first };
    return across ? rect(start, g.margin, band, g.height, paint) : rect(g.margin, start, g.width, band, paint);
  });
}

export function goalNetMesh(g: SurfaceGeometry, x: number, y: number, w: number, h: number, color: string): string {
  const longer = Math.max(w, h);
  const spacing = longer / 5;
  const linesWithin = (side: number) => Math.ceil((side / longer) * 5) - 1;
  const mesh =
    repeat(linesWithin(w), (i) => segmentPath(g, x + (i + 1) * spacing, y, x + (i + 1) * spacing, y + h)) +
    repeat(linesWithin(h), (i) => segmentPath(g, x, y + (i + 1) * spacing, x + w, y + (i + 1) * spacing));
  return mesh && pathEl(mesh, stroke(color, 0.8, { opacity: '0.7' }));
}

export function goalFrame(g: SurfaceGeometry, p: Palette, x: number, y: number, w: number, h: number): string {
  return rectM(g, x, y, w, h, outlined('rgba(255,255,255,.22)', p.line, 2)) + goalNetMesh(g, x, y, w, h, p.line);
}

/** The open outline of a goal area on a court whose posts stand at y 8.5 and 11.5. */
export function goalAreaPath(g: SurfaceGeometry, radius: number, { at, inwards }: CourtEnd): string {
  return (
    arcPath(g, at(0), 8.5 - radius, radius, at(radius), 8.5, inwards) +
    lineTo(g, at(radius), 11.5) +
    arcTo(g, radius, at(0), 11.5 + radius, inwards)
  );
}

export function stadiumPath(g: SurfaceGeometry, x1: number, x2: number, centreY: number, radius: number): string {
  const top = centreY - radius;
  const bottom = centreY + radius;
  return [
    segmentPath(g, x1, top, x2, top),
    arcTo(g, radius, x2, bottom, clockwise),
    lineTo(g, x1, bottom),
    arcTo(g, radius, x1, top, clockwise),
    'Z',
  ].join('');
}
