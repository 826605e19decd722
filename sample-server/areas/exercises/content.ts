/*
 * Turns what an editor has sent into an exercise whose texts, lists and ranges keep set limits.
 * `contentOf` builds a new object field by field, so fields it does not name are dropped. The
 * small helpers shape missing or misshapen values into empty ones first, and leave it to
 * `textField`, `numberField` and `oneOf` to judge them.
 */
import { classroomPhases, plannerDisciplines, sportPhases } from '../../../src/exercise-library/disciplines';
import type { ExerciseLevel, Range, TextPair } from '../../../src/training/exercise';
import type { ExerciseBody } from '../../../src/training/library/api';
import type { Sent } from '../../http';
import { numberField, oneOf, textField } from '../../records';

const levels: readonly ExerciseLevel[] = ['beginner', 'intermediate', 'advanced'];

/**
 * Anything but an array counts as an empty list, which passes only where a list may be empty.
 */
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/**
 * The limits hold for the Polish text. English may be empty, and up to twice as long: 160
 * characters for a title of at most 80.
 */
function pair(value: unknown, field: string, least: number, most: number): TextPair {
  const { pl, en } = (value ?? {}) as Sent<TextPair>;
  // A kept translation may be longer than its Polish.
  return { pl: textField(pl, field, least, most), en: textField(en, field, 0, 2 * most) };
}

function range(value: unknown, field: string, most: number): Range {
  const sent = (value ?? {}) as Sent<Range>;
  const min = numberField(sent.min, field, 1, most);
  // The lower end is the least value for the upper one, so 10 to 5 minutes is refused and 10 to 10
  // is accepted.
  return { min, max: numberField(sent.max, field, min, most) };
}

/** What an editor has sent, checked. */
export function contentOf(sent: Sent<ExerciseBody>): ExerciseBody {
  const pairs = (field: keyof ExerciseBody, fewest: number, mostItems: number, longest: number) => {
    const items = listOf(sent[field]);
    // Called for its check alone: it refuses a list with too few or too many items under the
    // field's own name.
    numberField(items.length, field, fewest, mostItems);
    return items.map((item) => pair(item, field, 1, longest));
  };
  numberField(listOf(sent.levels).length, 'levels', 1, levels.length);
  return {
    discipline: oneOf(
      plannerDisciplines.map(({ key }) => key),
      sent.discipline,
      'discipline',
    ),
    phase: oneOf([...sportPhases, ...classroomPhases, 'mobility' as const], sent.phase, 'phase'),
    title: pair(sent.title, 'title', 1, 80),
    summary: pair(sent.summary, 'summary', 1, 240),
    setup: pair(sent.setup, 'setup', 0, 400),
    steps: pairs('steps', 1, 8, 300),
    coaching_points: pairs('coaching_points', 0, 6, 200),
    equipment: pairs('equipment', 0, 8, 60),
    safety: pairs('safety', 0, 4, 200),
    variations_easier: pairs('variations_easier', 0, 8, 400),
    variations_harder: pairs('variations_harder', 0, 8, 400),
    common_mistakes: pairs('common_mistakes', 0, 8, 400),
    age: range(sent.age, 'age', 99),
    minutes: range(sent.minutes, 'minutes', 120),
    players: range(sent.players, 'players', 60),
    intensity: numberField(sent.intensity, 'intensity', 1, 5),
    levels: listOf(sent.levels).map((level) => oneOf(levels, level, 'levels')),
    family_safe: sent.family_safe === true,
    tags: listOf(sent.tags).map(String),
    diagram: (sent.diagram ?? null) as ExerciseBody['diagram'],
  };
}
