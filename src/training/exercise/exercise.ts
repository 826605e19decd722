import type { ExerciseDiagram } from './diagram-format';

/** One text in both languages. In people's own exercises either may be empty. */
export interface TextPair {
  pl: string;
  en: string;
}

export interface Range {
  min: number;
  max: number;
}

export type ExercisePhase =
  | 'warmup'
  | 'technique'
  | 'tactics'
  | 'conditioning'
  | 'game'
  | 'cooldown'
  | 'mobility'
  | 'intro'
  | 'practice'
  | 'application'
  | 'reflection';

export type ExerciseLevel = 'beginner' | 'intermediate' | 'advanced';

/** One drill of the library. The server adds fields of its own to the records that it serves. */
export interface Exercise {
  /** Of a built-in drill: discipline, phase and slug, joined by full stops. */
  id: string;
  discipline: string;
  phase: ExercisePhase;
  title: TextPair;
  summary: TextPair;
  setup?: TextPair;
  steps: TextPair[];
  coaching_points: TextPair[];
  variations_easier: TextPair[];
  variations_harder: TextPair[];
  common_mistakes: TextPair[];
  safety: TextPair[];
  equipment: TextPair[];
  /** Whole years; a `max` of 99 means no upper limit. */
  age: Range;
  minutes: Range;
  players: Range;
  levels: ExerciseLevel[];
  /** From 1 (calm) to 5 (very intense). */
  intensity: number;
  tags: string[];
  /** May be done at home with a parent, and so be sent to families as homework. */
  family_safe: boolean;
  diagram: ExerciseDiagram | null;
}
