/*
 * Moves a tournament between three shapes: the saved record, the form as typed and the body of a
 * request. `tournamentDraft` fills a form from a whole, partial or absent record and holds the
 * points as strings. `termsOf` goes the other way, with trimmed text and numeric points, and
 * `newTournament` builds on it for creation.
 */
import type { NewTournament, TournamentTerms } from './api';
import type { Tournament } from './records';
import { todayIsoDate } from './times';

type Points = 'points_win' | 'points_draw' | 'points_loss';

/** The form as it is typed. */
export type TournamentDraft = Omit<NewTournament, Points | 'request_key'> & Record<Points, string>;

/**
 * The points default to 3, 1 and 0, each on its own: `{ win: 2 }` gives "2", "1" and "0". Without
 * a date the form starts at today.
 */
export function tournamentDraft(tournament: Partial<Tournament> = {}): TournamentDraft {
  const { win = 3, draw = 1, loss = 0 } = tournament.points ?? {};
  return {
    name: tournament.name ?? '',
    discipline: tournament.discipline ?? '',
    category: tournament.category ?? '',
    date: tournament.date ?? todayIsoDate(),
    location: tournament.location ?? '',
    format: tournament.format ?? 'single_elimination',
    format_size: tournament.format_size ?? undefined,
    entrant_type: tournament.entrant_type ?? 'individual',
    points_win: String(win),
    points_draw: String(draw),
    points_loss: String(loss),
    staff_ids: tournament.staff_ids ?? [],
    published: tournament.published ?? false,
    public_results: tournament.public_results ?? false,
  };
}

/**
 * The format, its size and the entrant type are left out here; `newTournament` adds them.
 */
export function termsOf(draft: TournamentDraft): TournamentTerms {
  return {
    name: draft.name.trim(),
    discipline: draft.discipline.trim(),
    category: draft.category.trim(),
    date: draft.date,
    location: draft.location.trim(),
    points_win: Number(draft.points_win),
    points_draw: Number(draft.points_draw),
    points_loss: Number(draft.points_loss),
    staff_ids: draft.staff_ids,
    published: draft.published,
    public_results: draft.public_results,
  };
}

export function newTournament(draft: TournamentDraft, request_key: string): NewTournament {
  const { format, format_size, entrant_type } = draft;
  return { ...termsOf(draft), format, format_size, entrant_type, request_key };
}
