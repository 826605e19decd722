/*
 * Serves the exercise library over HTTP: searching, reading, starring, writing, copying, archiving
 * and sharing as homework. A handler finds its exercise through named, or through changeable when
 * it wants to alter it, and answers mostly through shown, which adds what depends on the caller.
 * Built-in drills are shared constants, while own exercises, stars and homework live in the state
 * of the caller's world. Changes therefore touch own exercises only; a built-in drill has to be
 * copied first.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { teamRoles } from '../../../src/core/session/roles';
import type { Exercise } from '../../../src/training/exercise';
import type {
  DisciplineList,
  ExerciseBody,
  ExerciseList,
  ExercisePage,
  Share,
  ShareAnswer,
} from '../../../src/training/library/api';
import type { LibraryExercise } from '../../../src/training/library/exercise';
import { allow, body, type Call, change, checkVersion, type Env, notFound, refuse, type Sent } from '../../http';
import { isStaff, members, ownFamily } from '../../people';
import { numberField, once } from '../../records';
import { builtinDrills } from './builtin';
import { contentOf } from './content';
import { sendHomework } from './homework';
import { disciplineSummaries, matches } from './search';
import {
  activeExercises,
  favoritesOf,
  findExercise,
  homeworkOf,
  isOwn,
  type OwnExercise,
  ownExercisesOf,
} from './state';

/**
 * Someone without stars gets a new empty list that is not stored, so a writer has to assign the
 * result back.
 */
const starred = (call: Call) => favoritesOf(call.get('world'))[call.get('user').id] ?? [];

/** The office changes every exercise of the organization, an instructor only the own ones. */
const mayEdit = (call: Call, { author_id }: OwnExercise) => isStaff(call) || author_id === call.get('user').id;

/**
 * Both kinds leave in one form. Stars belong to the caller, so this also works for a parent
 * reading homework.
 */
function shown(call: Call, exercise: Exercise): LibraryExercise {
  const favorite = starred(call).includes(exercise.id);
  if (isOwn(exercise)) {
    return { ...exercise, source: 'custom', favorite, editable: !exercise.archived && mayEdit(call, exercise) };
  }
  // Copies of copies keep the id of the first built-in drill, so they are listed here as well;
  // archived ones are not.
  const forks = activeExercises(call.get('world'))
    .filter(({ builtin_id }) => builtin_id === exercise.id)
    .map(({ id, title }) => ({ id, title }));
  return { ...exercise, source: 'builtin', favorite, editable: false, archived: false, forks };
}

/** The exercise of the address. */
function named(call: Call): Exercise {
  // The role is checked before the search, so an outsider's answer does not depend on whether the
  // id exists.
  allow(call, ...teamRoles);
  return findExercise(call.get('world'), call.req.param('id')) ?? notFound();
}

function refuseArchived(exercise: Exercise): void {
  if (isOwn(exercise) && exercise.archived) refuse(409, 'EXERCISE_ARCHIVED', 'To ćwiczenie jest już w archiwum.');
}

/**
 * The order decides which refusal the caller sees: unknown id, missing right, archived, then
 * outdated version. Built-in drills stop at the right, whoever asks.
 */
function changeable(call: Call, version: unknown): OwnExercise {
  const exercise = named(call);
  if (!isOwn(exercise) || !mayEdit(call, exercise)) refuse(403, 'POLICY_DENIED', 'Nie masz uprawnień do tej operacji.');
  refuseArchived(exercise);
  checkVersion(exercise, version);
  return exercise;
}

function create(call: Call, content: Omit<Exercise, 'id'> & { builtin_id?: string }): LibraryExercise {
  // The content is spread first so that a copy cannot keep the id, version, archive flag or author
  // of its original.
  const exercise = { ...content, id: randomUUID(), version: 1, archived: false, author_id: call.get('user').id };
  // Goes to the front because the list is kept newest first.
  ownExercisesOf(call.get('world')).unshift(exercise);
  return shown(call, exercise);
}

function found(call: Call): Exercise[] {
  const world = call.get('world');
  const query = call.req.query();
  // Asking by ids skips every other filter and keeps the asked order. Unknown ids drop out, while
  // archived exercises are still found.
  if (query.ids) return query.ids.split(',').flatMap((id) => findExercise(world, id) ?? []);
  return [...activeExercises(world), ...builtinDrills].filter(
    (exercise) => (!query.favorites || starred(call).includes(exercise.id)) && matches(exercise, query),
  );
}

export function exercisePaths(api: Hono<Env>) {
  api.get('/exercises/disciplines', (call) => {
    allow(call, ...teamRoles);
    const items = disciplineSummaries(activeExercises(call.get('world')));
    return call.json({ items, total: builtinDrills.length } satisfies DisciplineList);
  });

  api.get('/exercises', (call) => {
    allow(call, ...teamRoles);
    const page = numberField(Number(call.req.query('page') ?? 1), 'page', 1, 1000);
    const size = numberField(Number(call.req.query('per_page') ?? 24), 'per_page', 1, 60);
    const all = found(call);
    // Page 2 of 24 takes places 24 to 47. Only this slice goes through shown, which looks for
    // copies anew for each built-in drill. A page past the end is empty but keeps the full total,
    // and an empty result still counts as one page.
    const items = all.slice((page - 1) * size, page * size).map((exercise) => shown(call, exercise));
    return call.json({
      items,
      total: all.length,
      page,
      pages: Math.ceil(all.length / size) || 1,
    } satisfies ExercisePage);
  });

  api.get('/exercises/shared', (call) => {
    allow(call, 'parent');
    const world = call.get('world');
    const family = ownFamily(call);
    // One item per share, so an exercise given to two groups of the family appears twice.
    // Archiving does not take homework away, because findExercise also returns archived exercises.
    const items = homeworkOf(world).flatMap(({ exercise_id, group_id, ...share }) => {
      const exercise = findExercise(world, exercise_id);
      if (!exercise || !members(world, group_id).some((id) => family.includes(id))) return [];
      const group_name = world.data.groups.find(({ id }) => id === group_id)?.name;
      return { ...shown(call, exercise), shared: { ...share, group_name } };
    });
    return call.json({ items } satisfies ExerciseList);
  });

  // Has to stay below the disciplines and shared routes: Hono tries routes in the order of
  // registration, and ":id" would match those words too.
  api.get('/exercises/:id', (call) => call.json(shown(call, named(call))));

  api.on(['PUT', 'DELETE'], '/exercises/:id/favorite', (call) => {
    const { id } = named(call);
    // Taking the id out first keeps it from being listed twice when PUT is repeated, and makes
    // DELETE harmless for an exercise without a star.
    const others = starred(call).filter((other) => other !== id);
    favoritesOf(call.get('world'))[call.get('user').id] = call.req.method === 'PUT' ? [...others, id] : others;
    return call.json({});
  });

  api.post('/exercises', async (call) => {
    allow(call, ...teamRoles);
    return call.json(create(call, contentOf(await body<Sent<ExerciseBody>>(call))));
  });

  api.patch('/exercises/:id', async (call) => {
    const sent = await body(call);
    // The right and the version are checked before the content is read. Nothing is awaited between
    // that check and the change, so no other request can come in between.
    return call.json(shown(call, change(changeable(call, sent.version), contentOf(sent))));
  });

  api.post('/exercises/:id/fork', (call) => {
    const original = named(call);
    // A copy of a copy points to the built-in drill, not to the copy in the middle. It stays
    // undefined for an exercise written from scratch.
    const builtin_id = isOwn(original) ? original.builtin_id : original.id;
    // The deep clone keeps later edits of the copy from reaching the nested lists of the original.
    return call.json(create(call, { ...structuredClone(original), builtin_id }));
  });

  api.post('/exercises/:id/archive', async (call) => {
    const { version } = await body(call);
    change(changeable(call, version), { archived: true });
    return call.json({});
  });

  api.post('/exercises/:id/share', async (call) => {
    const sent = await body<Sent<Share>>(call);
    const exercise = named(call);
    // Stays true unless once runs the callback. The archive check sits inside it too, so it
    // concerns a new sending and not a repeated key.
    let deduplicated = true;
    const recipient_count = once(call, sent.request_key, () => {
      refuseArchived(exercise);
      deduplicated = false;
      return sendHomework(call, exercise, sent);
    });
    return call.json({ deduplicated, recipient_count } satisfies ShareAnswer);
  });
}
