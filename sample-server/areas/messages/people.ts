import { isStaff, isTeam } from '../../../src/core/session/roles';
import { guardians, members } from '../../people';
import type { World } from '../../world';
import { membersOf } from '../members/people';
import { isBlocked } from '../safety/state';
import type { Person } from './state';

/** Everybody with an account in the organization, by id. */
export const peopleOf = (world: World): Map<string, Person> =>
  new Map(membersOf(world).map(({ account: { id, name }, role }) => [id, { id, name, role }]));

/** The guardians of a group's participants, and its instructor. */
export function groupCircle(world: World, groupId: string): string[] {
  const instructor = world.data.groups.find(({ id }) => id === groupId)?.instructor_id;
  return [...guardians(world, members(world, groupId)), ...(instructor ? [instructor] : [])];
}

export function mayWriteToGroup(world: World, { id, role }: Person, groupId: string): boolean {
  return world.data.groups.some((group) => group.id === groupId && (isStaff(role) || group.instructor_id === id));
}

/** The office writes with everybody, the team among itself, and an instructor with the families of the own groups. */
export function contactsOf(world: World, user: Person): Person[] {
  const ownGroups = world.data.groups.map(({ id }) => groupCircle(world, id)).filter((ids) => ids.includes(user.id));
  const knows = ({ id, role }: Person) => {
    if (isStaff(user.role) || isStaff(role) || (isTeam(user.role) && isTeam(role))) return true;
    return user.role !== role && ownGroups.some((ids) => ids.includes(id));
  };
  return [...peopleOf(world).values()].filter(
    (other) => other.id !== user.id && knows(other) && !isBlocked(world, user.id, other.id),
  );
}
