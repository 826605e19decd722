import { newClientId } from '../../../core/hooks';
import type { LessonPlan, LessonStage, LessonStageExercise } from '../../../core/records';
import { canWrite, type SessionUser } from '../../../core/session';
import { pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { LibraryExercise } from '../../library';
import { sumMinutes } from '../../library';
import type { TrainingDraft } from '../../planner';
import type { LessonDraft } from '../api';

export const limits = { stages: 12, drills: 8, materials: 8, stageName: 150, drillMinutes: 120 };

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

/** A stage that has no name or phase yet takes the drill's. */
export function addDrill(stage: LessonStage, drill: LibraryExercise): LessonStage {
  const others = stage.exercises?.filter(({ id }) => id !== drill.id) ?? [];
  return {
    ...holding(stage, [...others, { id: drill.id, minutes: drill.minutes?.min || 5, note: '' }]),
    name: stage.name.trim() ? stage.name : pickLocalized(drill.title).slice(0, limits.stageName),
    phase: stage.phase || drill.phase,
  };
}

export function changeDrill(stage: LessonStage, place: number, values: Partial<LessonStageExercise>): LessonStage {
  return holding(stage, stage.exercises?.map((entry, at) => (at === place ? { ...entry, ...values } : entry)) ?? []);
}

export function removeDrill(stage: LessonStage, place: number): LessonStage {
  return { ...stage, exercises: stage.exercises?.filter((_, at) => at !== place) };
}

/** A stage grows with its drills, and never shrinks with them. */
function holding(stage: LessonStage, exercises: LessonStageExercise[]): LessonStage {
  return { ...stage, exercises, minutes: Math.max(stage.minutes || 1, sumMinutes(exercises)) };
}

export function drillMinutes(typed: string): number {
  return Math.min(limits.drillMinutes, Math.max(1, Number(typed) || 1));
}
