/*
 * Works out what the signed-in user may see and do in a tournament, and shapes the stored
 * competition into the answers for it. Parents go down a separate path throughout: they are
 * matched by ownFamily and get a narrowed view, while others are judged by role or by assignment
 * in staff_ids. summaryOf and tournamentOf build on the same factsOf, so the list and the detail
 * agree. Seats, registration and status are derived on each call from the current state and clock;
 * releaseOfficial is the function here that writes back.
 */
import type { UserRole } from '../../../src/core/session';
import { isManager, isTeam } from '../../../src/core/session/roles';
import type {
  Named,
  Tournament,
  TournamentEntrant,
  TournamentFacts,
  TournamentLogisticsBlock,
  TournamentRegistration,
  TournamentSummary,
} from '../../../src/panel/events/tournaments/records';
import { type Call, change } from '../../http';
import { isStaff, ownFamily } from '../../people';
import type { World } from '../../world';
import type { RoleChange } from '../members/happenings';
import { membersOf } from '../members/people';
import { canAdvance, groupsOf, isFinished, isPlayed, lastRound, playsIn, standingsOf, statusOf } from './standings';
import { allPlayers, type Competition, competitionsOf, mostEntrants, type Plan, playersOf } from './state';

/**
 * Copies just these two fields, so the rest of an account, participant or room record stays out of
 * the answer.
 */
const named = ({ id, name }: Named): Named => ({ id, name });
const isFamily = (call: Call) => call.get('user').role === 'parent';
const childrenOf = (call: Call) =>
  call
    .get('world')
    .data.participants.filter(({ id }) => ownFamily(call).includes(id))
    .map(named);
/**
 * Made for filter and some: for anybody but a parent it accepts every record, so the same line
 * serves both staff and families.
 */
const isOwn =
  (call: Call) =>
  ({ participant_id }: { participant_id: string }) =>
    !isFamily(call) || ownFamily(call).includes(participant_id);

export const mayManage = (call: Call) => isManager(call.get('user').role);

/**
 * An assigned person may record results in that tournament without being a manager.
 */
export const mayRecord = (call: Call, { staff_ids }: Competition) =>
  mayManage(call) || staff_ids.includes(call.get('user').id);

export const mayCheckIn = (call: Call, competition: Competition) => isStaff(call) || mayRecord(call, competition);

const officiates = (role: UserRole) => isTeam(role) && role !== 'reception';

/** Who may be assigned to a tournament, and referee in it. */
export const officialsOf = (world: World) =>
  membersOf(world).flatMap(({ account, role }) => (officiates(role) ? named(account) : []));

/** Somebody who may no longer officiate is assigned to nothing. */
export function releaseOfficial(world: World, { account, role }: RoleChange): void {
  // A missing role falls through to the loop like one that may not officiate, so the account is
  // dropped from every tournament.
  if (role && officiates(role)) return;
  for (const competition of competitionsOf(world)) {
    const staff_ids = competition.staff_ids.filter((id) => id !== account.id);
    // Competitions in which the account was not assigned are not passed to change at all.
    if (staff_ids.length < competition.staff_ids.length) change(competition, { staff_ids });
  }
}

/**
 * Needs a published tournament still in draft status, an enabled policy and a deadline ahead. An
 * unreadable deadline parses to NaN, which compares as false and so keeps registration closed.
 */
export function isRegistrationOpen(competition: Competition): boolean {
  const { policy, published } = competition;
  return (
    published && !!policy?.enabled && statusOf(competition) === 'draft' && Date.parse(policy.deadline) > Date.now()
  );
}

/**
 * Counts confirmed requests alone: capacity 10 with 4 confirmed and 3 pending gives 6. The result
 * may be negative when a smaller capacity is tried, which editPlan uses to refuse it.
 */
export const freeSeats = ({ capacity, requests }: Plan) =>
  capacity - requests.filter(({ state }) => state === 'confirmed').length;

export const isAhead = ({ starts }: Plan) => Date.parse(starts) > Date.now();

/**
 * Stricter than isAhead: a plan that has not started takes no requests while it is a draft, closed
 * or cancelled, or once the tournament is cancelled.
 */
export const takesRequests = ({ cancelled }: Competition, plan: Plan) =>
  !cancelled && plan.state === 'open' && isAhead(plan);

const playingChildren = (call: Call, competition: Competition) =>
  childrenOf(call).filter(({ id }) => allPlayers(competition).includes(id));

/** The office sees all, an instructor the assigned ones, a parent those in which a child plays or may play. */
export function maySee(call: Call, competition: Competition): boolean {
  if (!isFamily(call)) return mayCheckIn(call, competition);
  // A registration of the family counts in any status, even withdrawn, so the tournament stays
  // visible to them afterwards. An unpublished one stays hidden even if their child plays.
  const takesPart = playingChildren(call, competition).length > 0 || competition.registrations.some(isOwn(call));
  return competition.published && (takesPart || isRegistrationOpen(competition));
}

function factsOf(call: Call, competition: Competition): TournamentFacts {
  const { id, name, discipline, category, date, location, format, entrant_type, published, public_results } =
    competition;
  // The stored fields are picked by name, so a field added to Competition does not reach clients
  // until it is listed here. Byes are left out of matches_total: 8 matches with 2 byes count as 6.
  return {
    ...{ id, name, discipline, category, date, location, format, entrant_type, published, public_results },
    status: statusOf(competition),
    entrant_count: competition.entrants.length,
    can_manage: mayManage(call),
    matches_total: competition.matches.filter(({ status }) => status !== 'bye').length,
    matches_played: competition.matches.filter(isPlayed).length,
  };
}

export function summaryOf(call: Call, competition: Competition): TournamentSummary {
  return {
    ...factsOf(call, competition),
    registration_open: isRegistrationOpen(competition),
    my_entrants: playingChildren(call, competition).map(({ name }) => name),
  };
}

/** Whether a family may put this child forward: a withdrawn entry can be made again. */
export function isEligible(competition: Competition, childId: string): boolean {
  // Any status but withdrawn blocks a new entry. The players are checked as well, because a child
  // can be among them without a standing registration.
  const stands = competition.registrations.some(
    ({ participant_id, status }) => participant_id === childId && status !== 'withdrawn',
  );
  return !stands && !allPlayers(competition).includes(childId);
}

function registrationOf(call: Call, competition: Competition): TournamentRegistration | undefined {
  // Team tournaments take no registrations; the undefined value drops out of the JSON answer.
  if (competition.entrant_type !== 'individual') return undefined;
  // Without a policy the form gets these defaults, and configured tells that case from a policy
  // that exists but is switched off.
  const { enabled = false, deadline = null, capacity = 16 } = competition.policy ?? {};
  return {
    open: isRegistrationOpen(competition),
    enabled,
    configured: !!competition.policy,
    deadline,
    capacity,
    eligible: childrenOf(call).filter(({ id }) => isEligible(competition, id)),
    items: competition.registrations.filter(isOwn(call)),
  };
}

/**
 * Drafts are hidden from families. The free seats are counted on the full request list before
 * isOwn narrows it, so a parent gets the true number while seeing only the requests of the own
 * children.
 */
function logisticsOf(call: Call, competition: Competition): TournamentLogisticsBlock {
  return {
    can_manage: mayManage(call) && !competition.cancelled,
    eligible: playingChildren(call, competition),
    items: competition.plans
      .filter(({ state }) => state !== 'draft' || !isFamily(call))
      .map((plan) => ({
        ...plan,
        available: freeSeats(plan),
        can_request: isFamily(call) && takesRequests(competition, plan),
        requests: plan.requests.filter(isOwn(call)),
      })),
  };
}

/** Of other families' children only the first name and an initial; of teams no line-up. */
function withoutPeople({ id, seed, label, participant_id }: TournamentEntrant): TournamentEntrant {
  // Keeps the first word and the initial of the second: "First Second Third" becomes "First S.". A
  // label of one word does not match and stays whole. Naming the four fields is what keeps a
  // team's line-up out.
  return { id, seed, label: participant_id ? label.replace(/^(\S+)\s+(\S).*/, '$1 $2.') : label };
}

export function tournamentOf(call: Call, competition: Competition): Tournament {
  const world = call.get('world');
  const { version, format_size, staff_ids, entrants, matches, cancelled } = competition;
  // Ranked over the whole competition before any narrowing for families, so their rows keep true
  // places and champion_id may name an entrant of another family.
  const standings = standingsOf(competition);
  const common = {
    ...factsOf(call, competition),
    version,
    format_size,
    points: { win: competition.points_win, draw: competition.points_draw, loss: competition.points_loss },
    can_record: mayRecord(call, competition),
    can_advance: mayManage(call) && canAdvance(competition),
    can_checkin: mayCheckIn(call, competition) && !cancelled,
    max_entrants: mostEntrants,
    rounds: lastRound(matches),
    champion_id: isFinished(competition) ? standings[0]?.entrant_id : null,
    registration: registrationOf(call, competition),
    logistics: logisticsOf(call, competition),
  };
  if (isFamily(call)) {
    // An entrant is the family's own if any of its players is their child, which covers teams as
    // well as single players.
    const own = entrants.filter((entrant) => playersOf(entrant).some((id) => ownFamily(call).includes(id)));
    // The full label is put back over the shortened one for own entrants; spreading false adds
    // nothing for the others. The includes check works by identity because own was filtered from
    // this same array. Matches and standings are cut down to own entrants.
    return {
      ...common,
      access: 'family',
      entrants: entrants.map((entrant) => ({
        ...withoutPeople(entrant),
        ...(own.includes(entrant) && { label: entrant.label }),
      })),
      matches: matches.filter((match) => own.some(({ id }) => playsIn(match, id))),
      standings: standings.filter(({ entrant_id }) => own.some(({ id }) => id === entrant_id)),
    };
  }
  // staff holds the names of assigned people who may still officiate, while staff_ids is passed on
  // as stored.
  return {
    ...common,
    access: 'staff',
    staff: officialsOf(world).filter(({ id }) => staff_ids.includes(id)),
    staff_ids,
    entrants,
    matches,
    standings,
    groups: groupsOf(competition),
    fixture_rooms: world.data.rooms.map(named),
    checkins: competition.checkins,
  };
}
