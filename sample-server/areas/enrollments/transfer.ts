/*
 * Works out what moving somebody to another group would mean, and carries it out.
 * `transferPreview` only reads: it counts seats and the queue, looks for obstacles, divides the
 * money and seals the result with a hash. `transfer` builds the same preview anew and goes on only
 * if the sent hash matches, so nobody confirms one picture and gets another. It then either adds a
 * place in the queue or settles the old charges, admits to the new group and ends the old
 * enrollment, in that order.
 */
import { createHash } from 'node:crypto';
import type { Enrollment, Group } from '../../../src/core/records';
import type { EnrollmentTransferPreview, Transfer } from '../../../src/panel/families/profile/api';
import { change, invalid, refuse, type Sent } from '../../http';
import { find, textField } from '../../records';
import type { StoredEnrollment, World } from '../../world';
import { amend } from '../invoices/booking';
import { settleCharges } from '../invoices/charges';
import { freeSeats } from '../seat-offers/paths';
import { seatOffersOf } from '../seat-offers/state';
import { billingImpact, chargesAtStake, entriesOf, paymentUnderWay } from './billing';
import { admit, alreadyEnrolled, endEnrollment, isOfAge, placeOf, queueOf, wayOf, wrongAge } from './places';

const hasOffer = (world: World, participantId: string, { id }: Group) =>
  seatOffersOf(world).some((o) => o.group_id === id && o.participant_id === participantId && o.status === 'offered');

/**
 * Somebody not yet waiting has the whole queue ahead. The third in a queue has two ahead, or one
 * if the first already has an offer.
 */
function seatsFor(world: World, participantId: string, group: Group) {
  const queue = queueOf(world, group.id).map(({ participant_id }) => participant_id);
  const position = queue.indexOf(participantId);
  // Whoever has an offer has a seat held already, and takes none of the free ones.
  const ahead = (position < 0 ? queue : queue.slice(0, position)).filter((id) => !hasOffer(world, id, group));
  // `waitlist` counts everybody who waits, while `queue_ahead` leaves out those with an offer, so
  // the two may differ.
  return {
    free: Math.max(0, freeSeats(world, group.id)),
    capacity: group.capacity,
    waitlist: queue.length,
    on_waitlist: position >= 0,
    queue_ahead: ahead.length,
  };
}

/**
 * Gives the first reason against the transfer, or undefined when there is none.
 */
function obstacle(world: World, { participant_id, status }: Enrollment, group: Group): string | undefined {
  if (status !== 'active') return 'Ten zapis jest już zakończony.';
  if (placeOf(world, participant_id, group.id, 'active')) return alreadyEnrolled;
  if (hasOffer(world, participant_id, group))
    return 'Ta osoba ma już ofertę miejsca w tej grupie. Najpierw odpowiedz na ofertę.';
  return isOfAge(find(world.data.participants, participant_id), group) ? undefined : wrongAge;
}

export function transferPreview(world: World, enrollment: StoredEnrollment, group: Group) {
  const seats = seatsFor(world, enrollment.participant_id, group);
  // A seat must remain after everybody ahead has had one: 3 free with 2 ahead is enough, 2 free
  // with 2 ahead is not.
  const moves = seats.free > seats.queue_ahead;
  // Without entries only the difference in price is asked: from 10_000 to 12_000 it is 2_000, and
  // to a cheaper group nothing.
  const entries = entriesOf(world, enrollment);
  const { items, isBlocked, received } = billingImpact(world, enrollment, entries);
  // Joining the queue touches no charge, so a payment under way blocks only a real move.
  const message = obstacle(world, enrollment, group) ?? (moves && isBlocked ? paymentUnderWay : undefined);
  // Without a charge for it, the old place's price was paid before the books began, or never asked for, and isn't now.
  const price = entries.length ? group.price : Math.max(0, group.price - (enrollment.price ?? 0));
  // Never more than the new price. With 12_000 received and a price of 9_000, 9_000 is carried,
  // the new invoice is 0 and 3_000 is overpaid.
  const carried = Math.min(received, price);
  const billing = {
    cancellation: { items },
    carried,
    new_invoice_amount: price - carried,
    overpayment: received - carried,
  };
  // `billing` is left out when nobody moves, so a payment made meanwhile does not spoil a preview
  // of joining the queue.
  const picture = {
    outcome: moves ? ('transfer' as const) : ('waitlist' as const),
    blocked: message ? { message } : undefined,
    seats,
    billing: moves && !message ? billing : undefined,
    to: { id: group.id, name: group.name, price: group.price },
  };
  // The enrollment's id is hashed too, so a preview cannot be used for another enrollment with the
  // same picture.
  const preview_hash = createHash('sha256')
    .update(JSON.stringify([enrollment.id, picture]))
    .digest('hex');
  return { preview_hash, ...picture } satisfies EnrollmentTransferPreview;
}

/** Applies a transfer only while its preview still holds, and gives what is to be said. */
export function transfer(world: World, enrollment: StoredEnrollment, sent: Sent<Transfer>): string {
  if (sent.confirm !== true) invalid('confirm', 'Potwierdź przeniesienie.');
  const reason = textField(sent.reason, 'reason', 0, 500);
  const group = find(world.data.groups, sent.group_id);
  const { preview_hash, outcome, blocked, seats, billing } = transferPreview(world, enrollment, group);
  // Comes before the hash, so that somebody whose seat has just gone hears that the group is full,
  // not merely that the preview is old.
  if (outcome === 'waitlist' && !blocked && !sent.waitlist) {
    refuse(409, 'GROUP_FULL', 'W tej grupie nie ma już wolnych miejsc.');
  }
  if (sent.preview_hash !== preview_hash) {
    refuse(409, 'PREVIEW_STALE', 'Miejsca lub należności zmieniły się. Sprawdź nowy podgląd i potwierdź ponownie.');
  }
  if (blocked) refuse(409, 'TRANSFER_BLOCKED', blocked.message);

  const participant = find(world.data.participants, enrollment.participant_id);
  if (outcome === 'waitlist') {
    // Whoever waits already keeps their position and gets no second place in the queue.
    if (!seats?.on_waitlist) admit(world, participant, group, 'waitlist');
    return 'Uczestnik zostaje w obecnej grupie i czeka na miejsce w nowej.';
  }

  const { carried = 0, new_invoice_amount = 0, overpayment = 0 } = billing ?? {};
  // The old entries are read before the new place exists, so its charge cannot be settled among
  // them.
  settleCharges(world, entriesOf(world, enrollment), overpayment);
  const queued = placeOf(world, participant.id, group.id, 'waitlist');
  // Closes the person's own place in the queue without `endEnrollment`, so no cancellation is
  // told.
  if (queued) change(queued, { status: 'cancelled' });
  // The charge is first made for the full price, 4_000 + 11_000 = 15_000 for instance, and the
  // invoice is then cut to 11_000 with 4_000 noted as carried.
  const after = { way: wayOf(enrollment), renews: enrollment.renews, fee: carried + new_invoice_amount };
  const { id } = admit(world, participant, group, 'active', after);
  const invoice = world.data.invoices.find(({ enrollment_id }) => enrollment_id === id);
  if (invoice && carried) amend(invoice, { amount: new_invoice_amount, carried_amount: carried });
  // What was charged for the days goes on with the child, and so does an accepted renewal.
  for (const month of chargesAtStake(world, enrollment)) if (!month.is_entry) month.enrollment_id = id;
  // Places that renew the old enrollment must point to its successor, or the link would end at a
  // closed record.
  for (const place of world.data.enrollments) if (place.renews === enrollment.id) place.renews = id;
  endEnrollment(world, enrollment, reason, group);
  return 'Uczestnik został przeniesiony do nowej grupy.';
}
