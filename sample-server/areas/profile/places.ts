/*
 * Sorts a participant's enrollments and seat offers into seats, open offers and waiting places. A
 * group with an open offer is left out of the waiting list, so it does not appear twice.
 */
import type { ParticipantHistory } from '../../../src/panel/families/profile/history';
import type { World } from '../../world';
import { billingImpact } from '../enrollments/billing';
import { queueOf } from '../enrollments/places';
import { seatOffersOf } from '../seat-offers/state';

/** The seats that a participant has or had, oldest first, and those that are offered or waited for. */
export function placesOf(world: World, participantId: string) {
  const groups = new Map(world.data.groups.map((group) => [group.id, group]));
  const nameOf = (groupId: string) => groups.get(groupId)?.name ?? '';
  const own = world.data.enrollments.filter(({ participant_id }) => participant_id === participantId);
  // The time is checked as well, because an offer may have run out while its status still says
  // offered.
  const offers = seatOffersOf(world).filter(
    ({ participant_id, status, expires }) =>
      participant_id === participantId && status === 'offered' && Date.parse(expires) > Date.now(),
  );
  // Positions count from 1, so the first in the queue has 1. Seats are filtered into a new array
  // before sorting, which leaves the world's own order alone.
  return {
    enrollments: own
      // A place in a queue that was given up was never a seat.
      .filter(({ status, cancelled_at }) => status === 'active' || cancelled_at)
      .sort((a, b) => (a.created_at ?? '').localeCompare(b.created_at ?? ''))
      .map((place) => {
        const group = groups.get(place.group_id);
        // Only a cancelled place can have something reversed; 0 gives no settlement at all.
        const reversed = place.status === 'cancelled' ? billingImpact(world, place).unpaid : 0;
        return {
          ...place,
          group_name: group?.name,
          level: group?.level,
          instructor_name: world.accounts.find(({ id }) => id === group?.instructor_id)?.name,
          settlement: reversed ? { reversed } : undefined,
        };
      }),
    offers: offers.map(({ id, group_id, expires }) => ({ id, group_name: nameOf(group_id), expires })),
    waitlist: own
      .filter(({ status, group_id }) => status === 'waitlist' && !offers.some((offer) => offer.group_id === group_id))
      .map((place) => ({
        group_id: place.group_id,
        group_name: nameOf(place.group_id),
        position: queueOf(world, place.group_id).indexOf(place) + 1,
        created_at: place.created_at,
      })),
  } satisfies Partial<ParticipantHistory>;
}
