import { useLayoutEffect } from 'preact/hooks';
import { useLoad } from '../../../core/hooks';
import type { LearningSession } from '../../../core/records';
import { sessionMemory } from '../../../core/session';
import { loadSessions, type SessionList } from './api';

/** The last answer. It lets the plan stand as it was left when one comes back from the attendance list. */
const last = sessionMemory<{ key?: string; answer?: SessionList }>(() => ({}));

/** How today's classes were led so far. "off": lessons are not led here, or the server does not tell. */
export function useLearningSessions(occurrenceIds: readonly string[], enabled: boolean) {
  const key = enabled ? occurrenceIds.join() : '';
  const { data, error, replace, reload } = useLoad(key ? () => loadSessions(occurrenceIds) : null, { key });
  const known = last();
  const failed = error !== undefined;
  const answer = data ?? (!failed && known.key === key ? known.answer : undefined);
  useLayoutEffect(() => {
    if (key && data) Object.assign(known, { key, answer: data });
  }, [key, data]);

  const items = answer?.items ?? [];
  const state = key && answer ? 'ready' : key && !failed ? 'idle' : 'off';
  return {
    state: state as 'idle' | 'ready' | 'off',
    sessions: new Map(items.map((session) => [session.occurrence_id, session])),
    put: (session: LearningSession) =>
      replace((loaded = answer) => ({
        items: [...(loaded?.items ?? []).filter((one) => one.occurrence_id !== session.occurrence_id), session],
      })),
    /** After a refusal: somebody else may have led or summed up the class meanwhile. */
    refresh: () => reload({ silent: true }),
  };
}
