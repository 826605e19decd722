import { useCallback, useRef } from 'preact/hooks';
import { newClientId } from '../client-id';

/**
 * The key by which the server knows what a form creates: whoever presses "Order" again after a lost answer orders once. Each
 * form has its own rule for when to `renew` it. Asked with a `content`, it is that content's own key, for a change.
 */
export function useRequestKey(): { current: (content?: unknown) => string; renew: () => void } {
  const keys = useRef(new Map<string, string>());
  const current = useCallback((content: unknown = null) => {
    const name = JSON.stringify(content);
    const key = keys.current.get(name) ?? newClientId();
    keys.current.set(name, key);
    return key;
  }, []);
  const renew = useCallback(() => keys.current.clear(), []);
  return { current, renew };
}
