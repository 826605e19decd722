/*
 * Answers requests to enrol somebody, cancel or move an enrollment, and book an event. Handlers
 * check the caller's role, find the records and refuse what breaks a rule before the first write,
 * so a refusal leaves nothing half done. The writing itself is left to `admit`, `endEnrollment`,
 * `transfer` and the invoice functions, which change the records held in `world`. Routes that name
 * an enrollment by id get it through `managed`, which also keeps them for the staff.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Enrollment } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import type { Cancellation } from '../../../src/panel/families/profile/api';
import { warsawDay } from '../../clock';
import { allow, body, type Call, type Env, refuse, type Sent } from '../../http';
import { isStaff, participantOf } from '../../people';
import { checkReach } from '../../reach';
import { find, once, textField } from '../../records';
import { zloty } from '../../texts';
import type { World } from '../../world';
import { audit } from '../audit/state';
import { campsOf } from '../camps/state';
import { charge, settleCharges } from '../invoices/charges';
import { freeSeats } from '../seat-offers/paths';
import { billingImpact, cancelPreview, chargesAtStake, paymentUnderWay } from './billing';
import { admit, alreadyEnrolled, endEnrollment, isOfAge, placeOf, wrongAge } from './places';
import { eventBookingsOf } from './state';
import { transfer, transferPreview } from './transfer';

/**
 * `admit` checks nothing, so each rule has to be tested here first. Staff may use a group that is
 * not published; other callers get a 403.
 */
export function enrol(call: Call, sent: Record<string, unknown>) {
  const world = call.get('world');
  const participant = participantOf(call, sent.participant_id);
  const group = find(world.data.groups, sent.group_id);
  if (!isStaff(call) && !group.published) refuse(403, 'POLICY_DENIED', 'Ta grupa nie jest teraz w ofercie.');
  // Looks only at a place with this status, so somebody whose earlier enrollment was cancelled or
  // transferred can enrol again.
  if (placeOf(world, participant.id, group.id, 'active')) refuse(409, 'ALREADY_ENROLLED', alreadyEnrolled);
  if (placeOf(world, participant.id, group.id, 'waitlist')) {
    refuse(409, 'ALREADY_ENROLLED', 'Ta osoba czeka już na miejsce w tej grupie.');
  }
  if (!isOfAge(participant, group)) refuse(409, 'AGE_REQUIREMENT', wrongAge);
  // The count may fall below zero, so a group with too many people is full as well.
  const isFull = freeSeats(world, group.id) <= 0;
  // `waitlist` is consent to wait, not a wish to: it matters only when the group is full. With a
  // seat free, the person gets an active place even if it was sent.
  if (isFull && !sent.waitlist) refuse(409, 'GROUP_FULL', 'W tej grupie nie ma już wolnych miejsc.');
  const enrollment = admit(world, participant, group, isFull ? 'waitlist' : 'active');
  audit(world, call.get('user'), 'participant.enrolled', participant.id, { group_id: group.id, waitlist: isFull });
  // Prices are whole grosze, so 10_000 is 100 złoty. A free group gets no sentence about a fee.
  const fee = group.price ? ` Opłata za zapis: ${zloty(group.price)}.` : '';
  const message = isFull
    ? 'Grupa jest pełna. Dodaliśmy tę osobę do listy oczekujących.'
    : `Uczestnik został zapisany.${fee}`;
  return { message, enrollment };
}

/** Cancels an active enrollment or settles an ended one, and gives what is to be said. */
function cancel(world: World, enrollment: Enrollment, sent: Sent<Cancellation>): string {
  // The least length is 0, so a cancellation needs no reason.
  const reason = textField(sent.reason, 'reason', 0, 500);
  const isActive = enrollment.status === 'active';
  const { items, isBlocked, received } = billingImpact(world, enrollment);
  // Anything but 'retain', a missing value included, means that the charges are reversed.
  const retains = sent.billing === 'retain';
  // An ended enrollment can come back only to have its charges settled, so keeping them would
  // change nothing.
  if (!isActive && retains) refuse(409, 'ENROLLMENT_ENDED', 'Ten zapis jest już zakończony.');
  if (!isActive && !items.length) refuse(409, 'ENROLLMENT_ENDED', 'Ten zapis jest już zakończony i rozliczony.');
  if (!retains) {
    // A payment under way stops only the reversal. With 'retain' the place can be given up at once
    // and the charges settled by a second call, when the payment is over.
    if (isBlocked) refuse(409, 'PAYMENT_IN_PROGRESS', paymentUnderWay);
    // Passes on all that was received, as no new place takes over a part of it; a transfer passes
    // only what is left after carrying.
    settleCharges(world, chargesAtStake(world, enrollment), received);
  }
  // The place was given up earlier, so its status and reason stay as they are and nobody is told
  // of a cancellation again.
  if (!isActive) return 'Należność została rozliczona.';
  endEnrollment(world, enrollment, reason);
  return 'Zapis został anulowany.';
}

/** The enrollment that the path names, for the staff. */
function managed(call: Call): Enrollment {
  // The role comes before the lookup, so that other callers cannot learn which ids exist.
  allow(call, ...staffRoles);
  return find(call.get('world').data.enrollments, call.req.param('id'));
}

function bookEvent(call: Call, sent: Record<string, unknown>) {
  const world = call.get('world');
  const event = find(world.data.events, sent.event_id);
  const participant = participantOf(call, sent.participant_id);
  // An event split into turns takes no bookings of its own; the person has to choose a turn.
  if (campsOf(world).turns.some(({ event_id }) => event_id === event.id)) {
    refuse(409, 'EVENT_HAS_TURNS', 'To wydarzenie ma turnusy. Wybierz jeden z nich w „Turnusach i wyjazdach”.');
  }
  const bookings = eventBookingsOf(world).filter(({ event_id }) => event_id === event.id);
  // Comes before the check for seats, so that somebody with a booking hears of it even when the
  // event is full.
  if (bookings.some(({ participant_id }) => participant_id === participant.id)) {
    refuse(409, 'ALREADY_ENROLLED', 'Ta osoba jest już zapisana na to wydarzenie.');
  }
  // Days compare as text, year first. An event that ends today can still be booked; one that ended
  // yesterday cannot.
  if (event.end < warsawDay()) refuse(409, 'EVENT_OVER', 'To wydarzenie już się odbyło.');
  if (bookings.length >= event.capacity) refuse(409, 'GROUP_FULL', 'Nie ma już wolnych miejsc.');
  // Charging may give no invoice, and the booking then keeps null in its place.
  const invoice = charge(world, participant.id, event.price, event.name);
  const booking = {
    id: randomUUID(),
    event_id: event.id,
    participant_id: participant.id,
    invoice_id: invoice?.id ?? null,
  };
  eventBookingsOf(world).push(booking);
  return { message: 'Uczestnik został zapisany na wydarzenie.', booking };
}

export function enrollmentPaths(api: Hono<Env>) {
  api.post('/enrollments', async (call) => {
    allow(call, ...staffRoles, 'parent');
    return call.json(enrol(call, await body(call)));
  });

  api.get('/enrollments/:id/cancel-preview', (call) => call.json(cancelPreview(call.get('world'), managed(call))));

  api.post('/enrollments/:id/cancel', async (call) =>
    call.json({ message: cancel(call.get('world'), managed(call), await body(call)) }),
  );

  api.get('/enrollments/:id/transfer-preview', (call) => {
    const world = call.get('world');
    const group = find(world.data.groups, call.req.query('group_id'));
    checkReach(call, { group_id: group.id });
    return call.json(transferPreview(world, managed(call), group));
  });

  api.post('/enrollments/:id/transfer', async (call) => {
    const sent = await body(call);
    return call.json({ message: transfer(call.get('world'), managed(call), sent) });
  });

  api.post('/event-bookings', async (call) => {
    allow(call, ...staffRoles, 'instructor', 'parent');
    const sent = await body(call);
    // The booking goes to `once` as a function, together with the sent reference, so nothing is
    // looked up or charged until `once` calls it.
    return call.json(once(call, sent.reference, () => bookEvent(call, sent)));
  });
}
