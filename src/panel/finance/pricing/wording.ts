import { ApiError, failureText } from '../../../core/api';
import { formatMoney } from '../../../core/money';
import type { InvoiceStatus } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatDayKey, shortDate } from '../../../core/time';
import type { StatusLook } from '../../../ui';
import { plural, text, translate } from '../../../ui/translation';

/** Names the fields that the server refused; without any, its message. */
export function pricingErrorText(error: unknown, fallback: string): string {
  const fields = error instanceof ApiError && Array.isArray(error.fields) ? error.fields : [];
  const keys = fields.map((entry) => entry?.field).filter(Boolean);
  return keys.length ? translate('Sprawdź pola formularza: {0}', keys.join(', ')) : failureText(error, fallback);
}

/** Why two days of a form make no period, or "". Either may be empty. */
export function periodRefusal(from: string, to: string): string {
  return from && to && to < from ? translate('Data zakończenia nie może być wcześniejsza niż data rozpoczęcia.') : '';
}

export function formatShortDay(day: string | null | undefined): string {
  return day ? formatDayKey(day, shortDate) : '—';
}

export const isMonthKey = (month: string) => /^\d{4}-\d{2}$/.test(month);

export function formatMonthLabel(month: string): string {
  return (isMonthKey(month) && formatDayKey(`${month}-15`, { month: 'long', year: 'numeric' })) || month;
}

/** What is taken off a price: "−16,00 zł". Zero has no sign. */
export function formatReduction(grosze: number | null | undefined): string {
  return grosze ? `−${formatMoney(grosze)}` : formatMoney(0);
}

export const installmentsText = (count: number) => plural(count, 'rata', 'raty', 'rat');

export const visitsText = (count: number) => plural(count, 'wejście', 'wejścia', 'wejść');

const invoiceStatusChips = {
  paid: { label: text('Opłacona'), tone: 'green' },
  partial: { label: text('Częściowo opłacona'), tone: 'amber' },
  unpaid: { label: text('Do zapłaty'), tone: 'blue' },
  cancelled: { label: text('Anulowana'), tone: 'muted' },
} satisfies Record<InvoiceStatus, StatusLook>;

/** A document whose status is missing or unknown counts as not paid. */
export function invoiceStatusChip(status: string | null | undefined): StatusLook {
  return entryOf<StatusLook>(invoiceStatusChips, status) ?? invoiceStatusChips.unpaid;
}
