/*
 * Derives the overview's display values from the history: a tone for the attendance rate, the
 * balance tile and a short timeline. The timeline turns enrollments, absences and payments into
 * one common event shape, merges them, sorts by time and keeps the newest.
 */
import { formatMoney } from '../../../../core/money';
import type { IconName, Tone } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { formatShortDate, groupName } from '../format';
import type { ParticipantHistory, ProfileEnrollment, ProfileMoney } from '../history';

/**
 * Both limits are inclusive: 80 is green, 79 and 60 are amber, 59 is red. An unknown rate gets no
 * tone, so it does not pass for a bad one.
 */
export function rateTone(rate: number | null | undefined): Tone | undefined {
  if (rate == null) return undefined;
  return rate >= 80 ? 'green' : rate >= 60 ? 'amber' : 'red';
}

export function balanceTile({ balance, overdue }: Pick<ProfileMoney, 'balance' | 'overdue'>) {
  // An overdue sum outranks the balance: −5 000 with 2 000 overdue is red, with nothing overdue
  // amber.
  const tone: Tone = overdue > 0 ? 'red' : balance < 0 ? 'amber' : 'green';
  if (!balance) return { label: translate('Saldo'), value: translate('Rozliczone'), tone };
  // The label tells debt from overpayment, so the sign is dropped.
  return { label: translate(balance < 0 ? 'Do zapłaty' : 'Nadpłata'), value: formatMoney(Math.abs(balance)), tone };
}

interface ProfileEvent {
  at: string | null | undefined;
  icon: IconName;
  tone: Tone;
  text: string;
}

/**
 * Gives one event for joining and a second if the enrollment has ended. A transfer names both
 * groups in that second event.
 */
function enrollmentEvents({ created_at, cancelled_at, transferred_to, group_name }: ProfileEnrollment): ProfileEvent[] {
  const group = groupName(group_name);
  const joined = translate('Zapis do grupy „{0}”', group);
  const events: ProfileEvent[] = [{ at: created_at, icon: 'UserRoundPlus', tone: 'purple', text: joined }];
  if (cancelled_at) {
    const text = transferred_to
      ? translate('Przeniesienie z „{0}” do „{1}”', group, groupName(transferred_to.name))
      : translate('Anulowano zapis do grupy „{0}”', group);
    events.push({ at: cancelled_at, icon: transferred_to ? 'ArrowRight' : 'UserMinus', tone: 'muted', text });
  }
  return events;
}

const eventsShown = 12;

/** The newest first; of one instant, enrollments come before absences and those before payments. */
export function recentEvents(history: Pick<ParticipantHistory, 'enrollments' | 'absences' | 'money'>): ProfileEvent[] {
  // Placed by the time of the report, while the text gives the day of the class.
  const absences = (history.absences ?? []).map(({ reported_at, name, start }): ProfileEvent => {
    const text = translate('Zgłoszono nieobecność: {0}, {1}', name, formatShortDate(start));
    return { at: reported_at, icon: 'CalendarX2', tone: 'blue', text };
  });
  const payments = (history.money?.ledger ?? [])
    .filter(({ kind }) => kind === 'payment')
    .map(({ created_at, amount }): ProfileEvent => {
      const text = translate('Wpłata {0}', formatMoney(amount));
      return { at: created_at, icon: 'Wallet', tone: 'green', text };
    });
  // A missing or unreadable date becomes 0 and sorts last; NaN would make the comparison
  // inconsistent.
  const time = ({ at }: ProfileEvent) => Date.parse(at ?? '') || 0;
  // The sort is stable, so the order of the lists here settles ties. The limit applies after
  // merging, not to each list.
  return [...(history.enrollments ?? []).flatMap(enrollmentEvents), ...absences, ...payments]
    .sort((a, b) => time(b) - time(a))
    .slice(0, eventsShown);
}
