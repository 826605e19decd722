import { vi } from 'vitest';

/** Stands in for the browser's page in tests of what runs without being drawn. */
export function playPage() {
  const page = Object.assign(new EventTarget(), { visibilityState: 'visible', querySelector: () => null });
  const host = { onLine: true };
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('document', page);
  vi.stubGlobal('navigator', host);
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
