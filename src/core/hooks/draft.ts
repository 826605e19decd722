import { useEffect, useState } from 'preact/hooks';
import { useLeaveGuard } from '../unsaved/leaving';

interface Edited<Source, Values> {
  /** The record that the changes were made to. It goes with them to the server, whatever has been loaded since. */
  source: Source;
  values: Values;
}

/**
 * The edited copy of a loaded record, for a form that stands on a page. Its changes outlast a quiet reload; whoever leaves
 * the page is asked about them.
 */
export function useDraft<Source, Values extends object>(loaded: Source, copyOf: (source: Source) => Values) {
  const [edited, setEdited] = useState<Edited<Source, Values>>();
  const saved = copyOf(loaded);
  const savedText = JSON.stringify(saved);
  const isChange = (one?: Edited<Source, Values>) => !!one && JSON.stringify(one.values) !== savedText;
  const current = (one?: Edited<Source, Values>): Edited<Source, Values> =>
    one && isChange(one) ? one : { source: loaded, values: saved };

  const changed = isChange(edited);
  useLeaveGuard(changed);
  // What is saved is forgotten: beside a colleague's later change it would look unsaved. More may have been typed by now.
  useEffect(() => {
    if (!changed) setEdited((now) => (now === edited ? undefined : now));
  }, [changed, edited]);
  return {
    ...current(edited),
    changed,
    // A browser that fills the form in changes several fields before anything is drawn.
    edit: (changes: Partial<Values>) =>
      setEdited((old) => {
        const now = current(old);
        return { ...now, values: { ...now.values, ...changes } };
      }),
    /** Drops the changes, also once they are saved. */
    undo: () => setEdited(undefined),
  };
}
