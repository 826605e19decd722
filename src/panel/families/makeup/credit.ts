import type { BootstrapData, ClassOccurrence, MakeupCredit } from '../../../core/records';
import { warsawDayKey } from '../../../core/time';
import type { StatusLook } from '../../../ui';
import { text } from '../../../ui/translation';

export const creditStates = {
  available: { label: text('Do wykorzystania'), tone: 'green' },
  used: { label: text('Wykorzystany'), tone: 'gold' },
  expired: { label: text('Kredyt wygasł'), tone: 'muted' },
} satisfies Record<MakeupCredit['status'], StatusLook>;

/** A status unknown here counts as used. Whether a credit has run out is the server's to say, not the device's clock. */
export const creditState = ({ status }: MakeupCredit): MakeupCredit['status'] =>
  status === 'available' || status === 'expired' ? status : 'used';

/** The classes of other groups of the same category and level until the credit ends. The server decides about each booking. */
export function offeredOccurrences(
  data: BootstrapData,
  credit: Omit<MakeupCredit, 'id' | 'version' | 'status'>,
  now: number,
): ClassOccurrence[] {
  const groups = new Set(
    (data.groups ?? [])
      .filter(({ category, level }) => category === credit.category && (level ?? '') === (credit.level ?? ''))
      .map(({ id }) => id),
  );
  for (const { participant_id, group_id, status } of data.enrollments ?? []) {
    if (participant_id === credit.participant_id && status === 'active') groups.delete(group_id);
  }
  const isInTime = (start: string) => Date.parse(start) > now && warsawDayKey(start) <= warsawDayKey(credit.expires);
  return (data.occurrences ?? []).filter(
    ({ id, group_id, start, status }) =>
      groups.has(group_id) && status !== 'cancelled' && id !== credit.source_occurrence_id && isInTime(start),
  );
}
