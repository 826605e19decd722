/*
 * Serves the camp turns, their bookings and the daily attendance from the shared camps state. A
 * booking starts as booked or waiting; staff can promote a waiting one, and a cancelled one keeps
 * its record. Charges follow the booked status: they are made on booking or promotion and
 * withdrawn on cancelling, found again by keys built from the booking's id. Changes to existing
 * records carry the version the sender last saw, and checks come before the first write, so a
 * refused call leaves the state as it was.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { staffRoles } from '../../../src/core/session/roles';
import type {
  CampsData,
  CampTurn,
  Referenced,
  TurnBooking,
  TurnOrder,
  TurnTerms,
} from '../../../src/panel/events/camps/api';
import { warsawDay } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { guardians, isStaff, ownFamily, participantOf } from '../../people';
import { dayField, find, isDay, numberField, textField } from '../../records';
import type { World } from '../../world';
import { acceptancesOf } from '../documents/state';
import { charge, withdrawCharge } from '../invoices/charges';
import { campsOf, checkUnchanged, onceFor } from './state';

/**
 * Amounts are in grosze, so the ceiling is 100 000 złotych.
 */
const mostGrosze = 10_000_000;

/**
 * Keeps the order of the stored list. New bookings are appended to it, so the first waiting one is
 * the one that has waited longest.
 */
const bookingsOf = (world: World, turn: CampTurn, status: TurnBooking['status']) =>
  campsOf(world).bookings.filter((booking) => booking.turn_id === turn.id && booking.status === status);

/**
 * Waiting bookings take no place. A turn with capacity 0 is full from the start.
 */
const isFull = (world: World, turn: CampTurn) => bookingsOf(world, turn, 'booked').length >= turn.capacity;

const textsOf = (value: unknown) => (Array.isArray(value) ? value.map(String) : []);

/**
 * Reads the terms from the body field by field, so an id or a version sent along never reaches the
 * turn. It serves both creating and editing.
 */
function readTurn({ data }: World, sent: Sent<TurnTerms>): TurnTerms {
  const terms = {
    name: textField(sent.name, 'name', 1, 160),
    event_id: String(sent.event_id),
    start: dayField(sent.start, 'start'),
    end: dayField(sent.end, 'end'),
    due: dayField(sent.due, 'due'),
    capacity: numberField(sent.capacity, 'capacity', 0, 10_000),
    price: numberField(sent.price, 'price', 0, mostGrosze),
    deposit: numberField(sent.deposit, 'deposit', 0, mostGrosze),
    documents: textsOf(sent.documents),
    checklist: textsOf(sent.checklist),
    transport: textField(sent.transport, 'transport', 0, 1000),
    accommodation: textField(sent.accommodation, 'accommodation', 0, 1000),
    contact: textField(sent.contact, 'contact', 0, 1000),
    published: sent.published === true,
  };
  // Days are compared as year-first text. Equal values pass: a turn may last one day, fall due on
  // its first day, or ask for the whole price as deposit.
  if (terms.end < terms.start || terms.due > terms.start || terms.deposit > terms.price) {
    refuseValue('start', 'Sprawdź daty oraz zaliczkę');
  }
  if (!data.events.some(({ id }) => id === terms.event_id)) {
    refuseValue('event_id', 'Wydarzenie nie należy do organizacji');
  }
  if (!terms.documents.every((id) => data.documents.some((document) => document.id === id))) {
    refuseValue('documents', 'Dokument nie należy do organizacji');
  }
  return terms;
}

/**
 * Looks for an acceptance of each required document in its current version, so one given for
 * version 2 stops counting once the document is at version 3. The acceptances of the given users
 * are pooled: one guardian may have accepted one document and another guardian the next. A turn
 * without documents passes even with no users.
 */
function hasAccepted(world: World, turn: CampTurn, userIds: readonly string[]): boolean {
  const accepted = userIds.flatMap((id) => acceptancesOf(world)[id] ?? []);
  return world.data.documents
    .filter(({ id }) => turn.documents?.includes(id))
    .every(({ id, version }) => accepted.some((one) => one.document_id === id && one.document_version === version));
}

/** A place costs its deposit within a week and the balance by the turn's day. */
function chargePlace(world: World, turn: CampTurn, { id, participant_id }: TurnBooking): void {
  charge(world, participant_id, turn.deposit, `Zaliczka: ${turn.name}`, { pays_for: `${id} deposit` });
  charge(world, participant_id, turn.price - turn.deposit, `Dopłata: ${turn.name}`, { pays_for: id, due: turn.due });
}

function book(call: Call, sent: Sent<TurnOrder>): TurnBooking {
  const world = call.get('world');
  const { turns, bookings } = campsOf(world);
  const participant_id = participantOf(call, sent.participant_id).id;
  const turn = turns.find(({ id }) => id === sent.turn_id) ?? refuse(404, 'NOT_FOUND', 'Turnus jest niedostępny');
  if (!turn.published) refuse(409, 'TURN_CLOSED', 'Turnus nie przyjmuje zapisów');
  // The last day is compared, not the first, so a turn under way still takes bookings.
  if (turn.end < warsawDay()) refuse(409, 'TURN_OVER', 'Zapisy na ten turnus są zakończone');
  // A second order for the same child returns the booking already there, before documents and
  // places are looked at, so it neither fails nor charges again. A cancelled booking does not
  // count, and booking anew makes a new record.
  const standing = bookings.find(
    (one) => one.turn_id === turn.id && one.participant_id === participant_id && one.status !== 'cancelled',
  );
  if (standing) return standing;
  // Staff book on behalf of a family, so the guardians' acceptances count then; a parent must have
  // accepted personally.
  if (!hasAccepted(world, turn, isStaff(call) ? guardians(world, [participant_id]) : [call.get('user').id])) {
    refuse(
      409,
      'DOCUMENTS_REQUIRED',
      isStaff(call)
        ? 'Opiekun musi potwierdzić aktualne dokumenty'
        : 'Przed zapisem zaakceptuj aktualne dokumenty turnusu w Dokumentach i zgodach',
    );
  }
  // Fullness is taken before the push, as the new booking would otherwise count against itself.
  // Agreeing to the waiting list matters on a full turn alone: with a free place the booking is
  // made outright. A waiting child is charged nothing until promoted.
  const full = isFull(world, turn);
  if (full && sent.waitlist !== true) refuse(409, 'TURN_FULL', 'Brak miejsc. Możesz wybrać listę oczekujących.');
  const status = full ? 'waiting' : 'booked';
  const booking: TurnBooking = { id: randomUUID(), version: 1, turn_id: turn.id, participant_id, status };
  bookings.push(booking);
  if (!full) chargePlace(world, turn, booking);
  return booking;
}

/**
 * Shared opening of cancel and promote: it finds the booking, resolves its participant for this
 * caller and compares versions, all before either route changes anything.
 */
async function addressedBooking(call: Call) {
  const sent = await body(call);
  const world = call.get('world');
  const booking = find(campsOf(world).bookings, call.req.param('id'));
  participantOf(call, booking.participant_id);
  checkUnchanged(booking, sent.expected_version, 'Zapis zmienił się');
  return { sent, world, booking, turn: find(campsOf(world).turns, booking.turn_id) };
}

/**
 * Narrows the data to the caller's family in the same shape staff receive. An unpublished turn
 * stays visible to a family with a booking on it, even a cancelled one, so that each booking shown
 * has its turn.
 */
function familyView(call: Call, { turns, bookings, daily }: CampsData): CampsData {
  const family = ownFamily(call);
  const own = bookings.filter(({ participant_id }) => family.includes(participant_id));
  return {
    turns: turns.filter(({ id, published }) => published || own.some(({ turn_id }) => turn_id === id)),
    bookings: own,
    daily: daily.filter(({ booking_id }) => own.some(({ id }) => id === booking_id)),
    equipment: [],
    reservations: [],
  };
}

export function turnPaths(api: Hono<Env>) {
  api.get('/industry', (call) => {
    allow(call, ...staffRoles, 'parent');
    const stored = campsOf(call.get('world'));
    // toSorted works on a copy, so reading does not reorder the stored turns.
    const camps = { ...stored, turns: stored.turns.toSorted((a, b) => a.start.localeCompare(b.start)) };
    return call.json((isStaff(call) ? camps : familyView(call, camps)) satisfies CampsData);
  });

  api.post('/industry/turns', async (call) => {
    allow(call, ...staffRoles);
    const world = call.get('world');
    const turn = { ...readTurn(world, await body(call)), id: randomUUID(), version: 1 };
    campsOf(world).turns.push(turn);
    return call.json(turn);
  });

  api.post('/industry/turns/:id', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    const world = call.get('world');
    const turn = find(campsOf(world).turns, call.req.param('id'));
    checkVersion(turn, sent.expected_version);
    const terms = readTurn(world, sent);
    // Booked places alone bind the turn. Capacity may drop to their number but not below, and
    // price and deposit are fixed from the first one. People waiting do not hold the price: they
    // are charged the turn's terms at the time of promotion.
    const booked = bookingsOf(world, turn, 'booked').length;
    if (terms.capacity < booked) refuseValue('capacity', 'Nowy limit jest mniejszy od liczby zapisanych');
    if (booked && (terms.price !== turn.price || terms.deposit !== turn.deposit)) {
      refuseValue('price', 'Zapisani uczestnicy zachowują cenę. Dla nowej ceny utwórz kolejny turnus.');
    }
    return call.json(change(turn, terms));
  });

  api.post('/industry/bookings', async (call) => {
    if (!isStaff(call) && call.get('user').role !== 'parent') {
      refuse(403, 'POLICY_DENIED', 'Zapisy obsługuje opiekun lub recepcja');
    }
    const sent = await body<Sent<Referenced<TurnOrder>>>(call);
    // A repeated request with the same reference and body gets the first booking back. The body is
    // compared whole, so any change in it under a used reference is refused.
    return call.json(onceFor(call, sent, 'Identyfikator dotyczy innego zapisu', () => book(call, sent)));
  });

  // The freed place stays open, as nobody is moved up from the waiting list here.
  api.post('/industry/bookings/:id/cancel', async (call) => {
    allow(call, ...staffRoles, 'parent');
    const { world, booking, turn } = await addressedBooking(call);
    for (const paysFor of [`${booking.id} deposit`, booking.id]) {
      withdrawCharge(world, paysFor, `Anulowano zapis na turnus „${turn.name}”.`);
    }
    return call.json(change(booking, { status: 'cancelled' }));
  });

  api.post('/industry/bookings/:id/promote', async (call) => {
    allow(call, ...staffRoles);
    const { sent, world, booking, turn } = await addressedBooking(call);
    if (booking.status !== 'waiting' || sent.confirm !== true) {
      refuse(409, 'NOT_WAITING', 'Nie znaleziono oczekującego zapisu');
    }
    // Compares the objects themselves, which works because both come from the same stored list.
    if (bookingsOf(world, turn, 'waiting')[0] !== booking) {
      refuse(409, 'NOT_FIRST', 'Najpierw rozpatrz pierwszą osobę na liście');
    }
    if (isFull(world, turn)) refuse(409, 'TURN_FULL', 'Brak wolnego miejsca');
    chargePlace(world, turn, booking);
    return call.json(change(booking, { status: 'booked' }));
  });

  api.post('/industry/daily', async (call) => {
    allow(call, ...staffRoles);
    const { booking_id, day, status, expected_version } = await body(call);
    const { turns, bookings, daily } = campsOf(call.get('world'));
    const booking = find(bookings, booking_id);
    const turn = find(turns, booking.turn_id);
    if (!isDay(day)) refuseValue('day', 'Podaj prawidłową datę');
    // Both the first and the last day of the turn are accepted.
    if (day < turn.start || day > turn.end) refuseValue('day', 'Dzień poza turnusem');
    const mark = daily.find((one) => one.booking_id === booking.id && one.day === day);
    // The first mark for a day has nothing to compare with, so the sender must expect version 0.
    checkUnchanged(mark, expected_version, 'Dzienna obecność zmieniła się');
    // Any status other than absent or excused is stored as present.
    const values = { status: status === 'absent' || status === 'excused' ? status : 'present' } as const;
    if (mark) change(mark, values);
    else daily.push({ booking_id: booking.id, day, version: 1, ...values });
    return call.json({});
  });
}
