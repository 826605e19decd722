/*
 * Finds classes that a make-up credit could book and carries a proposal through its states.
 * propose compares the classes that fit now with the standing proposals, keeps the matches, adds
 * new ones and lets the rest lapse. Accepting, dismissing and undoing first check the state with
 * subjectOf, then change bookings, credits or exclusions, and finish in decide, which sets the
 * status and writes the log. Proposals, decisions and exclusions are kept as lists for each world.
 */
import { randomUUID } from 'node:crypto';
import type { ClassOccurrence, MakeupCredit } from '../../../src/core/records';
import type { MakeupDecisionAction } from '../../../src/panel/families/engagement/proposals/api';
import { hours, iso } from '../../clock';
import { change, refuse } from '../../http';
import { find } from '../../records';
import type { World } from '../../world';
import { findMark } from '../attendance/paths';
import { bookMakeup, makeupRefusal } from '../makeup/booking';
import { decisionsOf, exclusionsOf, type Proposal, proposalsOf } from './state';

const mostProposals = 3;

/** Who takes a decision, and when. */
export interface Deciding {
  name: string;
  role: string;
  at: number;
}

export const classOf = (world: World, { occurrence_id }: Proposal) =>
  world.data.occurrences.find(({ id }) => id === occurrence_id);
export const creditOf = (world: World, { credit_id }: Proposal) =>
  world.data.credits.find(({ id }) => id === credit_id);
/**
 * The stored status can stay available after the expiry, so the date is compared too.
 */
export const isUsable = ({ status, expires }: MakeupCredit) =>
  status === 'available' && Date.parse(expires) > Date.now();
/** The panel leaves it to the server whether a credit has run out. */
export const withLapse = (credit: MakeupCredit): MakeupCredit =>
  credit.status === 'available' && !isUsable(credit) ? { ...credit, status: 'expired' } : credit;
export const undoUntil = ({ start }: ClassOccurrence) => Date.parse(start) - hours(2);

export function missedGroup({ data }: World, { source_occurrence_id }: MakeupCredit) {
  const missed = data.occurrences.find(({ id }) => id === source_occurrence_id);
  return data.groups.find(({ id }) => id === missed?.group_id);
}

/**
 * The log entry copies the names and the start, so it keeps them when the class changes later. The
 * action serves both as the logged word and as the proposal's new status.
 */
function decide(world: World, proposal: Proposal, action: MakeupDecisionAction, by: Deciding, note = ''): void {
  const { name, start } = find(world.data.occurrences, proposal.occurrence_id);
  const participant = find(world.data.participants, creditOf(world, proposal)?.participant_id);
  proposal.status = action;
  decisionsOf(world).push({
    id: randomUUID(),
    participant_id: participant.id,
    participant_name: participant.name,
    group_name: name,
    start,
    action,
    actor_name: by.name,
    actor_role: by.role,
    created_at: iso(by.at),
    note,
  });
}

/** The first classes that the credit could book, that the child has time for, and that the family has not refused. */
function fittingClasses(world: World, credit: MakeupCredit): ClassOccurrence[] {
  const { groups, enrollments, attendance, occurrences } = world.data;
  const isOwn = ({ participant_id }: { participant_id: string }) => participant_id === credit.participant_id;
  const ownGroups = enrollments
    .filter((place) => isOwn(place) && place.status === 'active')
    .map(({ group_id }) => group_id);
  // Classes already booked with a make-up credit take up the child's time too.
  const visits = attendance
    .filter((mark) => isOwn(mark) && mark.status === 'makeup')
    .map(({ occurrence_id }) => occurrence_id);
  const excluded = exclusionsOf(world)
    .filter(isOwn)
    .map(({ group_id }) => group_id);
  // Refusing a class holds for this credit, while an excluded group holds for the child's other
  // credits as well.
  const dismissed = proposalsOf(world)
    .filter(({ credit_id, status }) => credit_id === credit.id && status === 'dismissed')
    .map(({ occurrence_id }) => occurrence_id);
  const category = missedGroup(world, credit)?.category;
  const offered = groups
    .filter((group) => group.published && group.category === category && !excluded.includes(group.id))
    .map(({ id }) => id);

  // Times are compared as text, which works because ISO times in one format sort by time.
  const now = iso(Date.now());
  const coming = occurrences.filter(({ status, end }) => status === 'scheduled' && end > now);
  const plan = coming.filter(({ id, group_id }) => ownGroups.includes(group_id) || visits.includes(id));
  // Two classes clash when each starts before the other ends: 17:00 to 18:00 clashes with 17:30 to
  // 18:30, but not with 18:00 to 19:00.
  const candidates = coming
    .filter(({ id, group_id }) => offered.includes(group_id) && !dismissed.includes(id))
    .filter((one) => !plan.some(({ start, end }) => start < one.end && one.start < end))
    .sort((a, b) => a.start.localeCompare(b.start));

  const fitting: ClassOccurrence[] = [];
  // Candidates come earliest first, and the booking rules are no longer asked once three have
  // passed.
  for (const one of candidates) {
    if (fitting.length < mostProposals && !makeupRefusal(world, credit, one)) fitting.push(one);
  }
  return fitting;
}

/** The credit's proposals as they stand now: those that no longer fit lapse, and the new ones are logged. */
export function propose(world: World, credit: MakeupCredit, at = Date.now()): Proposal[] {
  const before = proposalsOf(world).filter(({ credit_id, status }) => credit_id === credit.id && status === 'proposed');
  // A class that still fits keeps its proposal and id, so an id that a parent has already received
  // stays valid.
  const current = fittingClasses(world, credit).map(({ id: occurrence_id }) => {
    const standing = before.find((proposal) => proposal.occurrence_id === occurrence_id);
    if (standing) return standing;
    const proposal: Proposal = { id: randomUUID(), credit_id: credit.id, occurrence_id, status: 'proposed' };
    proposalsOf(world).push(proposal);
    decide(world, proposal, 'proposed', { name: 'Orvano', role: 'system', at });
    return proposal;
  });
  // Lapsing is not logged, and unlike a dismissal it does not bar the class from being proposed
  // again.
  for (const proposal of before) if (!current.includes(proposal)) proposal.status = 'lapsed';
  return current;
}

/** The credit and the class of a proposal that stands as the decision needs it. */
function subjectOf(world: World, proposal: Proposal, status: Proposal['status']) {
  const credit = creditOf(world, proposal);
  const occurrence = classOf(world, proposal);
  if (proposal.status !== status || !credit || !occurrence) {
    refuse(409, 'PROPOSAL_UNAVAILABLE', 'Ta propozycja nie jest już aktualna.');
  }
  return { credit, occurrence };
}

export function acceptProposal(world: World, proposal: Proposal, by: Deciding): void {
  const { credit, occurrence } = subjectOf(world, proposal, 'proposed');
  // Booking comes first because it can refuse; the proposal then stays open and no acceptance is
  // logged.
  bookMakeup(world, credit, occurrence);
  decide(world, proposal, 'accepted', by);
}

export function dismissProposal(world: World, proposal: Proposal, by: Deciding, excludeGroup: boolean): void {
  const { credit, occurrence } = subjectOf(world, proposal, 'proposed');
  if (excludeGroup) exclusionsOf(world).push({ participant_id: credit.participant_id, group_id: occurrence.group_id });
  decide(world, proposal, 'dismissed', by, excludeGroup ? 'Bez dalszych propozycji z tej grupy' : '');
}

export function undoBooking(world: World, proposal: Proposal, by: Deciding): void {
  const { credit, occurrence } = subjectOf(world, proposal, 'accepted');
  // The last moment still counts: for a class at 17:00, 15:00 passes and 15:01 is refused.
  if (by.at > undoUntil(occurrence)) {
    refuse(409, 'UNDO_TOO_LATE', 'Rezerwację można cofnąć najpóźniej 2 godziny przed zajęciami.');
  }
  const mark = findMark(world, occurrence.id, credit.participant_id);
  if (mark) world.data.attendance.splice(world.data.attendance.indexOf(mark), 1);
  // The expiry date is not extended, so a credit that ran out meanwhile is available by status but
  // not usable.
  change(credit, { status: 'available' });
  decide(world, proposal, 'undone', by);
}
