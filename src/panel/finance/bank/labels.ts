/*
 * Turns the raw fields of transfers and imports into the wording that the bank screens share. The
 * functions are pure and put a fallback text or a dash where a value is missing, so callers can
 * pass optional fields directly.
 */
import { joinFacts } from '../../../core/facts';
import { formatMoney, moneyAsTyped } from '../../../core/money';
import { entryOf } from '../../../core/tables';
import { dayAndTime, formatDate, formatDayKey } from '../../../core/time';
import type { IconName } from '../../../ui';
import { polishForm, translate } from '../../../ui/translation';
import type { BankTransaction, UploadSummary } from './api';

/**
 * An empty name has two readings: the personal data was removed, or the sender was not known.
 * `titleLabel` makes the same distinction.
 */
export function payerLabel({ counterparty, personal_data_removed }: BankTransaction): string {
  return counterparty || translate(personal_data_removed ? 'Dane osobowe usunięte' : 'Nadawca nieznany');
}

export function titleLabel({ title, personal_data_removed }: BankTransaction): string {
  return title || translate(personal_data_removed ? 'Dane osobowe usunięte' : '(bez tytułu)');
}

/** "149,00 zł", but "40,00 EUR": a foreign amount never reads as złoty. */
export function amountLabel({ amount, currency }: BankTransaction): string {
  // A missing currency counts as PLN. The non-breaking space keeps the amount and its currency on
  // one line.
  return !currency || currency === 'PLN' ? formatMoney(amount) : `${moneyAsTyped(amount)}\u00a0${currency}`;
}

export function dateLabel(day: string | null | undefined, { withYear = true } = {}): string {
  // Tests the shape only, so a full timestamp gives a dash; use `instantLabel` for those.
  if (!day || !/^\d{4}-\d\d-\d\d$/.test(day)) return '—';
  return formatDayKey(day, { day: 'numeric', month: 'short', year: withYear ? 'numeric' : undefined }) || '—';
}

export function instantLabel(instant: string | null | undefined): string {
  return formatDate(instant, { ...dayAndTime, year: 'numeric' }) || '—';
}

export function transferCount(count: number): string {
  return translate(polishForm(count, '{0} przelew', '{0} przelewy', '{0} przelewów'), count);
}

const bankNames = {
  mbank: 'mBank',
  pko: 'PKO BP',
  ing: 'ING',
  santander: 'Santander',
  pekao: 'Pekao',
  millennium: 'Millennium',
  bnp: 'BNP Paribas',
  alior: 'Alior',
  bos: 'BOŚ',
  pocztowy: 'Bank Pocztowy',
};

/**
 * Anything but "mt940" reads as CSV, a missing format included, and a bank outside the table
 * becomes "Inny bank".
 */
export function bankAndFormat({ bank, format }: UploadSummary): string {
  return joinFacts(entryOf(bankNames, bank) ?? translate('Inny bank'), format === 'mt940' ? 'MT940' : 'CSV');
}

export const formatIcon = ({ format }: UploadSummary): IconName =>
  format === 'mt940' ? 'FileText' : 'FileSpreadsheet';

/** "" for a statement that names no period. */
export function periodLabel({ period_from, period_to }: UploadSummary, { firstYear = true } = {}): string {
  // `period_from` alone decides whether there is a period. With a missing `period_to`, the range
  // ends in a dash.
  return period_from ? `${dateLabel(period_from, { withYear: firstYear })} – ${dateLabel(period_to)}` : '';
}
