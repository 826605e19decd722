/*
 * Gives free seats to a waiting list, one person per seat, and lets the person or the staff accept
 * or decline within 24 hours. An open offer holds its seat, so the seat is not offered twice.
 * Declining and running out of time both end in passOn, which removes the person from the list and
 * asks the next one. No timer is set here: offers run out when a request next reads them through
 * currentOffers.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Enrollment, SeatOffer } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import { hours, iso } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, refuse } from '../../http';
import { actsFor, guardians, isStaff, members, participantOf } from '../../people';
import { checkReach } from '../../reach';
import { find } from '../../records';
import type { World } from '../../world';
import { beginPlace } from '../enrollments/places';
import { notify, officeOf } from '../notifications/notify';
import { renewalFee } from '../pricing/run';
import { seatOffersOf } from './state';

/**
 * An offer past its time still counts as open, and holds its seat, until currentOffers has closed
 * it.
 */
const isOpen = (offer: SeatOffer) => offer.status === 'offered';

/** Seats that nobody has and that are not held for an answer to an offer. */
export function freeSeats(world: World, groupId: string): number {
  // With capacity 10, 8 members and 1 open offer, 1 seat is free. The result can fall below zero
  // when a group is overfull.
  const held = seatOffersOf(world).filter((offer) => offer.group_id === groupId && isOpen(offer)).length;
  return find(world.data.groups, groupId).capacity - members(world, groupId).length - held;
}

/**
 * The status matters: the same person may also have an ended enrollment in this group, which must
 * not be revived.
 */
const waitingPlace = (world: World, { group_id, participant_id }: SeatOffer): Enrollment | undefined =>
  world.data.enrollments.find(
    (e) => e.group_id === group_id && e.participant_id === participant_id && e.status === 'waitlist',
  );

/** Offers every free seat of a group to the next person on its waiting list. */
export function offerSeats(world: World, groupId: string): void {
  const group = find(world.data.groups, groupId);
  // Keeps a person with an open offer from getting a second one when the group is gone through
  // again.
  const hasOffer = (participantId: string) =>
    seatOffersOf(world).some((o) => o.group_id === groupId && o.participant_id === participantId && isOpen(o));
  // The order of the enrollments is the order of the queue.
  const waiting = world.data.enrollments.filter(
    (e) => e.group_id === groupId && e.status === 'waitlist' && !hasOffer(e.participant_id),
  );
  // The number of seats is taken once, before the loop adds offers that would lower it. The clamp
  // to 0 is needed because slice with a negative end would still return people from the front of
  // the list.
  for (const { participant_id, renews } of waiting.slice(0, Math.max(0, freeSeats(world, groupId)))) {
    seatOffersOf(world).unshift({
      id: randomUUID(),
      version: 1,
      group_id: groupId,
      participant_id,
      price: renews ? renewalFee(world, participant_id, group) : group.price,
      status: 'offered',
      expires: iso(Date.now() + hours(24)),
    });
    const family = guardians(world, [participant_id]);
    // The office answers for a child whose family has no account.
    notify(world, family.length > 0 ? family : officeOf(world, { area: 'participants', group_id: groupId }), {
      title: 'Zwolniło się miejsce',
      body: `${find(world.data.participants, participant_id).name}, ${group.name}: potwierdź zapis w ciągu 24 godzin.`,
      category: 'waitlist',
      path: '/panel/rezerwacje',
    });
  }
}

/** Closes an offer without a seat taken: its person leaves the waiting list and the next one is asked. */
function passOn(world: World, offer: SeatOffer, status: 'declined' | 'expired'): void {
  // Both changes come before offerSeats: the closed offer frees the seat, and the cancelled place
  // keeps the same person from being asked again.
  change(offer, { status });
  const place = waitingPlace(world, offer);
  if (place) change(place, { status: 'cancelled' });
  offerSeats(world, offer.group_id);
}

/** All offers, after those whose time has run out have been passed on. */
function currentOffers(world: World): SeatOffer[] {
  // Goes over a copy, because passOn puts new offers at the front of the same list while the loop
  // runs.
  for (const offer of [...seatOffersOf(world)]) {
    if (isOpen(offer) && Date.parse(offer.expires) <= Date.now()) passOn(world, offer, 'expired');
  }
  return seatOffersOf(world);
}

/**
 * Checks shared by accepting and declining. The expiry is tested before the version, since running
 * out changes the offer and a caller with the old version should learn the real cause.
 */
async function answeredOffer(call: Call): Promise<SeatOffer> {
  allow(call, ...staffRoles, 'parent');
  const sent = await body(call);
  const offer = find(currentOffers(call.get('world')), call.req.param('id'));
  participantOf(call, offer.participant_id);
  if (isStaff(call)) checkReach(call, offer);
  if (offer.status === 'expired') {
    refuse(410, 'OFFER_EXPIRED', 'Czas na potwierdzenie minął. Miejsce otrzymała kolejna osoba.');
  }
  checkVersion(offer, sent.version);
  if (!isOpen(offer)) refuse(409, 'OFFER_ANSWERED', 'Na tę ofertę już odpowiedziano.');
  return offer;
}

export function seatOfferPaths(api: Hono<Env>) {
  api.get('/seat-offers', (call) => {
    allow(call, ...staffRoles, 'instructor', 'parent');
    // Offers that ran out are passed on before the filter, so one family's reading can move
    // another family's offer along.
    return call.json({ items: currentOffers(call.get('world')).filter(actsFor(call)) });
  });

  api.post('/seat-offers/:id/accept', async (call) => {
    const world = call.get('world');
    const offer = await answeredOffer(call);
    const place =
      waitingPlace(world, offer) ?? refuse(409, 'NOT_WAITING', 'Tej osoby nie ma już na liście oczekujących.');
    // The place is held, and owed for, from now on.
    change(place, { status: 'active', price: offer.price || place.price, created_at: iso(Date.now()) });
    // Gets the offer's price, which may be a renewal fee and not the group's price.
    beginPlace(world, place, find(world.data.groups, offer.group_id), offer.price);
    return call.json(change(offer, { status: 'accepted' }));
  });

  api.post('/seat-offers/:id/decline', async (call) => {
    const offer = await answeredOffer(call);
    // Changes the offer in place, so the answer below already shows it as declined.
    passOn(call.get('world'), offer, 'declined');
    return call.json(offer);
  });
}
