/*
 * Fetches a participant's code, schedules its next fetch and works out what may be shown at this
 * moment. One effect owns the fetch loop: each tick asks once and sets a single timer for the
 * next, while visibility and connection events can trigger a tick early. A second effect advances
 * a clock every second, from which validity and countdown are derived on render. Changing the
 * participant, the active flag or the run counter tears the loop down and starts a new one.
 */
import { useEffect, useLayoutEffect, useReducer, useState } from 'preact/hooks';
import { errorCode, errorStatus, errorText } from '../../../core/api';
import { isPageVisible, useLatest } from '../../../core/hooks';
import type { CheckinCode } from '../../../core/records';
import { translate } from '../../../ui/translation';
import { loadCheckinCode } from './api';
import { codeRetryDelay, nextCodeDelay } from './checkin-rules';

type CodePhase = 'idle' | 'loading' | 'ready' | 'offline' | 'error' | 'stopped';

interface ReceivedCode extends CheckinCode {
  /** On the page's own clock, which no change of the device's time can move. */
  receivedAt: number;
  /**
   * Milliseconds between the server's two stamps, counted from receivedAt.
   */
  lifetime: number;
}

const longestShowing = 600_000;

export type ShownCode = ReturnType<typeof useCheckinCode>;

/** Keeps a participant's changing code fresh while it is shown, for ten minutes at the most. */
export function useCheckinCode(participantId: string, autoStart: boolean) {
  // autoStart is only the initial value; afterwards show, hide and the time limit decide.
  const [active, setActive] = useState(autoStart);
  const [received, setReceived] = useState<ReceivedCode>();
  const [phase, setPhase] = useState<CodePhase>('idle');
  const [error, setError] = useState('');
  // A counter whose sole use is to restart the fetch effect when neither the participant nor
  // active has changed.
  const [run, startRun] = useReducer((n: number) => n + 1, 0);
  const [now, tickClock] = useReducer(
    () => performance.now(),
    0,
    () => performance.now(),
  );
  // Lets the running loop read the current phase without making it a dependency, which would
  // restart the loop on each phase change.
  const latestPhase = useLatest(phase);

  useEffect(() => {
    if (!active) return;
    const clock = setInterval(tickClock, 1000);
    return () => clearInterval(clock);
  }, [active]);

  // Another person's code must not stand there while the next one is fetched.
  useLayoutEffect(() => setReceived(undefined), [participantId]);

  useEffect(() => {
    if (!active) return;
    let current = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Consecutive failures, which lengthen the wait; a success sets them back to zero.
    let failures = 0;
    let showingSince = performance.now();
    let asked = 0;

    // With null no timer is set, and the loop rests until an event or a retry.
    const tickIn = (delay: number | null) => {
      if (delay !== null) timer = setTimeout(tick, delay);
    };

    const tick = async () => {
      // A tick may come from an event while a timer is pending; without this, two chains of
      // fetches would run side by side.
      clearTimeout(timer);
      if (!isPageVisible()) return;
      if (performance.now() - showingSince > longestShowing) {
        setActive(false);
        setReceived(undefined);
        setPhase('stopped');
        return;
      }
      // No timer is needed here, as the 'online' event calls tick again.
      if (navigator.onLine === false) {
        setPhase('offline');
        return;
      }
      // During a refresh the phase stays 'ready', so the old code does not give way to a loading
      // state.
      if (latestPhase.current !== 'ready') setPhase('loading');
      // Numbers the requests of this run. An answer counts only if the effect still stands and no
      // newer request has gone out.
      const turn = ++asked;
      const isLatest = () => current && turn === asked;
      try {
        const code = await loadCheckinCode(participantId);
        if (!isLatest()) return;
        failures = 0;
        // Only the difference of the server's stamps is used, so a wrongly set device clock does
        // no harm. 10:00:00 to 10:01:00 gives 60,000.
        const lifetime = Math.max(0, Date.parse(code.expires_at) - Date.parse(code.issued_at));
        setReceived({ ...code, receivedAt: performance.now(), lifetime });
        // The clock's last tick may be almost a second older than receivedAt, which would make the
        // elapsed time negative and the countdown too long.
        tickClock(undefined);
        setError('');
        setPhase('ready');
        tickIn(nextCodeDelay(code));
      } catch (problem) {
        if (!isLatest()) return;
        failures++;
        setError(errorText(problem, translate('Nie udało się pobrać kodu obecności.')));
        setPhase(errorCode(problem) === 'OFFLINE' ? 'offline' : 'error');
        tickIn(codeRetryDelay(errorCode(problem), errorStatus(problem), failures));
      }
    };

    const onVisibility = () => {
      if (!isPageVisible()) {
        clearTimeout(timer);
        return;
      }
      // Returning to the page starts the ten minutes afresh and fetches at once, because the timer
      // was cleared on hiding.
      showingSince = performance.now();
      void tick();
    };
    const onOnline = () => void tick();
    document.addEventListener('visibilitychange', onVisibility);
    window.addEventListener('online', onOnline);
    void tick();
    return () => {
      // Makes isLatest false for requests still on their way, so they cannot write into the next
      // run or a hidden card.
      current = false;
      clearTimeout(timer);
      document.removeEventListener('visibilitychange', onVisibility);
      window.removeEventListener('online', onOnline);
    };
  }, [active, participantId, run]);

  const elapsed = received ? now - received.receivedAt : 0;
  // The id is compared as well, so a code for someone else is withheld even if it is still in
  // state.
  const isShown = received && elapsed <= received.lifetime && received.participant?.id === participantId;
  // With refresh_in 25 and 3,200 ms elapsed, 21,800 ms are left, which secondsLeft rounds up to
  // 22.
  const left = received ? Math.max(0, received.refresh_in * 1000 - elapsed) : 0;

  return {
    phase,
    error,
    /** The code while it is valid and belongs to the participant. */
    code: isShown ? received : undefined,
    /** A code has been received before: what follows is a refresh. */
    hadCode: received !== undefined,
    secondsLeft: Math.ceil(left / 1000),
    active,
    // The old error goes first, and the new run begins with fresh failure and time counters.
    show: () => {
      setPhase('idle');
      setError('');
      setActive(true);
      startRun(undefined);
    },
    hide: () => {
      setActive(false);
      setReceived(undefined);
      setPhase('idle');
    },
    // Has an effect only while active, since the fetch effect otherwise returns at once.
    retry: () => startRun(undefined),
  };
}
