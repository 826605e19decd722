import { useEffect, useRef } from 'preact/hooks';

/** Whether the component is still shown: a late answer must not pull somebody back from another screen. */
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
