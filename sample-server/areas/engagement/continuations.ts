import { members } from '../../people';
import type { World } from '../../world';
import { campaignsOf, offersOf } from './state';

interface Continuation {
  participant_id: string;
  from: string;
  to: string;
}

/** Who goes on from one group to another by a renewal that the family accepted, and still has the old place. */
export function continuations(world: World): Continuation[] {
  return campaignsOf(world).flatMap(({ id, source_group_id: from, target_group_id: to }) => {
    const held = members(world, from);
    return offersOf(world)
      .filter((offer) => offer.campaign_id === id && offer.answer === 'accepted' && held.includes(offer.participant_id))
      .map(({ participant_id }) => ({ participant_id, from, to }));
  });
}
