import { includesText } from '../../../core/search';
import type { Tournament, TournamentOptions } from './records';

const mostTeamMembers = 40;

/** How many may be ticked at once. */
export function selectionLimit({ entrant_type, max_entrants, entrant_count }: Tournament): number {
  return entrant_type === 'team' ? mostTeamMembers : Math.max(0, max_entrants - entrant_count);
}

/** Those whom the search finds and who play neither alone nor in a team. */
export function candidatesOf({ entrants }: Tournament, participants: TournamentOptions['participants'], query: string) {
  const taken = new Set(
    entrants.flatMap(({ participant_id, members }) => [participant_id, ...(members ?? []).map(({ id }) => id)]),
  );
  return participants.filter(({ id, name }) => !taken.has(id) && includesText(name, query));
}
