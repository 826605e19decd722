import { withQuery } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import type { LearningSession } from '../../../core/records';

interface Answer {
  items?: LearningSession[];
}

/** How today's classes were led so far. "off": lessons are not led here, or the server does not tell. */
export function useLearningSessions(occurrenceIds: readonly string[], enabled: boolean) {
  const wanted = enabled && occurrenceIds.length > 0;
  const { data, error, replace, reload } = useLoad<Answer>(
    wanted ? withQuery('/learning/sessions', { occurrence_ids: occurrenceIds }) : null,
  );
  const items = data?.items ?? [];
  const state = wanted && data ? 'ready' : wanted && error === undefined ? 'idle' : 'off';
  return {
    state: state as 'idle' | 'ready' | 'off',
    sessions: new Map(items.map((session) => [session.occurrence_id, session])),
    put: (session: LearningSession) =>
      replace((known) => ({
        items: [...(known?.items ?? []).filter((one) => one.occurrence_id !== session.occurrence_id), session],
      })),
    /** After a refusal: somebody else may have led or summed up the class meanwhile. */
    refresh: () => reload({ silent: true }),
  };
}
