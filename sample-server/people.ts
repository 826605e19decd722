import type { ClassOccurrence, Enrollment, Participant } from '../src/core/records';
import { staffRoles, teamRoles } from '../src/core/session/roles';
import { addDays, warsawDay, warsawInstant } from './clock';
import { allow, type Call, refuse } from './http';
import { type Belonging, checkReach } from './reach';
import { find } from './records';
import type { World } from './world';

export const isStaff = (call: Call) => staffRoles.includes(call.get('user').role);

/** The participants that the signed-in person looks after. */
export function ownFamily(call: Call): string[] {
  return call.get('world').accounts.find(({ id }) => id === call.get('user').id)?.participant_ids ?? [];
}

/** Picks the records of those for whom the person may act: everybody for the own family, the staff for all it reaches. */
export function actsFor(call: Call): (record: Belonging & { participant_id: string }) => boolean {
  const family = ownFamily(call);
  return (record) => family.includes(record.participant_id) || (isStaff(call) && call.get('reach').has(record));
}

/** A participant for whom the person may act. */
export function participantOf(call: Call, id: unknown): Participant {
  const isOwn = ownFamily(call).includes(String(id));
  if (!isOwn && !isStaff(call)) refuse(403, 'POLICY_DENIED', 'Możesz działać tylko w imieniu swojej rodziny.');
  const participant = find(call.get('world').data.participants, id);
  if (!isOwn) checkReach(call, { participant_id: participant.id });
  return participant;
}

/** A class that one of the team names. No other than those within reach gets as far as this. */
export function classOf(call: Call, id: unknown): ClassOccurrence {
  allow(call, ...teamRoles);
  return find(call.get('world').data.occurrences, id);
}

/** Whether a place in a group was held at an instant. One that was only waited for has no `cancelled_at`. */
export function wasHeld({ status, created_at = '', cancelled_at }: Enrollment, at: string): boolean {
  return created_at <= at && (status === 'active' || (!!cancelled_at && cancelled_at > at));
}

/**
 * Whom a class's attendance list waits for: who has a place, and had one between its start and midnight. Where nobody had
 * one, as in a new group that is entered later, who got one within a week.
 */
export function expected(world: World, { group_id, start, end }: ClassOccurrence): string[] {
  const places = world.data.enrollments.filter((place) => place.group_id === group_id);
  const heldWithin = (days: number) => {
    const midnight = warsawInstant(addDays(warsawDay(end), days), '00:00');
    return places.filter(
      ({ status, created_at = '', cancelled_at }) =>
        created_at < midnight && (status === 'active' || (cancelled_at ?? '') > start),
    );
  };
  const atClass = heldWithin(1);
  const held = atClass.length ? atClass : heldWithin(8);
  return members(world, group_id).filter((id) => held.some(({ participant_id }) => participant_id === id));
}

/** Who has a place in the group. */
export function members(world: World, groupId: string): string[] {
  return world.data.enrollments
    .filter((enrollment) => enrollment.group_id === groupId && enrollment.status === 'active')
    .map((enrollment) => enrollment.participant_id);
}

/** Who comes to a class: the members of its group and the guests who make up for a missed one. */
export function attendees(world: World, { id, group_id }: ClassOccurrence): string[] {
  const guests = world.data.attendance.filter((mark) => mark.occurrence_id === id && mark.status === 'makeup');
  return [...new Set([...members(world, group_id), ...guests.map(({ participant_id }) => participant_id)])];
}

/** The accounts of those who look after these participants. */
export function guardians(world: World, participantIds: readonly string[]): string[] {
  return world.accounts
    .filter((account) => account.participant_ids.some((id) => participantIds.includes(id)))
    .map(({ id }) => id);
}
