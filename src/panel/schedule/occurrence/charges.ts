/*
 * Looks for the per-class tariffs of the group first, then asks the billing preview what they have
 * issued for the month.
 */
import type { ClassOccurrence } from '../../../core/records';
import { warsawDayKey } from '../../../core/time';
import { loadTariffs, previewBilling, type Tariff } from '../../finance';

/** Whether families have been charged by the class for the month of this one. */
export async function isCharged({ group_id, start }: ClassOccurrence): Promise<boolean> {
  const { items } = await loadTariffs();
  const isByClass = ({ kind, group_id: group }: Tariff) => kind === 'per_occurrence' && group === group_id;
  const tariffs = (items ?? []).filter(isByClass).map(({ id }) => id);
  // Without such a tariff the answer is known, and no preview is requested.
  if (!tariffs.length) return false;
  // The first seven characters of a day key are its month: 2026-03-31 gives 2026-03.
  const { issued } = await previewBilling(warsawDayKey(start).slice(0, 7), tariffs);
  // A zero amount, a void charge or a cancelled invoice does not count.
  return !!issued?.some((one) => one.amount && one.status !== 'void' && one.invoice_status !== 'cancelled');
}
