/*
 * Runs campaigns that invite the members of one group to continue in another. makeOffers stores
 * the offers and tells the families, then accept and decline record an answer on an offer. What an
 * offer currently amounts to is worked out by offerStatus from the campaign, the answer and the
 * participant's place in the target group. The views, canRemind and both answers rely on it, so a
 * place that changes elsewhere shows in an offer without a write here.
 */
import { randomUUID } from 'node:crypto';
import type {
  DetailedCampaign,
  FamilyOffer,
  RenewalOfferStatus,
  StaffOffer,
} from '../../../src/panel/families/engagement/renewals/api';
import { hours, iso, warsawDay } from '../../clock';
import { change, refuse } from '../../http';
import { guardians, members } from '../../people';
import { find } from '../../records';
import type { World } from '../../world';
import { admit, placeOf, wayOf } from '../enrollments/places';
import { notify } from '../notifications/notify';
import { renewalFee } from '../pricing/run';
import { freeSeats } from '../seat-offers/paths';
import { type Campaign, campaignsOf, type Offer, offersOf } from './state';

const campaignOf = (world: World, { campaign_id }: Offer) => find(campaignsOf(world), campaign_id);
const nameIn = (rows: readonly { id: string; name: string }[], wanted: string) =>
  rows.find(({ id }) => id === wanted)?.name ?? '';

export const offersIn = (world: World, { id }: Campaign) =>
  offersOf(world).filter(({ campaign_id }) => campaign_id === id);

/**
 * An accepted answer is not enough by itself: the participant must still hold the place or wait
 * for it. An active place is looked for first, so moving up from the waiting list turns
 * "waitlisted" into "accepted" with no change to the offer.
 */
export function offerStatus(world: World, offer: Offer): RenewalOfferStatus {
  const { status, deadline, target_group_id } = campaignOf(world, offer);
  // The deadline day still counts: an unanswered offer with the deadline 2025-05-10 is pending on
  // that day and expired on the next. Closing the campaign expires it at once, whatever the
  // deadline.
  if (!offer.answer) return status === 'active' && deadline >= warsawDay() ? 'pending' : 'expired';
  if (offer.answer === 'declined') return 'declined';
  const has = (place: 'active' | 'waitlist') => placeOf(world, offer.participant_id, target_group_id, place);
  if (has('active')) return 'accepted';
  // The place may also have been given up elsewhere.
  return has('waitlist') ? 'waitlisted' : 'declined';
}

export function canRemind(world: World, offer: Offer): boolean {
  // An offer never reminded is not recent, and neither is one reminded exactly 24 hours ago.
  const isRecent = !!offer.last_reminded_at && Date.parse(offer.last_reminded_at) > Date.now() - hours(24);
  const hasReader = guardians(world, [offer.participant_id]).length > 0;
  return offerStatus(world, offer) === 'pending' && !isRecent && hasReader;
}

export function campaignView(world: World, campaign: Campaign) {
  const { id, version, name, status, deadline, price_note, source_group_id, target_group_id } = campaign;
  const offers = offersIn(world, campaign);
  // The status is used as the key in the loop below, so there must be a counter for each value
  // that offerStatus can return. Each offer lands in one of the five, which therefore add up to
  // offered.
  const stats = { offered: offers.length, pending: 0, accepted: 0, waitlisted: 0, declined: 0, expired: 0 };
  for (const offer of offers) stats[offerStatus(world, offer)]++;
  // The name is empty when no group has this id, and then the seats are given as 0 without asking
  // freeSeats. A negative number of free seats is shown as 0 too.
  const target_group_name = nameIn(world.data.groups, target_group_id);
  return {
    id,
    version,
    name,
    status,
    deadline,
    price_note,
    stats,
    source_group_name: nameIn(world.data.groups, source_group_id),
    target_group_name,
    target_seats_left: target_group_name ? Math.max(0, freeSeats(world, target_group_id)) : 0,
  } satisfies DetailedCampaign;
}

export function staffView(world: World, offer: Offer): StaffOffer {
  return {
    id: offer.id,
    participant_name: nameIn(world.data.participants, offer.participant_id),
    status: offerStatus(world, offer),
    reason: offer.reason ?? null,
    last_reminded_at: offer.last_reminded_at ?? null,
    can_remind: canRemind(world, offer),
  };
}

/**
 * Built from the campaign's view and the staff's view, so that families and staff see the same
 * status and seats. Somebody on the waiting list may still decline, but an accepted place cannot
 * be declined here.
 */
export function familyView(world: World, offer: Offer): FamilyOffer {
  const campaign = campaignOf(world, offer);
  const { source_group_name, target_group_name, deadline, price_note, target_seats_left } = campaignView(
    world,
    campaign,
  );
  const { id, participant_name, status, reason } = staffView(world, offer);
  return {
    id,
    version: offer.version,
    participant_name,
    status,
    reason,
    source_group_name,
    target_group_name,
    deadline,
    price_note,
    message: campaign.message,
    seats_left: target_seats_left,
    can_respond: status === 'pending',
    can_decline: status === 'pending' || status === 'waitlisted',
  };
}

function tellFamily(world: World, offer: Offer, title: string): void {
  const target = nameIn(world.data.groups, campaignOf(world, offer).target_group_id);
  notify(world, guardians(world, [offer.participant_id]), {
    title,
    body: `${nameIn(world.data.participants, offer.participant_id)}: ${target}`,
    category: 'enrollment',
    path: '/panel/zaangazowanie',
  });
}

/** One offer for each member of the source group who has none, but not for those who are in the target group. */
export function makeOffers(world: World, campaign: Campaign): { created: number; skipped: number } {
  // Any earlier offer of this campaign counts, even a declined or expired one, so a second call
  // invites just those who have joined the source group since.
  const offered = offersIn(world, campaign).map(({ participant_id }) => participant_id);
  const without = members(world, campaign.source_group_id).filter((id) => !offered.includes(id));
  const inTarget = members(world, campaign.target_group_id);
  const invited = without.filter((id) => !inTarget.includes(id));
  for (const participant_id of invited) {
    const offer = { id: randomUUID(), version: 1, campaign_id: campaign.id, participant_id };
    offersOf(world).push(offer);
    tellFamily(world, offer, 'Oferta kontynuacji zajęć');
  }
  // With 10 members in the source group, 4 offers made before and 1 of the other 6 in the target
  // group, this gives 5 created and 1 skipped. The 4 appear in neither number.
  return { created: invited.length, skipped: without.length - invited.length };
}

/** Leaves the version alone: a reminder must not outdate the offer that the family is looking at. */
export function remindOf(world: World, offer: Offer): void {
  // This is the time that canRemind reads; it is not checked again here.
  offer.last_reminded_at = iso(Date.now());
  tellFamily(world, offer, 'Oferta kontynuacji czeka na odpowiedź');
}

const refuseAnswer = () => refuse(409, 'OFFER_EXPIRED', 'Na tę ofertę nie można już odpowiedzieć.');

/** Gives what the place costs at once. */
export function accept(world: World, offer: Offer): number {
  if (offerStatus(world, offer) !== 'pending') refuseAnswer();
  const participant = find(world.data.participants, offer.participant_id);
  const { source_group_id, target_group_id } = campaignOf(world, offer);
  const group = find(world.data.groups, target_group_id);
  const hasPlace =
    placeOf(world, participant.id, group.id, 'active') ?? placeOf(world, participant.id, group.id, 'waitlist');
  // Somebody who already has the place or waits for it pays nothing here and is not admitted a
  // second time: just the answer is recorded.
  const fee = hasPlace ? 0 : renewalFee(world, participant.id, group);
  if (!hasPlace) {
    const places = world.data.enrollments.filter(
      (one) => one.participant_id === participant.id && one.status !== 'waitlist',
    );
    // Since the offer it may have been given up, or have led on to another group.
    const offered = places.findLast((one) => one.group_id === source_group_id);
    // If the child went on from the source group to another and wayOf gives the same for both
    // places, the later place is the one renewed. With no earlier place in the source group, after
    // is undefined and its spread adds nothing.
    const old = offered && places.findLast((one) => wayOf(one) === wayOf(offered));
    const after = old && { way: wayOf(old), renews: old.id };
    admit(world, participant, group, freeSeats(world, group.id) > 0 ? 'active' : 'waitlist', { fee, ...after });
  }
  // Comes last, so that an error while admitting leaves the offer unanswered.
  change(offer, { answer: 'accepted' });
  return fee;
}

export function decline(world: World, offer: Offer, reason: string): void {
  // Read once, before anything changes: cancelling the waiting place below would itself alter what
  // offerStatus gives.
  const status = offerStatus(world, offer);
  if (status !== 'pending' && status !== 'waitlisted') refuseAnswer();
  const waiting = placeOf(world, offer.participant_id, campaignOf(world, offer).target_group_id, 'waitlist');
  // Who only waited for a place has not left it.
  if (status === 'waitlisted' && waiting) change(waiting, { status: 'cancelled' });
  change(offer, { answer: 'declined', reason });
}
