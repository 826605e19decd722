/*
 * Decides which exercises fit a query and sums up the library by discipline. The names in the
 * table of tests are the query parameters; matches runs those that were given and wants all of
 * them to pass. The order of disciplines is worked out once, on loading, and reused by each
 * summary.
 */
import { plannerDisciplines } from '../../../src/exercise-library/disciplines';
import type { Exercise, TextPair } from '../../../src/training/exercise';
import type { ExerciseDiscipline } from '../../../src/training/library/disciplines';
import { compare } from '../../lists';
import { fold } from '../../texts';
import { builtinDrills } from './builtin';
import { isOwn } from './state';

/**
 * Both languages are searched, whichever one the reader uses.
 */
const bothSides = (pairs: TextPair[]) => pairs.flatMap(({ pl, en }) => [pl, en]);

/** Every word is there, whatever its ending: "piłki" finds "piłka". */
function hasWords(texts: string[], words: string): boolean {
  const all = fold(texts.join(' '));
  // Up to four letters a word must occur unshortened, so "mata" does not find "maty". A trailing
  // comma leaves an empty word, which any text contains.
  return fold(words)
    .split(/[\s,]+/)
    .every((word) => all.includes(word.length > 4 ? word.slice(0, -1) : word));
}

const tests: Record<string, (exercise: Exercise, asked: string) => boolean> = {
  discipline: ({ discipline }, asked) => discipline === asked,
  phase: ({ phase }, asked) => phase === asked,
  // Both ends count: 6 to 12 fits a child of 6 and one of 12. Text that is no number fits nothing.
  age: ({ age }, asked) => age.min <= Number(asked) && Number(asked) <= age.max,
  level: ({ levels }, asked) => levels.some((level) => level === asked),
  // Only the shortest duration has to fit: a drill of 8 to 12 minutes is found for 10, but not for
  // 5.
  minutes: ({ minutes }, asked) => minutes.min <= Number(asked),
  equipment: ({ equipment }, asked) =>
    asked === 'brak' ? equipment.length === 0 : hasWords(bothSides(equipment), asked),
  // The value is not read; any non-empty one turns the filter on.
  family_safe: ({ family_safe }) => family_safe,
  source: (exercise, asked) => isOwn(exercise) === (asked === 'custom'),
  q: ({ title, summary, tags }, asked) => hasWords([...bothSides([title, summary]), ...tags], asked),
};

export function matches(exercise: Exercise, query: Record<string, string>): boolean {
  // A missing or empty parameter passes, and names outside the table are ignored.
  return Object.entries(tests).every(([name, test]) => !query[name] || test(exercise, query[name]));
}

/** The most practised come first; the others follow by name. */
const popular = [
  'pilka-nozna',
  'lekkoatletyka',
  'plywanie',
  'gimnastyka-akrobatyka',
  'sztuki-walki',
  'taniec',
  'szachy',
  'robotyka',
  'jezyki-obce',
  'muzyka',
  'plastyka',
  'teatr',
];
/**
 * Without the check indexOf would give -1 and put the unlisted disciplines first. They share the
 * rank after the last listed one instead.
 */
const rank = (key: string) => (popular.includes(key) ? popular.indexOf(key) : popular.length);
const listed = plannerDisciplines.toSorted((a, b) => rank(a.key) - rank(b.key) || compare(a.name.pl, b.name.pl));

export function disciplineSummaries(own: readonly Exercise[]): ExerciseDiscipline[] {
  return listed.map(({ key, name, categories, phases: usual }) => {
    // The main count and the counts by phase cover built-in drills only; own exercises are counted
    // apart. Phases start with the usual ones, followed by others that the drills use.
    const drills = builtinDrills.filter(({ discipline }) => discipline === key);
    const phase_counts: Record<string, number> = {};
    for (const { phase } of drills) phase_counts[phase] = (phase_counts[phase] ?? 0) + 1;
    return {
      key,
      name,
      categories,
      count: drills.length,
      custom_count: own.filter(({ discipline }) => discipline === key).length,
      phases: [...new Set([...usual, ...Object.keys(phase_counts)])],
      phase_counts,
    };
  });
}
