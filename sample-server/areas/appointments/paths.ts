/*
 * Serves individual appointments: listing them, offering and withdrawing slots, booking and
 * cancelling. A slot holds the terms and whether it is free, while a booking ties it to a
 * participant and is paid either with a pass entry or with a charge. Booking takes the slot and
 * the payment together, and cancelling undoes both. The checks of a request come before its first
 * change, so a refusal leaves the stored data as it was. Callers send the version they saw, which
 * stops them from acting on outdated terms.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { AppointmentBooking, AppointmentSlot, Appointments } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import type { BookingOrder, SlotTerms } from '../../../src/panel/schedule/appointments/api';
import { hours, minutes, warsawDay } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, invalid, refuse, type Sent } from '../../http';
import { isStaff, ownFamily, participantOf } from '../../people';
import { find, numberField, once, textField, timeFields } from '../../records';
import { hasStarted, refuseObstacle, Timetable, when } from '../calendar/rules';
import { charge, withdrawCharge } from '../invoices/charges';
import { teamOf } from '../members/people';
import { notify } from '../notifications/notify';
import { moveEntry, passToday } from '../passes/paths';
import { passesOf } from '../passes/state';

/** The free times and the bookings that a person may see, with the slot of every booking. */
export function visibleAppointments(call: Call): Appointments {
  const { role } = call.get('user');
  const { slots, bookings } = call.get('world').data.appointments;
  const family = ownFamily(call);
  // Slots within the caller's reach. For parents it goes unused, as their view is built from the
  // family's bookings.
  const ownIds = new Set(slots.filter(call.get('reach').hasSlot).map(({ id }) => id));
  const seen = bookings.filter(({ participant_id, slot_id }) =>
    role === 'parent' ? family.includes(participant_id) : ownIds.has(slot_id),
  );
  // Slots are copied before `available` is worked out, so a slot that has started shows as taken
  // without its stored flag changing. Parents also see free slots, staff see those in their reach,
  // and an instructor sees just the booked ones.
  return {
    slots: slots
      .map((slot) => ({ ...slot, available: slot.available && !hasStarted(slot) }))
      .filter(({ id, available }) =>
        isStaff(call) ? ownIds.has(id) : seen.some(({ slot_id }) => slot_id === id) || (available && role === 'parent'),
      ),
    bookings: seen,
  };
}

/**
 * Holds staff alone to their reach. Parents pass, and are limited through the participant they act
 * for.
 */
function checkSlot(call: Call, slot: AppointmentSlot): AppointmentSlot {
  if (isStaff(call) && !call.get('reach').hasSlot(slot)) {
    refuse(403, 'POLICY_DENIED', 'Te zajęcia są poza zakresem Twojego dostępu.');
  }
  return slot;
}

const slotOf = (call: Call, id: unknown) => checkSlot(call, find(call.get('world').data.appointments.slots, id));

function takeEntry(call: Call, slot: AppointmentSlot, participantId: string, sent: Sent<BookingOrder>) {
  const world = call.get('world');
  const pass = find(passesOf(world), sent.pass_id);
  // The caller must have seen the pass in its present version, so two bookings cannot both rely on
  // the same remaining entries.
  checkVersion(pass, sent.pass_version);
  const { state, participant_id, starts, expires, max_minutes, max_slot_price } = passToday(world, pass);
  const day = warsawDay(slot.start);
  // A pass that is yet to start is accepted too, because the day of the class is what counts, and
  // it is compared with the pass dates next.
  if (participant_id !== participantId || (state !== 'active' && state !== 'scheduled')) {
    refuse(409, 'PASS_UNUSABLE', 'Tego karnetu nie można teraz użyć dla tej osoby.');
  }
  // Both end days are included. The dates are compared as text, by the Warsaw day on which the
  // class starts.
  if (day < starts || day > expires) refuse(409, 'PASS_DATES', 'Karnet nie jest ważny w dniu tych zajęć.');
  if (Date.parse(slot.end) - Date.parse(slot.start) > minutes(max_minutes)) {
    refuse(409, 'PASS_LENGTH', 'Karnet nie obejmuje tak długich zajęć.');
  }
  if (slot.price > max_slot_price) refuse(409, 'PASS_PRICE', 'Karnet nie obejmuje tak drogich zajęć.');
  // The entry moves only after every condition has passed, so a refused booking costs nothing.
  moveEntry(pass, 'booking', slot);
  return pass.id;
}

function book(call: Call, sent: Sent<BookingOrder>): AppointmentBooking {
  const world = call.get('world');
  const participant = participantOf(call, sent.participant_id);
  const slot = slotOf(call, sent.slot_id);
  // A slot that was changed or booked since the caller loaded it fails here, before its
  // availability is examined.
  checkVersion(slot, sent.version);
  if (!slot.available || hasStarted(slot)) refuse(409, 'SLOT_TAKEN', 'Ten termin nie jest już dostępny.');
  const booking: AppointmentBooking = {
    id: randomUUID(),
    version: 1,
    slot_id: slot.id,
    participant_id: participant.id,
    participant_name: participant.name,
    status: 'booked',
    pass_id: sent.pass_id ? takeEntry(call, slot, participant.id, sent) : null,
  };
  // The charge is linked to the booking's id, by which a cancellation later finds it. A booking
  // with a pass raises none.
  if (!booking.pass_id) charge(world, participant.id, slot.price, slot.name, { pays_for: booking.id });
  // Done in the same synchronous run as the check above, so no other request can take the slot in
  // between.
  change(slot, { available: false });
  world.data.appointments.bookings.push(booking);
  const message = { title: 'Nowa rezerwacja', body: `${slot.name}, ${when(slot.start)}: ${participant.name}` };
  notify(world, [slot.instructor_id], { ...message, category: 'schedule', path: '/panel/rezerwacje' });
  return booking;
}

export function appointmentPaths(api: Hono<Env>) {
  api.get('/appointments', (call) => {
    allow(call, ...staffRoles, 'instructor', 'parent');
    return call.json(visibleAppointments(call));
  });

  api.post('/appointments/slots', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body<Sent<SlotTerms>>(call);
    const world = call.get('world');
    // The first condition keeps staff without an account from matching a request that names no
    // instructor.
    const leader = world.data.staff.find(({ user_id }) => user_id && user_id === sent.instructor_id);
    const slot: AppointmentSlot = {
      id: randomUUID(),
      version: 1,
      name: textField(sent.name, 'name', 1, 150),
      instructor_id: leader?.user_id ?? invalid('instructor_id', 'Wybierz prowadzącego.'),
      room_id: find(world.data.rooms, sent.room_id).id,
      ...timeFields(sent),
      price: numberField(sent.price, 'price', 0, 10_000_000),
      cancel_hours: numberField(sent.cancel_hours, 'cancel_hours', 0, 168),
      available: true,
    };
    // The reach is tested on the finished slot, before it is stored, because it depends on values
    // such as the instructor and the room.
    checkSlot(call, slot);
    if (hasStarted(slot)) invalid('start', 'Ten termin już minął.');
    // Looks for clashes while the slot is not yet in the list, so it cannot collide with itself.
    refuseObstacle(new Timetable(world).obstacle(slot));
    world.data.appointments.slots.push(slot);
    return call.json(slot);
  });

  api.post('/appointments/slots/:id/withdraw', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    const slot = slotOf(call, call.req.param('id'));
    checkVersion(slot, sent.version);
    // A withdrawn slot stays in the list marked as not available, just like a booked one, so a
    // second withdrawal ends here as well.
    if (!slot.available) refuse(409, 'SLOT_TAKEN', 'Wycofać można tylko wolny termin.');
    return call.json(change(slot, { available: false }));
  });

  api.post('/appointments/book', async (call) => {
    allow(call, ...staffRoles, 'parent');
    const sent = await body<Sent<BookingOrder>>(call);
    // A booking sent twice with one key runs once, and the second request gets the first answer.
    return call.json(once(call, sent.request_key, () => book(call, sent)));
  });

  api.post('/appointments/:id/cancel', async (call) => {
    allow(call, ...staffRoles, 'parent');
    const sent = await body(call);
    const world = call.get('world');
    const booking = find(world.data.appointments.bookings, call.req.param('id'));
    // Called for its check alone: it refuses a participant whom the caller may not act for.
    participantOf(call, booking.participant_id);
    checkVersion(booking, sent.version);
    if (booking.status !== 'booked') refuse(409, 'BOOKING_CANCELLED', 'Ta rezerwacja jest już anulowana.');
    const slot = slotOf(call, booking.slot_id);
    // With 24 hours, a class on 14 March at 10:00 can be cancelled up to and including 13 March at
    // 10:00. With 0 hours it can be until it starts. Staff are held to the same limit.
    if (Date.now() > Date.parse(slot.start) - hours(slot.cancel_hours)) {
      refuse(409, 'CANCEL_TOO_LATE', 'Minął termin anulowania tej rezerwacji.');
    }
    change(booking, { status: 'cancelled' });
    // It is offered again, unless its instructor has left meanwhile.
    change(slot, { available: teamOf(world).has(slot.instructor_id) });
    // A booking paid on its own has a null `pass_id`, finds no pass here and has no entry to
    // return.
    const pass = passesOf(world).find(({ id }) => id === booking.pass_id);
    if (pass) moveEntry(pass, 'return', slot);
    withdrawCharge(world, booking.id, `Anulowano rezerwację: ${slot.name}, ${when(slot.start)}`);
    return call.json(booking);
  });
}
