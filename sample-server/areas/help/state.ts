import { organizationState } from '../../world';
import { type Question, readyQuestions } from './ready-questions';

/** A question as an organization has it. The id of a ready-made one stays the same in its copy. */
export interface StoredQuestion extends Question {
  version: number;
  source: 'builtin' | 'copy' | 'custom';
  enabled: boolean;
  publish_on_site: boolean;
  /** The ready-made text has changed since this copy was made. */
  update_available: boolean;
  archived: boolean;
}

export function storedQuestion(question: Question, source: StoredQuestion['source']): StoredQuestion {
  const flags = { enabled: false, publish_on_site: false, update_available: false, archived: false };
  return { ...question, ...flags, source, version: 1 };
}

export const questionsOf = organizationState(() => readyQuestions.map((ready) => storedQuestion(ready, 'builtin')));

/** By the article's slug, then by the voter's id. */
export const votesOf = organizationState<Record<string, Record<string, boolean>>>(() => ({}));
