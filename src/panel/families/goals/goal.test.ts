/*
 * Checks which goals a search and a view leave, and in what order.
 */
import { expect, test } from 'vitest';
import type { DevelopmentGoal } from '../../../core/records';
import { type GoalView, shownGoals } from './goal';

/**
 * Level 99 lies just below completion, and the undated goal has a null description.
 */
const goals = [
  { id: 'undated', name: 'Salto', level: 0, approved: true, description: null },
  { id: 'older', name: 'Łuk', description: 'Mostek', level: 99, approved: false, updated_at: '2026-03-01T10:00:00Z' },
  { id: 'newer', name: 'Luk', level: 100, approved: true, updated_at: '2026-03-02T10:00:00Z' },
] as DevelopmentGoal[];

// Words may match across name and description in either case, "luk" does not find "Łuk", and a
// null description is not searched as the word "null".
test.each<[string, GoalView, string[]]>([
  ['', 'all', ['newer', 'older', 'undated']],
  ['', 'growing', ['older', 'undated']],
  ['', 'completed', ['newer']],
  ['', 'private', ['older']],
  ['łuk MOST', 'all', ['older']],
  ['luk', 'all', ['newer']],
  ['null', 'all', []],
])('"%s" in the view %s', (search, view, ids) => {
  expect(shownGoals(goals, search, view).map(({ id }) => id)).toEqual(ids);
});
