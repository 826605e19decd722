/*
 * Defines what is kept about a tournament and creates it in its empty state. The terms sent by the
 * organizer and the server's own fields sit side by side in one object, which the other tournament
 * code changes in place.
 */
import type { NewTournament } from '../../../src/panel/events/tournaments/api';
import type {
  CheckinState,
  LogisticsPlan,
  RegistrationEntry,
  TournamentEntrant,
  TournamentMatch,
} from '../../../src/panel/events/tournaments/records';
import { organizationState } from '../../world';

export type Plan = Omit<LogisticsPlan, 'available' | 'can_request'>;

/** A tournament as it is kept. Its status, tables and champion are worked out from the matches. */
export interface Competition extends Omit<NewTournament, 'request_key'> {
  id: string;
  version: number;
  cancelled: boolean;
  entrants: TournamentEntrant[];
  matches: TournamentMatch[];
  checkins: Record<string, { state: CheckinState }>;
  /**
   * Absent until registration has been set up; newCompetition doesn't create it.
   */
  policy?: { enabled: boolean; deadline: string; capacity: number };
  registrations: (RegistrationEntry & { participant_id: string })[];
  plans: Plan[];
}

export const competitionsOf = organizationState<Competition[]>(() => []);

export const mostEntrants = 64;

export function newCompetition(id: string, terms: Omit<NewTournament, 'request_key'>): Competition {
  // The lists are made anew on each call, so no two competitions share one. The terms come first
  // and can't override the server's fields.
  return {
    ...terms,
    id,
    version: 1,
    cancelled: false,
    entrants: [],
    matches: [],
    checkins: {},
    registrations: [],
    plans: [],
  };
}

/** The participants behind an entrant. */
export function playersOf({ participant_id, members }: TournamentEntrant): string[] {
  // A single entry gives its one participant, a team all its members, and a team without members
  // an empty list.
  return participant_id ? [participant_id] : (members ?? []).map(({ id }) => id);
}

export const allPlayers = ({ entrants }: Competition) => entrants.flatMap(playersOf);
