import { useEffect } from 'preact/hooks';
import { isPageVisible } from '../../../core/hooks';

/** Keeps the screen from going dark while `active`, where the device allows it. */
export function useScreenWakeLock(active: boolean): void {
  useEffect(() => {
    if (!active || !('wakeLock' in navigator)) return;
    let wanted = true;
    let held: WakeLockSentinel | undefined;
    const request = async () => {
      if (!isPageVisible()) return;
      try {
        const lock = await navigator.wakeLock.request('screen');
        if (wanted) held = lock;
        else await lock.release();
      } catch {
        // The battery is low or the system refuses: the code is shown all the same.
      }
    };
    // The system takes the lock away whenever the page is hidden.
    document.addEventListener('visibilitychange', request);
    void request();
    return () => {
      wanted = false;
      document.removeEventListener('visibilitychange', request);
      held?.release().catch(() => undefined);
    };
  }, [active]);
}
