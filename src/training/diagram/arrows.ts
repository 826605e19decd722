/*
 * Renders one arrow of a diagram as an SVG group. Stored points are cleaned and mapped to pixels,
 * then smoothed into a curve; the shaft is cut short and, for some styles, replaced by lines
 * offset from it. The head is computed from the uncut curve, so its tip stays on the true end.
 */
import { entryOf } from '../../core/tables';
import { type ArrowElement, type ArrowStyle, diagramLimits, type Point, polylinePath, svgElement } from '../exercise';
import { distance, type Offset, offsetPath, smoothArrowPath, trimPathEnd } from './curves';
import type { PercentMapping } from './geometry';
import { dashed, each, ink, outlined, pathEl, roundCaps, roundJoins, stroke, white } from './shapes';

interface ArrowLook {
  color: string;
  width: number;
  dashes?: string;
  /**
   * Round caps turn very short dashes into dots.
   */
  dotted?: boolean;
  /** The lines that are drawn in place of the plain shaft. */
  lines?: Offset[];
  headScale?: number;
  openHead?: boolean;
}

/** Starts flat and fades out before the head. */
function wave(amplitude: number, wavelength: number): Offset {
  // The swing grows over the first 6 px and fades over the last 10. On a long shaft with amplitude
  // 3.2 and wavelength 12, the offset at 3 px is 3.2 * 1 * 0.5 = 1.6.
  return (s, total) => amplitude * Math.sin((2 * Math.PI * s) / wavelength) * Math.min(1, (total - s) / 10, s / 6);
}

/** A whole number of arches of about 22 px, on the left of the direction of travel. */
const hops: Offset = (s, total) => {
  // A 100 px shaft gets 5 arches of 20 px. The lower limit of 1 prevents division by zero on
  // shafts under 11 px.
  const hop = total / Math.max(1, Math.round(total / 22));
  // Negative offsets lie to the left of travel, positive ones to the right.
  return -7 * Math.abs(Math.sin((Math.PI * s) / hop));
};

const arrowLooks: Record<ArrowStyle, ArrowLook> = {
  run: { color: ink, width: 2.2, dashes: '7 5' },
  pass: { color: ink, width: 2.2 },
  dribble: { color: ink, width: 2, lines: [wave(3.2, 12)] },
  shot: { color: '#c62f45', width: 1.8, lines: [() => 2.3, () => -2.3], headScale: 1.25 },
  move: { color: '#4a5378', width: 2, dashes: '0.5 5', dotted: true },
  swim: { color: '#1f6fd1', width: 2.3, lines: [wave(4, 24)] },
  jump: { color: '#7a4fd8', width: 2, lines: [hops] },
  throw: { color: '#c47a12', width: 2.2, dashes: '10 4 2 4', openHead: true },
};

const headLength = 11;
const headHalfWidth = 6;

export function renderArrow(element: ArrowElement, toPixels: PercentMapping): string {
  const points = pixelPoints(element.points, toPixels);
  if (points.length < 2) return '';

  // An unknown style is drawn as a run, yet the group's data-style keeps the stored name.
  const look = entryOf(arrowLooks, element.style) ?? arrowLooks.run;
  const curve = smoothArrowPath(points);
  // The shaft ends inside a filled head, 2.2 px past its base at normal scale, so no gap shows and
  // its blunt end stays clear of the tip. An open head covers nothing, so only 2 px go.
  const shaft = trimPathEnd(curve, look.openHead ? 2 : 0.8 * headLength * (look.headScale ?? 1));
  const lines = (look.lines?.map((offset) => offsetPath(shaft, offset)) ?? [shaft]).map(polylinePath);
  const halo = stroke(white, look.width + 3, { opacity: '0.75', ...roundCaps, ...roundJoins });
  const paint = stroke(look.color, look.width, {
    ...dashed(look.dashes),
    ...(look.dotted && roundCaps),
    ...roundJoins,
  });
  // All halos precede all lines, so that no halo lies over a line of the same arrow.
  return svgElement(
    'g',
    { class: 'dd-arrow', 'data-style': element.style },
    each(lines, (line) => pathEl(line, halo)) + each(lines, (line) => pathEl(line, paint)) + drawHead(curve, look),
  );
}

/** The stored points that count, without those that all but repeat the one before. */
function pixelPoints(stored: unknown, toPixels: PercentMapping): Point[] {
  if (!Array.isArray(stored)) return [];
  // The limit applies before near repeats are dropped, so these use up places. Each point is
  // compared with its mapped neighbour, even if that one is dropped itself.
  return stored
    .filter((pair) => Array.isArray(pair) && pair.length === 2)
    .slice(0, diagramLimits.arrowPoints)
    .map(([x, y]) => toPixels(x, y))
    .filter((point, i, all) => i === 0 || distance(all[i - 1]!, point) > 0.5);
}

function drawHead(curve: Point[], { color, width, headScale = 1, openHead }: ArrowLook): string {
  const tip = curve.at(-1)!;
  // Looks two samples back for a steadier direction; a curve of two samples uses its start.
  const behind = curve.at(-3) ?? curve[0]!;
  const angle = Math.atan2(tip[1] - behind[1], tip[0] - behind[0]);
  const dx = Math.cos(angle) * headScale;
  const dy = Math.sin(angle) * headScale;
  // For an arrow going right to (100, 50), an aside of 6 gives (89, 56), which is below the shaft
  // on screen.
  const corner = (aside: number): Point => [
    tip[0] - dx * headLength - dy * aside,
    tip[1] - dy * headLength + dx * aside,
  ];
  const right = corner(headHalfWidth);
  const left = corner(-headHalfWidth);
  return openHead
    ? pathEl(polylinePath([right, tip, left]), stroke(color, width + 0.4, { ...roundCaps, ...roundJoins }))
    : pathEl(`${polylinePath([tip, right, left])}Z`, outlined(color, white, 1, roundJoins));
}
