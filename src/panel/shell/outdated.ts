import { useCallback, useEffect, useRef } from 'preact/hooks';
import { raise, useWindowEvent } from '../../core/events';
import { catchUp, isPageVisible, noticeAnswer, outdateEverything, useVisibleInterval } from '../../core/hooks';
import { isFormOpen, useDialogClosed } from '../../ui';

/** Whoever has pressed nothing for so long has been away, or only looks. */
const absence = 600_000;

/**
 * After a pause, a conflict or a lost answer everything that is shown loads again, as soon as the server answers; so does
 * a single load that got no answer. Only the shared data do so under an open form, which holds the record with which it
 * was opened. The rest waits until it has closed: otherwise its next press could go out with the new version, and do a
 * second time what the first one has done.
 */
export function useOutdatedCaughtUp(): void {
  const isBack = useRef(false);
  const restingSince = useRef(Date.now());

  const attempt = useCallback(async () => {
    // A dialog tells that it closes before it is gone.
    await null;
    // Some loads count as reading, which waits until somebody looks.
    if (!isPageVisible()) return;
    const underForm = isFormOpen();
    const caughtUp = catchUp(underForm);
    if (!isBack.current || underForm) return;
    isBack.current = false;
    raise('orva-returned', caughtUp);
  }, []);
  const look = useCallback(() => {
    if (Date.now() - restingSince.current < absence) return;
    restingSince.current = Date.now();
    isBack.current = true;
    raise('orva-outdated');
  }, []);

  useVisibleInterval(() => {
    look();
    void attempt();
  }, 1000);
  useEffect(() => {
    const end = new AbortController();
    const { signal } = end;
    // A device that has slept may hear the press before its timers run.
    const onPress = () => {
      look();
      restingSince.current = Date.now();
    };
    for (const name of ['pointerdown', 'keydown']) window.addEventListener(name, onPress, { capture: true, signal });
    window.addEventListener('online', noticeAnswer, { signal });
    return () => end.abort();
  }, []);
  useWindowEvent('orva-outdated', () => {
    outdateEverything();
    void attempt();
  });
  useDialogClosed(attempt);
}
