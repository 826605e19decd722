import { useState } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { useAction } from '../../../../core/hooks';
import type { Result } from './preferences';

type Kind = 'save' | 'enable' | 'disable' | 'test-push' | 'test-email' | 'challenge' | 'verify';

export interface Operations {
  /** A plain text is the news of a success. */
  run(kind: Kind, work: () => Promise<Result | string>): void;
  running: Kind | '';
  /** Of the last one; a failure is an outcome with the tone "error". */
  outcome: Result | undefined;
  clear(): void;
}

/** The buttons of the preferences work one at a time and tell their outcome in one place. */
export function useOperations(): Operations {
  const action = useAction();
  const [tone, setTone] = useState<Result['tone']>('ok');
  const notice = (result: Result | string) => {
    setTone(typeof result === 'string' ? 'ok' : result.tone);
    return typeof result === 'string' ? result : result.text;
  };
  const told = action.notice ? { tone, text: action.notice } : undefined;
  return {
    run: (name, work) => void action.run(work, { name, notice }),
    running: action.busy as Kind | '',
    outcome: action.error === undefined ? told : { tone: 'error', text: errorText(action.error) },
    clear: action.clear,
  };
}
