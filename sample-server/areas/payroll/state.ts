import type { PayrollRow, StaffProfile } from '../../../src/core/records';
import { warsawDay } from '../../clock';
import { organizationState, type World } from '../../world';

/** The settlements as they were approved, by month. */
export const approvedPayOf = organizationState<Record<string, PayrollRow[]>>(() => ({}));

/** What somebody was paid an hour before a day, by the card among the staff; the oldest first. */
export const formerRatesOf = organizationState<Record<string, { before: string; hourly_rate: number }[]>>(() => ({}));

/** Remembers the rate of a card that is about to get another one. The first rate of all holds for what was led before, too. */
export function keepRate(world: World, { id, hourly_rate }: StaffProfile, next: unknown): void {
  if (!hourly_rate || next === undefined || next === hourly_rate) return;
  const former = (formerRatesOf(world)[id] ??= []);
  const before = warsawDay();
  if (former.at(-1)?.before !== before) former.push({ before, hourly_rate });
}
