/*
 * Works out a participant's balance, debts, invoices and ledger from the stored invoices. No
 * ledger is stored: `movementsOf` rebuilds one for each invoice from its entries and present
 * amounts, and `moneyOf` joins them, newest first. Charges are negative and payments positive, so
 * a balance below zero is owed.
 */
import type { LedgerEntry, ProfileMoney } from '../../../src/panel/families/profile/history';
import { warsawDay } from '../../clock';
import { sumOf } from '../../lists';
import type { StoredInvoice, World } from '../../world';
import { allInvoices } from '../archive/state';
import { leftToPay } from '../invoices/booking';
import { chargesOf } from '../pricing/state';
import { isOpen } from '../work/state';

const amountOf = (rows: readonly { amount: number }[]) => sumOf(rows, ({ amount }) => amount);

/** A charge's movements in the order in which they happened. They add up to what it leaves owed or overpaid. */
function movementsOf(invoice: StoredInvoice): LedgerEntry[] {
  const { id, name, status, amount, paid_amount = 0, credited_amount = 0, entries = [], created_at = '' } = invoice;
  const lastChange = invoice.updated_at ?? created_at;
  // The first correction knows the original amount. Without one, it is the present amount plus
  // what was credited.
  let charged = entries.find(({ kind }) => kind === 'correct')?.amount_before ?? amount + credited_amount;
  const movements: Omit<LedgerEntry, 'id'>[] = [{ kind: 'charge', amount: -charged, created_at }];
  let paid = 0;
  for (const { kind, amount, reason, reference, actor_name, created_at } of entries) {
    // The difference is booked, and the next correction starts from the new amount: 10 000
    // corrected to 8 000 gives +2 000.
    if (kind === 'correct') {
      movements.push({ kind: 'correction', amount: charged - amount, created_at, reference: reason, actor_name });
      charged = amount;
    } else {
      // Money received raises the balance; money given back lowers it and counts against `paid`.
      const signed = kind === 'settle' ? amount : -amount;
      const kindOfMove = kind === 'settle' ? 'payment' : 'refund';
      movements.push({ kind: kindOfMove, amount: signed, created_at, reference: reason ?? reference, actor_name });
      paid += signed;
    }
  }
  // Seeds may mark a charge as paid without a record of the payment.
  movements.push({ kind: 'payment', amount: paid_amount - paid, created_at: invoice.paid_at ?? lastChange });
  // Books whatever still separates the charged sum from what stands: 5 000 for a cancelled charge
  // of 5 000, or the credited part of one never corrected. The movements thus add up to the paid
  // amount less what stands.
  const stands = status === 'cancelled' ? 0 : amount;
  movements.push({ kind: 'cancellation', amount: charged - stands, created_at: lastChange });
  // Empty movements go before numbering, so the ids of an invoice run on without gaps.
  return movements
    .filter(({ amount }) => amount !== 0)
    .map((movement, index) => ({ ...movement, id: `${id}:${index}`, invoice_name: name }));
}

function newestFirst<Row extends { created_at?: string }>(rows: Row[]): Row[] {
  // Sorting upwards and then reversing puts the later of two rows with the same time first.
  // Sorting downwards would leave them in their old order.
  return rows.toSorted((a, b) => (a.created_at ?? '').localeCompare(b.created_at ?? '')).reverse();
}

export function moneyOf(world: World, participantId: string, forStaff: boolean): ProfileMoney {
  const { enrollments, groups, tasks } = world.data;
  const invoices = allInvoices(world).filter(({ participant_id }) => participant_id === participantId);
  const ledger = newestFirst(invoices.flatMap(movementsOf));
  const today = warsawDay();
  // An invoice due today is not overdue yet; one without a due date never is.
  const isOverdue = (invoice: StoredInvoice) => leftToPay(invoice) > 0 && !!invoice.due && invoice.due < today;
  const billed = chargesOf(world).filter(({ participant_id }) => participant_id === participantId);
  // What was charged for the days before a move goes on with the child, and still names the former group.
  const groupNameOf = ({ id: invoiceId, enrollment_id }: StoredInvoice) => {
    const place = enrollments.find(({ id }) => id === enrollment_id);
    const { name } = groups.find(({ id }) => id === place?.group_id) ?? {};
    return billed.find(({ invoice_ids }) => invoice_ids.includes(invoiceId))?.group_name ?? name;
  };
  // A held amount counts only while its task is still open.
  const waits = ({ held_task }: StoredInvoice) => tasks.some((task) => task.id === held_task && isOpen(task));
  // `balance` has a sign, `outstanding` does not: the same debt is -3 000 in one and 3 000 in the
  // other. Viewers who are not staff get the ledger without references and the names of those who
  // acted.
  return {
    balance: amountOf(ledger),
    outstanding: sumOf(invoices, leftToPay),
    overdue: sumOf(invoices.filter(isOverdue), leftToPay),
    paid_total: sumOf(invoices, ({ paid_amount = 0 }) => paid_amount),
    held_total: sumOf(invoices.filter(waits), ({ held_amount = 0 }) => held_amount),
    invoices: newestFirst(invoices).map((invoice) => {
      const {
        id,
        name,
        description,
        due,
        amount,
        paid_amount: paid,
        status,
        carried_amount,
        credited_amount,
      } = invoice;
      const derived = { group_name: groupNameOf(invoice), overdue: isOverdue(invoice) };
      return { id, name, description, due, amount, paid, status, carried_amount, credited_amount, ...derived };
    }),
    ledger: forStaff ? ledger : ledger.map(({ reference, actor_name, ...entry }) => entry),
  };
}
