/*
 * Turns billing records into the wording and verdicts that the billing screens show: period and
 * basis of a line, payment state, whether a charge may be voided, and what an empty preview means.
 * The functions are pure apart from today's date, which defaults to the Warsaw day and can be
 * passed in. The group checks share meetingIn, which decides who meets in a month, and
 * withoutTariff, which decides whose tariffs have all ended. nothingToIssue builds on
 * withoutTariff and skippedLines, so its title and its list of reasons come from the same preview.
 */
import { joinFacts } from '../../../../core/facts';
import { groupsOf } from '../../../../core/grouping';
import { labelOf } from '../../../../core/labels';
import { formatMoney } from '../../../../core/money';
import { type BootstrapData, type ClassOccurrence, dataIndex } from '../../../../core/records';
import { addDays, startOfDay, warsawToday } from '../../../../core/time';
import type { StatusLook } from '../../../../ui';
import { plural, polishForm, text, translate } from '../../../../ui/translation';
import type { Tariff } from '../tariffs/api';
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

/**
 * A preview line carries its waiver in state, while an issued charge carries it in status, as in
 * paymentLook.
 */
export const isWaived = ({ state }: BillingCharge) => state === 'waived';

/**
 * A season, marked by 'S:', is told by its two dates. For other periods the two-character prefix
 * is cut off, so 'M:2026-10' becomes '2026-10'; a missing period passes on an empty text.
 */
export function billingPeriodLabel({ period, period_start, period_end }: BillingCharge): string {
  return period?.startsWith('S:')
    ? translate('Sezon {0} – {1}', formatShortDay(period_start), formatShortDay(period_end))
    : formatMonthLabel(period?.slice(2) ?? '');
}

/** How the amount before discounts came about, where it is not simply the tariff's. */
export function chargeBasisNote({ prorata, kind, occurrences, base_amount, entries }: BillingCharge): string {
  // Proration is looked at before the kind, so a prorated pass shows its days and not its entries.
  if (prorata) {
    const { days = 0, total_days = 0, from } = prorata;
    return translate('Proporcjonalnie: {0} z {1} dni (od {2})', days, total_days, formatShortDay(from));
  }
  if (kind === 'per_occurrence') return translate('{0} × {1}', occurrences ?? 0, formatMoney(base_amount));
  return kind === 'pass' ? translate('Karnet: {0}', visitsText(entries ?? 0)) : '';
}

/**
 * A sibling discount is named by the child's rank, others by their code or, failing that, their
 * name. A percent of 0 or none hands over false, so no '0%' is written.
 */
export function discountLabel({ kind, rank, code, name, percent }: ChargeDiscountLine): string {
  const source = kind === 'sibling' ? translate('Rodzeństwo · {0}. dziecko', rank ?? 0) : code || name;
  return joinFacts(source, !!percent && `${percent}%`);
}

/**
 * The charge's own waiver goes first, because the invoice behind it may be cancelled and would
 * give another label.
 */
export function paymentLook({ status, invoice_status }: IssuedCharge): StatusLook {
  return status === 'waived' ? { label: text('Bez opłaty'), tone: 'muted' } : invoiceStatusChip(invoice_status);
}

/**
 * Any paid amount blocks voiding whatever the invoice status says, and a missing amount counts as
 * unpaid.
 */
export function canVoid({ status, paid, invoice_status }: IssuedCharge): boolean {
  return status !== 'void' && !paid && invoice_status !== 'paid' && invoice_status !== 'partial';
}

/** The people who get no charge, then the tariffs that give none. */
export function skippedLines({ skipped, outside }: BillingPreview): SkippedLine[] {
  // The 'out-' prefix marks the key as made from a tariff id, as these lines join the people's in
  // one list. No person belongs to them, hence the dash.
  const tariffs = (outside ?? []).map((line) => ({ ...line, key: `out-${line.tariff_id}`, participant_name: '—' }));
  return [...(skipped ?? []), ...tariffs];
}

/**
 * A cancelled invoice takes down an ordinary charge but not a waived one, which still counts as
 * settled.
 */
const standsIssued = (charge: IssuedCharge) =>
  charge.status !== 'void' && (charge.status === 'waived' || charge.invoice_status !== 'cancelled');

/** Tells which groups meet in a month. Of a past one the shared data may not know, and all count. */
function meetingIn(month: string, { occurrences = [] }: BootstrapData, today: string): (groupId: string) => boolean {
  // Months written as YYYY-MM compare correctly as text. The current month is not past, so it is
  // judged by its occurrences.
  if (month < today.slice(0, 7) || !occurrences.length) return () => true;
  const from = startOfDay(`${month}-01`);
  // Four days after the 28th falls in the next month whatever the length of this one: 2026-02-28
  // gives 2026-03-04, cut to 2026-03. December rolls into the next year the same way.
  const until = startOfDay(`${addDays(`${month}-28`, 4).slice(0, 7)}-01`);
  // The start of the month is included and the start of the next is not, so a class at midnight
  // between two months belongs to the later one alone.
  const isHeld = ({ status, start }: ClassOccurrence) =>
    status !== 'cancelled' && Date.parse(start) >= from && Date.parse(start) < until;
  const meeting = new Set(occurrences.filter(isHeld).map(({ group_id }) => group_id));
  return (groupId) => meeting.has(groupId);
}

/** The groups that are billed for a month in which they do not meet. */
export function groupsWithoutClasses({ month, rows }: BillingPreview, data: BootstrapData, today = warsawToday()) {
  const meets = meetingIn(month, data, today);
  // Groups are matched by name here, and repeated rows fold into one entry. Without rows the set
  // is empty and no group is returned.
  const billed = new Set(rows?.map(({ group_name }) => group_name));
  // Last year's group, now empty, may have the name of this year's.
  const { members } = dataIndex(data);
  return (data.groups ?? []).filter(({ id, name }) => billed.has(name) && members.has(id) && !meets(id));
}

type GroupTariff = Pick<Tariff, 'id' | 'group_id'>;

/** The groups of which no active tariff covers the month. */
function withoutTariff({ outside }: BillingPreview, tariffs: readonly GroupTariff[]): Set<string> {
  // Lines with another reason do not mean that the tariff has ended, so they are passed over.
  const ended = new Set(outside?.flatMap((one) => (one.reason === 'outside_period' ? one.tariff_id : [])));
  // Groups of one name are told apart only by their tariffs.
  const goingOn = new Set(tariffs.flatMap(({ id, group_id }) => (ended.has(id) ? [] : group_id)));
  // If 'chess' has ended but 'chess 2' of the same group has not, the group is in goingOn and is
  // left out of the result.
  return new Set(tariffs.flatMap(({ id, group_id }) => (ended.has(id) && !goingOn.has(group_id) ? group_id : [])));
}

/** The groups that meet in the month, and pay nothing for it because their tariff has ended. */
export function groupsWithoutTariff(
  preview: BillingPreview,
  tariffs: readonly GroupTariff[],
  data: BootstrapData,
  today = warsawToday(),
) {
  // Where meetingIn cannot tell, it answers true. Here that names a group without a tariff,
  // whereas groupsWithoutClasses then names none.
  const meets = meetingIn(preview.month, data, today);
  const leftOut = withoutTariff(preview, tariffs);
  const { members } = dataIndex(data);
  return (data.groups ?? []).filter(({ id }) => leftOut.has(id) && members.has(id) && meets(id));
}

/** What a preview without lines means: all is issued only where no group is left without a tariff for the month. */
export function nothingToIssue(preview: BillingPreview, tariffs: readonly GroupTariff[]) {
  // One charge that stands is enough, provided no group lost its last tariff. A void charge does
  // not count, so a month whose only charge was voided is not done.
  const isDone = !!preview.issued?.some(standsIssued) && withoutTariff(preview, tariffs).size === 0;
  const reasons = groupsOf(skippedLines(preview), ({ reason }) => reason);
  const isPart = !!preview.tariff_ids?.length;
  // Unless all is issued, the text counts the skipped lines by reason. When there are none, the
  // joined text is empty and the sentence about no covered participants takes its place.
  return {
    isDone,
    title: isDone
      ? translate(isPart ? 'Wszystko wystawione z wybranych taryf' : 'Wszystko wystawione')
      : translate(isPart ? 'Nic do wystawienia z wybranych taryf' : 'Nic do wystawienia'),
    text: isDone
      ? translate('Należności za ten okres zostały już wystawione. Nowe pojawią się, gdy ktoś dołączy do grupy.')
      : joinFacts(...reasons.map(([reason, lines]) => `${skipReasonLabel(reason)}: ${lines.length}`)) ||
        translate('Brak uczestników objętych taryfami w tym okresie.'),
  };
}

/**
 * The satisfies check makes the compiler ask for a label as soon as BillingSkipReason gains a
 * value.
 */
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

/**
 * A replayed result gets its own wording, so that it does not read as a second issue. Otherwise
 * the sentence is inflected by the number of invoices, while chargeCount inflects the charges
 * separately: one sentence may hold 5 charges and 1 document.
 */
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
