import { joinFacts } from '../../../../core/facts';
import { labelOf } from '../../../../core/labels';
import { formatMoney } from '../../../../core/money';
import type { StatusLook } from '../../../../ui';
import { plural, polishForm, text, translate } from '../../../../ui/translation';
import { formatMonthLabel, formatShortDay, invoiceStatusChip, visitsText } from '../wording';
import type {
  BillingCharge,
  BillingPreview,
  BillingResult,
  BillingSkipReason,
  ChargeDiscountLine,
  IssuedCharge,
  SkippedLine,
} from './api';

export const isWaived = ({ state }: BillingCharge) => state === 'waived';

export function billingPeriodLabel({ period, period_start, period_end }: BillingCharge): string {
  return period?.startsWith('S:')
    ? translate('Sezon {0} – {1}', formatShortDay(period_start), formatShortDay(period_end))
    : formatMonthLabel(period?.slice(2) ?? '');
}

/** How the amount before discounts came about, where it is not simply the tariff's. */
export function chargeBasisNote({ prorata, kind, occurrences, base_amount, entries }: BillingCharge): string {
  if (prorata) {
    const { days = 0, total_days = 0, from } = prorata;
    return translate('Proporcjonalnie: {0} z {1} dni (od {2})', days, total_days, formatShortDay(from));
  }
  if (kind === 'per_occurrence') return translate('{0} × {1}', occurrences ?? 0, formatMoney(base_amount));
  return kind === 'pass' ? translate('Karnet: {0}', visitsText(entries ?? 0)) : '';
}

export function discountLabel({ kind, rank, code, name, percent }: ChargeDiscountLine): string {
  const source = kind === 'sibling' ? translate('Rodzeństwo · {0}. dziecko', rank ?? 0) : code || name;
  return joinFacts(source, !!percent && `${percent}%`);
}

export function paymentLook({ status, invoice_status }: IssuedCharge): StatusLook {
  return status === 'waived' ? { label: text('Bez opłaty'), tone: 'muted' } : invoiceStatusChip(invoice_status);
}

export function canVoid({ status, paid, invoice_status }: IssuedCharge): boolean {
  return status !== 'void' && !paid && invoice_status !== 'paid' && invoice_status !== 'partial';
}

/** The people who get no charge, then the tariffs that give none. */
export function skippedLines({ skipped, outside }: BillingPreview): SkippedLine[] {
  const tariffs = (outside ?? []).map((line) => ({ ...line, key: `out-${line.tariff_id}`, participant_name: '—' }));
  return [...(skipped ?? []), ...tariffs];
}

const skipReasons = {
  joined_after: text('Zapis po zakończeniu okresu'),
  no_classes: text('Brak zajęć od dnia zapisu'),
  outside_period: text('Taryfa nie obejmuje tego miesiąca'),
  group_missing: text('Grupa jest niedostępna'),
} satisfies Record<BillingSkipReason, string>;

export function skipReasonLabel(reason: string): string {
  return labelOf(skipReasons, reason);
}

export const chargeCount = (count: number) => plural(count, 'należność', 'należności', 'należności');

export function issueNotice({ replayed, charges = 0, invoices = 0, total }: BillingResult): string {
  return replayed
    ? translate(
        charges === 1
          ? 'To wystawienie zostało już zapisane: {0} należność na kwotę {1}.'
          : 'To wystawienie zostało już zapisane: {0} należności na kwotę {1}.',
        charges,
        formatMoney(total),
      )
    : translate(
        polishForm(
          invoices,
          'Wystawiono {0} ({1} dokument) na łączną kwotę {2}.',
          'Wystawiono {0} ({1} dokumenty) na łączną kwotę {2}.',
          'Wystawiono {0} ({1} dokumentów) na łączną kwotę {2}.',
        ),
        chargeCount(charges),
        invoices,
        formatMoney(total),
      );
}
