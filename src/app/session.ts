import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { apiRequest, errorCode, errorStatus, errorText } from '../core/api';
import { inTime } from '../core/api/in-time';
import { confirmSession } from '../core/api/request';
import { endSession } from '../core/api/session-change';
import { loadOfflineSnapshot, type OfflineSnapshot, pendingAttendanceCount } from '../core/device';
import { listen, raise, useWindowEvent } from '../core/events';
import { useLatest } from '../core/hooks';
import {
  expireSession,
  isNative,
  isSignedIn,
  isSignedOutElsewhere,
  restoreSessionToken,
  type SessionUser,
  sessionOwner,
  watchTabs,
} from '../core/session';
import { translate } from '../ui/translation';
import { restartFor, restartNotice } from './restart';

interface SessionState {
  user: SessionUser | null;
  /** The session check has finished, or was not needed. */
  done: boolean;
  /** The last check failed for want of a connection. */
  offline: boolean;
  snapshot: OfflineSnapshot | null;
  /** Attendance of the plan's person that waits on this device for a connection. */
  pending: number;
  error: string;
}

const nobody: SessionState = { user: null, done: true, offline: false, snapshot: null, pending: 0, error: '' };

export interface Session extends SessionState {
  checkSession(): Promise<void>;
  /** Checks again with the loader in place of what stands there. */
  retry(): void;
  /** Shows the kept plan in place of a panel whose data do not come. */
  openPlan(snapshot: OfflineSnapshot): void;
  /** While the offline plan is being worked with, nothing takes its place. */
  holdPlan(held: boolean): void;
  /** Leads to the sign-in form. When that fails, the person stays signed in and `notice` says why. */
  signOut(): Promise<void>;
  /** What the person has to know on any page. */
  notice: string;
  clearNotice(): void;
}

/** Who is signed in, for the whole run of the program. `lead` takes the person to another page in place of this one. */
export function useSession(lead: (path: string) => void): Session {
  const [state, setState] = useState<SessionState>({ ...nobody, done: false });
  const [notice, setNotice] = useState('');
  /** Numbers the checks: of several under way only the newest may apply its answer. */
  const sessionCheckCounter = useRef(0);
  const planHeld = useRef(false);

  const countPending = ({ user }: OfflineSnapshot) =>
    void pendingAttendanceCount(user).then((pending) => setState((old) => ({ ...old, pending })), ignore);

  const checkSession = useCallback(async () => {
    const number = ++sessionCheckCounter.current;
    const update = (values: Partial<SessionState>) => {
      if (number === sessionCheckCounter.current) setState((old) => ({ ...old, ...values }));
    };
    const enter = (user: SessionUser) => update({ user, offline: false, snapshot: null, done: true });
    update({ error: '' });
    // Who has just signed in is not known yet, and must not come into the panel of the person before.
    if (!sessionOwner()) update({ user: null });
    setNotice('');
    const answer = apiRequest<SessionUser>('/me');
    try {
      enter(await inTime(answer));
    } catch (error) {
      if (errorStatus(error) === 401) {
        update({ user: null, offline: false, done: true });
      } else if (errorCode(error) === 'OFFLINE') {
        update({ offline: true, done: true });
        // Through a weak signal the answer may still come.
        answer.then(enter, ignore);
        if (!isNative) return;
        const snapshot = await loadOfflineSnapshot();
        update({ snapshot });
        if (snapshot) countPending(snapshot);
      } else {
        update({
          error: errorText(error, translate('Nie udało się sprawdzić sesji. Spróbuj ponownie.')),
          done: true,
        });
      }
    }
  }, []);

  useEffect(() => {
    void restoreSessionToken().then(() => {
      if (!isNative && !isSignedIn() && !isInPanel()) return setState(nobody);
      void checkSession();
      const reason = restartNotice();
      if (!reason) return;
      setNotice(reason);
      lead('/panel');
    });
  }, [checkSession]);

  useWindowEvent('orva-session-expired', () => {
    if (planHeld.current) return;
    sessionCheckCounter.current++;
    setState(nobody);
    setNotice('');
    if (isInPanel()) lead('/logowanie');
  });

  useWindowEvent('orva-session-changed', (user) => {
    sessionCheckCounter.current++;
    if (!isInPanel() || !state.user) return setState({ ...nobody, user });
    setState({ ...nobody, done: false });
    restartFor(user, state.user);
  });

  // The browser tells its other tabs when the storage changes; one that was asleep, or comes back from the browser's
  // memory of the last pages, has heard of nothing. The root lives as long as the page, so nothing ends this.
  const isSignedOut = useLatest(state.done && !state.user && !state.offline && !state.error);
  useEffect(() => {
    const look = async () => {
      if (isSignedOutElsewhere()) {
        // Not a moment longer: the server may be slow to say so.
        expireSession();
        return raise('orva-session-expired');
      }
      if (!isSignedOut.current || !isSignedIn()) return confirmSession().catch(ignore);
      // Another tab has signed in, for this one too.
      await checkSession();
      if (isSignedIn() && (isInPanel() || window.location.pathname === '/logowanie')) lead('/panel');
    };
    watchTabs(look);
    window.addEventListener('pageshow', look);
    document.addEventListener('visibilitychange', look);
  }, []);

  // Whoever started without a connection need not press anything once the server answers again.
  useEffect(() => {
    if (!state.offline) return;
    const tryAgain = () => {
      if (!planHeld.current) void apiRequest('/me').then(checkSession, ignore);
    };
    const ends = [listen('orva-sync', tryAgain), listen('orva-resume', tryAgain)];
    window.addEventListener('online', tryAgain);
    return () => {
      for (const end of ends) end();
      window.removeEventListener('online', tryAgain);
    };
  }, [state.offline, checkSession]);

  const holdPlan = useCallback(
    (held: boolean) => {
      planHeld.current = held;
      // A check that is still under way may change nothing any more.
      if (held) sessionCheckCounter.current++;
      else void checkSession();
    },
    [checkSession],
  );

  const openPlan = useCallback((snapshot: OfflineSnapshot) => {
    setState({ ...nobody, offline: true, snapshot });
    countPending(snapshot);
  }, []);

  const signOut = useCallback(async () => {
    sessionCheckCounter.current++;
    setNotice('');
    const end = async () => {
      await endSession();
      // Also when the answer comes after it was given up.
      // A new object draws the page again: it may say that the session has expired.
      setState({ ...nobody });
      setNotice('');
      lead('/logowanie');
    };
    await inTime(end()).catch((error) => setNotice(errorText(error)));
  }, []);

  const retry = useCallback(() => {
    setState((old) => ({ ...old, done: false }));
    void checkSession();
  }, [checkSession]);

  return { ...state, checkSession, retry, openPlan, holdPlan, signOut, notice, clearNotice: () => setNotice('') };
}

/** Whether what is on screen is of use only to somebody who is signed in. */
function isInPanel(): boolean {
  return /^\/panel(\/|$)/.test(window.location.pathname);
}

function ignore() {}
