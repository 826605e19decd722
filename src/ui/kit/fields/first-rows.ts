import { useMemo } from 'preact/hooks';

/**
 * As much of a long list as is drawn, after what is chosen further down and would be ticked nowhere. What is unticked stays
 * until the next search: no row moves under the finger.
 */
export function useFirstRows<Row>(
  rows: readonly Row[],
  most: number,
  { chosen, idOf, search }: { chosen: readonly string[]; idOf: (row: Row) => string; search: string },
): readonly Row[] {
  const before = useMemo(() => chosen, [search]);
  if (rows.length <= most) return rows;
  const meant = new Set([...before, ...chosen]);
  return [...rows.slice(most).filter((row) => meant.has(idOf(row))), ...rows.slice(0, most)];
}
