/*
 * Works out what the tournament screens show from a tournament's record: the fewest entrants, the
 * tabs, the rounds and the leaders of the table. The functions keep no state and leave their input
 * unchanged. The format decides the minimum, the name of the first tab and how many leaders are
 * named, while family access decides which tabs appear. Labels in the constant tables are Polish
 * source texts, translated only when a function hands them out.
 */
import { text, translate } from '../../../ui/translation';
import { entrantWord } from './labels';
import type { StandingRow, Tournament, TournamentFormat, TournamentMatch } from './records';

/** The formats that have a size. */
export const formatSizes: Partial<Record<TournamentFormat, { label: string; choices: number[]; usual: number }>> = {
  groups_playoff: { label: text('Liczba grup'), choices: [2, 4, 8], usual: 2 },
  swiss: { label: text('Liczba rund szwajcarskich'), choices: [2, 3, 4, 5, 6, 7], usual: 3 },
};

export const isFamilyView = ({ access }: Tournament) => access === 'family';

/** The fewest entrants for whom fixtures can be generated. */
export function minimumEntrants({ format, format_size }: Pick<Tournament, 'format' | 'format_size'>): number {
  // A missing size falls back to the usual one. Groups need three entrants each, so 4 groups give
  // 12 and the usual 2 give 6. A Swiss tournament needs one entrant more than it has rounds, so
  // that nobody runs out of new opponents, but at least 4: 3 rounds give 4, 5 rounds give 6.
  const size = format_size ?? formatSizes[format]?.usual ?? 0;
  if (format === 'groups_playoff') return 3 * size;
  return format === 'swiss' ? Math.max(4, size + 1) : 2;
}

export type TabKey = 'games' | 'entrants' | 'stats' | 'operations' | 'registration' | 'logistics';

const gamesLabels: Partial<Record<TournamentFormat, string>> = {
  single_elimination: text('Drabinka'),
  groups_playoff: text('Grupy i play-off'),
};

export function tabsOf(tournament: Tournament): { key: TabKey; label: string }[] {
  const family = isFamilyView(tournament);
  const tabs: ReturnType<typeof tabsOf> = family
    ? [
        { key: 'games', label: translate('Mecze dziecka') },
        { key: 'stats', label: translate('Wyniki dziecka') },
      ]
    : [
        { key: 'games', label: translate(gamesLabels[tournament.format] ?? text('Tabela i terminarz')) },
        { key: 'entrants', label: entrantWord(tournament, 'all') },
        { key: 'stats', label: translate('Statystyki') },
        { key: 'operations', label: translate('Organizacja zawodów') },
      ];
  // Registration exists only for individual entrants. The organizer's side gets the tab even
  // before it is set up, a family only once it is configured.
  if (tournament.entrant_type === 'individual' && (!family || tournament.registration?.configured)) {
    tabs.push({ key: 'registration', label: translate('Zapisy') });
  }
  return [...tabs, { key: 'logistics', label: translate('Transport i noclegi') }];
}

/**
 * Gives the start times that belong to a tab. Tabs other than logistics and operations have none,
 * so `beginsAsBefore` is false for them.
 */
function startsIn(tab: TabKey, { matches, logistics }: Tournament): string[] {
  if (tab === 'logistics')
    return logistics?.items.flatMap((one) => (one.state === 'cancelled' ? [] : one.starts)) ?? [];
  if (tab !== 'operations') return [];
  // A completed match, or one without a start, yields an empty array, which `flatMap` drops.
  return matches.flatMap(({ status, schedule }) => (status !== 'completed' && schedule?.starts) || []);
}

/** Whether something of the tab still begins when it did before the tournament was moved. */
export function beginsAsBefore(tab: TabKey, saved: Tournament, opened: Tournament): boolean {
  // Starts are compared as strings, so a single identical one is enough, even if it now belongs to
  // another match or item.
  const before = startsIn(tab, opened);
  return startsIn(tab, saved).some((start) => before.includes(start));
}

/** The rounds in ascending order, each with its matches in the server's. */
export function byRound(matches: readonly TournamentMatch[]): [round: number, matches: TournamentMatch[]][] {
  // The set leaves each round once. The comparison must be numeric, because the default sort would
  // put round 10 before round 2.
  const rounds = [...new Set(matches.map(({ round }) => round))].sort((one, other) => one - other);
  return rounds.map((round) => [round, matches.filter((match) => match.round === round)]);
}

interface Highlight {
  label: string;
  entrantId: string;
  value: number;
}

/** The leaders among those who have played. A tie goes to whoever stands higher in the table. */
export function highlightsOf({ format, standings }: Pick<Tournament, 'format' | 'standings'>): Highlight[] {
  // Entrants without a match are dropped first; otherwise their 0 goals against would win the best
  // defence.
  const rows = standings.filter(({ played }) => played > 0);
  // With no win there is nothing to highlight. This also stops an empty list here, for which
  // `Math.max` would give -Infinity and `find` no row.
  if (!rows.some(({ wins }) => wins > 0)) return [];
  const leader = (label: string, measure: 'wins' | 'goals_for' | 'goals_against', best: typeof Math.max) => {
    // The best value comes from these same rows, so `find` is sure to meet it. With wins of 3, 3
    // and 1 the value is 3 and the first row is taken, which is why the order of `standings`
    // matters.
    const value = best(...rows.map((row) => row[measure]));
    const { entrant_id } = rows.find((row) => row[measure] === value) as StandingRow;
    return { label, entrantId: entrant_id, value };
  };
  const mostWins = leader(translate('Najwięcej zwycięstw:'), 'wins', Math.max);
  if (format !== 'round_robin') return [mostWins];
  return [
    mostWins,
    leader(translate('Najlepszy atak:'), 'goals_for', Math.max),
    leader(translate('Najlepsza obrona:'), 'goals_against', Math.min),
  ];
}
