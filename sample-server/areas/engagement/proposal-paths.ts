/*
 * Serves make-up proposals to parents and the log of decisions to staff. A parent's refresh brings
 * the proposals of each usable credit up to date and lists the bookings still to come, so it
 * writes as well as reads. Accept, undo and dismiss share one path, which finds the proposal,
 * checks the family and passes it on with the parent's name, role and the time. Staff read the
 * resulting log, cut down to the participants within their reach.
 */
import type { Hono } from 'hono';
import type { MakeupCredit } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import type {
  CreditProposals,
  DecisionLog,
  Dismissal,
  FamilyProposals,
  MakeupBooking,
} from '../../../src/panel/families/engagement/proposals/api';
import { iso } from '../../clock';
import { allow, body, type Call, type Env, type Sent } from '../../http';
import { ownFamily, participantOf } from '../../people';
import { find } from '../../records';
import type { World } from '../../world';
import { hasStarted, isOver } from '../calendar/rules';
import { seatsAt } from '../makeup/booking';
import {
  acceptProposal,
  classOf,
  creditOf,
  type Deciding,
  dismissProposal,
  isUsable,
  missedGroup,
  propose,
  undoBooking,
  undoUntil,
} from './proposals';
import { decisionsOf, type Proposal, proposalsOf } from './state';

function withProposals(world: World, credit: MakeupCredit): CreditProposals {
  const missed = missedGroup(world, credit);
  return {
    credit_id: credit.id,
    participant_name: find(world.data.participants, credit.participant_id).name,
    category: missed?.category,
    level: missed?.level,
    expires: credit.expires,
    proposals: propose(world, credit).map(({ id, occurrence_id }) => {
      const occurrence = find(world.data.occurrences, occurrence_id);
      return { id, group_name: occurrence.name, start: occurrence.start, free_seats: seatsAt(world, occurrence) };
    }),
  };
}

/**
 * A booking may still be undone at the very moment of the limit, the same bound that undoBooking
 * applies: until 15:00 for a class at 17:00.
 */
function comingBookings(world: World, credit: MakeupCredit): MakeupBooking[] {
  return proposalsOf(world).flatMap((proposal) => {
    // The chain ends in false or undefined for a proposal of another credit, one not accepted, or
    // one whose class is gone.
    const occurrence = proposal.credit_id === credit.id && proposal.status === 'accepted' && classOf(world, proposal);
    if (!occurrence || occurrence.status === 'cancelled' || isOver(occurrence)) return [];
    return {
      id: proposal.id,
      participant_name: find(world.data.participants, credit.participant_id).name,
      group_name: occurrence.name,
      start: occurrence.start,
      can_undo: Date.now() <= undoUntil(occurrence),
      undo_until: iso(undoUntil(occurrence)),
    };
  });
}

/**
 * The status alone is not enough: a proposal lapses when the list is refreshed, not by itself, so
 * it can outlast its credit or the start of its class.
 */
function isOpen(world: World, proposal: Proposal): boolean {
  if (proposal.status !== 'proposed') return false;
  const credit = creditOf(world, proposal);
  const occurrence = classOf(world, proposal);
  return !!credit && isUsable(credit) && !!occurrence && !hasStarted(occurrence);
}

/** Lets a parent decide on a proposal of the own family. */
function decideOwn(call: Call, decide: (world: World, proposal: Proposal, by: Deciding) => void) {
  const { name, role } = allow(call, 'parent');
  const world = call.get('world');
  const proposal = find(proposalsOf(world), call.req.param('id'));
  // The family is found through the credit, since the proposal itself is not asked for a
  // participant.
  participantOf(call, creditOf(world, proposal)?.participant_id);
  decide(world, proposal, { name, role, at: Date.now() });
  return call.json({});
}

export function proposalPaths(api: Hono<Env>) {
  api.post('/engagement/makeup/refresh', (call) => {
    allow(call, 'parent');
    const world = call.get('world');
    const family = ownFamily(call);
    const credits = world.data.credits.filter(({ participant_id }) => family.includes(participant_id));
    // Only usable credits get proposals, but bookings are sought for all of the family's credits,
    // because a booked one is no longer available.
    return call.json({
      credits: credits.filter(isUsable).map((credit) => withProposals(world, credit)),
      accepted: credits
        .flatMap((credit) => comingBookings(world, credit))
        .sort((a, b) => a.start.localeCompare(b.start)),
    } satisfies FamilyProposals);
  });

  api.post('/engagement/makeup/proposals/:id/accept', (call) => decideOwn(call, acceptProposal));
  api.post('/engagement/makeup/proposals/:id/undo', (call) => decideOwn(call, undoBooking));
  api.post('/engagement/makeup/proposals/:id/dismiss', async (call) => {
    // Only a real true excludes the group; a missing value or the text "true" does not.
    const { exclude_group } = await body<Sent<Dismissal>>(call);
    return decideOwn(call, (world, proposal, by) => dismissProposal(world, proposal, by, exclude_group === true));
  });

  api.get('/engagement/makeup', (call) => {
    allow(call, ...staffRoles);
    const { world, reach } = call.var;
    const decisions = decisionsOf(world).filter(({ participant_id }) => reach.has({ participant_id }));
    const summary = { proposed: 0, accepted: 0, dismissed: 0, undone: 0 };
    for (const { action } of decisions) summary[action]++;
    const credits = new Set(reach.data.credits.map(({ id }) => id));
    // Decisions are stored oldest first. Reversing them before the stable sort puts the later of
    // two equal times on top, as when one refresh logs three proposals at the same moment.
    return call.json({
      items: decisions
        .map(({ participant_id, ...decision }) => decision)
        .toReversed()
        .sort((a, b) => b.created_at.localeCompare(a.created_at)),
      summary,
      open_proposals: proposalsOf(world).filter((one) => credits.has(one.credit_id) && isOpen(world, one)).length,
    } satisfies DecisionLog);
  });
}
