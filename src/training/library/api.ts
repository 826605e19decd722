import { apiChange, apiPath, apiRequest, withQuery } from '../../core/api';
import type { LessonPlan, LessonStage } from '../../core/records';
import type { Language } from '../../ui/translation';
import type { Exercise } from '../exercise';
import { loadLessonPlan } from '../studio/api';
import type { ExerciseDiscipline } from './disciplines';
import type { LibraryExercise } from './exercise';

export interface DisciplineList {
  items?: ExerciseDiscipline[] | null;
  /** Of ready-made exercises. */
  total?: number | null;
}

export interface ExerciseList {
  items?: LibraryExercise[] | null;
}

export interface ExercisePage extends ExerciseList {
  total: number;
  page: number;
  pages: number;
}

export type ExerciseBody = Required<Omit<Exercise, 'id'>>;

export interface Share {
  group_id: string;
  note: string;
  lang: Language;
  request_key: string;
}

export interface ShareAnswer {
  deduplicated?: boolean | null;
  recipient_count?: number | null;
}

/** The most that one call of `loadExercises` gives. */
export const idsAtOnce = 60;

export function loadDisciplines(): Promise<DisciplineList> {
  return apiRequest('/exercises/disciplines');
}

/** `query` is already encoded. */
export function searchExercises(query: string, page: number): Promise<ExercisePage> {
  return apiRequest(`/exercises?${query && `${query}&`}page=${page}&per_page=24`);
}

export function loadExercises(ids: string[]): Promise<ExerciseList> {
  return apiRequest(withQuery('/exercises', { per_page: idsAtOnce, ids }));
}

export function loadExercise(id: string): Promise<LibraryExercise> {
  return apiRequest(apiPath`/exercises/${id}`);
}

export function loadHomework(): Promise<ExerciseList> {
  return apiRequest('/exercises/shared');
}

export function setFavorite(id: string, favorite: boolean): Promise<unknown> {
  return apiRequest(apiPath`/exercises/${id}/favorite`, undefined, favorite ? 'PUT' : 'DELETE');
}

export function forkExercise(id: string): Promise<LibraryExercise> {
  return apiRequest(apiPath`/exercises/${id}/fork`, {});
}

export function archiveExercise({ id, version }: LibraryExercise): Promise<unknown> {
  const leaves = { archived: true };
  return apiChange(apiPath`/exercises/${id}/archive`, { version }, () => loadExercise(id), { leaves });
}

/** A new exercise, unless it has an `id`. */
export function saveExercise({ id, version }: Partial<LibraryExercise>, body: ExerciseBody): Promise<LibraryExercise> {
  if (!id) return apiRequest('/exercises', body);
  return apiChange(apiPath`/exercises/${id}`, { ...body, version }, () => loadExercise(id), { method: 'PATCH' });
}

export function shareExercise(id: string, share: Share): Promise<ShareAnswer> {
  return apiRequest(apiPath`/exercises/${id}/share`, share);
}

export function saveStages({ id, version }: LessonPlan, stages: LessonStage[]): Promise<Partial<LessonPlan>> {
  return apiChange(apiPath`/learning/${id}`, { version, stages }, () => loadLessonPlan(id), { method: 'PATCH' });
}
