import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { translate, translateServerMessage } from '../../../ui/translation';

/** Loads the page's overview and the panel's data again, and never fails. A notice stands above the whole page. */
export type Refresh = (notice?: string) => Promise<void>;

export interface SafetyAction {
  busy: boolean;
  error: string;
  status: string;
  /** Runs one task at a time. The Polish text that the task gives becomes the status. */
  act(task: () => Promise<string | null | undefined>): Promise<boolean>;
  clear(): void;
}

/** The writes of one tab or dialog, with their outcome in words. */
export function useSafetyAction(): SafetyAction {
  const { run, busy, error, notice, clear } = useAction();
  return {
    busy: !!busy,
    error: failureText(error, translate('Nie udało się wykonać operacji. Spróbuj ponownie.')),
    status: translateServerMessage(notice),
    act: (task) => run(task, { notice: (status) => status ?? '' }),
    clear,
  };
}

/** Which dialog of a tab is open. It shares the runner of the tab, so opening and closing clear its outcome. */
export function useSafetyDialog<Dialog>(action: SafetyAction) {
  const [shown, show] = useState<Dialog>();
  return {
    shown,
    open(dialog: Dialog) {
      action.clear();
      show(dialog);
    },
    close() {
      action.clear();
      show(undefined);
    },
  };
}
