// Shapes in pixels and the paints they take. `svgElement` rounds numbers to one decimal, so opacities go as text.
import { escapeXml, round1, type SvgAttributes, svgElement } from '../exercise';

/** The colours that are the same in every theme. */
export const white = '#ffffff';
export const ink = '#1d244a';
export const primary = '#5d5fef';

export const shadow = { fill: 'rgba(0,0,0,.22)' };
export const roundCaps = { 'stroke-linecap': 'round' };
export const roundJoins = { 'stroke-linejoin': 'round' };

export function dashed(pattern: string | undefined): SvgAttributes {
  return { 'stroke-dasharray': pattern };
}

/** A line without a fill. */
export function stroke(color: string, width: number, more?: SvgAttributes): SvgAttributes {
  return outlined('none', color, width, more);
}

export function outlined(fill: string, color: string, width: number, more?: SvgAttributes): SvgAttributes {
  return { fill, stroke: color, 'stroke-width': width, ...more };
}

export function rect(x: number, y: number, width: number, height: number, attributes: SvgAttributes): string {
  return svgElement('rect', { x, y, width, height, ...attributes });
}

export function circle(cx: number, cy: number, r: number, attributes: SvgAttributes): string {
  return svgElement('circle', { cx, cy, r, ...attributes });
}

export function pathEl(d: string, attributes: SvgAttributes): string {
  return svgElement('path', { d, ...attributes });
}

/** Bold, escaped text centred on `x`, with its baseline at `y`. */
export function centredText(x: number, y: number, content: string | number, size: number, attributes: SvgAttributes) {
  const font = { 'text-anchor': 'middle', 'font-size': size, 'font-weight': 700 };
  return svgElement('text', { x, y, ...font, ...attributes }, escapeXml(content));
}

/** The transform that moves a drawing about 0, 0 to a point and turns it there. */
export function placedAt(x: number, y: number, degrees = 0): string {
  return `translate(${round1(x)} ${round1(y)})${degrees ? ` rotate(${degrees})` : ''}`;
}

/** Repeated pieces are placed by their index: adding up steps would drift over an edge. */
export function repeat(count: number, draw: (index: number) => string): string {
  return Array.from({ length: count }, (_, index) => draw(index)).join('');
}

export function each<Item>(items: readonly Item[], draw: (item: Item, index: number) => string): string {
  return items.map(draw).join('');
}
