import { apiPath, apiRequest, withQuery } from '../../../core/api';
import { getLanguage } from '../../../ui/translation';
import type {
  CheckinState,
  EntrantType,
  Named,
  PlanKind,
  PlanState,
  RegistrationEntry,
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

export interface NewTournament extends TournamentTerms {
  format: TournamentFormat;
  format_size?: number;
  entrant_type: EntrantType;
  request_key: string;
}

export type LifecycleStep = 'generate' | 'advance' | 'reset' | 'cancel' | 'restore';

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
  return apiRequest('/tournaments', tournament);
}

/** A write below the tournament, under its version unless the body brings one. It is answered with the whole of it. */
function postTournament({ id, version }: Tournament, path: string, body?: object, method?: 'PUT') {
  return apiRequest<Tournament>(apiPath`/tournaments/${id}` + path, { expected_version: version, ...body }, method);
}

export function updateTournament(tournament: Tournament, terms: TournamentTerms) {
  return postTournament(tournament, '', terms, 'PUT');
}

export function takeStep(tournament: Tournament, step: LifecycleStep) {
  return postTournament(tournament, apiPath`/${step}`);
}

export function addEntrants(tournament: Tournament, entrants: NewEntrants) {
  return postTournament(tournament, '/entrants', entrants);
}

export function removeEntrant(tournament: Tournament, entrantId: string) {
  return postTournament(tournament, apiPath`/entrants/${entrantId}/remove`);
}

export function checkIn(tournament: Tournament, entrantId: string, state: CheckinState) {
  return postTournament(tournament, apiPath`/entrants/${entrantId}/checkin`, { state });
}

export function recordResult(tournament: Tournament, matchId: string, result: MatchResult) {
  return postTournament(tournament, apiPath`/matches/${matchId}/result`, result);
}

export function setSlot(tournament: Tournament, matchId: string, slot: SlotTerms) {
  return postTournament(tournament, apiPath`/matches/${matchId}/slot`, slot);
}

export function clearSlot(tournament: Tournament, matchId: string) {
  return postTournament(tournament, apiPath`/matches/${matchId}/slot/clear`);
}

export function saveRegistrationPolicy(tournament: Tournament, policy: RegistrationPolicy) {
  return postTournament(tournament, '/registration-policy', policy);
}

export function registerChild(tournament: Tournament, participant_id: string) {
  return postTournament(tournament, '/registrations', { participant_id });
}

export function decideRegistration(tournament: Tournament, entry: RegistrationEntry, action: RegistrationDecision) {
  const decision = { expected_version: entry.version, action };
  return postTournament(tournament, apiPath`/registrations/${entry.id}/decision`, decision);
}

/** Adds a plan when it has no id yet. */
export function savePlan(tournament: Tournament, planId: string | undefined, terms: PlanTerms) {
  return planId
    ? postTournament(tournament, apiPath`/logistics/${planId}`, terms, 'PUT')
    : postTournament(tournament, '/logistics', terms);
}

export function sendSeatWish(tournament: Tournament, planId: string, wish: SeatWish) {
  return postTournament(tournament, apiPath`/logistics/${planId}/request`, wish);
}

export function decideSeat(tournament: Tournament, planId: string, request: SeatRequest, state: SeatDecision) {
  const decision = { expected_version: request.version, state };
  return postTournament(tournament, apiPath`/logistics/${planId}/requests/${request.id}`, decision);
}

export function fixturesSheetPath({ id }: Tournament): string {
  return withQuery(apiPath`/api/v1/tournaments/${id}/fixtures.csv`, { lang: getLanguage() });
}

export function travelListPath({ id }: Tournament, planId: string): string {
  return withQuery(apiPath`/api/v1/tournaments/${id}/logistics/${planId}/manifest.csv`, { lang: getLanguage() });
}
