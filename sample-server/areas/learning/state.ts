import type { LearningSession } from '../../../src/core/records';
import type { LessonPublication } from '../../../src/training/studio/api';
import { organizationState } from '../../world';

export const learningSessionsOf = organizationState<LearningSession[]>(() => []);

/** A plan's family part as it was shared, with the confirmations of that version. */
export interface StoredPublication extends Omit<LessonPublication, 'children'> {
  plan_id: string;
  /** By participant. */
  completions: Record<string, { status: 'done' | 'todo'; version: number }>;
}

/** The newest first. */
export const publicationsOf = organizationState<StoredPublication[]>(() => []);
