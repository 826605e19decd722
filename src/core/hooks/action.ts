import { useCallback, useRef, useState } from 'preact/hooks';
import { useMountedRef } from './mounted';

export interface Action {
  /**
   * Runs one write at a time: a second call while one is under way does nothing and gives false. `name` tells several
   * buttons apart, `notice` is shown after success (a function gets what the write gave). True when the write itself
   * succeeded: a reload that fails afterwards is a loading error, never a failed write.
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
    setState({ busy: name, error: undefined, notice: '' });
    try {
      const answer = await write();
      if (open.current)
        setState({ busy: '', error: undefined, notice: typeof notice === 'function' ? notice(answer) : notice });
      return true;
    } catch (error) {
      if (open.current) setState({ busy: '', error, notice: '' });
      return false;
    } finally {
      running.current = false;
    }
  }, []);

  const clear = useCallback(() => setState((old) => ({ ...old, error: undefined, notice: '' })), []);

  return { run, clear, ...state };
}
