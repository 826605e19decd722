import { type Invoice, openAmount } from '../../../core/records';

export interface MoneyDue {
  /** Grosze. */
  total: number;
  count: number;
  /** The nearest due date, `YYYY-MM-DD`; "" when no charge has one. */
  due: string;
  overdue: boolean;
}

/** What the family has left to pay; for one child alone when it is given. */
export function moneyDue(invoices: readonly Invoice[], childId: string, today: string): MoneyDue {
  const open = invoices.filter(
    (invoice) => openAmount(invoice) > 0 && (!childId || invoice.participant_id === childId),
  );
  const due = open.flatMap((invoice) => invoice.due || []).sort()[0] ?? '';
  return {
    total: open.reduce((sum, invoice) => sum + openAmount(invoice), 0),
    count: open.length,
    due,
    overdue: due !== '' && due < today,
  };
}
