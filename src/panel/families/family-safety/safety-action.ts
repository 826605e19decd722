import { useEffect, useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction, useOpened } from '../../../core/hooks';
import { translate, translateServerMessage } from '../../../ui/translation';

/** Loads the page's overview and the panel's data again, and never fails. A notice stands above the whole page. */
export type Refresh = (notice?: string) => Promise<void>;

export interface SafetyAction {
  busy: boolean;
  error: string;
  status: string;
  /** Runs one task at a time. The Polish text that the task gives becomes the status. */
  run(task: () => Promise<string | null | undefined>): Promise<boolean>;
  clear(): void;
}

/** The writes of one child's tab or of one dialog, with their outcome in words. */
export function useSafetyAction(): SafetyAction {
  const { run, busy, error, notice, clear } = useAction();
  return {
    busy: !!busy,
    error: failureText(error, translate('Nie udało się wykonać operacji. Spróbuj ponownie.')),
    status: translateServerMessage(notice),
    run: (task) => run(task, { notice: (status) => status ?? '' }),
    clear,
  };
}

/**
 * For a write that has failed: the server may have done it all the same. As soon as the overview shows what was wished,
 * the confirmation takes the place of the error, which would ask to try again what is done.
 */
export function useWish<Wish>(
  action: SafetyAction,
  isFulfilled: (wish: Wish) => boolean,
  confirm: (wish: Wish) => string,
): (wish: Wish) => void {
  const [wish, setWish] = useState<Wish>();
  const fulfilled = wish !== undefined && isFulfilled(wish);
  useEffect(() => {
    if (!fulfilled) return;
    setWish(undefined);
    void action.run(async () => confirm(wish));
  }, [fulfilled]);
  return (next) => setWish(() => next);
}

/** Which dialog of a tab is open. It shares the runner of the tab, so opening and closing clear its outcome. */
export function useSafetyDialog<Dialog>(action: SafetyAction) {
  const { dialog, open, close } = useOpened<Dialog>(action.clear);
  return {
    shown: dialog,
    open,
    close() {
      action.clear();
      close();
    },
  };
}
