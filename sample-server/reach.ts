import type { AppointmentSlot, ClassOccurrence, Group } from '../src/core/records';
import { isStaff } from '../src/core/session/roles';
import { roleIn } from './areas/members/people';
import { addDays, warsawDay, warsawInstant } from './clock';
import { type Call, refuse } from './http';
import type { World } from './world';

/** What a record belongs to. */
export interface Belonging {
  branch_id?: string | null;
  group_id?: string | null;
  occurrence_id?: string | null;
  enrollment_id?: string | null;
  participant_id?: string | null;
}

const lazy = <Value>(find: () => Value) => {
  let found: Value | undefined;
  return () => {
    found ??= find();
    return found;
  };
};

const idsOf = (rows: readonly { id: string }[]) => new Set(rows.map(({ id }) => id));

/** A group, and the time of an appointment, belong to the branch of their room. */
export const branchIdOf = ({ data }: World, { room_id }: { room_id?: string | null }) =>
  data.rooms.find(({ id }) => id === room_id)?.branch_id;

/**
 * Whom and what one of the team works with. It is stored nowhere, but follows each time from what is so at that moment:
 * the office has what its policy leaves; an instructor has the groups led now, and those in which an own class is still
 * to be led, until the day after it. The lists that the team is shown come from here, what it writes goes to those whom
 * its author reaches, and `enforceReach` refuses a request that names anything else.
 */
export function reachOf(world: World, userId: string, daysAfterClass = 1) {
  const { data, accounts, organization } = world;
  const account = accounts.find(({ id }) => id === userId);
  const role = account && roleIn(world, account);
  const isOffice = role === 'platform' || isStaff(role ?? '');
  const { branch_ids = [], group_ids = [] } = account?.policies?.[organization.id] ?? {};
  const isWhole = isOffice && branch_ids.length + group_ids.length === 0;
  const since = lazy(() => warsawInstant(addDays(warsawDay(), -daysAfterClass), '00:00'));

  const among = (ids: readonly string[], id = '') => ids.length === 0 || ids.includes(id);
  const leads = ({ instructor_id }: { instructor_id?: string | null }) =>
    isOffice || (role === 'instructor' && instructor_id === userId);
  const isStillLed = (one: ClassOccurrence) => leads(one) && one.status !== 'cancelled' && one.end >= since();

  const led = lazy(() => idsOf(data.groups.filter(leads)));
  const groups = lazy(() => {
    const open = new Set(isOffice ? [] : data.occurrences.filter(isStillLed).map(({ group_id }) => group_id));
    const isLeft = (group: Group) => among(group_ids, group.id) && among(branch_ids, branchIdOf(world, group));
    return idsOf(data.groups.filter((group) => (led().has(group.id) || open.has(group.id)) && isLeft(group)));
  });
  const classes = lazy(() => {
    const isOwn = (one: ClassOccurrence) => (led().has(one.group_id) ? leads(one) : isStillLed(one));
    return idsOf(data.occurrences.filter((one) => groups().has(one.group_id) && isOwn(one)));
  });
  const places = lazy(() => idsOf(data.enrollments.filter(({ group_id }) => groups().has(group_id))));

  /** Whether the time of an appointment is this person's. Chosen groups leave none. */
  const hasSlot = (slot: Pick<AppointmentSlot, 'room_id' | 'instructor_id'>) =>
    leads(slot) && (!isOffice || (group_ids.length === 0 && among(branch_ids, branchIdOf(world, slot))));

  /** Who has or had a place here, and who visits a class or an appointment. Nobody's yet are for the whole office. */
  const people = lazy(() => {
    const slots = idsOf(data.appointments.slots.filter((slot) => isOffice && hasSlot(slot)));
    const visits = [
      ...data.enrollments.filter(({ group_id }) => groups().has(group_id)),
      ...data.attendance.filter(({ occurrence_id }) => classes().has(occurrence_id)),
      ...data.appointments.bookings.filter(({ slot_id }) => slots.has(slot_id)),
    ];
    const here = new Set(visits.map(({ participant_id }) => participant_id));
    const placed = new Set(data.enrollments.map(({ participant_id }) => participant_id));
    return idsOf(data.participants.filter(({ id }) => here.has(id) || (isOffice && !placed.has(id))));
  });

  /** Whether all that a record belongs to is within reach. */
  const has = ({ branch_id, group_id, occurrence_id, enrollment_id, participant_id }: Belonging) =>
    isWhole ||
    ((!branch_id || among(branch_ids, branch_id)) &&
      (!group_id || groups().has(group_id)) &&
      (!occurrence_id || classes().has(occurrence_id)) &&
      (!enrollment_id || places().has(enrollment_id)) &&
      (!participant_id || people().has(participant_id)));

  const seen = lazy((): World['data'] => ({
    ...data,
    branches: data.branches.filter(({ id }) => among(branch_ids, id)),
    rooms: data.rooms.filter(has),
    groups: data.groups.filter(({ id }) => groups().has(id)),
    occurrences: data.occurrences.filter(({ id }) => classes().has(id)),
    participants: data.participants.filter(({ id }) => people().has(id)),
    enrollments: data.enrollments.filter(has),
    attendance: data.attendance.filter(has),
    absences: data.absences.filter(has),
    invoices: data.invoices.filter(has),
    skills: data.skills.filter(has),
    credits: data.credits.filter(has),
    lesson_plans: data.lesson_plans.filter(has),
    availability: data.availability.filter(({ staff_id }) => isOffice || staff_id === userId),
  }));

  return {
    /** There is nothing that this person does not reach. */
    isWhole,
    has,
    hasSlot,
    /** The organization's records, as far as this person works with them. */
    get data() {
      return isWhole ? data : seen();
    },
  };
}

export type Reach = ReturnType<typeof reachOf>;

/** Refuses a record that belongs to somebody or something that the caller does not work with. */
export function checkReach(call: Call, record: Belonging): void {
  const { has } = call.get('reach');
  if (has(record)) return;
  const isStranger = !has({ participant_id: record.participant_id });
  const message = isStranger ? 'Uczestnik jest poza zakresem dostępu' : 'Te zajęcia są poza zakresem Twojego dostępu.';
  refuse(403, 'POLICY_DENIED', message);
}
