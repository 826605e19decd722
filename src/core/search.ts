import { useMemo } from 'preact/hooks';

/** Folds a text for search: "Łódź" is found by "lodz", "O'Neil" by "O’Neil". Edge spaces stay. */
export function searchFold(value: unknown): string {
  // Polish has no casing rules of its own, and naming a locale is slow for thousands of rows.
  return String(value ?? '')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('ł', 'l')
    .replaceAll('ø', 'o')
    .replaceAll('đ', 'd')
    .replaceAll('ß', 'ss')
    .replaceAll('’', "'");
}

/**
 * The folded words of a text, for `wordSearch`. Make them once for each data set: at every key press it would lag.
 * "Nowak-Lis" keeps its hyphen, which tells it from "Nowak".
 */
export const searchWords = (value: unknown): string =>
  ` ${searchFold(value).replace(/[^\p{L}\p{N}]{2,}|[^\p{L}\p{N}-]/gu, ' ')}`;

const withoutHyphens = (words: string) => words.replaceAll('-', ' ');

/**
 * Whether a text's `searchWords` hold what was typed, or words that begin like the typed ones, in any order:
 * "Bąk Ignacy" finds "Ignacy Bąk".
 */
export function wordSearch(query: string): (words: string) => boolean {
  const typed = withoutHyphens(searchWords(query)).trim();
  const beginnings = typed.split(' ').map((word) => ` ${word}`);
  return (words) => {
    const plain = withoutHyphens(words);
    return plain.includes(typed) || beginnings.every((beginning) => plain.includes(beginning));
  };
}

/**
 * What a search has found, the closest first: the text as it was typed, and whole words before words that only begin so.
 * "Antoni Nowak" finds Antonina Nowak and Antoni Nowak-Lis too, and is not meant for them.
 */
export function closestFirst<Row>(found: readonly Row[], query: string, wordsOf: (row: Row) => string): Row[] {
  const typed = searchWords(query).trim();
  if (!typed) return [...found];
  const wanted = [typed, ...typed.split(' ').flatMap((word) => [word, `${word} `])].map((part) => ` ${part}`);
  const closeness = (row: Row) => {
    const words = `${wordsOf(row)} `;
    return wanted.filter((part) => words.includes(part)).length;
  };
  return found
    .map((row) => ({ row, close: closeness(row) }))
    .sort((a, b) => b.close - a.close)
    .map(({ row }) => row);
}

/** The rows whose `searchWords` hold what was typed, the closest first. */
export function searchRows<Row>(rows: readonly Row[], query: string, wordsOf: (row: Row) => string): Row[] {
  const isFound = wordSearch(query);
  const found = rows.filter((row) => isFound(wordsOf(row)));
  return closestFirst(found, query, wordsOf);
}

/** `searchRows` for a field: the texts are folded once for all letters. Of equally close rows `chosen` comes first. */
export function useSearch<Row>(rows: readonly Row[], textOf: (row: Row) => unknown) {
  const words = useMemo(() => new Map(rows.map((row) => [row, searchWords(textOf(row))])), [rows, textOf]);
  return (query: string, chosen?: Row): Row[] =>
    searchRows(chosen ? [chosen, ...rows] : rows, query, (row) => words.get(row) ?? '');
}

/** A plain match that keeps diacritics, for screens where "l" and "ł" are different answers. */
export function includesText(value: unknown, query: string): boolean {
  return String(value ?? '')
    .toLowerCase()
    .includes(query.trim().toLowerCase());
}
