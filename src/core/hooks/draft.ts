import { useEffect, useState } from 'preact/hooks';
import { errorCode } from '../api';
import { useOwnChanges } from './own-changes';

interface Versioned {
  version?: number | null;
}

interface Edited<Source, Values> {
  /** The record that the changes were made to. It goes with them to the server, whatever has been loaded since. */
  source: Source;
  values: Values;
}

interface Draft<Source, Values> extends Edited<Source, Values> {
  changed: boolean;
  edit(changes: Partial<Values>): void;
  /** Drops the changes, also once they are saved. */
  undo(): void;
}

/** The edited copy of a loaded record, for a form that stands on a page. Its changes outlast a quiet reload. */
export function useDraft<Source, Values extends object>(
  loaded: Source,
  copyOf: (source: Source) => Values,
): Draft<Source, Values> {
  const [edited, setEdited] = useState<Edited<Source, Values>>();
  const saved = copyOf(loaded);
  const savedText = JSON.stringify(saved);
  const isChange = (one?: Edited<Source, Values>) => !!one && JSON.stringify(one.values) !== savedText;
  const current = (one?: Edited<Source, Values>) => (one && isChange(one) ? one : { source: loaded, values: saved });

  const changed = isChange(edited);
  // Nothing is left to save, so what is loaded next is no change of the person's.
  useEffect(() => {
    if (!changed) setEdited(undefined);
  }, [changed, edited]);
  return {
    ...current(edited),
    changed,
    // A browser that fills the form in changes several fields before anything is drawn.
    edit: (changes) =>
      setEdited((old) => {
        const { source, values } = current(old);
        return { source, values: { ...values, ...changes } };
      }),
    undo: () => setEdited(undefined),
  };
}

/**
 * `useOwnChanges` for an editor that may stay open after a save. `source` is what its draft was made from: each save
 * begins at that version, or at one's own write that has been found since.
 */
export function useDraftChanges(source: Versioned | undefined, load: () => Promise<Versioned | undefined>) {
  const saveChanges = useOwnChanges(undefined, load);
  return async <Changes extends object, Answer>(
    changes: Changes,
    send: (version: number) => Promise<Answer>,
  ): Promise<Answer> => {
    let refusal: unknown;
    const attempt = (found: number) =>
      send(Math.max(found, source?.version ?? 0)).catch((error: unknown) => {
        refusal = error;
        throw error;
      });
    return saveChanges(changes, attempt).catch((error: unknown) => {
      // Other conflicts, such as a name that is taken, are not solved by opening the editor again.
      throw ['', 'VERSION_CONFLICT'].includes(errorCode(refusal)) ? error : refusal;
    });
  };
}
