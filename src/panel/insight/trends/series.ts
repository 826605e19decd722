import { formatDate } from '../../../core/time';
import { translate } from '../../../ui/translation';

/** A week or a month of a series. */
interface Span {
  start: string;
  /** Not over yet. */
  partial?: boolean;
}

export const weekStart = ({ start }: Span) => formatDate(start, { day: 'numeric', month: 'short' });

export const weekLabel = (week: Span) =>
  translate(week.partial ? 'Tydzień od {0} (w toku)' : 'Tydzień od {0}', weekStart(week));

export const monthLabel = ({ start, partial }: Span) =>
  formatDate(start, { month: 'long', year: 'numeric' }) + (partial ? ` ${translate('(w toku)')}` : '');

export interface Point {
  x: number;
  y: number;
}

const at = ({ x, y }: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;

/** Path data through the points, broken where one is missing. With `partial` the way to the last is a path of its own. */
export function linePaths(points: readonly (Point | null)[], partial: boolean): { line: string; unfinished: string } {
  const settled = partial ? points.slice(0, -1) : points;
  const [from, to] = points.slice(-2);
  return {
    line: settled.map((point, index) => (point ? `${settled[index - 1] ? 'L' : 'M'}${at(point)}` : '')).join(''),
    unfinished: partial && from && to ? `M${at(from)}L${at(to)}` : '',
  };
}
