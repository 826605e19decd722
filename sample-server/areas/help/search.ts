import { fold } from '../../texts';

/** The rows that have all the words; where none has, those that have some, the closest first. */
export function search<Row>(rows: readonly Row[], query: string, textOf: (row: Row) => string) {
  // Only a word's beginning counts, since Polish changes its end.
  const stems = (fold(query).match(/[\p{L}\d]{2,}/gu) ?? [fold(query)]).map((word) => word.slice(0, 6));
  const scored = rows
    .map((row) => ({ row, hits: stems.filter((stem) => fold(textOf(row)).includes(stem)).length }))
    .filter(({ hits }) => hits > 0)
    .sort((a, b) => b.hits - a.hits);
  const whole = scored.filter(({ hits }) => hits === stems.length);
  const partial = whole.length === 0 && scored.length > 0;
  return { found: (partial ? scored : whole).map(({ row }) => row), partial };
}
