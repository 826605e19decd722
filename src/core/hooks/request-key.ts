import { useCallback, useRef } from 'preact/hooks';
import { isAnswerLost, isRetryable } from '../api';

/** A random identifier made on the device, also where the page is not served securely. */
export function newClientId(): string {
  if (typeof crypto.randomUUID === 'function') return crypto.randomUUID();
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  const hex = [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}

/**
 * The key under which the server recognises a repeated write. It stays the same until `renew`; each screen has its own
 * rule for when that is. Asked with a `content`, it is that content's own key: another content gets another one.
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

/**
 * Sends an order with its `reference`. After a lost answer the order may exist, so the same body goes out under the same
 * reference again; after a success, a refusal or an edit the reference is new.
 */
export function useReference() {
  const unanswered = useRef<{ content: string; reference: string } | undefined>(undefined);
  return async <Body extends object, Answer>(
    body: Body,
    send: (order: Body & { reference: string }) => Promise<Answer>,
  ): Promise<Answer> => {
    const content = JSON.stringify(body);
    const reference = unanswered.current?.content === content ? unanswered.current.reference : newClientId();
    unanswered.current = undefined;
    try {
      return await send({ ...body, reference });
    } catch (error) {
      // "Too many requests" does not say what became of an earlier try either.
      if (isAnswerLost(error) || isRetryable(error)) unanswered.current = { content, reference };
      throw error;
    }
  };
}
