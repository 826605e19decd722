/*
 * Seeds one open and one closed seat offer, with times counted from the seeding moment. A local
 * helper stores the offer and returns its two ids, so that a waiting enrollment can be made for
 * the same person and group.
 */
import type { Seeding } from '../../area';
import { hours, iso } from '../../clock';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { seatOffersOf } from './state';

/** A seat offered to the sample parent's youngest, who waits for it, and one that nobody took in time. */
export function seedSeatOffers(world: World, { now }: Seeding): void {
  const { groups, enrollments, participants } = world.data;
  const offer = (participant: number, group: number, status: 'offered' | 'declined', left: number) => {
    const { id: group_id, price } = groups[group]!;
    const participant_id = participants[participant]!.id;
    // The closed offer gets version 2, as if changed once since it was made.
    seatOffersOf(world).push({
      id: seedId('seat offer', group),
      version: status === 'offered' ? 1 : 2,
      group_id,
      participant_id,
      price,
      status,
      expires: iso(now + hours(left)),
    });
    return { participant_id, group_id };
  };
  // Accepting needs this waiting enrollment. With 19 of 24 hours left, the offer looks 5 hours
  // old.
  enrollments.push({
    id: seedId('enrollment', 'offered'),
    version: 1,
    ...offer(2, 8, 'offered', 19),
    status: 'waitlist',
    created_at: iso(now - hours(200)),
  });
  offer(10, 15, 'declined', -70);
}
