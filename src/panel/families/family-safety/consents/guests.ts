import { type BootstrapData, classGuests, compareByStart } from '../../../../core/records';

/** Who makes up for a missed class in this group, from its latest one on: the pictures of that are published later. */
export function groupGuests(data: BootstrapData, groupId: string, now = Date.now()) {
  const classes = (data.occurrences ?? [])
    .filter(({ group_id, status }) => group_id === groupId && status !== 'cancelled')
    .sort(compareByStart);
  const latest = classes.findLastIndex(({ start }) => Date.parse(start) <= now);
  return [...new Set(classes.slice(Math.max(latest, 0)).flatMap((one) => classGuests(data, one)))];
}
