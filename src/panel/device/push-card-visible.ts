import { useLayoutEffect, useState } from 'preact/hooks';

/** Whether the invitation to pushes is on screen. The reminder prompt waits until it has gone. */
let pushCardVisible = false;
const listeners = new Set<(visible: boolean) => void>();

function announce(visible: boolean) {
  pushCardVisible = visible;
  for (const listener of listeners) listener(visible);
}

/** Tells the others while `visible` is true and the caller is mounted, before both cards could be painted. */
export function useAnnouncePushCard(visible: boolean): void {
  useLayoutEffect(() => {
    if (!visible) return;
    announce(true);
    return () => announce(false);
  }, [visible]);
}

export function usePushCardVisible(): boolean {
  const [visible, setVisible] = useState(pushCardVisible);
  useLayoutEffect(() => {
    setVisible(pushCardVisible);
    listeners.add(setVisible);
    return () => {
      listeners.delete(setVisible);
    };
  }, []);
  return visible;
}
