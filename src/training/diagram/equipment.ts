// The pieces of equipment, in pixels about their point: the same size on every surface.
import { entryOf } from '../../core/tables';
import {
  type DiagramElement,
  type EquipmentElement,
  type EquipmentKind,
  namedColors,
  round1,
  svgElement,
} from '../exercise';
import {
  circle,
  dashed,
  each,
  ink,
  outlined,
  pathEl,
  placedAt,
  primary,
  rect,
  repeat,
  roundCaps,
  roundJoins,
  shadow,
  stroke,
  white,
} from './shapes';

const { blue, orange, purple, red, yellow } = namedColors;
const wood = '#c99a62';
const darkWood = '#8a5a2b';
const softInk = 'rgba(21,27,57,.55)';

/** Each drawing takes the chosen colour; its default is the kind's own. */
const drawings = {
  // Later pieces paint over earlier ones, so the shadow has to come first. The default colour
  // applies only when the argument is undefined, which is what a missing or unknown colour name
  // leads to.
  cone: (color = orange) => [
    svgElement('ellipse', { cx: 0, cy: 6, rx: 8, ry: 2.6, ...shadow }),
    pathEl('M0 -8L7 6H-7Z', outlined(color, white, 1.3, roundJoins)),
    pathEl('M-3.4 -1H3.4', stroke(white, 1.6)),
  ],
  ball: (color = white) => [
    circle(0.8, 1.2, 5.5, { fill: 'rgba(0,0,0,.25)' }),
    circle(0, 0, 5.5, outlined(color, ink, 1.2)),
    pathEl('M0 -2.2L2.1 -0.7L1.3 1.8H-1.3L-2.1 -0.7Z', { fill: ink }),
  ],
  // The soft 4.4 px outline lies under the 2.4 px one and shows as a rim 1 px wide on either side.
  // The ink line covers only the edge at y = 4, so the goal has a distinct side and its rotation
  // matters.
  goal: (color = white) => [
    rect(-16, -4, 32, 8, stroke(softInk, 4.4)),
    rect(-16, -4, 32, 8, outlined('rgba(255,255,255,.35)', color, 2.4)),
    pathEl('M-8 -4V4M0 -4V4M8 -4V4M-16 0H16', stroke(color, 0.8, { opacity: '0.8' })),
    pathEl('M-16 4H16', stroke(ink, 2.4)),
  ],
  hurdle: (color = yellow) => [
    pathEl('M-12 0H12', stroke(color, 4, roundCaps)),
    pathEl('M-12 -4V4M12 -4V4', stroke(ink, 2, roundCaps)),
  ],
  // Nine rungs stand 8 px apart, from -32 to 32, and so meet both ends of the rails.
  ladder: (color = yellow) => [
    pathEl(`M-9 -32V32M9 -32V32${repeat(9, (i) => `M-9 ${i * 8 - 32}H9`)}`, stroke(color, 2, roundCaps)),
  ],
  // The two lines split the 52 px width into thirds: 52 / 6 is about 8.7 on either side of the
  // centre.
  mat: (color = blue) => [
    rect(-26, -15, 52, 30, outlined(color, white, 1.5, { rx: 5, opacity: '0.85' })),
    pathEl('M-8.7 -15V15M8.7 -15V15', stroke('rgba(255,255,255,.5)', 1)),
  ],
  ring: (color = orange) => [circle(0, 0, 7, stroke(color, 3.2))],
  box: (color = wood) => [
    rect(-14, -10, 28, 20, outlined(color, ink, 1.4, { rx: 2.5 })),
    rect(-10, -6, 20, 12, stroke('rgba(21,27,57,.35)', 1, { rx: 1.5 })),
  ],
  pole: (color = red) => [
    circle(0.8, 1.2, 4.5, shadow),
    circle(0, 0, 4.5, outlined(white, color, 2.6)),
    circle(0, 0, 1.4, { fill: color }),
  ],
  // The thin dashed circle has the same radius as the coloured one and must follow it to stay
  // visible.
  hoop: (color = purple) => [
    circle(0, 0, 14, stroke(color, 3)),
    circle(0, 0, 14, stroke(white, 1, { ...dashed('4 6'), opacity: '0.7' })),
  ],
  bench: (color = wood) => [
    rect(-34, -6, 68, 12, outlined(color, darkWood, 1.4, { rx: 3 })),
    pathEl('M-34 0H34', stroke('rgba(0,0,0,.18)', 1)),
  ],
  // Takes no colour, so a colour chosen for a net has no effect.
  net: () => [
    pathEl('M-30 0H30', stroke(ink, 4, roundCaps)),
    pathEl('M-30 0H30', stroke(white, 1.2, dashed('2 3'))),
    each([-30, 30], (x) => circle(x, 0, 2.4, { fill: ink })),
  ],
  target: (color = red) => [
    circle(0, 0, 12, outlined(white, color, 3)),
    circle(0, 0, 7, stroke(color, 3)),
    circle(0, 0, 2.6, { fill: color }),
  ],
  instrument: (color = purple) => [
    rect(-12, -12, 24, 24, outlined(color, white, 1.5, { rx: 7 })),
    pathEl('M-3 5.5V-6.5L6 -8.5V3.5', stroke(white, 1.8, roundJoins)),
    circle(-5, 5.5, 2.6, { fill: white }),
    circle(4, 3.5, 2.6, { fill: white }),
  ],
  easel: (color = ink) => [
    pathEl('M-9 12L0 -12L9 12M0 -12V8', stroke(darkWood, 2, roundCaps)),
    rect(-10, -9, 20, 14, outlined(white, color, 1.5, { rx: 1.5 })),
  ],
  // The nested loops place four blocks of 3 by 6 px flush against the left and right sides of the
  // body, which ends at -12 and 12.
  robot: (color = primary) => [
    rect(-12, -10, 24, 20, outlined(color, white, 1.5, { rx: 5 })),
    each([-8, 2], (y) => each([-15, 12], (x) => rect(x, y, 3, 6, { rx: 1, fill: ink }))),
    pathEl('M-5 2L0 -6L5 2Z', { fill: white }),
  ],
  chair: (color = wood) => [
    rect(-8, -6, 16, 14, outlined(color, darkWood, 1.2, { rx: 2.5 })),
    pathEl('M-9 -8H9', stroke(darkWood, 3, roundCaps)),
  ],
  // There is no default parameter because the fallbacks differ: ink for the outline, the softer
  // ink for the lines of writing. A chosen colour replaces both.
  card: (color) => [
    rect(-8, -11, 16, 22, outlined(white, color ?? ink, 1.5, { rx: 2 })),
    pathEl('M-4 -4H4M-4 0H4M-4 4H2', stroke(color ?? softInk, 1.3, roundCaps)),
  ],
  // Eight curves of 7 px, bending up and down in turn, run from -28 to 28. The end blocks reach
  // from -33 to -27 and from 27 to 33, overlapping the rope by 1 px.
  rope: (color = '#c47a12') => [
    pathEl(`M-28 0${repeat(8, (i) => `q3.5 ${i % 2 ? 4 : -4} 7 0`)}`, stroke(color, 2.2, roundCaps)),
    each([-33, 27], (x) => rect(x, -2.5, 6, 5, { rx: 2, fill: ink })),
  ],
  'wall-hold': (color = orange) => [
    pathEl('M-7 -3C-6 -8 2 -9 6 -5C9 -2 8 4 3 6C-2 8 -9 4 -7 -3Z', outlined(color, 'rgba(0,0,0,.35)', 1)),
    circle(0, -1, 1, { fill: 'rgba(0,0,0,.45)' }),
  ],
  buoy: (color = orange) => [circle(0, 0, 6, outlined(color, white, 1.5)), pathEl('M-6 0H6', stroke(white, 2))],
  paddle: (color = red) => [
    pathEl('M3 4L10 11', stroke(darkWood, 3.5, roundCaps)),
    circle(-2, -1, 7.5, outlined(color, ink, 1.2)),
  ],
} satisfies Record<EquipmentKind, (color?: string) => string[]>;

/**
 * Checks own keys only, so a stored kind such as 'constructor', which every object inherits, does
 * not pass as equipment.
 */
export function isEquipment(element: DiagramElement): element is EquipmentElement {
  return Object.hasOwn(drawings, element.t);
}

/**
 * Takes the position in canvas pixels apart from the element, whose own x and y are percentages.
 * The legend can therefore draw a kind that has no place on the surface.
 */
export function renderEquipmentObject(element: Omit<EquipmentElement, 'x' | 'y'>, x: number, y: number): string {
  // A colour name that is not found gives undefined and lets the drawing use its default; a kind
  // that is not found gives no markup at all.
  const pieces = entryOf(drawings, element.t)?.(entryOf(namedColors, element.color));
  if (!pieces) return '';
  // The pieces are drawn about 0, 0, so the group's transform both places them and turns them
  // about their own point.
  return svgElement('g', { class: 'dd-object', transform: placedAt(x, y, round1(element.rot)) }, pieces.join(''));
}
