import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { useWindowEvent } from '../../core/events';
import { catchUp, useVisibleInterval } from '../../core/hooks';
import { isFormOpen, useDialogClosed } from '../../ui';

const patience = 10_000;

/**
 * After a conflict or a lost answer everything that is shown loads again, as soon as the server answers. A dialog's form
 * keeps the records with which it was opened until it has closed: otherwise its next press would go out with the new
 * version, and do a second time what the first one has done.
 */
export function useOutdatedCaughtUp(): void {
  const [outdated, setOutdated] = useState(false);
  const attempts = useRef({ begun: 0, ended: 0 }).current;

  const attempt = useCallback(async () => {
    // A dialog tells that it closes before it is gone.
    await null;
    if (isFormOpen()) return;
    const number = ++attempts.begun;
    const done = await catchUp();
    if (number !== attempts.begun) return;
    attempts.ended = number;
    setOutdated(!done);
  }, []);

  useWindowEvent('orva-outdated', () => {
    setOutdated(true);
    void attempt();
  });
  useDialogClosed(() => {
    if (outdated) void attempt();
  });
  useVisibleInterval(
    () => {
      // On a line that hangs, further questions would only stand in the way.
      if (attempts.ended === attempts.begun) void attempt();
    },
    outdated ? patience : null,
  );
  useEffect(() => {
    if (!outdated) return;
    window.addEventListener('online', attempt);
    return () => window.removeEventListener('online', attempt);
  }, [outdated, attempt]);
}
