/*
 * Holds the steps by which a place in a group begins and ends, shared by enrolling and
 * transferring. `admit` appends a record to `world.data.enrollments` and, for an active place
 * only, goes on to `beginPlace`, which charges and notifies. `endEnrollment` marks a record as
 * ended and keeps it in the list. The order of that list is also the order of the queue, so it
 * must not be rearranged. Callers check age, duplicates and seats beforehand.
 */
import { randomUUID } from 'node:crypto';
import type { Enrollment, Group, Participant } from '../../../src/core/records';
import { iso, warsawDay } from '../../clock';
import { change } from '../../http';
import { guardians } from '../../people';
import { find } from '../../records';
import type { StoredEnrollment, World } from '../../world';
import { charge } from '../invoices/charges';
import { notify } from '../notifications/notify';
import { enrollmentCancelled, participantEnrolled } from './happenings';

/**
 * Used by both enrolling and transferring, so that the same obstacle gets the same words.
 */
export const wrongAge = 'Ta grupa jest dla osób w innym wieku.';
export const alreadyEnrolled = 'Ta osoba jest już zapisana do tej grupy.';

/**
 * Somebody without a birth date passes, and an `age_max` of 99 or more sets no upper limit.
 */
export function isOfAge({ birth_date }: Participant, { age_min, age_max }: Group): boolean {
  if (!birth_date) return true;
  const today = warsawDay();
  const years = Number(today.slice(0, 4)) - Number(birth_date.slice(0, 4));
  // The year is taken back until the birthday comes. Born on 2015-09-20, a child is 9 on
  // 2025-09-19 and 10 the next day.
  const age = today.slice(5) < birth_date.slice(5) ? years - 1 : years;
  return age >= age_min && (age_max >= 99 || age <= age_max);
}

export function placeOf(world: World, participantId: string, groupId: string, status: Enrollment['status']) {
  return world.data.enrollments.find(
    (place) => place.participant_id === participantId && place.group_id === groupId && place.status === status,
  );
}

/**
 * The first enrollment stands for itself, and a transfer hands its id on: when A moves to B and B
 * to C, both B and C give A's id.
 */
export const wayOf = ({ id, way = id }: StoredEnrollment) => way;

/** Who waits for a seat in the group, the next one first. */
export const queueOf = (world: World, groupId: string) =>
  world.data.enrollments.filter(({ group_id, status }) => group_id === groupId && status === 'waitlist');

/** Charges for a seat that somebody has got, and tells the family and the instructor. */
export function beginPlace(world: World, enrollment: Enrollment, group: Group, fee: number): void {
  const { id, participant_id } = enrollment;
  participantEnrolled.tell(world, enrollment);
  // `is_entry` sets this charge apart from the others of the enrollment: a transfer settles it and
  // moves those to the new place.
  charge(world, participant_id, fee, `Zapis: ${group.name}`, { enrollment_id: id, is_entry: true });
  const body = `${find(world.data.participants, participant_id).name}: ${group.name}`;
  notify(world, guardians(world, [participant_id]), {
    title: 'Potwierdzenie zapisu',
    body,
    category: 'enrollment',
    path: fee ? '/panel/platnosci' : '/panel/kalendarz',
  });
  if (group.instructor_id) {
    notify(world, [group.instructor_id], { title: 'Nowy zapis', body, category: 'enrollment', path: '/panel/grupy' });
  }
}

/** Gives a seat, with its charge, or a place in the queue, which costs nothing. Checks nothing. */
export function admit(
  world: World,
  participant: Participant,
  group: Group,
  status: 'active' | 'waitlist',
  { fee = group.price, ...after }: { fee?: number } & Pick<StoredEnrollment, 'way' | 'renews'> = {},
): Enrollment {
  // `price` is the group's full price even when `fee` differs, because a later transfer may count
  // it as already covered.
  const enrollment: StoredEnrollment = {
    id: randomUUID(),
    version: 1,
    participant_id: participant.id,
    group_id: group.id,
    status,
    price: group.price,
    created_at: iso(Date.now()),
    ...after,
  };
  world.data.enrollments.push(enrollment);
  // The record is in the list by now, so whoever hears of the new place can find it.
  if (status === 'active') beginPlace(world, enrollment, group, fee);
  return enrollment;
}

/** Gives a seat up, for good or for one in another group. */
export function endEnrollment(world: World, enrollment: Enrollment, reason: string, target?: Group): void {
  change(enrollment, {
    status: target ? 'transferred' : 'cancelled',
    transferred_to: target && { id: target.id, name: target.name },
    cancelled_at: iso(Date.now()),
    cancel_reason: reason,
  });
  // Told after the change, so listeners see a record that has already ended. A transfer is told
  // here too, and its status tells it from a cancellation.
  enrollmentCancelled.tell(world, enrollment);
}
