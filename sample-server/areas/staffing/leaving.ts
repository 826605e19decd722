/*
 * Frees the work of somebody whose role changed from a team role to one outside the team. Groups
 * and classes merely lose their instructor, appointment slots are closed and their bookings handed
 * to the office, and substitutions that counted on this person open again.
 */
import type { ClassOccurrence, Group } from '../../../src/core/records';
import type { UserRole } from '../../../src/core/session';
import { isTeam } from '../../../src/core/session/roles';
import { warsawDay } from '../../clock';
import { change } from '../../http';
import type { World } from '../../world';
import { hasStarted, when } from '../calendar/rules';
import type { RoleChange } from '../members/happenings';
import { askOffice } from '../work/state';
import { step } from './paths';
import { staffingRequestsOf } from './state';

const worksHere = (role?: UserRole) => !!role && isTeam(role);

/** What somebody was to lead who works here no longer stands without an instructor, until the office finds another. */
export function releaseClasses(world: World, { account: { id }, former, role }: RoleChange): void {
  // A move between two team roles changes nothing, nor does a change for somebody who was not on
  // the team.
  if (!worksHere(former) || worksHere(role)) return;
  const { groups, occurrences, appointments } = world.data;
  // Classes that have started keep their instructor, as a record of who led them.
  const led: (Group | ClassOccurrence)[] = [...groups, ...occurrences.filter((one) => !hasStarted(one))];
  for (const one of led) if (one.instructor_id === id) change(one, { instructor_id: null });
  for (const slot of appointments.slots) {
    if (slot.instructor_id !== id || hasStarted(slot)) continue;
    // The slot closes whether or not it is booked, so that no family can book it after this.
    if (slot.available) change(slot, { available: false });
    const booking = appointments.bookings.find(({ slot_id, status }) => slot_id === slot.id && status === 'booked');
    if (!booking) continue;
    const what = `${slot.name}, ${when(slot.start)}. Umów rodzinę na inny termin albo anuluj rezerwację.`;
    askOffice(world, `Zajęcia bez prowadzącego: ${booking.participant_name}`, what, warsawDay());
  }
  for (const request of staffingRequestsOf(world)) {
    if (request.target_id === id && (request.status === 'offered' || request.status === 'accepted')) {
      // Clearing the target lets the office offer the request to somebody else; an open request
      // has nobody to clear.
      step(request, 'open', { target_id: undefined, target_name: undefined });
    }
  }
}
