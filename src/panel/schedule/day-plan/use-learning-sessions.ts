import { useEffect } from 'preact/hooks';
import { withQuery } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import type { LearningSession } from '../../../core/records';
import { sessionMemory } from '../../../core/session';

interface Answer {
  items?: LearningSession[];
}

/** The last answer. It lets the plan stand as it was left when one comes back from the attendance list. */
const last = sessionMemory<{ path?: string; answer?: Answer }>(() => ({}));

/** How today's classes were led so far. "off": lessons are not led here, or the server does not tell. */
export function useLearningSessions(occurrenceIds: readonly string[], enabled: boolean) {
  const path =
    enabled && occurrenceIds.length > 0 ? withQuery('/learning/sessions', { occurrence_ids: occurrenceIds }) : null;
  const { data, error, replace, reload } = useLoad<Answer>(path);
  const known = last();
  const failed = error !== undefined;
  const answer = data ?? (!failed && known.path === path ? known.answer : undefined);
  useEffect(() => {
    if (path && data) Object.assign(known, { path, answer: data });
  }, [path, data]);

  const items = answer?.items ?? [];
  const state = path && answer ? 'ready' : path && !failed ? 'idle' : 'off';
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
