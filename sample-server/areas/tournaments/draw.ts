/*
 * Draws the matches of a tournament in four formats and moves knockout winners on. Each format
 * turns a ranked list of ids into pairs, and fixture turns a pair into a match. A knockout is
 * drawn whole at once, with empty sides that winners fill later; Swiss rounds and the play-off
 * after groups are drawn one phase at a time from the results so far. The place of a winner
 * follows from the order of matches within a round, so that order must be kept.
 */
import type { TournamentMatch } from '../../../src/panel/events/tournaments/records';
import { seedId } from '../../seed/random';
import { groupsOf, lastRound, opponentIn, playsIn, standingsOf } from './standings';
import type { Competition } from './state';

/**
 * An undefined side is a bye when the other is known, or a place still to be filled when neither
 * is.
 */
type Pair = [a: string | undefined, b: string | undefined];
type Fixture = Omit<TournamentMatch, 'id'>;

function fixture(round: number, [a, b]: Pair, values: Partial<Fixture> = {}): Fixture {
  // True when exactly one side is present. That one wins at once; with both sides empty the match
  // stays pending.
  const isBye = !a !== !b;
  return {
    version: 1,
    round,
    round_label: `Kolejka ${round}`,
    phase: 'league',
    a: a ?? null,
    b: b ?? null,
    status: isBye ? 'bye' : a ? 'ready' : 'pending',
    score_a: null,
    score_b: null,
    winner_id: isBye ? (a ?? b) : null,
    locked: false,
    schedule: null,
    ...values,
  };
}

/** Everybody meets everybody: the first keeps the place while the others go round. */
function league(ids: readonly string[], values?: Partial<Fixture>): Fixture[] {
  // An odd number gets an empty place at the front, and whoever is paired with it rests in that
  // turn.
  const [first, ...circle] = ids.length % 2 ? [undefined, ...ids] : ids;
  return circle.flatMap((_, turn) => {
    const line = [first, ...circle.slice(turn), ...circle.slice(0, turn)];
    // The line is folded, first against last. Ids 1 to 4 give 1-4 and 2-3, then 1-2 and 3-4, then
    // 1-3 and 4-2. Pairs with the empty place are dropped, so a league has no byes.
    return line
      .slice(0, line.length / 2)
      .map((a, place) => fixture(turn + 1, [a, line.at(-1 - place)], values))
      .filter(({ status }) => status === 'ready');
  });
}

/** The best seeds meet last, and take the byes. */
function seededPairs(ids: readonly string[]): Pair[] {
  let upper = [0];
  // Each step doubles the field and puts beside every seed the one that mirrors it: [0], [0, 1],
  // [0, 3, 1, 2]. With 5 ids the pairs are 0-7, 3-4, 1-6 and 2-5; seeds 5 to 7 do not exist, so 0,
  // 1 and 2 get byes.
  while (upper.length * 2 < ids.length) upper = upper.flatMap((seed, _, all) => [seed, all.length * 2 - 1 - seed]);
  return upper.map((seed) => [ids[seed], ids[upper.length * 2 - 1 - seed]]);
}

/**
 * Keyed by the number of matches in the stage, not of players.
 */
const stageNames: Record<number, string> = { 1: 'Finał', 2: 'Półfinał', 4: 'Ćwierćfinał' };

function bracket(pairs: Pair[], round: number): Fixture[] {
  const round_label = stageNames[pairs.length] ?? `1/${pairs.length} finału`;
  const stage = pairs.map((pair) => fixture(round, pair, { phase: 'playoff', round_label }));
  if (pairs.length === 1) return stage;
  // Later rounds start with both sides empty and half as many matches: 8 players give 4, 2 and 1.
  // The number of pairs must be a power of two to end in a single final.
  return [...stage, ...bracket(Array(pairs.length / 2).fill([undefined, undefined]), round + 1)];
}

/** The match in which the winner of a knockout match plays next, and on which side. */
export function nextPlace({ matches }: Competition, match: TournamentMatch) {
  if (match.phase !== 'playoff') return undefined;
  const inRound = (round: number) => matches.filter((other) => other.round === round);
  const place = inRound(match.round).indexOf(match);
  // Matches 0 and 1 of a round lead to match 0 of the next, as sides a and b; 2 and 3 lead to
  // match 1. After the final there is no next round, and the result is undefined.
  const next = inRound(match.round + 1)[Math.floor(place / 2)];
  return next && ({ next, side: place % 2 ? 'b' : 'a' } as const);
}

export function moveWinnerOn(competition: Competition, match: TournamentMatch): void {
  const { next, side } = nextPlace(competition, match) ?? {};
  // Nothing happens when the winner already stands there, so repeated calls do not raise the
  // version.
  if (!next || !side || next[side] === match.winner_id) return;
  next[side] = match.winner_id;
  // A winner that was taken back leaves null, and the next match returns to pending.
  next.status = next.a && next.b ? 'ready' : 'pending';
  next.version++;
}

/** Neighbours in the table who have not met; nothing when there is no such pairing. */
function freshPairs([first, ...rest]: string[], haveMet: (one: string, other: string) => boolean): Pair[] | undefined {
  if (!first) return [];
  // Tries the nearest rival first and goes back when the rest cannot be paired. If A has met B,
  // and B has met D, then A-C fails because B-D is left, and A-D with B-C is taken.
  for (const rival of rest.filter((id) => !haveMet(first, id))) {
    const others = freshPairs(
      rest.filter((id) => id !== rival),
      haveMet,
    );
    if (others) return [[first, rival], ...others];
  }
  return undefined;
}

/** Of an odd number, the lowest who has not paused yet does. */
function swissRound({ matches }: Competition, ranking: string[]): Fixture[] {
  const round = lastRound(matches) + 1;
  const haveMet = (one: string, other: string | null) =>
    matches.some((match) => playsIn(match, one) && opponentIn(match, one) === other);
  // A pause is a match against null, so haveMet with null tells who has had one. The search runs
  // from the bottom of the ranking.
  const pausing = ranking.length % 2 ? ranking.findLast((id) => !haveMet(id, null)) : undefined;
  const playing = ranking.filter((id) => id !== pausing);
  // When no full set of new pairs exists, rematches are allowed and neighbours simply meet in
  // order.
  const pairs = freshPairs(playing, haveMet) ?? freshPairs(playing, () => false) ?? [];
  if (pausing) pairs.push([pausing, undefined]);
  return pairs.map((pair) => fixture(round, pair, { round_label: `Runda ${round}` }));
}

/** The seeds are dealt to the groups there and back again. */
function groupStage(ids: readonly string[], groups: number): Fixture[] {
  // Every second row runs backwards. With 2 groups, seeds 0, 3, 4 and 7 go to group 0, and 1, 2, 5
  // and 6 to group 1.
  const groupOf = (seed: number) => (Math.floor(seed / groups) % 2 ? groups - 1 - (seed % groups) : seed % groups);
  // The sort is stable: matches run round by round, and within a round the groups stay in order.
  return Array.from({ length: groups }, (_, group) =>
    league(
      ids.filter((_, seed) => groupOf(seed) === group),
      { phase: 'group', group },
    ),
  )
    .flat()
    .sort((one, other) => one.round - other.round);
}

/** A winner meets the neighbouring group's second; two of one group can meet again only in the final. */
function playoff(competition: Competition): Fixture[] {
  const groups = groupsOf(competition);
  const placed = (group: number, place: number) => groups[group]?.standings[place]?.entrant_id;
  // Even groups come first. Four groups give 0-1, 2-3, 1-0 and 3-2, winner's group first, so the
  // two from group 0 stand in different halves.
  const pairs = groups
    .toSorted((one, other) => (one.group % 2) - (other.group % 2))
    .map(({ group }): Pair => [placed(group, 0), placed(group % 2 ? group - 1 : group + 1, 1)]);
  // Rounds continue after those of the groups, so nextPlace never mixes the two phases.
  return bracket(pairs, lastRound(competition.matches) + 1);
}

function addMatches(competition: Competition, fixtures: Fixture[]): void {
  const { id, version, matches } = competition;
  for (const fixture of fixtures) matches.push({ ...fixture, id: seedId(`match ${id} ${version}`, matches.length) });
  // Runs after all matches are in, because a bye's winner needs the next round to exist. Outside a
  // knockout it changes nothing.
  for (const match of matches) if (match.status === 'bye') moveWinnerOn(competition, match);
}

export function drawFixtures(competition: Competition): void {
  const ids = competition.entrants.map(({ id }) => id);
  // Emptied before the draw, since swissRound reads the matches for the round number and past
  // opponents.
  competition.matches = [];
  // Functions, so that only the chosen format is drawn.
  const draws = {
    single_elimination: () => bracket(seededPairs(ids), 1),
    round_robin: () => league(ids),
    groups_playoff: () => groupStage(ids, competition.format_size ?? 2),
    swiss: () => swissRound(competition, ids),
  };
  addMatches(competition, draws[competition.format]());
}

/** The next Swiss round or the play-off. The results that it stands on are locked. */
export function drawNextPhase(competition: Competition): void {
  for (const match of competition.matches) match.locked = true;
  // The ranking is taken before new matches are added, and only the Swiss format uses it; the
  // play-off reads the group tables.
  const ranking = standingsOf(competition).map(({ entrant_id }) => entrant_id);
  addMatches(competition, competition.format === 'swiss' ? swissRound(competition, ranking) : playoff(competition));
}
