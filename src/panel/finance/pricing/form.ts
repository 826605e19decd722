import { useMemo } from 'preact/hooks';
import { searchRows, searchWords } from '../../../core/search';

/** The whole numbers of a range as the options of a list. */
export function numberOptions(from: number, to: number, label: (number: number) => string = String) {
  return Array.from({ length: to - from + 1 }, (_, step) => ({ value: `${from + step}`, label: label(from + step) }));
}

/** Finds rows by their text, the closest first. Of equally close ones `chosen` comes before the others. */
export function useSearch<Row>(rows: readonly Row[], textOf: (row: Row) => unknown) {
  const words = useMemo(() => new Map(rows.map((row) => [row, searchWords(textOf(row))])), [rows, textOf]);
  return (query: string, chosen?: Row): Row[] =>
    searchRows(chosen ? [chosen, ...rows] : rows, query, (row) => words.get(row) ?? '');
}
