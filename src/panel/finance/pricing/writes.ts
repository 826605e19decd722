import { useState } from 'preact/hooks';
import { useAction } from '../../../core/hooks';
import { pricingErrorText } from './wording';

/** How a dialog reports to its tab. It may have been closed by the time that its save ends. */
export interface DialogOutlets {
  onClose(): void;
  onSaved(notice: string): void;
  /** The save failed when its dialog was no longer there to say so. */
  onLateFailure(error: string): void;
}

interface TabWrites<Subject> {
  notice: string;
  error: string;
  /** The id of the record that `change` is at work on, or "". */
  busy: string;
  /** A write from a button of the list. One at a time, until the list shows the new versions. */
  change(id: string, send: () => Promise<unknown>, texts: { notice: string; fallback: string }): void;
  open(subject: Subject): void;
  dialog: { subject: Subject; outlets: DialogOutlets } | undefined;
  clear(): void;
}

const silence = { notice: '', error: '' };

/** The writes of one tab, from its list and from its one open dialog, and what is said of them. */
export function useTabWrites<Subject>(afterWrite: () => Promise<unknown>): TabWrites<Subject> {
  const action = useAction();
  const [outcome, setOutcome] = useState(silence);
  const [opened, setOpened] = useState<{ subject: Subject; seenError: string }>();
  const fail = (error: string) => setOutcome({ notice: '', error });

  const change: TabWrites<Subject>['change'] = (id, send, { notice, fallback }) => {
    const write = async () => {
      setOutcome(silence);
      try {
        await send();
      } catch (failure) {
        return fail(pricingErrorText(failure, fallback));
      }
      setOutcome((old) => ({ ...old, notice }));
      await afterWrite();
    };
    void action.run(write, { name: id });
  };

  const onClose = () => setOpened((now) => (now === opened ? undefined : now));
  const onSaved = (notice: string) => {
    onClose();
    // An error that appeared behind this dialog has not been read yet.
    setOutcome(({ error }) => ({ notice, error: error === opened?.seenError ? '' : error }));
    void afterWrite();
  };

  return {
    ...outcome,
    busy: action.busy,
    change,
    open: (subject) => setOpened({ subject, seenError: outcome.error }),
    dialog: opened && { subject: opened.subject, outlets: { onClose, onSaved, onLateFailure: fail } },
    clear: () => setOutcome(silence),
  };
}
