import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { raise, useWindowEvent } from '../../core/events';
import { catchUp, isPageVisible, outdateEverything, useVisibleInterval } from '../../core/hooks';
import { isFormOpen, useDialogClosed } from '../../ui';

const shortestPause = 5_000;
const recovery = 30_000;
const longestPause = 300_000;
/** Whoever has pressed nothing for so long has been away, or only looks. */
const absence = 600_000;

/**
 * After a pause, a conflict or a lost answer everything that is shown loads again, as soon as the server answers; so does
 * a single load that got no answer. A dialog's form keeps the records with which it was opened until it has closed:
 * otherwise its next press would go out with the new version, and do a second time what the first one has done.
 */
export function useOutdatedCaughtUp(): void {
  /** How long to wait for the next try; null while nothing is outdated. */
  const [pause, setPause] = useState<number | null>(null);
  const isBack = useRef(false);
  const restingSince = useRef(Date.now());

  const attempt = useCallback(async () => {
    // A dialog tells that it closes before it is gone.
    await null;
    // Some loads count as reading, which waits until somebody looks.
    if (isFormOpen() || !isPageVisible()) return;
    const loaded = catchUp();
    if (isBack.current) raise('orva-returned', loaded);
    isBack.current = false;
    const done = await loaded;
    setPause((last) => (done ? null : Math.min(2 * (last ?? shortestPause), longestPause)));
  }, []);
  const look = useCallback(() => {
    if (Date.now() - restingSince.current < absence) return;
    restingSince.current = Date.now();
    isBack.current = true;
    raise('orva-outdated');
  }, []);

  useVisibleInterval(look, 10_000);
  useEffect(() => {
    const end = new AbortController();
    const { signal } = end;
    // A device that has slept may hear the press before its timers run.
    const onPress = () => {
      look();
      restingSince.current = Date.now();
    };
    for (const name of ['pointerdown', 'keydown']) window.addEventListener(name, onPress, { capture: true, signal });
    return () => end.abort();
  }, []);
  useWindowEvent('orva-behind', (when) => {
    const first = when === 'later' ? recovery : shortestPause;
    setPause((last) => Math.min(last ?? first, first));
    if (when === 'now') void attempt();
  });
  useWindowEvent('orva-outdated', () => {
    outdateEverything();
    void attempt();
  });
  useDialogClosed(() => {
    if (pause !== null) void attempt();
  });
  useVisibleInterval(attempt, pause);
  useEffect(() => {
    if (pause === null) return;
    window.addEventListener('online', attempt);
    return () => window.removeEventListener('online', attempt);
  }, [pause, attempt]);
}
