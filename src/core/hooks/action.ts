import { useCallback, useRef, useState } from 'preact/hooks';
import { errorText } from '../api';
import { raise } from '../events';
import { sessionStamp } from '../session';
import { useMountedRef } from './mounted';
import { describePress } from './press';

export interface Action {
  /**
   * Runs one write at a time: a second call while one is under way does nothing and gives false. `name` tells several
   * buttons apart, `notice` is shown after success (a function gets what the write gave). True when the write itself
   * succeeded: a reload that fails afterwards is a loading error, never a failed write. A failure that comes after its
   * screen, tab or dialog was left is told in the panel's toast.
   */
  run<T>(
    write: () => Promise<T>,
    options?: { name?: string; notice?: string | ((answer: T) => string) },
  ): Promise<boolean>;
  /** The name of the write under way ("busy" for one without a name), or "". */
  busy: string;
  error: unknown;
  notice: string;
  clear(): void;
}

export function useAction(): Action {
  const [state, setState] = useState<{ busy: string; error: unknown; notice: string }>({
    busy: '',
    error: undefined,
    notice: '',
  });
  const running = useRef(false);
  const open = useMountedRef();

  const run = useCallback<Action['run']>(async (write, { name = 'busy', notice = '' } = {}) => {
    if (running.current) return false;
    running.current = true;
    const tellLate = lateTeller();
    setState({ busy: name, error: undefined, notice: '' });
    try {
      const answer = await write();
      if (open.current)
        setState({ busy: '', error: undefined, notice: typeof notice === 'function' ? notice(answer) : notice });
      return true;
    } catch (error) {
      if (open.current) setState({ busy: '', error, notice: '' });
      else tellLate(error);
      return false;
    } finally {
      running.current = false;
    }
  }, []);

  const clear = useCallback(() => setState((old) => ({ ...old, error: undefined, notice: '' })), []);

  return { run, clear, ...state };
}

/** Notes now what is pressed and by whom, for a failure that finds nobody left on its screen. */
function lateTeller(): (error: unknown) => void {
  const subject = describePress();
  const session = sessionStamp();
  return (error) => {
    if (session !== sessionStamp()) return;
    raise('orva-toast', { text: subject ? `${subject}: ${errorText(error)}` : errorText(error) });
  };
}
