import type { Group } from '../src/core/records';
import type { AccessPolicy } from '../src/core/session';
import type { Call } from './http';
import type { World } from './world';

type Limits = Pick<AccessPolicy, 'branch_ids' | 'group_ids'>;

/** A group belongs to the branch of its room. */
export const branchIdOf = ({ data }: World, { room_id }: Group) =>
  data.rooms.find(({ id }) => id === room_id)?.branch_id;

/** Whether a group is both among the chosen ones and in a chosen branch. Nothing chosen leaves all. */
export function isWithin(world: World, { branch_ids, group_ids }: Limits, group: Group): boolean {
  const among = (ids: string[], id = '') => ids.length === 0 || ids.includes(id);
  return among(group_ids, group.id) && among(branch_ids, branchIdOf(world, group));
}

type Ids = Pick<ReadonlySet<string>, 'has'>;
const everybody: Ids = { has: () => true };

/** The groups that the caller's policy leaves, by id. */
export function groupsInScope(call: Call): Ids {
  const { world, user } = call.var;
  const limits = user.access_policy;
  if (!limits?.branch_ids.length && !limits?.group_ids.length) return everybody;
  return new Set(world.data.groups.filter((group) => isWithin(world, limits, group)).map(({ id }) => id));
}

/** Who belongs to those groups, or did. Somebody who has not had a group yet is in everybody's scope. */
export function participantsInScope(call: Call): Ids {
  const groups = groupsInScope(call);
  if (groups === everybody) return everybody;
  const { occurrences, enrollments, attendance } = call.get('world').data;
  const classes = new Set(occurrences.filter(({ group_id }) => groups.has(group_id)).map(({ id }) => id));
  const guests = attendance.filter(({ occurrence_id }) => classes.has(occurrence_id));
  const places = enrollments.filter(({ group_id }) => groups.has(group_id));
  const here = new Set([...places, ...guests].map(({ participant_id }) => participant_id));
  const placed = new Set(enrollments.map(({ participant_id }) => participant_id));
  return { has: (id) => here.has(id) || !placed.has(id) };
}
