/*
 * Prepares reminder settings for a form and reconciles the form with a newer policy. policyOf
 * fills the gaps in the server's answer, canToggleDay and toggleDay change one list of days, and
 * mergePolicy joins the result with what others saved.
 */
import { changesOf } from '../../../../core/changes';
import type { DeliveryCentreData, ReminderPolicy } from './api';

export const daysBefore = [14, 7, 5, 3, 2, 1, 0];
export const daysOverdue = [1, 3, 7, 14, 21, 30, 45, 60];
const mostDays = 8;

export function policyOf({ reminders }: DeliveryCentreData): ReminderPolicy {
  // Plain switches are off unless set, but the two notices are on unless explicitly false. A
  // weekday of 0, or one that is not a number, becomes 1.
  return {
    enabled: !!reminders?.enabled,
    payments: !!reminders?.payments,
    before_days: reminders?.before_days ?? [],
    overdue_days: reminders?.overdue_days ?? [],
    digest: !!reminders?.digest,
    digest_weekday: Number(reminders?.digest_weekday) || 1,
    invoice_notices: reminders?.invoice_notices !== false,
    event_notices: reminders?.event_notices !== false,
  };
}

/** The limit also counts days that came from the server and have no chip. */
export const canToggleDay = (days: readonly number[], day: number) => days.includes(day) || days.length < mostDays;

/**
 * Does not check the limit, so ask canToggleDay first. Gives a new list: [7, 1] with 3 becomes [7,
 * 3, 1].
 */
export function toggleDay(days: readonly number[], day: number): number[] {
  return days.includes(day) ? days.filter((other) => other !== day) : [...days, day].sort((a, b) => b - a);
}

/** Each day is a choice of its own: a colleague may have removed another one meanwhile. */
export function mergePolicy(newest: ReminderPolicy, form: ReminderPolicy, earlier: ReminderPolicy[]): ReminderPolicy {
  const daysOf = (name: 'before_days' | 'overdue_days') => {
    // With newest [14, 7], form [7, 3] and one earlier [7], only 3 counts as changed. The form
    // decides on 3, the newest on 14 and 7, giving [14, 7, 3].
    const isChanged = (day: number) => earlier.some((one) => one[name].includes(day) !== form[name].includes(day));
    const days = [...new Set([...newest[name], ...form[name]])].sort((a, b) => b - a);
    return days.filter((day) => (isChanged(day) ? form : newest)[name].includes(day));
  };
  const changes = earlier.map((one) => changesOf(form, one));
  return Object.assign({}, newest, ...changes, {
    before_days: daysOf('before_days'),
    overdue_days: daysOf('overdue_days'),
  });
}
