/*
 * Decides whether a participant may be anonymized, counts what would be removed and kept, and
 * carries it out. `anonymize` does not ask `blockersOf` itself, so its caller has to do that
 * first. The preview and the removal both read `tracesOf`, which keeps the counts of notes,
 * reasons, handovers and transfers in step with the records that get emptied. A run ends what is
 * waiting, replaces the name, clears the details and last enters the time in `anonymizedOf`, which
 * blocks a second run.
 */
import type { Participant } from '../../../src/core/records';
import type { AnonymizationPreview } from '../../../src/panel/organization/privacy/api';
import { change } from '../../http';
import { sumOf } from '../../lists';
import { find } from '../../records';
import { organizationState, type World } from '../../world';
import { allInvoices, allMarks } from '../archive/state';
import { importsOf } from '../bank/state';
import {
  contactsOf,
  guardianLinks,
  guardianRequestsOf,
  handoversOf,
  ofChild,
  pickupCodesOf,
  pickupPersonsOf,
  safetyEventsOf,
} from '../family-safety/state';
import { invitationsOf, withdrawInvitations } from '../members/state';
import { offerSeats } from '../seat-offers/paths';
import { seatOffersOf } from '../seat-offers/state';
import { forgetName } from './forget-name';

/**
 * The same words for everybody, so anonymized participants differ only by id.
 */
const nobody = 'Uczestnik zanonimizowany';

/** When each participant was anonymized. */
export const anonymizedOf = organizationState<Record<string, string>>(() => ({}));

/**
 * A date such as 2015-04-09 gives 2015. Once the date has been cleared, the stored year gives the
 * same answer.
 */
export const birthYear = ({ birth_date, birth_year }: Participant) =>
  birth_date ? Number(birth_date.slice(0, 4)) : birth_year;

/** Those who have had a place, and now neither have one nor wait for one. */
export function archivedParticipants(world: World): Set<string> {
  const { enrollments } = world.data;
  // Anonymized ids are added by themselves, so they count even without an enrollment.
  const archived = new Set([
    ...enrollments.map(({ participant_id }) => participant_id),
    ...Object.keys(anonymizedOf(world)),
  ]);
  // Needs a pass of its own: a child with one cancelled and one active enrollment has to drop out,
  // whichever comes first.
  for (const { participant_id, status } of enrollments) {
    if (status === 'active' || status === 'waitlist') archived.delete(participant_id);
  }
  return archived;
}

/**
 * Empty when nothing stands in the way. The order counts, because the route refuses with the first
 * reason.
 */
export function blockersOf(world: World, id: string): { code: string; message: string }[] {
  const { enrollments, appointments } = world.data;
  const attends = ofChild(enrollments, id).some(({ status }) => status === 'active');
  // A slot under way still blocks, as its end lies ahead. A booking whose slot has ended or cannot
  // be found does not.
  const isBooked = ofChild(appointments.bookings, id).some(
    ({ status, slot_id }) =>
      status === 'booked' &&
      appointments.slots.some((slot) => slot.id === slot_id && Date.parse(slot.end) > Date.now()),
  );
  const reasons: [holds: boolean, code: string, message: string][] = [
    [id in anonymizedOf(world), 'ALREADY_ANONYMIZED', 'Dane tego uczestnika zostały już zanonimizowane.'],
    [attends, 'ACTIVE_ENROLLMENTS', 'Uczestnik ma aktywne zapisy. Najpierw je zakończ.'],
    [isBooked, 'BOOKINGS', 'Uczestnik ma nadchodzące rezerwacje. Najpierw je anuluj.'],
  ];
  return reasons.filter(([holds]) => holds).map(([, code, message]) => ({ code, message }));
}

/** The records in which something personal stands. */
function tracesOf(world: World, id: string) {
  // Transfers are found through the invoices they are allocated to; one allocation to an invoice
  // of this participant is enough.
  const invoiceIds = new Set(ofChild(allInvoices(world), id).map((invoice) => invoice.id));
  return {
    marks: ofChild(world.data.attendance, id).filter(({ note }) => note),
    absences: ofChild(world.data.absences, id).filter(({ reason }) => reason),
    handovers: ofChild(handoversOf(world), id),
    transfers: importsOf(world)
      .flatMap(({ transfers }) => transfers)
      .filter(({ allocations }) => allocations?.some(({ invoice_id }) => invoiceIds.has(invoice_id))),
  };
}

/**
 * Changes nothing. A record at version 4 counts 3 history versions, and an unpaid 100 beside a 100
 * with 30 paid leaves an open balance of 170.
 */
export function preview(world: World, { id, version }: Participant): AnonymizationPreview {
  const { marks, absences, handovers, transfers } = tracesOf(world, id);
  const invoices = ofChild(allInvoices(world), id);
  const open = invoices.filter(({ status }) => status === 'unpaid' || status === 'partial');
  return {
    blockers: blockersOf(world, id),
    removes: {
      contact_and_notes: 1,
      guardian_links: guardianLinks(world, id).length,
      pickup_persons: ofChild(pickupPersonsOf(world), id).length,
      pickup_log: handovers.length,
      attendance_notes: marks.length,
      absence_reasons: absences.length,
      history_versions: version - 1,
      bank_transfer_texts: transfers.length,
    },
    keeps: {
      invoices: invoices.length,
      payments: invoices.filter(({ paid_amount }) => paid_amount).length,
      attendance: ofChild(allMarks(world), id).length,
      enrollments: ofChild(world.data.enrollments, id).length,
    },
    open_balance: sumOf(open, ({ amount, paid_amount = 0 }) => amount - paid_amount),
  };
}

/** Ends whatever still waits for the participant. */
function endWaiting(world: World, id: string): void {
  for (const place of ofChild(world.data.enrollments, id).filter(({ status }) => status === 'waitlist')) {
    change(place, { status: 'cancelled' });
    const offers = ofChild(seatOffersOf(world), id).filter(({ group_id }) => group_id === place.group_id);
    for (const offer of offers) if (offer.status === 'offered') change(offer, { status: 'declined' });
    // Comes after the place is cancelled and the offer declined, so that the seat is offered on
    // from that state.
    offerSeats(world, place.group_id);
  }
  // Loops over a copy, because withdrawing may shorten the list itself.
  for (const { email, participant_id } of [...invitationsOf(world)]) {
    if (participant_id === id) withdrawInvitations(world, email, id);
  }
}

export function anonymize(world: World, participant: Participant, at: string): void {
  const { id } = participant;
  endWaiting(world, id);
  forgetName(world, participant, nobody);
  // Looked up again by id: `forgetName` builds new objects for what it changes, so the one passed
  // in may no longer be the stored record.
  removeDetails(world, find(world.data.participants, id));
  anonymizedOf(world)[id] = at;
}

/** The name has gone already. */
function removeDetails(world: World, participant: Participant): void {
  const { id } = participant;
  // Collected before anything is emptied, since marks and absences are found by the very texts
  // that are about to go.
  const { marks, absences, handovers, transfers } = tracesOf(world, id);
  // Worked out while the date is still there.
  const birth_year = birthYear(participant);
  change(participant, {
    birth_year,
    birth_date: undefined,
    email: '',
    phone: '',
    notes: '',
    aliases: [],
  });
  for (const mark of marks) mark.note = '';
  for (const absence of absences) absence.reason = '';
  for (const goal of ofChild(world.data.skills, id)) goal.description = '';
  for (const handover of handovers) Object.assign(handover, { person_name: '', note: null });
  for (const transfer of transfers) Object.assign(transfer, { counterparty: '', title: '', note: '' });
  for (const account of world.accounts)
    account.participant_ids = account.participant_ids.filter((other) => other !== id);
  // Rows are cut out of the existing arrays, so whoever holds such an array sees them gone too.
  for (const rows of [pickupPersonsOf(world), pickupCodesOf(world), guardianRequestsOf(world)] as {
    participant_id: string;
  }[][]) {
    for (const row of ofChild(rows, id)) rows.splice(rows.indexOf(row), 1);
  }
  delete contactsOf(world)[id];
  delete safetyEventsOf(world)[id];
}
