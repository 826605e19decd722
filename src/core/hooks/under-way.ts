import { useCallback, useState } from 'preact/hooks';

/** Whether some of the work that is handed to the call is still under way. */
export function useUnderWay() {
  const [count, setCount] = useState(0);
  const follow = useCallback(async <Result>(work: () => Promise<Result>): Promise<Result> => {
    setCount((count) => count + 1);
    return work().finally(() => setCount((count) => count - 1));
  }, []);
  return [count > 0, follow] as const;
}
