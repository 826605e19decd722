/** Orders texts by the Polish alphabet. */
export const { compare } = new Intl.Collator('pl');

export const byName = (a: { name: string }, b: { name: string }) => compare(a.name, b.name);

export const sumOf = <Row>(rows: readonly Row[], value: (row: Row) => number) =>
  rows.reduce((total, row) => total + value(row), 0);
