import { joinFacts } from '../../../core/facts';
import { formatMoney } from '../../../core/money';
import { formatDate, formatTerm, shortDate, shortDay } from '../../../core/time';
import { translate } from '../../../ui/translation';
import type { ProfileClass, ProfileEnrollment } from './history';

type Moment = string | null | undefined;

/** "15 paź 2026", never broken across lines. */
export function formatShortDate(value: Moment): string {
  return formatDate(value, shortDate).replaceAll(' ', '\u00a0');
}

/** "czw., 15 paź · 17:30". */
export function formatClassStart(value: Moment): string {
  return formatTerm(value, shortDay);
}

export function formatSignedMoney(amount: number): string {
  // The sign is set here and the amount goes in as an absolute value, so no second minus can
  // appear: -5000 gives "−" before the formatted 5000. Zero carries no sign.
  return `${amount > 0 ? '+' : amount < 0 ? '−' : ''}${formatMoney(Math.abs(amount))}`;
}

/**
 * The loose comparison catches both null and undefined, while a rate of 0 still reads "0%".
 */
export const formatRate = (rate: number | null | undefined) => (rate == null ? '—' : `${rate}%`);

export const classFacts = ({ start, group_name }: ProfileClass) => joinFacts(formatClassStart(start), group_name);

/** A group that no longer exists has no name. */
export const groupName = (name: ProfileEnrollment['group_name']) => name || translate('Grupa archiwalna');
