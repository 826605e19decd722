import { newClientId } from '../../core/client-id';
import type { LessonStage } from '../../core/records';
import { pickLocalized } from '../../ui';
import type { TextPair } from '../exercise';
import type { ExerciseMap, LibraryExercise } from './exercise';
import { phaseLabel } from './labels';

type Stages = readonly Pick<LessonStage, 'exercises'>[] | null | undefined;

/** What is no number counts nothing. */
export function sumMinutes(parts: readonly { minutes?: unknown }[] | null | undefined): number {
  return (parts ?? []).reduce((sum, { minutes }) => sum + (Number(minutes) || 0), 0);
}

export const longestDrill = 120;

/** The minutes that a drill may take in a stage, from whatever was typed. */
export function drillMinutes(typed: string): number {
  return Math.min(longestDrill, Math.max(1, Number(typed) || 1));
}

/** In running order. */
export function stageExerciseIds(stages: Stages): string[] {
  return (stages ?? []).flatMap(({ exercises }) => exercises ?? []).map(({ id }) => id);
}

/** What to prepare for the stages: each thing once, as it was first written. */
export function aggregateEquipment(stages: Stages, exercises: ExerciseMap): TextPair[] {
  const things = new Map<string, TextPair>();
  for (const thing of stageExerciseIds(stages).flatMap((id) => exercises.get(id)?.equipment ?? [])) {
    const key = (thing.pl || thing.en || '').toLocaleLowerCase('pl');
    if (key && !things.has(key)) things.set(key, thing);
  }
  return [...things.values()];
}

/** The exercise goes last into a stage, which grows to hold it, or into a new stage of its own. */
export function addExerciseToStages(
  stages: readonly LessonStage[],
  target: 'new' | number,
  { id, title, phase }: LibraryExercise,
  minutes: number,
  note = '',
): LessonStage[] {
  const entry = { id, minutes, note: note.trim() };
  if (target === 'new') {
    const name = pickLocalized(title).slice(0, 150) || phaseLabel(phase);
    return [...stages, { id: newClientId(), name, minutes, instructions: '', phase, exercises: [entry] }];
  }
  return stages.map((stage, index) => {
    if (index !== target) return stage;
    const exercises = [...(stage.exercises ?? []).filter((other) => other.id !== id), entry];
    return { ...stage, exercises, minutes: Math.max(sumMinutes([stage]), sumMinutes(exercises)) };
  });
}
