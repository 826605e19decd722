import type { LessonStage } from '../../../src/core/records';
import type { TextPair } from '../../../src/training/exercise';
import type { Named, StarterPreviews } from '../../../src/training/starter/api';

export type Locale = keyof TextPair;

interface Level extends Named {
  summary: string;
  skills: Named[];
}

/** The previews with nothing left out, and with what only an import reads. */
type Previews = {
  program: StarterPreviews['program'] & { description: string; age_min: number; age_max: number; categories: string[] };
  skill_map: { description: string; levels: Level[] };
  lesson_template: { objective: string; stages: LessonStage[]; materials: string[]; safety: string[] };
  document: { placeholders: string[]; body: string };
  message_template: { subject: string; variables: string[]; body: string; category: string };
  checklist: { description: string; items: string[] };
};

/** An item in one language. */
export type Content = {
  [Kind in keyof Previews]: { kind: Kind; title: string; summary: string; preview: Previews[Kind] };
}[keyof Previews];

export interface Item {
  id: string;
  pl: Content;
  en?: Content;
}

export interface Pack {
  id: string;
  group: 'discipline' | 'organization';
  icon: string;
  title: TextPair;
  discipline: TextPair;
  description: TextPair;
  /** Further words that find it; of a discipline, the categories that it serves. */
  roots: string[];
  items: Item[];
}

export const contentOf = (item: Item, locale: Locale): Content => item[locale] ?? item.pl;
