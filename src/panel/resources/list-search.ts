import { type BootstrapData, dataIndex, type Group, offerSearchText, type ServerRecord } from '../../core/records';
import type { ResourceKind } from '../../core/screen-props';
import { searchRows, searchWords } from '../../core/search';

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
  /** Whom a charge is for. */
  participant_id?: string;
}

interface SearchableRow {
  row: ResourceRow;
  words: string;
}

/** Prepares the rows for search, once for each data set: folding thousands of texts at every key press would lag. */
export function searchableRows(kind: ResourceKind, rows: readonly ResourceRow[], data: BootstrapData): SearchableRow[] {
  const { participants } = dataIndex(data);
  return rows.map((row) => {
    const words = [row.name, row.description, row.category, row.email, ...(row.aliases ?? [])];
    if (kind === 'groups') words.push(offerSearchText(data.categories ?? [], row as Group));
    if (row.participant_id) words.push(participants.get(row.participant_id)?.name);
    return { row, words: searchWords(words.filter(Boolean).join(' ')) };
  });
}

/** The rows that the typed words find and that have the status, the closest first; "all" takes any. */
export function findRows(rows: readonly SearchableRow[], query: string, status: string): ResourceRow[] {
  const wanted = rows.filter(({ row }) => status === 'all' || row.status === status);
  return searchRows(wanted, query, ({ words }) => words).map(({ row }) => row);
}
