/*
 * Reads a bank's CSV export into a `Statement` and writes one that the reader understands. Reading
 * splits the text into cells, looks for the row with both a date and an amount heading, and takes
 * the columns by their headings, so their order does not matter. What stands above that row tells
 * the bank and the account.
 */
import { writeAmount } from '../../../texts';
import { accountIn, bankOf, type Operation, readAmount, type Statement } from './statement';

/** How banks head their columns. */
const headings = {
  booked_on: /^data/,
  amount: /^kwota/,
  currency: /^waluta/,
  counterparty: /^(nadawca|kontrahent|dane kontrahenta)/,
  counterparty_account: /^((numer|nr) (konta|rachunku)|rachunek)/,
  title: /^tytuł/,
  bank_reference: /^(referencj|numer referencyjny|nr transakcji)/,
} satisfies Record<keyof Operation, RegExp>;

function cellsOf(text: string, separator: string): string[][] {
  // The groups are quoted text, plain text and what ended the cell. Quoted text may hold
  // separators, line breaks and doubled quotes.
  const cell = new RegExp(`(?:"((?:[^"]|"")*)"|([^${separator}\\r\\n]*))(${separator}|\\r?\\n|$)`, 'g');
  const rows: string[][] = [[]];
  for (const [, quoted, plain = '', end] of text.matchAll(cell)) {
    rows.at(-1)?.push((quoted?.replaceAll('""', '"') ?? plain).replace(/\s+/g, ' ').trim());
    if (end !== separator) rows.push([]);
  }
  return rows;
}

const placeOf = (row: string[], column: keyof Operation) =>
  row.findIndex((cell) => headings[column].test(cell.replace(/^#/, '').toLowerCase()));

/**
 * 09.03.2026 and 09-03-2026 become 2026-03-09; anything else passes unchanged and meets the date
 * filter in `readCsv`.
 */
const readDay = (written: string) => written.replace(/^(\d\d)[.-](\d\d)[.-](\d{4})$/, '$3-$2-$1');

/** Nothing for a text without a line of headings. */
export function readCsv(text: string): Statement | undefined {
  // With the wrong separator a heading line stays one cell, which cannot begin with both data and
  // kwota, so the next one is tried.
  for (const separator of [';', '\t', ',']) {
    const rows = cellsOf(text, separator);
    const start = rows.findIndex((row) => placeOf(row, 'booked_on') >= 0 && placeOf(row, 'amount') >= 0);
    const heading = rows[start];
    if (!heading) continue;
    const operations = rows.slice(start + 1).map((row): Operation => {
      // A column that the bank leaves out has the place -1, where a row holds nothing, hence the
      // empty text.
      const cell = (column: keyof Operation) => row[placeOf(heading, column)] ?? '';
      return {
        booked_on: readDay(cell('booked_on')),
        amount: readAmount(cell('amount')),
        currency: cell('currency') || 'PLN',
        counterparty: cell('counterparty'),
        counterparty_account: accountIn(cell('counterparty_account')),
        title: cell('title'),
        bank_reference: cell('bank_reference'),
      };
    });
    const head = rows.slice(0, start).join('\n');
    return {
      format: 'csv',
      bank: bankOf(head),
      account: accountIn(head),
      // Balances and small print follow the operations.
      operations: operations.filter(({ booked_on }) => /^\d{4}-\d\d-\d\d$/.test(booked_on)),
    };
  }
  return undefined;
}

/**
 * `placeOf` drops the # of these headings, and `bankOf` finds the bank in the first row.
 */
export function writeCsv(account: string, operations: readonly Operation[]): string {
  const rows = [
    ['mBank S.A.'],
    ['#Numer rachunku', account],
    ['#Data księgowania', '#Nadawca/Odbiorca', '#Numer konta', '#Tytuł', '#Kwota', '#Waluta', '#Referencja'],
    ...operations.map((one) => [
      one.booked_on,
      one.counterparty,
      one.counterparty_account,
      one.title,
      writeAmount(one.amount),
      one.currency,
      one.bank_reference,
    ]),
  ];
  return rows.map((row) => `${row.map((cell) => `"${cell.replaceAll('"', '""')}"`).join(';')}\r\n`).join('');
}
