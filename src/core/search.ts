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

/** The folded words of a text, for `wordSearch`. Make them once for each data set: at every key press it would lag. */
export const searchWords = (value: unknown): string => ` ${searchFold(value).replace(/[^\p{L}\p{N}]+/gu, ' ')}`;

/**
 * Whether a text's `searchWords` hold what was typed, or words that begin like the typed ones, in any order:
 * "Bąk Ignacy" finds "Ignacy Bąk".
 */
export function wordSearch(query: string): (words: string) => boolean {
  const typed = searchWords(query).trim();
  const beginnings = typed.split(' ').map((word) => ` ${word}`);
  return (words) => words.includes(typed) || beginnings.every((beginning) => words.includes(beginning));
}

/** A plain match that keeps diacritics, for screens where "l" and "ł" are different answers. */
export function includesText(value: unknown, query: string): boolean {
  return String(value ?? '')
    .toLowerCase()
    .includes(query.trim().toLowerCase());
}
