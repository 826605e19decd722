/*
 * Turns the lines of a billing run into stored charges, raises the invoices or instalment plans
 * for them and records the whole as one batch. Lines go through issue, which has raiseDocuments
 * make the documents first and then hands the finished charges to recordBatch. Both the charge
 * list and the batch history in the world are changed in place.
 */
import { randomUUID } from 'node:crypto';
import type { BillingTotals } from '../../../src/panel/finance/pricing/billing/api';
import { sumOf } from '../../lists';
import type { World } from '../../world';
import { charge } from '../invoices/charges';
import { openPlan, scheduleOf } from './plans';
import { batchesOf, chargesOf, type Line, type StoredCharge } from './state';

/**
 * A date without a time is read as UTC, so the formatter stays in UTC too; the 15th, used below,
 * is far from either end of the month.
 */
const monthNames = new Intl.DateTimeFormat('pl', { month: 'long', year: 'numeric', timeZone: 'UTC' });

export function totalsOf(lines: readonly Line[]) {
  // A line discounted to 0 is waived: it still counts in gross, discounts and participants, but
  // not in new_count or invoices. Lines of 20000, 20000 and 10000 that come down to 20000, 0 and
  // 2800 give discounts of 27200, with two new and one waived.
  const payable = lines.filter(({ amount }) => amount > 0);
  const gross = sumOf(lines, (line) => line.gross);
  const amount = sumOf(lines, (line) => line.amount);
  return {
    amount,
    gross,
    discounts: gross - amount,
    new_count: payable.length,
    participants: new Set(lines.map(({ participant_id }) => participant_id)).size,
    waived_count: lines.length - payable.length,
    discounted_count: lines.filter(({ discounts }) => discounts?.length).length,
    invoices: sumOf(payable, ({ installments }) => installments),
  } satisfies BillingTotals;
}

interface Issuing {
  month: string;
  actor: string;
  created_at: string;
}

/** Remembers charges as one entry of the history. */
export function recordBatch(world: World, charges: readonly StoredCharge[], issuing: Issuing): void {
  const { new_count, discounts, amount } = totalsOf(charges);
  chargesOf(world).push(...charges);
  // The newest batch goes first, while charges are appended.
  batchesOf(world).unshift({ ...issuing, batch_id: randomUUID(), charges: new_count, discounts, total: amount });
}

function raiseDocuments(world: World, line: Line, { month, created_at }: Issuing): string[] {
  const { participant_id, enrollment_id, amount, installments, due, kind, tariff_name } = line;
  // A season is charged once for all its months, so its name carries no month.
  const name = kind === 'season' ? `${tariff_name}` : `${tariff_name}, ${monthNames.format(new Date(`${month}-15`))}`;
  const values = { enrollment_id, created_at, due };
  if (installments > 1) {
    const schedule = scheduleOf(amount, installments, due);
    return [...openPlan(world, { participant_id, name, total: amount }, schedule, values).invoice_ids];
  }
  const invoice = charge(world, participant_id, amount, name, values);
  // A waived line raises no invoice and keeps an empty list.
  return invoice ? [invoice.id] : [];
}

/** Turns the lines of a run into charges with their documents. */
export function issue(world: World, lines: readonly Line[], issuing: Issuing): StoredCharge[] {
  const charges = lines.map(
    ({ state, ...line }): StoredCharge => ({
      ...line,
      charge_id: randomUUID(),
      month: issuing.month,
      status: state === 'waived' ? 'waived' : 'issued',
      invoice_ids: raiseDocuments(world, line, issuing),
    }),
  );
  recordBatch(world, charges, issuing);
  return charges;
}
