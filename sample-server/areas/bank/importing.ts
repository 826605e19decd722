/*
 * Turns the bytes of an uploaded statement into a stored import. `readStatement` decodes and
 * parses, and refuses a file without operations or with an unreadable amount; `addImport` then
 * keeps the incoming transfers that earlier imports do not hold yet. Outgoing operations are just
 * counted.
 */
import { randomUUID } from 'node:crypto';
import { refuse } from '../../http';
import type { World } from '../../world';
import { readCsv } from './formats/csv';
import { readMt940 } from './formats/mt940';
import type { Operation, Statement } from './formats/statement';
import { importsOf, type StoredImport } from './state';

/** Polish banks that do not write UTF-8 write Windows-1250. */
function decode(bytes: Uint8Array): string {
  // `fatal` makes invalid UTF-8 throw; otherwise wrong letters would be replaced silently and the
  // fallback never reached.
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return new TextDecoder('windows-1250').decode(bytes);
  }
}

export function readStatement(bytes: Uint8Array): Statement {
  const text = decode(bytes);
  const statement = readMt940(text) ?? readCsv(text);
  if (!statement?.operations.length) {
    refuse(422, 'STATEMENT_UNKNOWN', 'Nie znaleźliśmy operacji w tym pliku. Wybierz w banku eksport CSV lub MT940.');
  }
  if (statement.operations.some(({ amount }) => Number.isNaN(amount))) {
    refuse(422, 'STATEMENT_BROKEN', 'Nie udało się odczytać kwoty jednej z operacji. Wyeksportuj wyciąg ponownie.');
  }
  return statement;
}

/** What two exports of one transfer share, even in different formats. */
export const likeness = ({ booked_on, amount, currency, title }: Operation) =>
  [booked_on, amount, currency, title].join('|');

/**
 * Stricter than `likeness`: with another reference a transfer is imported as new, and
 * `suggestionsFor` merely warns of a possible duplicate.
 */
const identity = (one: Operation) => [likeness(one), one.counterparty, one.bank_reference].join('|');

/** Each known transfer accounts for one line only: a family may really pay the same twice in a day. */
function newAmong(incoming: readonly Operation[], world: World): Operation[] {
  const known = new Map<string, number>();
  for (const key of importsOf(world).flatMap(({ transfers }) => transfers.map(identity))) {
    known.set(key, (known.get(key) ?? 0) + 1);
  }
  return incoming.filter((one) => {
    // With two known and three equal incoming lines, `left` is 2, 1 and 0, so the third is new.
    const left = known.get(identity(one)) ?? 0;
    known.set(identity(one), left - 1);
    return left <= 0;
  });
}

type Origin = Pick<StoredImport, 'id' | 'file_name' | 'digest' | 'created_at' | 'user_name'>;

export function addImport(world: World, { operations, ...statement }: Statement, origin: Origin): StoredImport {
  const incoming = operations.filter(({ amount }) => amount > 0);
  // Days are written year first, so sorting them as text puts them in order of time.
  const days = operations.map(({ booked_on }) => booked_on).sort();
  const stored: StoredImport = {
    ...statement,
    ...origin,
    period_from: days[0] ?? '',
    period_to: days.at(-1) ?? '',
    total: operations.length,
    incoming: incoming.length,
    transfers: newAmong(incoming, world).map((one) => ({ ...one, id: randomUUID(), version: 1, status: 'pending' })),
  };
  // Stored after the comparison, or the statement's own transfers would count as known. The newest
  // import stands first.
  importsOf(world).unshift(stored);
  return stored;
}
