import type { ClassOccurrence, Group, Participant } from '../../../src/core/records';
import { warsawDay } from '../../clock';
import { allow, type Call } from '../../http';
import { byName } from '../../lists';
import { guardians, isStaff, participantOf, taughtGroups } from '../../people';
import { groupsInScope } from '../../scope';
import type { World } from '../../world';
import { notify } from '../notifications/notify';

/** For what only a guardian may do, not the office in the guardian's place. */
export function ownChild(call: Call, id: unknown): Participant {
  allow(call, 'parent');
  return participantOf(call, id);
}

/** The office looks after every class and group in its scope, an instructor after the own ones of groups taught now. */
export function looksAfter(call: Call, one: ClassOccurrence | Group): boolean {
  const groupId = 'group_id' in one ? one.group_id : one.id;
  if (isStaff(call)) return groupsInScope(call).has(groupId);
  const { world, user } = call.var;
  return one.instructor_id === user.id && taughtGroups(world, user.id).has(groupId);
}

export function tellGuardians(world: World, participantId: string, title: string, body: string): void {
  notify(world, guardians(world, [participantId]), {
    title,
    body,
    category: 'system',
    path: '/panel/bezpieczenstwo-rodziny',
  });
}

/** These participants, in the order in which one looks for a child in a list. */
export function sortedChildren(world: World, ids: readonly string[]): Participant[] {
  return world.data.participants.filter(({ id }) => ids.includes(id)).sort(byName);
}

export const isAdult = ({ birth_date }: Participant) =>
  !!birth_date && birth_date.replace(/^\d{4}/, (year) => String(Number(year) + 18)) <= warsawDay();
