/*
 * Turns an invoice, and what is known of its bank transfer, into the values of a letter's
 * placeholders. The sum is worked out first, since `termin_doplaty` is given only with it. What is
 * unknown is left out, so that its placeholder stays in the text for the writer.
 */
import type { Invoice, TransferDetails } from '../../../core/records';
import type { Language } from '../../../ui/translation';
import { cleanPlaceholderText, formatPlaceholderDate, formatPlaceholderMoney, joinCleaned } from './format';
import { mergePlaceholderValues, type PlaceholderValues } from './template';

/**
 * Has to name the same keys as the result of `invoicePlaceholderValues`: a key that is missing
 * here is not counted among a bill's words after the template has changed.
 */
export const invoicePlaceholderKeys = [
  'kwota',
  'termin',
  'tytul_przelewu',
  'numer_konta',
  'imie_uczestnika',
  'kwota_pozostala',
  'termin_doplaty',
];

export interface InvoiceContext {
  invoice?: Invoice;
  transfer?: TransferDetails;
  participantName?: string;
}

const longestTransferTitle = 140;

function defaultTransferTitle({ name }: Invoice, participantName?: string): string {
  // Only this title is cut; one from the transfer details keeps its length.
  return joinCleaned(' ', name, participantName).slice(0, longestTransferTitle);
}

/** In grosze. Unlike `openAmount` it does not guess: a family is asked for no sum that is not known. */
function amountStillDue(invoice: Invoice, transfer?: TransferDetails): number | undefined {
  // With 9000 told, and an invoice of 14900 with 9900 paid, 5000 is asked for. The inner call has
  // no transfer, so it goes on to the invoice's own figures.
  const told = Number(transfer?.amount_due);
  // Either may be from before the last payment.
  if (Number.isFinite(told)) return Math.min(told, amountStillDue(invoice) ?? told);
  const { amount, paid_amount, status } = invoice;
  if (!Number.isFinite(amount)) return undefined;
  if (status === 'cancelled' || status === 'paid') return 0;
  if (typeof paid_amount === 'number') return Math.max(0, amount - paid_amount);
  // Without a paid sum, another status leaves the rest unknown.
  return !status || status === 'unpaid' ? amount : undefined;
}

export function invoicePlaceholderValues(context: InvoiceContext, language: Language): PlaceholderValues {
  const { invoice, transfer, participantName } = context;
  if (!invoice) return {};
  const due = amountStillDue(invoice, transfer) ?? 0;
  const amount = due > 0 ? formatPlaceholderMoney(due, language, transfer?.currency || undefined) : '';
  const deadline = formatPlaceholderDate(invoice.due, language, { weekday: false, year: true });
  return mergePlaceholderValues({
    kwota: amount,
    termin: deadline,
    tytul_przelewu: cleanPlaceholderText(transfer?.title) || defaultTransferTitle(invoice, participantName),
    numer_konta: transfer?.configured ? cleanPlaceholderText(transfer.bank_account) : '',
    imie_uczestnika: cleanPlaceholderText(participantName),
    kwota_pozostala: amount,
    termin_doplaty: amount && deadline,
  });
}
