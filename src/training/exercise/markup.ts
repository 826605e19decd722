// Writing SVG as text. Everything that is not a number passes through `escapeXml`: own exercises come from people.
import type { Point } from './diagram-format';

export type SvgAttributes = Record<string, string | number | boolean | null | undefined>;

/** Stored values may be numbers written as text; nothing else counts as a number. */
function toNumber(value: unknown): number {
  return typeof value === 'number' || typeof value === 'string' ? Number(value) : Number.NaN;
}

export function round1(value: unknown): number {
  const rounded = Math.round(toNumber(value) * 10) / 10;
  // Adding zero turns a negative zero into a plain one.
  return Number.isFinite(rounded) ? rounded + 0 : 0;
}

export function clampNumber(value: unknown, low: number, high: number): number {
  const number = toNumber(value);
  return Number.isFinite(number) ? Math.min(high, Math.max(low, number)) : low;
}

// biome-ignore lint/suspicious/noControlCharactersInRegex: these are the characters that XML forbids
const notPlain = /[\u0000-\u0008\u000B\u000C\u000E-\u001F\uFFFE\uFFFF&<>"']/g;
const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

export function escapeXml(value: unknown): string {
  return String(value ?? '').replace(notPlain, (character) => entities[character] ?? '');
}

function numberText(value: unknown): string {
  const rounded = round1(value);
  // From 1e21 on, a number would be written with an exponent.
  return String(Math.abs(rounded) < 1e21 ? rounded : BigInt(rounded));
}

/** Numbers are rounded to one decimal: pass a finer one, such as an opacity, as text. `content` is taken as it is. */
export function svgElement(tag: string, attributes: SvgAttributes, content?: string): string {
  let markup = `<${tag}`;
  for (const name in attributes) {
    const value = attributes[name];
    if (value === undefined || value === null || value === false || value === '') continue;
    markup += ` ${name}="${typeof value === 'number' ? numberText(value) : escapeXml(value)}"`;
  }
  return content === undefined ? `${markup}/>` : `${markup}>${content}</${tag}>`;
}

export function svgGroup(attributes: SvgAttributes, content: string): string {
  return content ? svgElement('g', attributes, content) : '';
}

export function polylinePath(points: readonly Point[]): string {
  return points.map(([x, y], index) => `${index ? 'L' : 'M'}${numberText(x)} ${numberText(y)}`).join('');
}

export function formatTemplate(text: string, ...values: unknown[]): string {
  return text.replace(/\{(\d+)\}/g, (_, index) => String(values[Number(index)] ?? ''));
}

/** FNV-1a over UTF-16 code units, in base 36. */
export function diagramIdHash(text: string): string {
  let hash = 2166136261;
  for (let index = 0; index < text.length; index++) hash = Math.imul(hash ^ text.charCodeAt(index), 16777619);
  return (hash >>> 0).toString(36);
}
