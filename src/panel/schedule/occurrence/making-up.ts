import { type BootstrapData, type ClassOccurrence, dataIndex } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { offeredOccurrences } from '../../families';

const month = 30 * 24 * 3_600_000;

/** Whether another group has a class for a credit that is given now. Who sees only some of the groups can't rule it out. */
export function canBeMadeUp(
  data: BootstrapData,
  { id, group_id }: Pick<ClassOccurrence, 'id' | 'group_id'>,
  user: Pick<SessionUser, 'access_policy'> | undefined,
  now = Date.now(),
): boolean {
  const { branch_ids, group_ids } = user?.access_policy ?? {};
  if (branch_ids?.length || group_ids?.length) return true;
  const { category, level } = dataIndex(data).groups.get(group_id) ?? {};
  const expires = new Date(now + month).toISOString();
  const credit = { participant_id: '', source_occurrence_id: id, category, level, expires };
  return offeredOccurrences(data, credit, now).some((one) => one.group_id !== group_id);
}
