/*
 * Keeps lesson plans and the publications made from them. A plan is edited in place, while
 * publishing copies its family fields into a separate entry that also collects the homework marks.
 * The plan's own publication field only says whether something is shared and which version, so it
 * and the entry's active flag must change together.
 */
import { randomUUID } from 'node:crypto';
import type { LessonExercisePlan, LessonPlan } from '../../../src/core/records';
import type { HomeworkCompletion } from '../../../src/training/studio/api';
import { iso } from '../../clock';
import { byName, sumOf } from '../../lists';
import { members } from '../../people';
import type { World } from '../../world';
import { findExercise } from '../exercises/state';
import { publicationsOf, type StoredPublication } from './state';

export function addLessonPlan(
  world: World,
  values: Partial<LessonPlan> & Pick<LessonPlan, 'name' | 'group_id'>,
): LessonPlan {
  // The given values come last and override the defaults, which lets the seed set its own id,
  // length and date.
  const plan = { id: randomUUID(), version: 1, minutes: 60, stages: [], updated_at: iso(Date.now()), ...values };
  world.data.lesson_plans.push(plan);
  return plan;
}

/** A plan as the staff gets it: with its drills summed up as the library has them now. */
export function withExercisePlan(world: World, plan: LessonPlan): LessonPlan {
  const entries = plan.stages?.flatMap(({ exercises = [] }) => exercises) ?? [];
  // Without drills the stored plan itself is returned, not a copy.
  if (entries.length === 0) return plan;
  const things = entries.flatMap(({ id }) => findExercise(world, id)?.equipment ?? []);
  // Equipment is compared in lower case and the first spelling stays: for "Mata" and "mata" both
  // lookups give place 0, so only the first passes.
  const names = things.map(({ pl }) => pl.toLocaleLowerCase('pl'));
  const exercise_plan: LessonExercisePlan = {
    exercise_count: entries.length,
    exercise_minutes: sumOf(entries, ({ minutes }) => minutes),
    equipment: things.filter((_, place) => names.indexOf(names[place]!) === place),
    missing: entries.filter(({ id }) => !findExercise(world, id)).map(({ id }) => id),
  };
  return { ...plan, exercise_plan };
}

export const historyOf = (world: World, plan: LessonPlan) =>
  publicationsOf(world).filter(({ plan_id }) => plan_id === plan.id);

/** What families see now. */
export function currentPublication(world: World, plan: LessonPlan): StoredPublication | undefined {
  // The history is newest first and plan versions only rise, so the first entry is the shared one.
  return plan.publication?.active ? historyOf(world, plan)[0] : undefined;
}

/** A version that was shared before keeps its confirmations. */
export function publishPlan(world: World, plan: LessonPlan, at: number): StoredPublication {
  const { id, version, name, family_summary, homework, due, materials } = plan;
  let publication = historyOf(world, plan).find((earlier) => earlier.version === version);
  // Republishing a withdrawn version finds its old entry and keeps date and marks. A new entry
  // goes to the front to hold the order.
  if (!publication) {
    const content = { name, family_summary, homework, due, materials };
    publication = { plan_id: id, version, published_at: iso(at), active: true, ...content, completions: {} };
    publicationsOf(world).unshift(publication);
  }
  publication.active = true;
  plan.publication = { active: true, version };
  return publication;
}

export function withdrawPlan(plan: LessonPlan, publication: StoredPublication): void {
  publication.active = false;
  plan.publication = { active: false, version: publication.version };
}

/** Where each member of the plan's group stands with a publication's task. */
export function completionsOf(
  world: World,
  plan: LessonPlan,
  { completions }: StoredPublication,
): Required<HomeworkCompletion>[] {
  const ids = new Set(members(world, plan.group_id));
  return world.data.participants
    .filter(({ id }) => ids.has(id))
    .map(({ id, name }) => ({ participant_id: id, name, status: 'todo', version: 0, ...completions[id] }))
    .sort(byName);
}
