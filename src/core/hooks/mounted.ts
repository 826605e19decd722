import { useEffect, useRef } from 'preact/hooks';

/** Whether the screen is still open, for what follows a late answer. */
export function useMountedRef(): { readonly current: boolean } {
  const mounted = useRef(true);
  useEffect(
    () => () => {
      mounted.current = false;
    },
    [],
  );
  return mounted;
}
