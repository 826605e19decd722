/*
 * Records a match score and decides who won, then passes the winner on through the bracket. All
 * refusals come before the first change, so a rejected score leaves both the match and the next
 * round alone. The module also gives the other tournament code its one way to refuse on a rule of
 * the game.
 */
import type { MatchResult } from '../../../src/panel/events/tournaments/api';
import type { TournamentMatch } from '../../../src/panel/events/tournaments/records';
import { change, refuse, refuseValue, type Sent } from '../../http';
import { numberField } from '../../records';
import { moveWinnerOn, nextPlace } from './draw';
import { isPlayed } from './standings';
import type { Competition } from './state';

/** A rule of the game stands against it. Not 409, which says that fresh data would help. */
export function forbid(message: string): never {
  refuse(422, 'TOURNAMENT_RULE', message);
}

/**
 * Returns the winner's id, or null for a league draw. At 3:1 the lead is 2, so side a wins; naming
 * 'b' as well is refused as a contradiction.
 */
function winnerOf(match: TournamentMatch, lead: number, named: unknown): string | null | undefined {
  if (lead !== 0) {
    const side = lead > 0 ? 'a' : 'b';
    if (named && named !== side) refuseValue('winner', 'Wskazany zwycięzca jest sprzeczny z wpisanym wynikiem');
    return match[side];
  }
  if (match.phase !== 'playoff') {
    if (named) refuseValue('winner', 'W rozgrywkach ligowych remis nie ma zwycięzcy. Usuń wskazanie zwycięzcy.');
    return null;
  }
  if (named === 'a' || named === 'b') return match[named];
  refuseValue(
    'winner',
    'W drabince remis musi zostać rozstrzygnięty — wskaż zwycięzcę (np. po dogrywce lub rzutach karnych)',
  );
}

export function recordResult(competition: Competition, match: TournamentMatch, sent: Sent<MatchResult>): void {
  if (competition.cancelled) forbid('Turniej został anulowany. Przywróć go, aby wpisywać wyniki.');
  if (match.status === 'bye') forbid('Ten mecz ma wolny los — nie wymaga wyniku');
  if (match.status === 'pending')
    forbid('Rywale tego meczu nie są jeszcze znani. Wpisz najpierw wyniki poprzedniej rundy.');
  if (match.locked) forbid('Ten wynik jest zablokowany, bo utworzono już następną fazę.');
  const score_a = numberField(sent.score_a, 'score_a', 0, 999);
  const score_b = numberField(sent.score_b, 'score_b', 0, 999);
  const winner_id = winnerOf(match, score_a - score_b, sent.winner);
  const next = nextPlace(competition, match)?.next;
  // Once the next match is played, 2:1 may still be corrected to 3:1, but not to 1:2, because that
  // would change who played there.
  if (next && isPlayed(next) && winner_id !== match.winner_id) {
    forbid(
      'Następna runda jest już rozegrana — nie można zmienić zwycięzcy tego meczu. Najpierw wycofaj wynik w kolejnej rundzie.',
    );
  }
  // The result is stored first, because moveWinnerOn is given only the match and no winner.
  change(match, { status: 'completed', score_a, score_b, winner_id });
  moveWinnerOn(competition, match);
}
