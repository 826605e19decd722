import type { ClassOccurrence, Group } from '../../../src/core/records';
import { isTeam } from '../../../src/core/session/roles';
import { change } from '../../http';
import type { World } from '../../world';
import { hasStarted } from '../calendar/rules';
import type { RoleChange } from '../members/happenings';
import { step } from './paths';
import { staffingRequestsOf } from './state';

/** What somebody was to lead who works here no longer stands without an instructor, until the office finds another. */
export function releaseClasses(world: World, { account: { id }, role }: RoleChange): void {
  if (role && isTeam(role)) return;
  const { groups, occurrences, appointments } = world.data;
  const led: (Group | ClassOccurrence)[] = [...groups, ...occurrences.filter((one) => !hasStarted(one))];
  for (const one of led) if (one.instructor_id === id) change(one, { instructor_id: null });
  for (const slot of appointments.slots) {
    if (slot.instructor_id === id && slot.available) change(slot, { available: false });
  }
  for (const request of staffingRequestsOf(world)) {
    if (request.target_id === id && (request.status === 'offered' || request.status === 'accepted')) {
      step(request, 'open', { target_id: undefined, target_name: undefined });
    }
  }
}
