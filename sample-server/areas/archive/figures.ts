import type { KpiFigure } from '../../../src/panel/insight/trends/trend-words';
import { iso } from '../../clock';
import type { Call } from '../../http';
import type { StoredInvoice, World } from '../../world';
import { allMarks } from './state';

/** The dashboard and the reports count by the same rules. */
export const countsAsThere = (status: string) => ['present', 'late', 'makeup'].includes(status);

/** With one decimal; nothing of nothing. */
export const percent = (part: number, whole: number) => (whole ? Math.round((part / whole) * 1000) / 10 : null);

/**
 * How many were marked and how many were there, by class. Whoever has booked a make-up class has a mark before it takes
 * place, which tells nothing yet.
 */
export function talliesByClass(world: World) {
  const now = iso(Date.now());
  const ahead = new Set(world.data.occurrences.filter(({ start }) => start > now).map(({ id }) => id));
  const tallies = new Map<string, { marked: number; there: number }>();
  for (const { occurrence_id, status } of allMarks(world)) {
    if (ahead.has(occurrence_id)) continue;
    const tally = tallies.get(occurrence_id) ?? { marked: 0, there: 0 };
    tally.marked++;
    if (countsAsThere(status)) tally.there++;
    tallies.set(occurrence_id, tally);
  }
  return tallies;
}

/** Money received for these charges within a time, less money returned. */
export function revenueOf(invoices: readonly StoredInvoice[], from: string, to: string): number {
  let total = 0;
  for (const { entries = [] } of invoices) {
    for (const { kind, amount, created_at } of entries) {
      if (kind !== 'correct' && created_at >= from && created_at < to) total += kind === 'settle' ? amount : -amount;
    }
  }
  return total;
}

export function compared(value: number | null, previous: number | null): KpiFigure {
  const delta = value === null || previous === null ? null : Math.round((value - previous) * 10) / 10;
  const trend = !delta ? 'flat' : delta > 0 ? 'up' : 'down';
  return { value, previous, delta, trend, change_pct: delta !== null && previous ? (delta / previous) * 100 : null };
}

/** Whose policy closes the finances sees neither payments nor revenue; the reception sees payments alone. */
export function moneyRights(call: Call): { payments: boolean; revenue: boolean } {
  const { role, access_policy } = call.get('user');
  const payments = !access_policy?.deny_read.includes('finance');
  return { payments, revenue: payments && role !== 'reception' };
}
