import type { ServerRecord } from './record';

/** A text in both languages; either side may be empty. */
interface LocalizedText {
  pl: string;
  en: string;
}

export interface LessonStageExercise {
  /** Of a drill in the exercise library, which may have gone since. */
  id: string;
  minutes: number;
  note?: string;
}

export interface LessonStage {
  id: string;
  name: string;
  minutes: number;
  instructions?: string;
  /** One of the drills' phases. */
  phase?: string;
  exercises?: LessonStageExercise[];
}

export interface LessonMaterial {
  name: string;
  url: string;
  rights: 'own' | 'licensed' | 'reference';
}

/** What families may get to see of a plan. */
export interface FamilyPart {
  family_summary?: string | null;
  homework?: string | null;
  /** A day, or empty. */
  due?: string | null;
  materials?: LessonMaterial[] | null;
}

/** The server's summary of the drills in a plan's stages. */
export interface LessonExercisePlan {
  exercise_count: number;
  exercise_minutes: number;
  equipment?: LocalizedText[] | null;
  /** The drills that the library no longer has. */
  missing?: unknown[] | null;
  library_loading?: boolean;
}

export interface LessonPlan extends ServerRecord, FamilyPart {
  /** The topic. */
  name: string;
  group_id: string;
  objective?: string;
  body?: string;
  minutes?: number;
  stages?: LessonStage[];
  /** `version` is that of the plan when it was shared; families see it while it is `active`. */
  publication?: { active: boolean; version?: number | null } | null;
  exercise_plan?: LessonExercisePlan | null;
  updated_at: string;
}

/** How one class was led: at most one for each class. */
export interface LearningSession {
  occurrence_id: string;
  status: 'running' | 'finished';
  lesson_id: string | null;
  started_at: string;
  ended_at?: string | null;
  topic: string;
  notes: string;
  version: number;
}
