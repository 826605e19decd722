import type { ServerRecord } from './record';

/** A text in both languages; either side may be empty. */
export interface LocalizedText {
  pl: string;
  en: string;
}

export interface LessonStage {
  id: string;
  name: string;
  minutes: number;
  exercises: { id: string; minutes: number; note?: string }[];
}

export interface LessonPlan extends ServerRecord {
  /** The topic. */
  name: string;
  group_id: string;
  objective?: string;
  body?: string;
  minutes?: number;
  stages?: LessonStage[];
  updated_at: string;
  aliases?: string[];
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

/** A drill of the exercise library, as far as a class shows it. */
export interface Exercise {
  id: string;
  title: LocalizedText;
  equipment?: LocalizedText[];
}
