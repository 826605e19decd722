import { useEffect, useRef } from 'preact/hooks';
import { useQueryParam } from '../../../core/hooks';

/** The open conversation as part of the address: the first one adds a step to the history, and closing takes it back. */
export function useThreadAddress() {
  const [id, replace] = useQueryParam('watek');
  const [, push] = useQueryParam('watek', { history: 'push' });
  const pushed = useRef(false);
  useEffect(() => {
    if (!id) pushed.current = false;
  }, [id]);

  return {
    id,
    open(next: string) {
      if (next === id) return;
      if (id) return replace(next);
      pushed.current = true;
      push(next);
    },
    close() {
      if (!pushed.current) return replace('');
      pushed.current = false;
      history.back();
    },
  };
}
