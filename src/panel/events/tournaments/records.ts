import type { ServerRecord } from '../../../core/records';

export type TournamentStatus = 'draft' | 'scheduled' | 'in_progress' | 'completed' | 'cancelled';
export type TournamentFormat = 'single_elimination' | 'round_robin' | 'groups_playoff' | 'swiss';
export type EntrantType = 'individual' | 'team';
export type MatchStatus = 'bye' | 'pending' | 'ready' | 'completed';
export type Side = 'a' | 'b';
export type CheckinState = 'present' | 'absent';
export type RegistrationStatus = 'pending' | 'waitlisted' | 'accepted' | 'declined' | 'withdrawn';
export type PlanKind = 'transport' | 'lodging';
export type PlanState = 'draft' | 'open' | 'closed' | 'cancelled';
export type SeatState = 'pending' | 'confirmed' | 'waitlisted' | 'declined' | 'withdrawn';

export interface Named {
  id: string;
  name: string;
}

/** What the list and the page both know. */
export interface TournamentFacts extends Named {
  discipline: string;
  category?: string | null;
  date: string;
  location?: string | null;
  status: TournamentStatus;
  format: TournamentFormat;
  entrant_type: EntrantType;
  entrant_count: number;
  published: boolean;
  public_results: boolean;
  can_manage: boolean;
  matches_total: number;
  matches_played: number;
}

export interface TournamentSummary extends TournamentFacts {
  registration_open: boolean;
  /** The names of the viewer's children who play. */
  my_entrants?: string[] | null;
}

export interface Tournament extends TournamentFacts {
  version: number;
  /** The number of groups, or of Swiss rounds. */
  format_size?: number | null;
  points: { win: number; draw: number; loss: number };
  /** "family" for a parent, who gets only the child's matches. */
  access: string;
  can_record: boolean;
  can_advance: boolean;
  can_checkin: boolean;
  staff?: Named[] | null;
  staff_ids?: string[] | null;
  max_entrants: number;
  entrants: TournamentEntrant[];
  matches: TournamentMatch[];
  standings: StandingRow[];
  groups?: { group: number; standings: StandingRow[] }[] | null;
  rounds?: number | null;
  champion_id?: string | null;
  fixture_rooms?: Named[] | null;
  /** By entrant. This block and the next two come only to those to whom they are offered. */
  checkins?: Record<string, { state: CheckinState }> | null;
  registration?: TournamentRegistration | null;
  logistics?: TournamentLogisticsBlock | null;
}

export interface TournamentEntrant {
  id: string;
  label: string;
  seed: number;
  participant_id?: string | null;
  members?: Named[] | null;
}

export interface TournamentMatch extends ServerRecord {
  round: number;
  round_label: string;
  /** Every phase but "playoff" follows the league's rules. */
  phase?: string | null;
  group?: number | null;
  /** The entrants; a side is empty while it is not known, and opposite a bye. */
  a?: string | null;
  b?: string | null;
  status: MatchStatus;
  score_a: number | null;
  score_b: number | null;
  winner_id?: string | null;
  /** A later phase stands on its result. */
  locked: boolean;
  schedule?: MatchSlot | null;
}

export interface MatchSlot {
  starts: string;
  ends: string;
  room: string;
  room_id: string;
  referee?: string | null;
  referee_id?: string | null;
}

export interface StandingRow {
  entrant_id: string;
  rank: number;
  played: number;
  wins: number;
  draws: number;
  losses: number;
  goals_for: number;
  goals_against: number;
  goal_difference: number;
  points: number;
  buchholz?: number;
  byes?: number;
}

export interface TournamentOptions {
  participants: (Named & { birth_year?: number | string | null })[];
  staff: Named[];
}

export interface TournamentRegistration {
  /** Now, as the server decides it; `enabled` is only the organizer's switch. */
  open: boolean;
  enabled: boolean;
  configured: boolean;
  deadline?: string | null;
  capacity: number;
  /** The viewer's children who may still be entered. */
  eligible?: Named[] | null;
  items: RegistrationEntry[];
}

export interface RegistrationEntry extends Named {
  status: RegistrationStatus;
  version: number;
}

export interface TournamentLogisticsBlock {
  can_manage: boolean;
  /** The viewer's children. */
  eligible?: Named[] | null;
  items: LogisticsPlan[];
}

export interface LogisticsPlan {
  id: string;
  kind: PlanKind;
  title: string;
  place: string;
  destination?: string | null;
  starts: string;
  ends: string;
  capacity: number;
  available?: number | null;
  instructions?: string | null;
  state: PlanState;
  can_request: boolean;
  requests: SeatRequest[];
}

export interface SeatRequest extends ServerRecord {
  participant_id: string;
  participant: string;
  state: SeatState;
}
