import { errorText, isConflict } from '../../../core/api';
import type { MatchResult } from './api';
import type { Side, TournamentMatch } from './records';

export const sides: readonly Side[] = ['a', 'b'];

/** The two scores as typed, and who goes on if they are level. */
type ResultDraft = Record<Side, string> & { winner: Side | undefined };

export function resultDraft({ status, a, score_a, score_b, winner_id }: TournamentMatch): ResultDraft {
  const wasLevel = status === 'completed' && score_a === score_b;
  const advanced = winner_id === a ? 'a' : 'b';
  return { a: String(score_a ?? ''), b: String(score_b ?? ''), winner: wasLevel ? advanced : undefined };
}

const scoreOf = (typed: string) => (/^\d{1,3}$/.test(typed.trim()) ? Number(typed) : undefined);

export function isPlayoffDraw({ phase }: TournamentMatch, { a, b }: ResultDraft): boolean {
  return phase === 'playoff' && scoreOf(a) !== undefined && scoreOf(a) === scoreOf(b);
}

/** What is sent; nothing while a score is unreadable or a level play-off match has no winner. */
export function resultOf(match: TournamentMatch, draft: ResultDraft): MatchResult | undefined {
  const [score_a, score_b] = [scoreOf(draft.a), scoreOf(draft.b)];
  if (score_a === undefined || score_b === undefined) return undefined;
  const result = { expected_version: match.version, score_a, score_b };
  if (!isPlayoffDraw(match, draft)) return result;
  return draft.winner && { ...result, winner: draft.winner };
}

/** The message's words alone would not do: in English it has others. */
export const asksForRefresh = (failure: unknown) => isConflict(failure) || /zmieniony|Odśwież/.test(errorText(failure));
