/*
 * Holds the reads and writes of tournaments. The writes to an existing one meet in
 * `postTournament`, which sends them under a version and returns the whole tournament. Each writer
 * gives it a path, a body and a `part`: a function that picks from a tournament what the write is
 * about. With it a reread can show whether a lost write has arrived, or whether a refusal came
 * from a change elsewhere. `take` is the form for steps that are recognised by their outcome
 * rather than by their fields.
 */
import { apiChange, apiCreation, apiPath, apiRequest, isConflict, isHeld, withQuery } from '../../../core/api';
import { warsawDayKey } from '../../../core/time';
import { getLanguage } from '../../../ui/translation';
import { planTerms, slotTerms } from './desk-rules';
import type {
  CheckinState,
  EntrantType,
  Named,
  PlanKind,
  PlanState,
  RegistrationEntry,
  RegistrationStatus,
  SeatRequest,
  Side,
  Tournament,
  TournamentFormat,
  TournamentOptions,
  TournamentSummary,
} from './records';

export interface TournamentListing {
  items: TournamentSummary[];
  /** The viewer may create tournaments. */
  can_manage: boolean;
}

/** What can be changed at any time. */
export interface TournamentTerms {
  name: string;
  discipline: string;
  category: string;
  date: string;
  location: string;
  points_win: number;
  points_draw: number;
  points_loss: number;
  staff_ids: string[];
  published: boolean;
  public_results: boolean;
}

/**
 * The fields added here are set at creation and are not among the terms that an update sends.
 */
export interface NewTournament extends TournamentTerms {
  format: TournamentFormat;
  format_size?: number;
  entrant_type: EntrantType;
  request_key: string;
}

export type LifecycleStep = 'generate' | 'advance' | 'reset' | 'cancel' | 'restore';

/**
 * Either existing participants by id, or one team by name with its members. `addEntrants` tells
 * them apart by the presence of `name`.
 */
type NewEntrants = { participant_ids: string[] } | { name: string; member_ids: string[] };

export interface MatchResult {
  /** Of the match, so that results from two courts do not refuse each other. */
  expected_version: number;
  score_a: number;
  score_b: number;
  /** Only for a level play-off match. */
  winner?: Side;
}

interface RegistrationPolicy {
  open: boolean;
  /** The last day. */
  deadline: string;
  /**
   * A number here, though the settings form holds it as text.
   */
  capacity: number;
}

export type RegistrationDecision = 'accept' | 'waitlist' | 'decline' | 'withdraw';

/** In Warsaw's day and time, and minutes. */
export interface SlotTerms {
  day: string;
  time: string;
  duration: number;
  room_id: string;
  referee_id: string;
}

export interface PlanTerms {
  kind: PlanKind;
  title: string;
  place: string;
  destination: string;
  /** Both on Warsaw's clock: `YYYY-MM-DDTHH:MM`. */
  start: string;
  end: string;
  capacity: number;
  instructions: string;
  state: PlanState;
}

export interface SeatWish {
  participant_id: string;
  action: 'request' | 'withdraw';
}

export type SeatDecision = 'confirmed' | 'waitlisted' | 'declined';

export function loadTournaments(): Promise<TournamentListing> {
  return apiRequest('/tournaments');
}

export function loadTournament(id: string): Promise<Tournament> {
  return apiRequest(apiPath`/tournaments/${id}`);
}

export function loadTournamentOptions(): Promise<TournamentOptions> {
  return apiRequest('/tournaments/options');
}

export function createTournament(tournament: NewTournament): Promise<Named> {
  // A creation may have been stored without an answer. `load` then reads the stored tournament in
  // the shape of the terms, and `change` brings it to the present ones; the `lasting` fields are
  // those an update cannot alter.
  return apiCreation('/tournaments', tournament, {
    lasting: ['format', 'format_size', 'entrant_type'],
    contentOf: termsOf,
    load: async ({ id }: Named) => withPoints(await loadTournament(id)),
    change: (stored) => updateTournament(stored, termsOf(tournament)),
  });
}

/**
 * Works by leaving out, so a field added to NewTournament itself must be named here or it would be
 * sent with the terms.
 */
const termsOf = ({ format, format_size, entrant_type, request_key, ...terms }: NewTournament): TournamentTerms => terms;

/** As the terms name them. */
function withPoints(tournament: Tournament) {
  // Stored as `points: { win: 3, draw: 1, loss: 0 }`, sent as `points_win: 3` and so on; without
  // this the two could not be compared.
  const { win, draw, loss } = tournament.points;
  return { ...tournament, points_win: win, points_draw: draw, points_loss: loss };
}

/** What a write is about, as the tournament has it now; with a version of its own where the write brings that one. */
type Part = (now: Tournament) => object | undefined;

interface Options {
  /**
   * Without it the write goes out as a POST.
   */
  method?: 'PUT';
  /**
   * What the part shows after the write, given where the body itself would not be found there.
   */
  leaves?: object;
  /** Two desks mark one child each: refused for a change of other parts only, it goes again over the new version. */
  besideOthers?: boolean;
}

/** A write below the tournament, under its version unless the body brings one. It is answered with the whole of it. */
async function postTournament(
  tournament: Tournament,
  path: string,
  body: object,
  part: Part,
  options?: Options,
): Promise<Tournament> {
  const { id, version } = tournament;
  let now: Tournament | undefined;
  // Keeps the whole tournament in `now` for the code below, while handing back the part alone. The
  // part is spread last, so a match with version 4 in a tournament with version 9 counts as 4.
  const load = async () => {
    now = await loadTournament(id);
    const found = part(now);
    return found && { version: now.version, ...found };
  };
  // The body comes last for the same reason: its own `expected_version` replaces that of the
  // tournament.
  const change = { expected_version: version, ...body };
  const sent = apiChange<Tournament>(apiPath`/tournaments/${id}` + path, change, load, options);
  const answer = await sent.catch(async (refusal) => {
    // `now` tells of an earlier try without an answer: what stood there before, a colleague may have put back.
    if (!options?.besideOthers || (now && part(tournament)) || !isConflict(refusal)) throw refusal;
    // If this read fails too, the old tournament stands in. Its version is then the same, and the
    // first refusal is thrown below.
    const newest = now ?? (await loadTournament(id).catch(() => tournament));
    const isUnchanged = JSON.stringify(part(newest)) === JSON.stringify(part(tournament));
    // The part already holds what was sent, for instance because a colleague set the same mark, so
    // this counts as done.
    if (isHeld(body, part(newest))) return newest;
    // A changed part means that someone else decided the same thing, and an unchanged version
    // means that the refusal had another cause. Neither may be sent again.
    if (!isUnchanged || newest.version === version) throw refusal;
    // Say Ola is marked under version 7 while another desk marks Jan and makes it 8. Ola's part is
    // the same in both, so her mark goes again under 8. Should that be refused as well, the same
    // checks run anew.
    return postTournament(newest, path, body, part, options);
  });
  // An answer without `entrants` is the part that `load` gave back, not a tournament; `now` is the
  // whole that it was cut from.
  return 'entrants' in answer || !now ? answer : now;
}

/** A step whose outcome tells that it has been taken, unless it looked so before, as with an entrant of the same name. */
const take = (tournament: Tournament, path: string, isTaken: (now: Tournament) => boolean | undefined, body = {}) =>
  postTournament(tournament, path, body, (now) => ({ isTaken: !!isTaken(now) }), {
    leaves: { isTaken: !isTaken(tournament) },
  });

export function updateTournament(tournament: Tournament, terms: TournamentTerms) {
  return postTournament(tournament, '', terms, withPoints, { method: 'PUT' });
}

/**
 * Judged by status or by the number of matches. With 4 drawn, `advance` and `generate` count as
 * taken from 5 on, `reset` from 3 down.
 */
export function takeStep(tournament: Tournament, step: LifecycleStep) {
  const drawn = tournament.matches.length;
  return take(tournament, apiPath`/${step}`, ({ status, matches }) => {
    if (step === 'cancel' || step === 'restore') return (status === 'cancelled') === (step === 'cancel');
    return step === 'reset' ? matches.length < drawn : matches.length > drawn;
  });
}

/**
 * A team is looked for by its trimmed name, participants by id, and all of them must be there.
 */
export function addEntrants(tournament: Tournament, added: NewEntrants) {
  const isAdded = ({ entrants }: Tournament) =>
    'name' in added
      ? entrants.some(({ label }) => label === added.name.trim())
      : added.participant_ids.every((id) => entrants.some(({ participant_id }) => participant_id === id));
  return take(tournament, '/entrants', isAdded, added);
}

export function removeEntrant(tournament: Tournament, entrantId: string) {
  const isRemoved = ({ entrants }: Tournament) => !entrants.some(({ id }) => id === entrantId);
  return take(tournament, apiPath`/entrants/${entrantId}/remove`, isRemoved);
}

/**
 * The part is undefined for an entrant without a mark. That matters after a lost try: such a mark
 * may be sent again, while one over an earlier mark is refused.
 */
export function checkIn(tournament: Tournament, entrantId: string, state: CheckinState) {
  return postTournament(
    tournament,
    apiPath`/entrants/${entrantId}/checkin`,
    { state },
    ({ checkins }) => checkins?.[entrantId],
    { besideOthers: true },
  );
}

const matchIn = ({ matches }: Tournament, wanted: string) => matches.find(({ id }) => id === wanted);

/**
 * The winner is left out of the comparison; the two scores tell whether the result has arrived.
 */
export function recordResult(tournament: Tournament, matchId: string, result: MatchResult) {
  const { score_a, score_b } = result;
  const leaves = { score_a, score_b };
  return postTournament(tournament, apiPath`/matches/${matchId}/result`, result, (now) => matchIn(now, matchId), {
    leaves,
  });
}

/**
 * The stored schedule is put into the terms of the form first, so that day, time and length
 * compare with what was sent.
 */
export function setSlot(tournament: Tournament, matchId: string, slot: SlotTerms) {
  return postTournament(tournament, apiPath`/matches/${matchId}/slot`, slot, (now) => {
    const match = matchIn(now, matchId);
    return match && slotTerms(match, now.date);
  });
}

export function clearSlot(tournament: Tournament, matchId: string) {
  return take(tournament, apiPath`/matches/${matchId}/slot/clear`, (now) => !matchIn(now, matchId)?.schedule);
}

/**
 * Renames `enabled` to `open` and cuts the deadline to its Warsaw day, which is how the policy is
 * sent.
 */
export function saveRegistrationPolicy(tournament: Tournament, policy: RegistrationPolicy) {
  return postTournament(tournament, '/registration-policy', policy, ({ registration }) => {
    if (!registration) return undefined;
    const { enabled, deadline, capacity } = registration;
    return { open: enabled, deadline: warsawDayKey(deadline), capacity };
  });
}

export function registerChild(tournament: Tournament, participant_id: string) {
  // A child counts as entered once it is no longer among the eligible. Date and place belong to
  // the part so that an entry is not repeated by itself for a tournament that has been moved
  // meanwhile.
  const entry = ({ date, location, registration }: Tournament) => {
    const isTaken = !!registration && !registration.eligible?.some(({ id }) => id === participant_id);
    return { date, location, isTaken };
  };
  const options = { leaves: { isTaken: true }, besideOthers: true };
  return postTournament(tournament, '/registrations', { participant_id }, entry, options);
}

/**
 * The status that each decision leaves, by which a lost one is recognised.
 */
const decided = {
  accept: 'accepted',
  waitlist: 'waitlisted',
  decline: 'declined',
  withdraw: 'withdrawn',
} satisfies Record<RegistrationDecision, RegistrationStatus>;

export function decideRegistration(
  tournament: Tournament,
  { id, version }: RegistrationEntry,
  action: RegistrationDecision,
) {
  const entry: Part = ({ registration }) => registration?.items.find((one) => one.id === id);
  // Under the version of the entry, so decisions on different children do not refuse each other
  // through the tournament's version.
  const decision = { expected_version: version, action };
  const leaves = { status: decided[action] };
  return postTournament(tournament, apiPath`/registrations/${id}/decision`, decision, entry, { leaves });
}

/** A new plan without a stored one. */
export function savePlan(tournament: Tournament, planId: string | undefined, terms: PlanTerms) {
  // A new plan has no id to look for, so it is recognised as one that was not there before the
  // write.
  const known = tournament.logistics?.items.map(({ id }) => id);
  const plan: Part = ({ logistics }) => {
    const found = logistics?.items.find(({ id }) => (planId ? id === planId : !known?.includes(id)));
    return found && planTerms(found);
  };
  // Lodging has no destination, whatever was typed before its kind was chosen.
  const leaves = terms.kind === 'transport' ? terms : { ...terms, destination: undefined };
  if (planId) return postTournament(tournament, apiPath`/logistics/${planId}`, terms, plan, { method: 'PUT', leaves });
  // The explicit undefined replaces the tournament's version in `load`. Spreading a plan that is
  // not found adds nothing, so this part is an object even before the plan exists.
  return postTournament(tournament, '/logistics', terms, (now) => ({ ...plan(now), version: undefined }), { leaves });
}

export function sendSeatWish(tournament: Tournament, planId: string, wish: SeatWish) {
  const seat = ({ logistics }: Tournament) => {
    const plan = logistics?.items.find(({ id }) => id === planId);
    // No request, a withdrawn one and a declined one all count as no seat wanted. A wish to
    // withdraw is therefore already met where nothing was requested.
    const request = plan?.requests.find(({ participant_id }) => participant_id === wish.participant_id)?.state;
    const isWanted = !!request && request !== 'withdrawn' && request !== 'declined';
    // The plan's terms are in the part, so a wish refused because the journey itself changed is
    // not sent again over the new terms.
    return { plan: plan && planTerms(plan), request, isTaken: isWanted === (wish.action === 'request') };
  };
  // Where the wish already looks met beforehand, `isTaken: true` proves nothing, and the opposite
  // is expected instead.
  const options = { leaves: { isTaken: !seat(tournament).isTaken }, besideOthers: true };
  return postTournament(tournament, apiPath`/logistics/${planId}/request`, wish, seat, options);
}

export function decideSeat(tournament: Tournament, planId: string, { id, version }: SeatRequest, state: SeatDecision) {
  // Searched across all plans by the id of the request, whose own version the decision carries.
  const request: Part = ({ logistics }) =>
    logistics?.items.flatMap(({ requests }) => requests).find((one) => one.id === id);
  return postTournament(
    tournament,
    apiPath`/logistics/${planId}/requests/${id}`,
    { expected_version: version, state },
    request,
  );
}

/**
 * A full path with its `/api/v1` prefix, unlike those given to `apiRequest`. The language goes
 * along in the query.
 */
export function fixturesSheetPath({ id }: Tournament): string {
  return withQuery(apiPath`/api/v1/tournaments/${id}/fixtures.csv`, { lang: getLanguage() });
}

export function travelListPath({ id }: Tournament, planId: string): string {
  return withQuery(apiPath`/api/v1/tournaments/${id}/logistics/${planId}/manifest.csv`, { lang: getLanguage() });
}
