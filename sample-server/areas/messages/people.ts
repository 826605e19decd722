import { isTeam } from '../../../src/core/session/roles';
import { guardians, members } from '../../people';
import { reachOf } from '../../reach';
import type { World } from '../../world';
import { membersOf } from '../members/people';
import { isBlocked } from '../safety/state';
import type { Person } from './state';

/** Everybody with an account in the organization, by id. */
export const peopleOf = (world: World): Map<string, Person> =>
  new Map(membersOf(world).map(({ account: { id, name }, role }) => [id, { id, name, role }]));

/** The guardians of a group's participants, and the instructors who work with it now. */
export function groupCircle(world: World, groupId: string): string[] {
  const leader = world.data.groups.find(({ id }) => id === groupId)?.instructor_id;
  const instructors = membersOf(world).filter(
    ({ account: { id }, role }) =>
      id === leader || (role === 'instructor' && reachOf(world, id).has({ group_id: groupId })),
  );
  return [...guardians(world, members(world, groupId)), ...instructors.map(({ account }) => account.id)];
}

/** The families of the groups that one of the team works with; the office without a limit works with everybody. */
function familiesOf(world: World, userId: string): string[] {
  const { isWhole, has } = reachOf(world, userId);
  if (isWhole) return [...peopleOf(world).keys()];
  const places = world.data.enrollments.filter(({ status, group_id }) => status === 'active' && has({ group_id }));
  return guardians(
    world,
    places.map(({ participant_id }) => participant_id),
  );
}

/** The team writes among itself and with its families. */
export function contactsOf(world: World, user: Person): Person[] {
  const isFamily = user.role === 'parent';
  const families = isFamily ? [] : familiesOf(world, user.id);
  const knows = ({ id, role }: Person) =>
    isFamily ? isTeam(role) && familiesOf(world, id).includes(user.id) : isTeam(role) || families.includes(id);
  return [...peopleOf(world).values()].filter(
    (other) => other.id !== user.id && knows(other) && !isBlocked(world, user.id, other.id),
  );
}
