import { useRef } from 'preact/hooks';
import { text } from '../../ui/translation';
import { ApiError, isAnswerLost, isConflict } from '../api';

interface Versioned {
  version?: number | null;
}

/**
 * Saves an editor's changes over the version at which it was opened. When an earlier try got no answer but was carried
 * out, the next one goes on from there; without this it would be refused for as long as the editor is open. A conflict
 * with somebody else's change is thrown with the way out. `load` gives the record as the server has it now.
 */
export function useOwnChanges(opened: Versioned | undefined, load: () => Promise<Versioned | undefined>) {
  const version = useRef(opened?.version);
  const unanswered = useRef<object[]>([]);

  return async <Changes extends object, Answer>(
    changes: Changes,
    send: (version: number) => Promise<Answer>,
  ): Promise<Answer> => {
    const attempt = async () => {
      try {
        return await send(version.current ?? 0);
      } catch (error) {
        if (isAnswerLost(error)) unanswered.current.push(changes);
        throw error;
      }
    };
    return attempt().catch(async (error: unknown) => {
      if (!isConflict(error)) throw error;
      const current = unanswered.current.length > 0 ? await load() : undefined;
      if (!current || !unanswered.current.some((sent) => isHeld(sent, current))) throw withWayOut(error);
      version.current = current.version;
      unanswered.current = [];
      return attempt();
    });
  };
}

function withWayOut(error: unknown): unknown {
  const advice = text(
    'Aby zapisać zmiany, otwórz edycję ponownie: pokaże aktualną wersję. To, co wpisano, najpierw skopiuj.',
  );
  return error instanceof ApiError ? error.withAdvice(advice) : error;
}

/** Whether what was sent stands in what the server holds. It may have trimmed texts and written an empty value as null. */
export function isHeld(sent: unknown, stored: unknown): boolean {
  if (Array.isArray(sent) && sent.length !== (stored as unknown[] | undefined)?.length) return false;
  if (sent && typeof sent === 'object') {
    return Object.entries(sent).every(([key, value]) => isHeld(value, (stored as Record<string, unknown>)?.[key]));
  }
  return String(sent ?? '').trim() === String(stored ?? '').trim();
}
