import { useEffect, useState } from 'preact/hooks';
import { useLeaveGuard } from './leave-guard';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

interface Edited<Source, Values> {
  /** The record that the changes were made to. It goes with them to the server, whatever has been loaded since. */
  source: Source;
  values: Values;
  /** What was sent with the last save. The server may have stored it in other words, such as without blanks at its ends. */
  sent?: Values;
}

interface Draft<Source, Values> extends Omit<Edited<Source, Values>, 'sent'> {
  changed: boolean;
  edit(changes: Partial<Values>): void;
  /** After a save of `sent`: what has been typed meanwhile goes on from the saved record. */
  follow(saved: Partial<Source>, sent: Values): void;
  /** Drops the changes, also once they are saved. */
  undo(): void;
}

/**
 * The edited copy of a loaded record, for a form that stands on a page. Its changes outlast a quiet reload; whoever leaves
 * the page is asked about them, unless it is a single switch.
 */
export function useDraft<Source, Values extends object>(
  loaded: Source,
  copyOf: (source: Source) => Values,
): Draft<Source, Values> {
  const [edited, setEdited] = useState<Edited<Source, Values>>();
  const saved = copyOf(loaded);
  const savedText = JSON.stringify(saved);
  const isChange = (one?: Edited<Source, Values>) => !!one && JSON.stringify(one.values) !== savedText;
  const current = (one?: Edited<Source, Values>): Edited<Source, Values> =>
    one && isChange(one) ? one : { source: loaded, values: saved };

  const changed = isChange(edited);
  const { values, sent } = current(edited);
  const changes = Object.entries(values).filter(
    ([name, value]) => ![saved, sent].some((safe) => isSame(value, safe?.[name as keyof Values])),
  );
  useLeaveGuard(changes.length > 1 || changes.some(([, value]) => typeof value === 'string'));
  // Nothing is left to save, so what is loaded next is no change of the person's. More may have been typed by now.
  useEffect(() => {
    if (!changed) setEdited((now) => (now === edited ? undefined : now));
  }, [changed, edited]);
  return {
    ...current(edited),
    changed,
    // A browser that fills the form in changes several fields before anything is drawn.
    edit: (changes) =>
      setEdited((old) => {
        const now = current(old);
        return { ...now, values: { ...now.values, ...changes } };
      }),
    follow: (saved, sent) => setEdited((old) => old && { ...old, source: { ...old.source, ...saved }, sent }),
    undo: () => setEdited(undefined),
  };
}
