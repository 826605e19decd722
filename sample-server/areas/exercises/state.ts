import type { Exercise } from '../../../src/training/exercise';
import { organizationState, type World } from '../../world';
import { builtinById } from './builtin';

export interface OwnExercise extends Exercise {
  version: number;
  archived: boolean;
  author_id: string;
  builtin_id?: string;
}

interface Homework {
  exercise_id: string;
  group_id: string;
  note: string;
  shared_by_name: string;
  shared_at: string;
}

/** The newest first, in both lists. */
export const ownExercisesOf = organizationState<OwnExercise[]>(() => []);
export const homeworkOf = organizationState<Homework[]>(() => []);

/** The ids of each person's starred exercises. */
export const favoritesOf = organizationState<Record<string, string[]>>(() => ({}));

export const isOwn = (exercise: Exercise): exercise is OwnExercise => 'author_id' in exercise;

/** A built-in one or the organization's own, also when it is archived. */
export function findExercise(world: World, id: unknown): Exercise | undefined {
  return builtinById.get(String(id)) ?? ownExercisesOf(world).find((exercise) => exercise.id === id);
}

export const activeExercises = (world: World) => ownExercisesOf(world).filter(({ archived }) => !archived);
