/*
 * Turns a charge into the short texts shown for it: title, number, due date, month and a coloured
 * badge. The functions keep no state; those about dates start from `dueDay` and give a charge
 * without a date its own wording or an empty string.
 */
import { dueDay, type Invoice } from '../../../../core/records';
import { daysBetween, formatDayKey } from '../../../../core/time';
import type { Tone } from '../../../../ui';
import { plural, translate } from '../../../../ui/translation';

/** Without the name of the `person`, which stands beside it and with which a description often begins. */
export function statementTitle({ description, name }: Invoice, person?: string): string {
  const lead = `${person} · `;
  // With person "Ola", "Ola · Judo" becomes "Judo"; a bare "Ola · " is cut to nothing, so the name
  // stands in.
  return (description?.startsWith(lead) ? description.slice(lead.length) : description) || name || '';
}

export const statementNumber = ({ name }: Invoice) => translate('Zestawienie nr {0}', name);

export const dueDateText = (invoice: Invoice) => formatDayKey(dueDay(invoice)) || translate('bez terminu');

/** The month of the due date, unless the title names it already. */
export function monthText(invoice: Invoice): string {
  const month = formatDayKey(dueDay(invoice), { month: 'long', year: 'numeric' });
  // Both sides are lowercased by Polish rules, so a capitalised month in the title still matches.
  return statementTitle(invoice).toLocaleLowerCase('pl').includes(month.toLocaleLowerCase('pl')) ? '' : month;
}

export function dueBadge(invoice: Invoice, today: string): { tone: Tone; label: string; overdue: boolean } {
  const days = daysBetween(today, dueDay(invoice));
  if (Number.isNaN(days)) return { tone: 'muted', label: translate('Bez terminu'), overdue: false };
  if (days < 0) {
    const label = plural(-days, 'dzień po terminie', 'dni po terminie', 'dni po terminie');
    return { tone: 'red', label, overdue: true };
  }
  // Days 0 and 1 index the array; from 2 on the lookup is undefined and the counted text is used.
  const label =
    [translate('Termin mija dzisiaj'), translate('Termin jutro')][days] ??
    translate(days === 1 ? 'Za {0} dzień' : 'Za {0} dni', days);
  // Day 7 is still amber, day 8 is blue.
  return { tone: days <= 7 ? 'amber' : 'blue', label, overdue: false };
}
