import { useEffect, useRef } from 'preact/hooks';
import { useLatest, useVisibleInterval } from '../../core/hooks';

const pause = 600_000;

/** Calls back when somebody comes back after ten minutes without a press, and every ten minutes while they only look. */
export function useVisit(onReturn: () => void): void {
  const restingSince = useRef(Date.now());
  const look = () => {
    if (Date.now() - restingSince.current < pause) return;
    restingSince.current = Date.now();
    onReturn();
  };
  const latest = useLatest(look);
  useVisibleInterval(look, 10_000);
  useEffect(() => {
    // A device that has slept may hear the press before its timers run.
    const onPress = () => {
      latest.current();
      restingSince.current = Date.now();
    };
    const presses = ['pointerdown', 'keydown'];
    for (const name of presses) window.addEventListener(name, onPress, true);
    return () => {
      for (const name of presses) window.removeEventListener(name, onPress, true);
    };
  }, []);
}
