import { useLayoutEffect, useRef } from 'preact/hooks';

/** Whether the screen is still open, for what follows a late answer. */
export function useMountedRef(): { readonly current: boolean } {
  const mounted = useRef(true);
  useLayoutEffect(
    () => () => {
      mounted.current = false;
    },
    [],
  );
  return mounted;
}
