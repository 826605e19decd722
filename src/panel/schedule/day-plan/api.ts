/*
 * Reads, starts and finishes the learning sessions of classes. A session is addressed by the id of
 * its class, not by an id of its own.
 */
import { apiChange, apiPath, apiRequest, withQuery } from '../../../core/api';
import type { LearningSession } from '../../../core/records';

export interface SessionList {
  items?: LearningSession[];
}

interface SessionSummary {
  /** 0 while the server has no session of the class. */
  version: number;
  topic: string;
  notes: string;
  /** Only with version 0. */
  lesson_id?: string | null;
}

/**
 * Takes several classes in one request; finishSession uses it with a single id.
 */
export function loadSessions(occurrenceIds: readonly string[]): Promise<SessionList> {
  return apiRequest(withQuery('/learning/sessions', { occurrence_ids: occurrenceIds }));
}

export function startSession(occurrenceId: string, lessonId: string | null): Promise<LearningSession> {
  return apiRequest(apiPath`/learning/sessions/${occurrenceId}/start`, { lesson_id: lessonId });
}

/**
 * Besides the summary, apiChange gets a way to read this session again and the values that
 * finishing leaves in it. `version` and `lesson_id` are sent but are not among those values.
 */
export function finishSession(occurrenceId: string, summary: SessionSummary): Promise<LearningSession> {
  const { topic, notes } = summary;
  // Undefined when the answer has no items.
  const load = async () => (await loadSessions([occurrenceId])).items?.[0];
  const leaves = { status: 'finished', topic, notes };
  return apiChange(apiPath`/learning/sessions/${occurrenceId}/finish`, summary, load, { leaves });
}
