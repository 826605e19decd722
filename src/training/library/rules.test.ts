/*
 * Checks the library's plain rules without drawing anything: how ranges read, which discipline a
 * category leads to, which phases are offered and how lessons take up exercises. Small builders
 * fill in the required fields, so each case shows just the values it is about.
 */
import { describe, expect, test } from 'vitest';
import type { LessonStage } from '../../core/records';
import { disciplineForCategory, type ExerciseDiscipline, offeredPhases } from './disciplines';
import type { LibraryExercise } from './exercise';
import { ageRangeLabel, minutesRange } from './labels';
import { addExerciseToStages, aggregateEquipment } from './stages';

const pair = (pl: string, en = '') => ({ pl, en });
const exercise = (id: string, rest: Partial<LibraryExercise> = {}): LibraryExercise => ({
  id,
  discipline: 'taniec',
  phase: 'game',
  title: pair(id),
  ...rest,
});
/**
 * Each exercise takes 5 minutes whatever the stage's own length, so a stage may be longer than its
 * drills together.
 */
const stage = (minutes: number, ...ids: string[]): LessonStage => ({
  id: 'stage',
  name: 'Etap',
  minutes,
  exercises: ids.map((id) => ({ id, minutes: 5, note: '' })),
});

test('ranges', () => {
  // Equal ends collapse into one number, and a missing range gives '' without the unit.
  expect([
    minutesRange({ min: 8, max: 8 }, ' min'),
    minutesRange({ min: 8, max: 12 }),
    minutesRange(null, ' min'),
  ]).toEqual(['8 min', '8–12', '']);
  // An upper age of 99 reads as open: "from 10" instead of "10–99".
  expect([ageRangeLabel({ min: 10, max: 99 }), ageRangeLabel({ min: 6, max: 9 })]).toEqual(['od 10 lat', '6–9 lat']);
});

describe('disciplines', () => {
  // "Badminton" is both a category of the first entry and the name of the second; the cases below
  // expect the name to win. "Teatr" matches by name but has no drills, so it gives ''.
  const disciplines: ExerciseDiscipline[] = [
    { key: 'tenis', name: pair('Sporty rakietowe'), categories: ['Badminton', 'Squash'], count: 24 },
    { key: 'badminton', name: pair('Badminton'), custom_count: 1 },
    {
      key: 'lyzwy',
      name: pair('Łyżwiarstwo'),
      count: 3,
      phases: ['warmup', 'tactics', 'game'],
      phase_counts: { game: 2, warmup: 1 },
    },
    { key: 'teatr', name: pair('Teatr'), count: 0 },
  ];

  test.each([
    ['ŁYŻWIARSTWO', 'lyzwy'],
    ['Badminton', 'badminton'],
    ['squash', 'tenis'],
    ['Teatr', ''],
    ['Szachy', ''],
    [null, ''],
  ])('the category %s means "%s"', (category, key) => {
    expect(disciplineForCategory(disciplines, category)).toBe(key);
  });

  test('only phases with drills are offered', () => {
    // `tactics` has no entry in `phase_counts` and falls out. The order comes from `phases`, not
    // from the counts, where `game` stands first.
    expect(offeredPhases(disciplines[2])).toEqual(['warmup', 'game']);
  });
});

describe('stages', () => {
  test('equipment is listed once, as it was first written', () => {
    const known = new Map([
      ['a', exercise('a', { equipment: [pair('Łuki'), pair('', 'Cones'), pair('')] })],
      ['b', exercise('b', { equipment: [pair('ŁUKI'), pair('Maty')] })],
    ]);
    // Stage order decides the spelling: `b` runs first, so "ŁUKI" stays and "Łuki" from `a` is
    // taken for the same thing. The unknown id adds nothing, the pair with both texts empty is
    // skipped, and "Cones" is keyed by its English text.
    const things = aggregateEquipment([stage(10, 'b', 'unknown'), stage(10, 'a')], known);
    expect(things.map(({ pl, en }) => pl || en)).toEqual(['ŁUKI', 'Maty', 'Cones']);
  });

  test.each([
    [3, 20],
    [18, 23],
  ])('an exercise added again for %i minutes moves to the end of a stage of %i', (minutes, length) => {
    // The old entry of `a` goes, leaving 5 minutes of `b`. With 3 more the drills need 8, so the
    // stage keeps its 20; with 18 they need 23, and it grows.
    const stages = [stage(20, 'a', 'b')];
    const [changed] = addExerciseToStages(stages, 0, exercise('a'), minutes, ' w parach ');
    expect(changed).toMatchObject({
      minutes: length,
      exercises: [{ id: 'b' }, { id: 'a', minutes, note: 'w parach' }],
    });
    // The stages passed in must stay as they were, since the change is made on copies.
    expect(stages).toEqual([stage(20, 'a', 'b')]);
  });

  test('a new stage of an untitled exercise is named after its phase', () => {
    expect(addExerciseToStages([], 'new', exercise('a', { title: pair('') }), 7)).toMatchObject([
      { name: 'Gra i zabawa', phase: 'game', minutes: 7, exercises: [{ id: 'a', minutes: 7 }] },
    ]);
  });
});
