import { newClientId } from '../../../core/client-id';
import { fillIn } from '../../../core/fill-in';
import type { LessonPlan, LessonStage, LessonStageExercise } from '../../../core/records';
import { canWrite, type SessionUser } from '../../../core/session';
import { pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';
import { addExerciseToStages, type ExerciseMap, type LibraryExercise, sumMinutes } from '../../library';
import type { TrainingDraft } from '../../planner';
import type { LessonDraft } from '../api';

export const limits = { stages: 12, drills: 8, materials: 8, stageName: 150 };

export function newLessonPlanDraft(groupId = ''): LessonDraft {
  return {
    name: '',
    group_id: groupId,
    body: '',
    objective: '',
    minutes: 60,
    stages: [],
    family_summary: '',
    homework: '',
    due: '',
    materials: [],
    request_key: newClientId(),
  };
}

/** A plan that was made elsewhere may lack most fields: they start as in a new one. */
export function draftOf(plan: LessonPlan): LessonDraft {
  const given = Object.entries(plan).filter(([, value]) => value !== null && value !== undefined);
  return { ...newLessonPlanDraft(), ...Object.fromEntries(given) };
}

export function copyOf(plan: LessonPlan): LessonDraft {
  const { id, version, ...draft } = draftOf({ ...plan, publication: null });
  return { ...draft, name: translate('{0} — kopia', plan.name), request_key: newClientId() };
}

/** Null for what the planner cannot have made, and for somebody who could not save it. */
export function draftFromPlanner(handedOver: unknown, user: SessionUser): LessonDraft | null {
  const { name, minutes, stages } = handedOver as TrainingDraft;
  const isPlan =
    typeof name === 'string' &&
    Number.isInteger(minutes) &&
    Array.isArray(stages) &&
    stages.length >= 2 &&
    stages.length <= 4;
  return isPlan && canWrite(user, 'learning') ? { ...newLessonPlanDraft(), name, minutes, stages } : null;
}

export function newStage(): LessonStage {
  return { id: newClientId(), name: '', minutes: 5, instructions: '' };
}

export function moveStage(stages: LessonStage[], place: number, by: -1 | 1): LessonStage[] {
  const [moved, neighbour] = [stages[place], stages[place + by]];
  if (!moved || !neighbour) return stages;
  return stages.map((stage) => (stage === moved ? neighbour : stage === neighbour ? moved : stage));
}

const broughtBy = (drill?: LibraryExercise) => ({
  name: pickLocalized(drill?.title).slice(0, limits.stageName),
  phase: drill?.phase,
});

/** A stage that has no name or phase yet takes the drill's. */
export function addDrill(stage: LessonStage, drill: LibraryExercise): LessonStage {
  const [filled = stage] = addExerciseToStages([stage], 0, drill, drill.minutes?.min || 5);
  return fillIn({ form: { ...filled, name: stage.name.trim() && stage.name }, filled: {} }, broughtBy(drill)).form;
}

/** A stage grows with its drills, and never shrinks with them. */
export function changeDrill(stage: LessonStage, place: number, values: Partial<LessonStageExercise>): LessonStage {
  const exercises = stage.exercises?.map((entry, at) => (at === place ? { ...entry, ...values } : entry));
  return { ...stage, exercises, minutes: Math.max(stage.minutes || 1, sumMinutes(exercises)) };
}

/** What the stage has from a drill goes with it, also what the planner wrote; the next drill's takes its place. */
export function removeDrill(stage: LessonStage, place: number, map: ExerciseMap): LessonStage {
  const exercises = stage.exercises?.filter((_, at) => at !== place);
  const removed = map.get(stage.exercises?.[place]?.id ?? '');
  const { name, phase } = broughtBy(removed);
  // Whoever has named the stage has chosen its kind, too.
  const filled = {
    name,
    phase: stage.name === name ? phase : undefined,
    instructions: pickLocalized(removed?.summary),
  };
  const next = broughtBy(map.get(exercises?.[0]?.id ?? ''));
  return fillIn({ form: { ...stage, exercises }, filled }, { ...next, instructions: '' }).form;
}
