/*
 * Puts bare event targets and plain objects in place of the browser's globals, and returns two
 * switches that change a state first and then fire the event that tells of it.
 */
import { vi } from 'vitest';

/** Stands in for the browser's page in tests of what runs without being drawn. */
export function playPage() {
  const page = Object.assign(new EventTarget(), {
    visibilityState: 'visible',
    querySelector: () => null,
    querySelectorAll: () => [],
  });
  const host = { onLine: true };
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('document', page);
  vi.stubGlobal('navigator', host);
  // Made anew on every call, so what one test has stored does not reach the next page.
  const stored = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  });
  return {
    show(visible: boolean) {
      page.visibilityState = visible ? 'visible' : 'hidden';
      page.dispatchEvent(new Event('visibilitychange'));
    },
    connect(online: boolean) {
      host.onLine = online;
      window.dispatchEvent(new Event(online ? 'online' : 'offline'));
    },
  };
}
