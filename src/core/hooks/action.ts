import { useCallback, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { translateServerMessage } from '../../ui/translation';
import { errorText } from '../api';
import { raise } from '../events';
import { describePress, isPressing } from '../press';
import { sessionStamp } from '../session';
import { lockBeingSaved } from '../unsaved/being-saved';
import { noticeAnswer } from './catch-up';
import { useMountedRef } from './mounted';

interface RunOptions<T> {
  /** Tells several buttons apart. */
  name?: string;
  /** Shown after success. */
  notice?: string | ((answer: T) => string);
}

export type Action = ReturnType<typeof useAction>;

/** `busy` is the name of the write under way ("busy" for one without a name), or "". */
const idle = { busy: '', error: undefined as unknown, notice: '' };

/**
 * Runs one write at a time: a second call while one is under way does nothing and gives false. `run` gives true when the
 * write itself succeeded, whatever becomes of a reload afterwards. Call it before anything is awaited: only then does the
 * browser still name the press, by which the form is locked and a late outcome is told.
 */
export function useAction() {
  const [state, setState] = useState(idle);
  const running = useRef(false);
  const isShown = useMountedRef();
  /** A reload may take away a card that says why its booking failed: then the toast repeats it, unless a press closed it. */
  const tellAgain = useRef<() => void>(undefined);
  useLayoutEffect(() => () => void (isPressing() || tellAgain.current?.()), []);

  const run = useCallback(async <T>(write: () => Promise<T>, { name = 'busy', notice = '' }: RunOptions<T> = {}) => {
    if (running.current) return false;
    running.current = true;
    tellAgain.current = undefined;
    const tellElsewhere = teller();
    const unlock = lockBeingSaved();
    let isDone = false;
    setState({ ...idle, busy: name });
    try {
      const answer = await write();
      isDone = true;
      const said = typeof notice === 'function' ? notice(answer) : notice;
      if (isShown.current) setState({ ...idle, notice: said });
      else if (said) tellElsewhere(translateServerMessage(said));
      noticeAnswer();
      return true;
    } catch (error) {
      if (isShown.current) {
        setState({ ...idle, error });
        tellAgain.current = () => tellElsewhere(errorText(error));
      } else tellElsewhere(errorText(error));
      return false;
    } finally {
      running.current = false;
      unlock(isDone);
    }
  }, []);

  const clear = useCallback(() => {
    tellAgain.current = undefined;
    setState((old) => (old.error === undefined && !old.notice ? old : { ...idle, busy: old.busy }));
  }, []);

  return { run, clear, ...state };
}

/** Notes what is pressed now: whoever goes on to the calendar reads there, in the toast, "Anna Nowak · Pay: …". */
export function teller(): (text: string) => void {
  const subject = describePress();
  const session = sessionStamp();
  return (text) => {
    if (session === sessionStamp()) raise('orva-toast', { text: subject ? `${subject}: ${text}` : text });
  };
}
