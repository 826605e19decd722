/** Folds a text for search: "Łódź" is found by "lodz". Edge spaces stay. */
export function searchFold(value: unknown): string {
  // Polish has no casing rules of its own, and naming a locale is slow for thousands of rows.
  return String(value ?? '')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('ł', 'l');
}

/** A plain match that keeps diacritics, for screens where "l" and "ł" are different answers. */
export function includesText(value: unknown, query: string): boolean {
  return String(value ?? '')
    .toLowerCase()
    .includes(query.trim().toLowerCase());
}
