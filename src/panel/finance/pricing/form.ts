import { useMemo } from 'preact/hooks';
import { searchWords, wordSearch } from '../../../core/search';

/** The whole numbers of a range as the options of a list. */
export function numberOptions(from: number, to: number, label: (number: number) => string = String) {
  return Array.from({ length: to - from + 1 }, (_, step) => ({ value: `${from + step}`, label: label(from + step) }));
}

/** The rows that the search finds by their text. */
export function useMatches<Row>(rows: readonly Row[], textOf: (row: Row) => unknown, query: string): Row[] {
  const words = useMemo(() => rows.map((row) => searchWords(textOf(row))), [rows, textOf]);
  const isFound = wordSearch(query);
  return rows.filter((_, place) => isFound(words[place] ?? ''));
}
