/*
 * Works out tables, rankings and the state of a tournament from its matches, and stores nothing. A
 * table starts with one row for each entrant who has a match, counted from that entrant's own
 * matches; Swiss rows then get Buchholz points, and sorting sets the ranks. The same ranking
 * serves a whole tournament or a single group, depending on the matches passed in. The status and
 * the right to advance rest on two questions: is everything drawn so far settled, and is another
 * phase still due?
 */
import type { StandingRow, TournamentMatch, TournamentStatus } from '../../../src/panel/events/tournaments/records';
import { sumOf } from '../../lists';
import type { Competition } from './state';

export const isPlayed = ({ status }: TournamentMatch) => status === 'completed';

/**
 * The 0 covers an empty list, for which Math.max alone would give -Infinity.
 */
export const lastRound = (matches: readonly TournamentMatch[]) => Math.max(0, ...matches.map(({ round }) => round));

export const playsIn = ({ a, b }: TournamentMatch, entrantId: string) => a === entrantId || b === entrantId;

/**
 * Returns side a for an entrant who isn't in the match at all, so ask playsIn first.
 */
export const opponentIn = ({ a, b }: TournamentMatch, entrantId: string) => (a === entrantId ? b : a);

function rowOf(competition: Competition, matches: readonly TournamentMatch[], entrant_id: string): StandingRow {
  const own = matches.filter((match) => playsIn(match, entrant_id));
  const played = own.filter(isPlayed);
  const wins = played.filter(({ winner_id }) => winner_id === entrant_id).length;
  // A played match without a winner is a draw.
  const draws = played.filter(({ winner_id }) => !winner_id).length;
  const losses = played.length - wins - draws;
  const goals = (isOwn: boolean) =>
    sumOf(played, ({ a, score_a, score_b }) => Number((a === entrant_id) === isOwn ? score_a : score_b));
  // In a Swiss round a pause counts as a win.
  const byes = competition.format === 'swiss' ? own.filter(({ status }) => status === 'bye').length : undefined;
  const { points_win, points_draw, points_loss } = competition;
  // With 3, 1 and 0 points, two wins, one Swiss bye and one draw give (2 + 1) * 3 + 1 = 10. The
  // rank of 0 holds only until standingsOf has sorted the rows.
  return {
    entrant_id,
    rank: 0,
    played: played.length,
    wins,
    draws,
    losses,
    goals_for: goals(true),
    goals_against: goals(false),
    goal_difference: goals(true) - goals(false),
    points: (wins + (byes ?? 0)) * points_win + draws * points_draw + losses * points_loss,
    byes,
  };
}

/** Ranks by how far one came in the bracket, then points, Buchholz, difference, goals, and last by seed. */
export function standingsOf(competition: Competition, matches = competition.matches): StandingRow[] {
  // Rows start in seed order, and sort keeps equal rows in place. That is how a full tie goes to
  // the lower seed.
  const rows = competition.entrants
    .filter(({ id }) => matches.some((match) => playsIn(match, id)))
    .map(({ id }) => rowOf(competition, matches, id));
  if (competition.format === 'swiss') {
    const pointsOf = (id: unknown) => rows.find(({ entrant_id }) => entrant_id === id)?.points ?? 0;
    // Needs the points of all rows, so it can't be done while they are being built. Byes aren't
    // played matches and add nothing.
    for (const row of rows) {
      const met = matches.filter((match) => isPlayed(match) && playsIn(match, row.entrant_id));
      row.buchholz = sumOf(met, (match) => pointsOf(opponentIn(match, row.entrant_id)));
    }
  }
  const bracket = matches.filter(({ phase }) => phase === 'playoff');
  const reach = ({ entrant_id }: StandingRow) =>
    lastRound(bracket.filter((match) => playsIn(match, entrant_id))) + Number(bracket.at(-1)?.winner_id === entrant_id);
  return rows
    .sort(
      (one, other) =>
        reach(other) - reach(one) ||
        other.points - one.points ||
        (other.buchholz ?? 0) - (one.buchholz ?? 0) ||
        other.goal_difference - one.goal_difference ||
        other.goals_for - one.goals_for,
    )
    .map((row, place) => ({ ...row, rank: place + 1 }));
}

export function groupsOf(competition: Competition) {
  if (competition.format !== 'groups_playoff' || competition.matches.length === 0) return [];
  return Array.from({ length: competition.format_size ?? 0 }, (_, group) => ({
    group,
    standings: standingsOf(
      competition,
      competition.matches.filter((match) => match.group === group),
    ),
  }));
}

const isSettled = ({ matches }: Competition) =>
  matches.length > 0 && matches.every((match) => isPlayed(match) || match.status === 'bye');

function hasPhaseAhead({ format, format_size = 0, matches }: Competition): boolean {
  // For Swiss a phase is one round: with a format_size of 5, another is due until round 5 exists.
  if (format === 'swiss') return lastRound(matches) < format_size;
  return format === 'groups_playoff' && !matches.some(({ phase }) => phase === 'playoff');
}

export const canAdvance = (competition: Competition) =>
  !competition.cancelled && isSettled(competition) && hasPhaseAhead(competition);

export const isFinished = (competition: Competition) => isSettled(competition) && !hasPhaseAhead(competition);

/**
 * The order counts: a cancelled tournament stays cancelled even when all is played. Byes alone
 * leave it scheduled.
 */
export function statusOf(competition: Competition): TournamentStatus {
  if (competition.cancelled) return 'cancelled';
  if (competition.matches.length === 0) return 'draft';
  if (isFinished(competition)) return 'completed';
  return competition.matches.some(isPlayed) ? 'in_progress' : 'scheduled';
}
