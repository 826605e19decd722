import { type Category, type Group, offerSearchText, type ServerRecord } from '../../core/records';
import type { ResourceKind } from '../../core/screen-props';
import { searchFold } from '../../core/search';

/** What the list reads of a row of any kind. */
export interface ResourceRow extends ServerRecord {
  name: string;
  description?: string;
  category?: string;
  email?: string;
  role?: string;
  /** The linked account of a member of the staff. */
  user_id?: string | null;
  status?: string;
  aliases?: string[];
}

interface SearchableRow {
  row: ResourceRow;
  /** Folded. */
  text: string;
}

/** Prepares the rows for search, once for each data set: folding thousands of texts at every key press would lag. */
export function searchableRows(
  kind: ResourceKind,
  rows: readonly ResourceRow[],
  categories: readonly Category[],
): SearchableRow[] {
  return rows.map((row) => {
    const words = [row.name, row.description, row.category, row.email, ...(row.aliases ?? [])];
    if (kind === 'groups') words.push(offerSearchText(categories, row as Group));
    return { row, text: searchFold(words.filter(Boolean).join(' ')) };
  });
}

/** The rows that hold the typed text, edge spaces included, and have the status; "all" takes any. */
export function findRows(rows: readonly SearchableRow[], query: string, status: string): ResourceRow[] {
  const typed = searchFold(query);
  return rows
    .filter(({ row, text }) => (status === 'all' || row.status === status) && text.includes(typed))
    .map(({ row }) => row);
}
