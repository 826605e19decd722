import type { Group } from '../src/core/records';
import type { AccessPolicy } from '../src/core/session';
import { type Call, refuse } from './http';
import type { World } from './world';

type Limits = Pick<AccessPolicy, 'branch_ids' | 'group_ids'>;

/** What takes place in a room: a group, or the time of an individual appointment. */
type Placed = Pick<Group, 'id' | 'room_id'>;

/** Both belong to the branch of their room. */
export const branchIdOf = ({ data }: World, { room_id }: Placed) =>
  data.rooms.find(({ id }) => id === room_id)?.branch_id;

/**
 * Whether a group is both among the chosen ones and in a chosen branch. Nothing chosen leaves all; chosen groups leave no
 * appointment.
 */
export function isWithin(world: World, { branch_ids, group_ids }: Limits, one: Placed): boolean {
  const among = (ids: string[], id = '') => ids.length === 0 || ids.includes(id);
  return among(group_ids, one.id) && among(branch_ids, branchIdOf(world, one));
}

type Ids = Pick<ReadonlySet<string>, 'has'>;
const everybody: Ids = { has: () => true };

const isLimited = (limits: Limits | null | undefined): limits is Limits =>
  !!limits && limits.branch_ids.length + limits.group_ids.length > 0;

const within = (world: World, limits: Limits, all: readonly Placed[]) =>
  new Set(all.filter((one) => isWithin(world, limits, one)).map(({ id }) => id));

/** The groups that a person's policy leaves, by id. */
export const groupsWithin = (world: World, policy: Limits | null | undefined): Ids =>
  isLimited(policy) ? within(world, policy, world.data.groups) : everybody;

/**
 * Who belongs to those groups, or did, and who visits: to make up for a class, or for an appointment. Somebody who has not
 * had a group yet is in everybody's scope.
 */
export function participantsWithin(world: World, policy: Limits | null | undefined): Ids {
  if (!isLimited(policy)) return everybody;
  const { groups, occurrences, enrollments, attendance, appointments } = world.data;
  const own = within(world, policy, groups);
  const slots = within(world, policy, appointments.slots);
  const classes = new Set(occurrences.filter(({ group_id }) => own.has(group_id)).map(({ id }) => id));
  const places = enrollments.filter(({ group_id }) => own.has(group_id));
  const guests = attendance.filter(({ occurrence_id }) => classes.has(occurrence_id));
  const booked = appointments.bookings.filter(({ slot_id }) => slots.has(slot_id));
  const here = new Set([...places, ...guests, ...booked].map(({ participant_id }) => participant_id));
  const placed = new Set(enrollments.map(({ participant_id }) => participant_id));
  return { has: (id) => here.has(id) || !placed.has(id) };
}

export const groupsInScope = (call: Call) => groupsWithin(call.get('world'), call.get('user').access_policy);
export const participantsInScope = (call: Call) =>
  participantsWithin(call.get('world'), call.get('user').access_policy);

/** Whether the caller's policy leaves a group, or the time of an appointment. */
export function isInScope(call: Call, one: Placed): boolean {
  const { access_policy } = call.get('user');
  return !access_policy || isWithin(call.get('world'), access_policy, one);
}

export function checkScope(call: Call, one: Placed): void {
  if (!isInScope(call, one)) refuse(403, 'POLICY_DENIED', 'Te zajęcia są poza zakresem Twojego dostępu.');
}
