import { useRef } from 'preact/hooks';
import { text } from '../../ui/translation';
import { ApiError, isAnswerLost, isConflict } from '../api';

interface Versioned {
  version?: number | null;
}

/**
 * Saves what was changed in `opened`, the record that a dialog or a page's form was filled from, over that version. When
 * an earlier try got no answer but was carried out, the next one goes on from there; without this it would be refused
 * for as long as the editor is open. A conflict with somebody else's change is thrown with the way out. `load` gives the
 * record as the server has it now.
 */
export function useOwnChanges(opened: Versioned | undefined, load: () => Promise<Versioned | undefined>) {
  /** The version that one's own last write has made, and the tries that have had no answer since then. */
  const own = useRef({ version: 0, unanswered: [] as object[] }).current;

  return async <Changes extends object, Answer>(
    changes: Changes,
    send: (version: number) => Promise<Answer>,
  ): Promise<Answer> => {
    const version = () => Math.max(own.version, opened?.version ?? 0);
    const attempt = async () => {
      try {
        const answer = await send(version());
        own.unanswered = [];
        // The editor may stay open, with what was typed meanwhile.
        own.version = Math.max(version(), (answer as Versioned | undefined)?.version ?? 0);
        return answer;
      } catch (error) {
        if (isAnswerLost(error)) own.unanswered.push(changes);
        throw isVersionConflict(error) ? error.withAdvice(wayOut) : error;
      }
    };
    const hasFoundOwn = async () => {
      const current = own.unanswered.length ? await load() : undefined;
      if (!current || !own.unanswered.some((sent) => isHeld(sent, current))) return false;
      const known = version();
      own.version = current.version ?? 0;
      return own.version > known;
    };
    return attempt().catch(async (error: unknown) => {
      if (!isConflict(error) || !(await hasFoundOwn())) throw error;
      return attempt();
    });
  };
}

const wayOut = text(
  'Aby zapisać zmiany, otwórz edycję ponownie: pokaże aktualną wersję. To, co wpisano, najpierw skopiuj.',
);

/** Other conflicts, such as a name that is taken, are not solved by opening the editor again. */
function isVersionConflict(error: unknown): error is ApiError {
  return error instanceof ApiError && isConflict(error) && (!error.code || error.code === 'VERSION_CONFLICT');
}

/** Whether what was sent stands in what the server holds. It may have trimmed texts, and left out what is empty. */
export function isHeld(sent: unknown, stored: unknown): boolean {
  if (Array.isArray(sent) && sent.length !== ((stored ?? []) as unknown[]).length) return false;
  if (sent && typeof sent === 'object') {
    return Object.entries(sent).every(([key, value]) => isHeld(value, (stored as Record<string, unknown>)?.[key]));
  }
  return plain(sent) === plain(stored);
}

function plain(value: unknown): string {
  const words = String(value ?? '').trim();
  return ['0', 'false'].includes(words) ? '' : words;
}
