/*
 * Holds the wording and tones for the statuses, formats and entrants of tournaments, and builds
 * the short texts made from them. The tables wrap their words in `text`, and `entrantWord` passes
 * its choice through `translate` on each call. Names of players take two steps:
 * `withDistinctLabels` rewrites labels that clash, then `entrantLabels` makes a lookup, which
 * `pairLabel` takes for both sides of a match. A lookup built from the entrants before the first
 * step would still give the clashing labels.
 */
import { labelOf, type Names } from '../../../core/labels';
import { entryOf } from '../../../core/tables';
import type { StatusLook } from '../../../ui';
import { plural, text, translate } from '../../../ui/translation';
import type {
  MatchStatus,
  PlanState,
  RegistrationStatus,
  SeatState,
  Tournament,
  TournamentEntrant,
  TournamentFacts,
  TournamentFormat,
  TournamentMatch,
  TournamentStatus,
} from './records';

/**
 * `satisfies` makes the compiler demand an entry for each status, yet keeps the exact keys and
 * tones for callers.
 */
export const tournamentStatusLabels = {
  draft: { label: text('Przygotowanie'), tone: 'gold' },
  scheduled: { label: text('Zaplanowany'), tone: 'purple' },
  in_progress: { label: text('W trakcie'), tone: 'green' },
  completed: { label: text('Zakończony'), tone: 'green' },
  cancelled: { label: text('Anulowany'), tone: 'pink' },
} satisfies Record<TournamentStatus, StatusLook>;

/** In the order of the form's choice. */
export const tournamentFormatLabels = {
  single_elimination: text('Drabinka pucharowa'),
  round_robin: text('Liga — każdy z każdym'),
  groups_playoff: text('Grupy i play-off'),
  swiss: text('System szwajcarski'),
} satisfies Record<TournamentFormat, string>;

const matchStatusLabels = {
  bye: text('Wolny los'),
  pending: text('Czeka na rywali'),
  ready: text('Do rozegrania'),
  completed: text('Rozegrany'),
} satisfies Record<MatchStatus, string>;

export const registrationStatusLabels = {
  pending: { label: text('Do rozpatrzenia'), tone: 'gold' },
  waitlisted: { label: text('Lista rezerwowa'), tone: 'gold' },
  accepted: { label: text('Potwierdzone'), tone: 'green' },
  declined: { label: text('Odrzucone'), tone: 'gold' },
  withdrawn: { label: text('Wycofane'), tone: 'gold' },
} satisfies Record<RegistrationStatus, StatusLook>;

export const planStateLabels = {
  draft: { label: text('Szkic'), tone: 'gold' },
  open: { label: text('Przyjmuje zgłoszenia'), tone: 'green' },
  closed: { label: text('Zapisy zamknięte'), tone: 'gold' },
  cancelled: { label: text('Anulowano'), tone: 'gold' },
} satisfies Record<PlanState, StatusLook>;

export const seatStateLabels = {
  pending: { label: text('Oczekuje na decyzję'), tone: 'gold' },
  confirmed: { label: text('Miejsce potwierdzone'), tone: 'green' },
  waitlisted: { label: text('Lista rezerwowa'), tone: 'gold' },
  declined: { label: text('Odrzucono'), tone: 'muted' },
  withdrawn: { label: text('Wycofano'), tone: 'muted' },
} satisfies Record<SeatState, StatusLook>;

/** What differs in words between a tournament of teams and one of single players. */
const entrantWords = {
  team: {
    one: text('Drużyna'),
    all: text('Drużyny'),
    add: text('Dodaj drużynę'),
    none: text('Brak zgłoszonych drużyn'),
  },
  individual: {
    one: text('Zawodnik'),
    all: text('Zawodnicy'),
    add: text('Dodaj zawodników'),
    none: text('Brak zgłoszonych zawodników'),
  },
};

export function entrantWord(tournament: TournamentFacts, word: keyof typeof entrantWords.team): string {
  // Whatever is not 'team' gets the words for single players.
  const words = tournament.entrant_type === 'team' ? entrantWords.team : entrantWords.individual;
  return translate(words[word]);
}

/**
 * The forms for few and for many are the same for this noun: 2 zawodników, 5 zawodników.
 */
export const playerCount = (count: number) => plural(count, 'zawodnik', 'zawodników', 'zawodników');

export function entrantCount({ entrant_type, entrant_count }: TournamentFacts): string {
  return entrant_type === 'team' ? plural(entrant_count, 'drużyna', 'drużyny', 'drużyn') : playerCount(entrant_count);
}

/**
 * A status for which the table has no entry counts as 'draft', so callers can look up the result.
 */
export const knownStatus = (status: TournamentStatus) => (entryOf(tournamentStatusLabels, status) ? status : 'draft');

export const formatLabel = (format: TournamentFormat) => labelOf(tournamentFormatLabels, format);

export const matchStatusLabel = (status: MatchStatus) => labelOf(matchStatusLabels, status);

/**
 * Groups count from zero: 0 is A, 1 is B, and the letters last up to 25, which is Z.
 */
export const groupName = (group: number) => translate('Grupa {0}', String.fromCharCode(65 + group));

/** Players who share a label are told apart as everywhere in the panel. */
export function withDistinctLabels(tournament: Tournament, names: Names): Tournament {
  const entrants = tournament.entrants.map((entrant, _, all) => {
    // The ids are compared too, or each entrant would clash with itself.
    const isShared = all.some(({ id, label }) => label === entrant.label && id !== entrant.id);
    // The entrant's own label stays when nobody shares it, and also when `names` has nothing for
    // the participant, as with one who is no longer listed.
    return { ...entrant, label: (isShared && names.get(entrant.participant_id ?? '')) || entrant.label };
  });
  // A copy goes back, so the tournament passed in keeps its labels.
  return { ...tournament, entrants };
}

export type LabelOf = (entrantId: string | null | undefined) => string;

export function entrantLabels(entrants: readonly TournamentEntrant[]): LabelOf {
  const labels = new Map(entrants.map(({ id, label }) => [id, label]));
  // An empty side and an id not found among the entrants both give the dash, so a match that waits
  // for a rival reads "Ola · —".
  return (id) => labels.get(id ?? '') ?? '—';
}

export const pairLabel = ({ a, b }: TournamentMatch, nameOf: LabelOf) => `${nameOf(a)} · ${nameOf(b)}`;
