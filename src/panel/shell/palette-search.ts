/*
 * Turns the shared data into a flat list of things the palette can open, and searches that list.
 * The search text is folded once, when the entries are built, so that a query only has to be
 * compared with it.
 */
import { type BootstrapData, offerSearchText } from '../../core/records';
import type { ResourceKind } from '../../core/screen-props';
import { searchRows, searchWords } from '../../core/search';
import { sectionResourceKind } from '../resources';

export interface PaletteResult {
  /** The section to open. */
  target: string;
  kind: ResourceKind;
  id: string;
  name: string;
}

interface Entry extends PaletteResult {
  words: string;
}

const most = 20;

/** Everything that the palette can find in the sections the person may open, with its folded search text. */
export function paletteEntries(data: BootstrapData, paths: readonly string[]): Entry[] {
  const entries: Entry[] = [];
  for (const [section, kind] of Object.entries(sectionResourceKind)) {
    // Whoever may open "odkrywaj" gets groups there, even without "grupy" among the paths, because
    // the check below looks at the target.
    const target = section === 'grupy' && paths.includes('odkrywaj') ? 'odkrywaj' : section;
    if (!paths.includes(target)) continue;
    const rows: { id: string; name: string; aliases?: string[] }[] = data[kind] ?? [];
    for (const row of rows) {
      const words =
        kind === 'groups' ? offerSearchText(data.categories ?? [], row) : [row.name, ...(row.aliases ?? [])].join(' ');
      entries.push({ target, kind, id: row.id, name: row.name, words: searchWords(words) });
    }
  }
  return entries;
}

export function findInPalette(entries: readonly Entry[], query: string): PaletteResult[] {
  // Cut after the search, so a match far down the entries is still found.
  return searchRows(entries, query, ({ words }) => words).slice(0, most);
}
