/** Folds a text for search: "Łódź" is found by "lodz". Edge spaces stay. */
export function searchFold(value: unknown): string {
  return String(value ?? '')
    .toLocaleLowerCase('pl')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('ł', 'l');
}

/** A plain match that keeps diacritics, for screens where "l" and "ł" are different answers. */
export function includesText(value: unknown, query: string): boolean {
  return String(value ?? '')
    .toLocaleLowerCase('pl')
    .includes(query.trim().toLocaleLowerCase('pl'));
}
