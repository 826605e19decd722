import { getIntlLocale } from '../../translation';

export type SortValue = string | number | null | undefined;

export interface Sort {
  /** The key of a column. */
  key: string;
  descending: boolean;
}

const isBlank = (value: SortValue) => value === null || value === undefined || value === '' || Number.isNaN(value);

/** Texts as a person sorts them. Rows without a value stand last in both directions; equal ones keep their order. */
export function sortRows<Row>(rows: readonly Row[], sortBy: (row: Row) => SortValue, descending: boolean): Row[] {
  const { compare } = new Intl.Collator(getIntlLocale(), { numeric: true });
  const sign = descending ? -1 : 1;
  return rows
    .map((row) => ({ row, value: sortBy(row) }))
    .sort(({ value: a }, { value: b }) => {
      if (isBlank(a) || isBlank(b)) return Number(isBlank(a)) - Number(isBlank(b));
      return sign * (typeof a === 'number' && typeof b === 'number' ? a - b : compare(String(a), String(b)));
    })
    .map(({ row }) => row);
}
