/*
 * Checks the functions that build and edit a lesson plan's draft: a stage gaining, changing and
 * losing drills, stages trading places, and drafts made from a stored plan, a copy or the planner.
 * The small builders below supply the records. Several checks feed one function's result into the
 * next, since what a removal may clear depends on what was filled in before.
 */
import { expect, test } from 'vitest';
import type { LessonPlan, LessonStage } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import type { LibraryExercise } from '../../library';
import { drillMinutes } from '../../library';
import { addDrill, changeDrill, copyOf, draftFromPlanner, draftOf, moveStage, removeDrill } from './draft';

const stage = (values: Partial<LessonStage> = {}): LessonStage => ({ id: 's', name: ' ', minutes: 10, ...values });
const drill = (id: string, min: number) =>
  ({
    id,
    phase: 'game',
    title: { pl: `Gra ${id}`, en: '' },
    summary: { pl: `Opis ${id}` },
    minutes: { min, max: 20 },
  }) as LibraryExercise;
const map = new Map(['a', 'b'].map((id) => [id, drill(id, 8)]));

test('a stage takes what it lacks from its first drill, and grows but never shrinks with its drills', () => {
  const two = addDrill(addDrill(stage(), drill('a', 8)), drill('b', 6));
  expect(two).toMatchObject({ name: 'Gra a', phase: 'game', minutes: 14 });
  // A drill the stage already has moves to the end instead of appearing twice.
  expect(addDrill(two, drill('a', 8)).exercises?.map(({ id }) => id)).toEqual(['b', 'a']);
  expect(removeDrill(two, 1, map)).toMatchObject({ minutes: 14, exercises: [{ id: 'a' }] });
  // The other drill has 6 minutes: 1 + 6 = 7 stays under the stage's 14, while 12 + 6 = 18 raises
  // it.
  expect([1, 12].map((minutes) => changeDrill(two, 0, { minutes }).minutes)).toEqual([14, 18]);

  // A length of NaN must not spread into the result; the drill's 8 minutes take its place.
  const own = stage({ name: 'Start', phase: 'warmup', minutes: Number.NaN });
  expect(addDrill(own, drill('a', 8))).toMatchObject({ name: 'Start', phase: 'warmup', minutes: 8 });
  expect(['0', '500', '', '7'].map(drillMinutes)).toEqual([1, 120, 1, 7]);
});

test('a replaced drill takes with it what it, or the planner, has written of the stage', () => {
  // Name, phase and instructions equal what drill a brings, which is how removeDrill tells
  // filled-in values from typed ones.
  const planned = stage({ name: 'Gra a', phase: 'game', instructions: 'Opis a', exercises: [{ id: 'a', minutes: 8 }] });
  const emptied = removeDrill(planned, 0, map);
  expect(emptied).toMatchObject({ name: '', phase: undefined, instructions: '', exercises: [] });
  expect(addDrill(emptied, drill('b', 6))).toMatchObject({ name: 'Gra b', phase: 'game' });
  // With a gone, b is the first drill, so its title replaces a's; the instructions are only
  // emptied.
  expect(removeDrill(addDrill(planned, drill('b', 6)), 0, map)).toMatchObject({ name: 'Gra b', instructions: '' });

  // The phase still equals the drill's, yet it stays, because the name differs from the drill's
  // title.
  const own = { ...planned, name: 'Start', instructions: 'W parach' };
  expect(removeDrill(own, 0, map)).toMatchObject({ name: 'Start', phase: 'game', instructions: 'W parach' });
});

test('a stage changes places with its neighbour, but not beyond the ends', () => {
  const stages = ['a', 'b', 'c'].map((id) => stage({ id }));
  const moved = (place: number, by: -1 | 1) => moveStage(stages, place, by).map(({ id }) => id);
  expect([moved(0, 1), moved(2, -1), moved(0, -1), moved(2, 1)].map(String)).toEqual([
    'b,a,c',
    'a,c,b',
    'a,b,c',
    'a,b,c',
  ]);
});

test('an edited plan keeps its fields, a copy is a plan of its own', () => {
  const plan = {
    id: 'p',
    version: 3,
    name: 'Obroty',
    homework: null,
    aliases: ['piruety'],
    request_key: 'first',
    publication: { active: true, version: 3 },
  } as unknown as LessonPlan;
  expect(draftOf(plan)).toMatchObject({ id: 'p', version: 3, homework: '', stages: [], aliases: ['piruety'] });
  const copy = copyOf(plan);
  expect(copy.name).toBe('Obroty — kopia');
  expect(copy.request_key).not.toBe('first');
  // draftOf drops the null publication, so even the key is absent.
  for (const field of ['id', 'version', 'publication']) expect(copy).not.toHaveProperty(field);
});

test.each([
  [{}, [], true],
  [{}, ['learning'], false],
  [{ stages: [stage()] }, [], false],
  [{ stages: Array(5).fill(stage()) }, [], false],
  [{ minutes: 44.5 }, [], false],
  [{ name: 7 }, [], false],
])('the planner’s draft with %j, for somebody denied %j, opens: %s', (values, deny_write, opens) => {
  const handedOver = { name: 'Judo', minutes: 45, stages: [stage(), stage()], ...values };
  const draft = draftFromPlanner(handedOver, { access_policy: { deny_write } } as unknown as SessionUser);
  expect(draft).toEqual(opens ? expect.objectContaining({ ...handedOver, group_id: '' }) : null);
});
