import { useMemo } from 'preact/hooks';
import { searchFold } from '../../../core/search';

/** The whole numbers of a range as the options of a list. */
export function numberOptions(from: number, to: number, label: (number: number) => string = String) {
  return Array.from({ length: to - from + 1 }, (_, step) => ({ value: `${from + step}`, label: label(from + step) }));
}

/** The rows whose text holds the query, without regard to diacritics. The texts are folded once, not for each letter. */
export function useMatches<Row>(rows: readonly Row[], textOf: (row: Row) => unknown, query: string): Row[] {
  const folded = useMemo(() => rows.map((row) => searchFold(textOf(row))), [rows, textOf]);
  const wanted = searchFold(query.trim());
  return rows.filter((_, place) => folded[place]?.includes(wanted));
}
