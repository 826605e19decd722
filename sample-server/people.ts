import type { ClassOccurrence, Enrollment, Participant } from '../src/core/records';
import { staffRoles } from '../src/core/session/roles';
import { addDays, warsawDay } from './clock';
import { type Call, refuse } from './http';
import { find } from './records';
import { participantsInScope } from './scope';
import type { World } from './world';

export const isStaff = (call: Call) => staffRoles.includes(call.get('user').role);

/** The participants that the signed-in parent looks after. */
export function ownFamily(call: Call): string[] {
  return call.get('world').accounts.find(({ id }) => id === call.get('user').id)?.participant_ids ?? [];
}

/** A participant for whom the person may act: the staff for everybody in its scope, a parent for the own family. */
export function participantOf(call: Call, id: unknown): Participant {
  if (!isStaff(call) && !ownFamily(call).includes(String(id))) {
    refuse(403, 'POLICY_DENIED', 'Możesz działać tylko w imieniu swojej rodziny.');
  }
  const participant = find(call.get('world').data.participants, id);
  if (!participantsInScope(call).has(participant.id)) {
    refuse(403, 'POLICY_DENIED', 'Uczestnik jest poza zakresem dostępu');
  }
  return participant;
}

/** Whether a place in a group was held at an instant. One that was only waited for has no `cancelled_at`. */
export function wasHeld({ status, created_at = '', cancelled_at }: Enrollment, at: string): boolean {
  return created_at <= at && (status === 'active' || (!!cancelled_at && cancelled_at > at));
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

/**
 * The groups that an instructor leads, and those in which a class is still to be led. One that is over counts until the
 * next day ends, for its attendance list.
 */
export function taughtGroups({ data }: World, userId: string): Set<string> {
  const since = addDays(warsawDay(), -1);
  const own = ({ instructor_id }: { instructor_id?: string | null }) => instructor_id === userId;
  const led = data.occurrences.filter((one) => own(one) && one.status !== 'cancelled' && warsawDay(one.end) >= since);
  return new Set([...data.groups.filter(own).map(({ id }) => id), ...led.map(({ group_id }) => group_id)]);
}

/** The accounts of those who look after these participants. */
export function guardians(world: World, participantIds: readonly string[]): string[] {
  return world.accounts
    .filter((account) => account.participant_ids.some((id) => participantIds.includes(id)))
    .map(({ id }) => id);
}
