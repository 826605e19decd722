import { useCallback, useRef, useState } from 'preact/hooks';
import { useAction } from './action';

export interface Preview<P, R> {
  /** The prepared change, only while it still belongs to the inputs on screen. */
  preview: P | undefined;
  /** What applying answered, until the next preview is prepared. */
  result: R | undefined;
  busy: '' | 'prepare' | 'apply';
  error: unknown;
  prepare(): Promise<boolean>;
  /** Applies exactly the preview that is on screen; without one it does nothing and gives false. */
  apply(): Promise<boolean>;
  /** Back to the form, which keeps what was typed. */
  back(): void;
}

interface Steps<P, R> {
  prepare: () => Promise<P>;
  apply: (preview: P) => Promise<R>;
}

/**
 * A change in two steps: the server prepares it, the person sees it, and only what was seen is applied. `inputs` is a
 * text made of everything the preview depends on: when it changes, the preview, its error and an answer under way are
 * outdated.
 */
export function usePreview<P, R>(inputs: string, steps: Steps<P, R>): Preview<P, R> {
  const [prepared, setPrepared] = useState<{ inputs: string; preview: P }>();
  const [problem, setProblem] = useState<{ inputs: string; error: unknown }>();
  const [preparing, setPreparing] = useState<{ inputs: string }>();
  const [result, setResult] = useState<R>();
  const applying = useAction();

  const latest = useRef({ inputs, steps, turn: 0 });
  if (latest.current.inputs !== inputs) latest.current.turn++;
  latest.current.inputs = inputs;
  latest.current.steps = steps;

  const preview = prepared?.inputs === inputs ? prepared.preview : undefined;

  const prepare = useCallback(async () => {
    const { inputs, steps } = latest.current;
    const turn = ++latest.current.turn;
    const isLatest = () => turn === latest.current.turn;
    setPreparing({ inputs });
    setProblem(undefined);
    setPrepared(undefined);
    setResult(undefined);
    try {
      const preview = await steps.prepare();
      if (isLatest()) setPrepared({ inputs, preview });
      return isLatest();
    } catch (error) {
      if (isLatest()) setProblem({ inputs, error });
      return false;
    } finally {
      if (isLatest()) setPreparing(undefined);
    }
  }, []);

  const apply = async () => {
    if (preview === undefined) return false;
    setProblem(undefined);
    return applying.run(async () => {
      try {
        setResult(await steps.apply(preview));
      } catch (error) {
        setProblem({ inputs, error });
        throw error;
      }
    });
  };

  const back = useCallback(() => {
    latest.current.turn++;
    setPrepared(undefined);
    setPreparing(undefined);
    setProblem(undefined);
    setResult(undefined);
  }, []);

  return {
    preview,
    result,
    busy: applying.busy ? 'apply' : preparing?.inputs === inputs ? 'prepare' : '',
    error: problem?.inputs === inputs ? problem.error : undefined,
    prepare,
    apply,
    back,
  };
}
