import { useCallback, useRef } from 'preact/hooks';
import { newClientId } from '../client-id';

/**
 * The key by which the server knows what a form creates. It stays the same until `renew`; each form has its own rule for
 * when that is. A lost answer is not among its worries: what then goes out under which key is for `apiRequest` to see to.
 * Asked with a `content`, it is that content's own key, for a change.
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
