import { text } from '../../ui/translation';
import { ApiError } from './error';

type Segment = string | number;

function segment(value: Segment): string {
  const part = String(value ?? '');
  if (part === '') throw new TypeError('A path segment must name something.');
  // Somebody has typed /panel/../ into the address: the path would lead elsewhere.
  if (part === '.' || part === '..') {
    throw new ApiError(text('Nie znaleziono wpisu. Mógł zostać usunięty.'), { status: 404, code: 'NOT_FOUND' });
  }
  return encodeURIComponent(part);
}

/** A server path whose inserted values are each one encoded segment: apiPath`/invoices/${id}/pdf`. */
export function apiPath(parts: TemplateStringsArray, ...values: Segment[]): string {
  return parts.reduce((path, part, index) => path + segment(values[index - 1] as Segment) + part);
}

type QueryValue = string | number | boolean | null | undefined | readonly (string | number)[];

/**
 * The path with its query: order as given, lists joined by commas, empty values left out. What must be sent even when it
 * is empty stands in the path already: `/participants?q=`.
 */
export function withQuery(path: string, values: Record<string, QueryValue>): string {
  const pairs: string[] = [];
  for (const [name, value] of Object.entries(values)) {
    const written = Array.isArray(value) ? value.join(',') : value === false ? '' : String(value ?? '');
    if (written !== '') pairs.push(`${encodeURIComponent(name)}=${encodeURIComponent(written)}`);
  }
  return pairs.length ? `${path}${path.includes('?') ? '&' : '?'}${pairs.join('&')}` : path;
}
