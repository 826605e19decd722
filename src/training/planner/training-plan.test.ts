/*
 * Checks the plan builder in two ways: with small made-up drills, where each rule can be worked
 * out by hand, and with the built-in drills, where the exact choice is pinned. Most cases start
 * from one shared request and change only what the rule in question needs.
 */
import { expect, test } from 'vitest';
import { loadDiscipline } from '../../exercise-library/loaders';
import type { Exercise, ExerciseLevel, ExercisePhase } from '../exercise';
import { buildTrainingPlan, type PlanRequest } from './training-plan';

/**
 * The id is the phase, so expected plans read as lists of phases. The defaults suit the shared
 * request, and intensity 4 is the highest still accepted, so one override is enough to rule a
 * drill out.
 */
const drill = (phase: ExercisePhase, min: number, max: number, values: Partial<Exercise> = {}) =>
  ({
    id: phase,
    phase,
    minutes: { min, max },
    age: { min: 1, max: 120 },
    players: { min: 0, max: 99 },
    levels: ['beginner'],
    intensity: 4,
    equipment: [],
    ...values,
  }) as Exercise;

const request: PlanRequest = { age: 10, people: 12, minutes: 45, level: 'beginner' };
const [warmup, technique, game, cooldown] = [
  drill('warmup', 8, 12),
  drill('technique', 10, 15),
  drill('game', 10, 20),
  drill('cooldown', 5, 8),
] as const;
const four = [warmup, technique, game, cooldown];
const endings = [drill('conditioning', 5, 5), drill('cooldown', 5, 5), drill('reflection', 5, 5)];
const ball = { pl: 'piłka', en: 'ball' };

// In the first case the shortest times add up to 33, which leaves 12 minutes. The technique takes
// 5, the warm-up 4 and the game the last 3, so the cool-down stays at 5. In 30 minutes all four no
// longer fit, and the ending with its 18 points beats the game with 12.
test.each<[string, Exercise[], Partial<PlanRequest>, string, number]>([
  ['the preferred phase', [drill('intro', 5, 10), ...four], {}, 'warmup 12, technique 15, game 13, cooldown 5', 0],
  ['an ending before a game', four, { minutes: 30 }, 'warmup 10, technique 15, cooldown 5', 0],
  ['a reserve', four, { minutes: 120 }, 'warmup 12, technique 15, game 20, cooldown 8', 65],
  ['a sport', [warmup, technique, ...endings], {}, 'warmup 12, technique 15, conditioning 5, cooldown 5', 8],
  ['a classroom', [warmup, technique, ...endings], { classroom: true }, 'warmup 12, technique 15, reflection 5', 13],
  ['the first of equals', [warmup, { ...warmup, id: 'later' }, technique], {}, 'warmup 12, technique 15', 18],
  ['the fuller lesson', [warmup, drill('warmup', 9, 20, { id: 'long' }), technique], {}, 'long 20, technique 15', 10],
])('a plan with %s', (_, drills, values, stages, spareMinutes) => {
  const plan = buildTrainingPlan(drills, { ...request, ...values });
  expect(plan?.stages.map(({ drill, minutes }) => `${drill.id} ${minutes}`).join(', ')).toBe(stages);
  expect(plan).toMatchObject({ spareMinutes, minutes: (values.minutes ?? 45) - spareMinutes });
});

// The shared drills allow ages up to 120 and groups from 0, so an age of 100 and a group of nobody
// are refused by the request's own bounds and not by a drill. In the first case the drills reach
// 12 minutes at most, below the 15 required.
test.each<[string, Exercise[], Partial<PlanRequest>]>([
  ['less than a quarter of an hour', [drill('warmup', 5, 6), drill('technique', 5, 6)], {}],
  ['no main part', [warmup, game, cooldown], {}],
  ['the highest intensity', [{ ...warmup, intensity: 5 }, technique], {}],
  ['another age', [{ ...warmup, age: { min: 11, max: 99 } }, technique], {}],
  ['a smaller group', [{ ...warmup, players: { min: 2, max: 11 } }, technique], {}],
  ['equipment that is not there', [{ ...warmup, equipment: [ball] }, technique], { noEquipment: true }],
  ['an age of 100', four, { age: 100 }],
  ['nobody', four, { people: 0 }],
  ['121 minutes', four, { minutes: 121 }],
  ['a fraction', four, { age: 9.5 }],
  ['an unknown level', four, { level: 'master' as ExerciseLevel }],
])('no plan with %s', (_, drills, values) => {
  expect(buildTrainingPlan(drills, { ...request, ...values })).toBeNull();
});

test('equipment is listed once, as the last drill spells it', () => {
  const [cones, capital] = [
    { pl: 'pachołki', en: 'cones' },
    { pl: 'Piłka', en: 'Ball' },
  ];
  const drills = [
    { ...warmup, equipment: [ball, cones] },
    { ...technique, equipment: [capital] },
  ];
  // The ball keeps the first place, where the warm-up named it, but takes the capital letter of
  // the later drill, because both spellings share one lower-case key.
  expect(buildTrainingPlan(drills, request)?.equipment).toEqual([capital, cones]);
});

// The numbers are places in the built-in list, counted from 1, so reordering or editing those
// drills can change them. The minutes of each plan here add up to 45. Two empty lists stand for no
// plan at all.
test.each([
  ['koszykowka', false, [25, 27, 17, 21], [9, 9, 23, 4]],
  ['plywanie', false, [2, 5, 18, 21], [10, 15, 12, 8]],
  ['szachy', true, [3, 9, 24], [15, 20, 10]],
  ['maluchy', true, [], []],
])('the built-in drills of %s for twelve ten-year-olds', async (key, classroom, numbers, minutes) => {
  const drills = await loadDiscipline(key);
  const stages = buildTrainingPlan(drills, { ...request, classroom })?.stages ?? [];
  // The lookup is by identity: it works because the plan holds the very drill objects it was
  // given, and a copy would come out as 0.
  expect(stages.map(({ drill }) => drills.indexOf(drill) + 1)).toEqual(numbers);
  expect(stages.map((stage) => stage.minutes)).toEqual(minutes);
});
