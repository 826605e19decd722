import {
  amountLeft,
  dueDay,
  type Enrollment,
  type Invoice,
  isOpenInvoice,
  isOverdue,
  type Participant,
  paidAmount,
} from '../../../../core/records';
import { ageFromBirthDate } from '../../../../ui';
import { text } from '../../../../ui/translation';
import { fiscalLookupLimit } from '../api';

const compare = (a: string, b: string) => Number(a > b) - Number(a < b);

const byDue = (a: Invoice, b: Invoice) => Number(!a.due) - Number(!b.due) || compare(a.due ?? '', b.due ?? '');

const lastChange = ({ updated_at, due }: Invoice) => updated_at || due || '';

const newestFirst = (a: Invoice, b: Invoice) =>
  compare(lastChange(b), lastChange(a)) || compare(b.due ?? '', a.due ?? '');

export const totalLeft = (invoices: readonly Invoice[]) => invoices.reduce((sum, one) => sum + amountLeft(one), 0);

/** A partly paid charge is both open and history. */
function hasPaymentHistory(invoice: Invoice): boolean {
  return invoice.status === 'paid' || invoice.status === 'cancelled' || paidAmount(invoice) > 0;
}

export interface PaymentsView {
  /** The nearest first. */
  open: Invoice[];
  overdue: Invoice[];
  /** The newest first. */
  history: Invoice[];
  year: string;
  /** On the charges that fall due in that year; grosze. */
  paidThisYear: number;
}

/** The charges of the whole family, or of one of its people. */
export function paymentsView(all: readonly Invoice[], today: string, personId = ''): PaymentsView {
  const invoices = personId ? all.filter(({ participant_id }) => participant_id === personId) : all;
  const open = invoices.filter(isOpenInvoice).sort(byDue);
  const year = today.slice(0, 4);
  return {
    open,
    overdue: open.filter((invoice) => isOverdue(invoice, today)),
    history: invoices.filter(hasPaymentHistory).sort(newestFirst),
    year,
    paidThisYear: invoices
      .filter(({ due }) => due?.startsWith(year))
      .reduce((sum, invoice) => sum + Math.max(0, paidAmount(invoice)), 0),
  };
}

/** The charges whose fiscal invoices are asked for: the newest of the history. */
export function fiscalIds(invoices: readonly Invoice[]): string[] {
  return invoices
    .filter(hasPaymentHistory)
    .sort(newestFirst)
    .map(({ id }) => id)
    .filter((id) => /^[\w-]{1,80}$/.test(id))
    .slice(0, fiscalLookupLimit);
}

/** In the order in which the years occur; "" holds the charges without a due date. */
export function byYear(history: readonly Invoice[]): [year: string, invoices: Invoice[]][] {
  const yearOf = (invoice: Invoice) => dueDay(invoice).slice(0, 4);
  return [...new Set(history.map(yearOf))].map((year) => [year, history.filter((one) => yearOf(one) === year)]);
}

export interface PersonPaymentSummary {
  participant: Participant;
  groups: number;
  /** What is to be paid by the end of this month, in grosze. */
  month: number;
  late: boolean;
  open: number;
  /** Whether the person was ever charged. */
  any: boolean;
}

export function personSummary(
  participant: Participant,
  invoices: readonly Invoice[],
  enrollments: readonly Enrollment[],
  today: string,
): PersonPaymentSummary {
  const isOwn = ({ participant_id }: Invoice | Enrollment) => participant_id === participant.id;
  const own = invoices.filter(isOwn);
  const open = own.filter(isOpenInvoice);
  return {
    participant,
    groups: enrollments.filter((place) => isOwn(place) && place.status === 'active').length,
    month: totalLeft(open.filter((invoice) => dueDay(invoice).slice(0, 7) <= today.slice(0, 7))),
    late: open.some((invoice) => isOverdue(invoice, today)),
    open: open.length,
    any: own.some(({ status }) => status !== 'cancelled'),
  };
}

/** A Polish source text. */
export function familyHeading(participants: readonly Participant[]): string {
  const ages = participants.map(({ birth_date }) => ageFromBirthDate(birth_date));
  if (ages.every((age) => age !== null && age < 18)) return text('Twoje dzieci');
  return ages.length === 1 && ages[0] !== null ? text('Uczestnik') : text('Twoja rodzina');
}
