import { useCallback, useRef, useState } from 'preact/hooks';
import { useAction } from './action';
import { useLatest } from './latest';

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

/** How far the change has come for one state of the form. */
interface Progress<P> {
  inputs: string;
  preparing?: boolean;
  preview?: P;
  error?: unknown;
}

/**
 * A change in two steps: the server prepares it, the person sees it, and only what was seen is applied. `inputs` is a
 * text made of everything the preview depends on: when it changes, the preview, its error and an answer under way are
 * gone, also when it changes back.
 */
export function usePreview<P, R>(inputs: string, steps: Steps<P, R>): Preview<P, R> {
  const [stored, setProgress] = useState<Progress<P>>({ inputs });
  const [result, setResult] = useState<R>();
  const applying = useAction();
  const latest = useLatest({ inputs, steps });
  const turn = useRef(0);

  const progress: Progress<P> = stored.inputs === inputs ? stored : { inputs };
  if (progress !== stored) {
    turn.current++;
    setProgress(progress);
  }
  const { preview, preparing, error } = progress;

  const prepare = useCallback(async () => {
    const { inputs, steps } = latest.current;
    const mine = ++turn.current;
    setProgress({ inputs, preparing: true });
    setResult(undefined);
    try {
      const preview = await steps.prepare();
      if (mine === turn.current) setProgress({ inputs, preview });
      return mine === turn.current;
    } catch (error) {
      if (mine === turn.current) setProgress({ inputs, error });
      return false;
    }
  }, []);

  const apply = async () => {
    if (preview === undefined) return false;
    return applying.run(async () => {
      setProgress((old) => ({ ...old, error: undefined }));
      try {
        setResult(await steps.apply(preview));
      } catch (error) {
        // A refused write is told, whatever was typed meanwhile.
        setProgress((old) => ({ ...old, error }));
        throw error;
      }
    });
  };

  const back = useCallback(() => {
    turn.current++;
    setProgress({ inputs: latest.current.inputs });
    setResult(undefined);
  }, []);

  return { preview, result, busy: applying.busy ? 'apply' : preparing ? 'prepare' : '', error, prepare, apply, back };
}
