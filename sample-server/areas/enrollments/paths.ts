import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Enrollment, Group, Participant } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import { addDays, days, iso, warsawDay } from '../../clock';
import { allow, body, type Call, change, type Env, refuse } from '../../http';
import { isStaff, members, participantOf } from '../../people';
import { find, once, textField } from '../../records';
import type { StoredInvoice, World } from '../../world';
import { findMark } from '../attendance/paths';
import { charge } from '../invoices/charges';
import { notify } from '../notifications/notify';
import { freeSeats } from '../seat-offers/paths';
import { enrollmentCancelled } from './happenings';
import { eventBookingsOf } from './state';

function ageToday({ birth_date }: Participant): number | null {
  if (!birth_date) return null;
  const today = warsawDay();
  return Number(today.slice(0, 4)) - Number(birth_date.slice(0, 4)) - (today.slice(5) < birth_date.slice(5) ? 1 : 0);
}

function checkAge(participant: Participant, { age_min, age_max }: Group): void {
  const age = ageToday(participant);
  if (age !== null && (age < age_min || (age_max < 99 && age > age_max))) {
    refuse(409, 'AGE_REQUIREMENT', 'Ta grupa jest dla osób w innym wieku.');
  }
}

function enrol(call: Call, sent: Record<string, unknown>) {
  const world = call.get('world');
  const participant = participantOf(call, sent.participant_id);
  const group = find(world.data.groups, sent.group_id);
  if (!isStaff(call) && !group.published) refuse(403, 'POLICY_DENIED', 'Ta grupa nie jest teraz w ofercie.');
  const has = (status: Enrollment['status']) =>
    world.data.enrollments.some(
      (e) => e.participant_id === participant.id && e.group_id === group.id && e.status === status,
    );
  if (has('active')) refuse(409, 'ALREADY_ENROLLED', 'Ta osoba jest już zapisana do tej grupy.');
  if (has('waitlist')) refuse(409, 'ALREADY_ENROLLED', 'Ta osoba czeka już na miejsce w tej grupie.');
  checkAge(participant, group);
  const isFull = freeSeats(world, group.id) <= 0;
  if (isFull && !sent.waitlist) refuse(409, 'GROUP_FULL', 'W tej grupie nie ma już wolnych miejsc.');
  const enrollment: Enrollment = {
    id: randomUUID(),
    version: 1,
    participant_id: participant.id,
    group_id: group.id,
    status: isFull ? 'waitlist' : 'active',
    price: group.price,
    created_at: iso(Date.now()),
  };
  world.data.enrollments.push(enrollment);
  if (!isFull) {
    charge(world, participant.id, group.price, `Zapis: ${group.name}`, { enrollment_id: enrollment.id });
    if (group.instructor_id) {
      const message = { title: 'Nowy zapis', body: `${participant.name}: ${group.name}`, category: 'enrollment' };
      notify(world, [group.instructor_id], { ...message, path: '/panel/grupy' });
    }
  }
  const message = isFull ? 'Grupa jest pełna. Dodaliśmy tę osobę do listy oczekujących.' : 'Uczestnik został zapisany.';
  return { message, enrollment };
}

type ImpactAction = 'cancel' | 'credit' | 'keep';

/** What the end of an enrollment means for a charge: only what was not paid yet is taken back. */
function impactOf({ id, name, amount, paid_amount: paid = 0 }: StoredInvoice) {
  const action: ImpactAction = !paid ? 'cancel' : paid < amount ? 'credit' : 'keep';
  return { invoice_id: id, name, amount, paid, action, reversal: amount - paid };
}

/** The charges that still matter: whatever is open, and what was raised for the present month. */
function openCharges(world: World, { id }: Enrollment): StoredInvoice[] {
  const recent = iso(Date.now() - days(31));
  return world.data.invoices.filter(
    ({ enrollment_id, status, created_at = '' }) =>
      enrollment_id === id && status !== 'cancelled' && (status !== 'paid' || created_at > recent),
  );
}

function cancelPreview(world: World, enrollment: Enrollment) {
  const items = openCharges(world, enrollment).map(impactOf);
  const kept = items.reduce((sum, { paid }) => sum + paid, 0);
  const has = (action: ImpactAction) => items.some((item) => item.action === action);
  return {
    billing: {
      action: !items.length ? 'none' : !kept ? 'cancelled' : has('cancel') || has('credit') ? 'credited' : 'review',
      items,
      review_required: kept > 0,
      kept,
    },
    can_retain: items.some(({ reversal }) => reversal > 0),
  };
}

/** Takes back what was not paid and leaves the decision about received money to the reception. */
function settleCharges(world: World, enrollment: Enrollment): void {
  const { kept } = cancelPreview(world, enrollment).billing;
  for (const invoice of openCharges(world, enrollment)) {
    const { action, paid } = impactOf(invoice);
    if (action === 'cancel') change(invoice, { status: 'cancelled' });
    if (action === 'credit') change(invoice, { amount: paid, status: 'paid' });
  }
  if (!kept) return;
  const { name } = find(world.data.participants, enrollment.participant_id);
  world.data.tasks.push({
    id: randomUUID(),
    version: 1,
    name: `Zdecyduj o wpłacie: ${name}`,
    description: 'Zapis został anulowany. Wpłata czeka na zwrot albo zaliczenie.',
    due: addDays(warsawDay(), 3),
    status: 'todo',
    priority: 'high',
  });
}

function bookMakeup(call: Call, sent: Record<string, unknown>) {
  const world = call.get('world');
  const { credits, occurrences, groups, attendance } = world.data;
  const credit = find(credits, sent.credit_id);
  participantOf(call, credit.participant_id);
  if (credit.status !== 'available' || Date.parse(credit.expires) < Date.now()) {
    refuse(409, 'CREDIT_UNAVAILABLE', 'Ten kredyt na odrobienie został już wykorzystany lub wygasł.');
  }
  const occurrence = find(occurrences, sent.occurrence_id);
  const source = find(occurrences, credit.source_occurrence_id);
  const [group, missed] = [occurrence, source].map(({ group_id }) => find(groups, group_id)) as [Group, Group];
  if (occurrence.status !== 'scheduled' || Date.parse(occurrence.start) <= Date.now()) {
    refuse(409, 'CLASS_UNAVAILABLE', 'Te zajęcia już się rozpoczęły lub zostały odwołane.');
  }
  if (group.category !== missed.category || group.level !== missed.level) {
    refuse(409, 'MAKEUP_LEVEL', 'Zajęcia można odrobić tylko w grupie tej samej kategorii i poziomu.');
  }
  const enrolled = members(world, group.id);
  if (enrolled.includes(credit.participant_id) || findMark(world, occurrence.id, credit.participant_id)) {
    refuse(409, 'ALREADY_ENROLLED', 'Ta osoba jest już na liście tych zajęć.');
  }
  const guests = attendance.filter(
    (mark) => mark.occurrence_id === occurrence.id && !enrolled.includes(mark.participant_id),
  );
  if (enrolled.length + guests.length >= group.capacity) {
    refuse(409, 'GROUP_FULL', 'Na tych zajęciach nie ma już wolnego miejsca.');
  }
  change(credit, { status: 'used' });
  // The mark puts the guest on the list of that one class.
  attendance.push({
    id: randomUUID(),
    version: 1,
    occurrence_id: occurrence.id,
    participant_id: credit.participant_id,
    status: 'makeup',
    note: '',
  });
  return { message: 'Termin odrabiania został zarezerwowany.' };
}

function bookEvent(call: Call, sent: Record<string, unknown>) {
  const world = call.get('world');
  const event = find(world.data.events, sent.event_id);
  const participant = participantOf(call, sent.participant_id);
  const bookings = eventBookingsOf(world).filter(({ event_id }) => event_id === event.id);
  if (bookings.some(({ participant_id }) => participant_id === participant.id)) {
    refuse(409, 'ALREADY_ENROLLED', 'Ta osoba jest już zapisana na to wydarzenie.');
  }
  if (event.end < warsawDay()) refuse(409, 'EVENT_OVER', 'To wydarzenie już się odbyło.');
  if (bookings.length >= event.capacity) refuse(409, 'GROUP_FULL', 'Nie ma już wolnych miejsc.');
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

  api.get('/enrollments/:id/cancel-preview', (call) => {
    allow(call, ...staffRoles);
    const world = call.get('world');
    return call.json(cancelPreview(world, find(world.data.enrollments, call.req.param('id'))));
  });

  api.post('/enrollments/:id/cancel', async (call) => {
    allow(call, ...staffRoles);
    const { reason, billing = 'reverse' } = await body(call);
    const cancel_reason = textField(reason ?? '', 'reason', 0, 500);
    const world = call.get('world');
    const enrollment = find(world.data.enrollments, call.req.param('id'));
    const isActive = enrollment.status === 'active';
    if (!isActive && !openCharges(world, enrollment).length) {
      refuse(409, 'ENROLLMENT_ENDED', 'Ten zapis jest już zakończony i rozliczony.');
    }
    if (billing !== 'retain') settleCharges(world, enrollment);
    if (isActive) {
      change(enrollment, { status: 'cancelled', cancelled_at: iso(Date.now()), cancel_reason } as Partial<Enrollment>);
      enrollmentCancelled.tell(world, enrollment);
    }
    return call.json({ message: isActive ? 'Zapis został anulowany.' : 'Należność została rozliczona.' });
  });

  api.post('/makeups', async (call) => {
    allow(call, ...staffRoles, 'parent');
    return call.json(bookMakeup(call, await body(call)));
  });

  api.post('/event-bookings', async (call) => {
    allow(call, ...staffRoles, 'instructor', 'parent');
    const sent = await body(call);
    return call.json(once(call, sent.reference, () => bookEvent(call, sent)));
  });
}
