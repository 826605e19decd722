import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { apiRequest, errorCode, errorStatus, errorText } from '../core/api';
import {
  clearOfflineSnapshot,
  loadOfflineSnapshot,
  type OfflineSnapshot,
  pendingAttendanceCount,
  unregisterPush,
} from '../core/device';
import { listen, useWindowEvent } from '../core/events';
import { clearSession, isNative, isSignedIn, restoreSessionToken, type SessionUser } from '../core/session';
import { translate } from '../ui/translation';

interface SessionState {
  user: SessionUser | null;
  /** The session check has finished, or was not needed. */
  done: boolean;
  /** The last check failed for want of a connection. */
  offline: boolean;
  snapshot: OfflineSnapshot | null;
  /** Attendance that waits on this device for a connection. */
  pending: number;
  error: string;
}

const nobody: SessionState = { user: null, done: true, offline: false, snapshot: null, pending: 0, error: '' };

export interface Session extends SessionState {
  checkSession(): Promise<void>;
  /** Checks again with the loader in place of what stands there. */
  retry(): void;
  /** False when signing out failed: the person then stays signed in and `signOutError` says why. */
  signOut(): Promise<boolean>;
  signOutError: string;
  clearSignOutError(): void;
}

/** Who is signed in, for the whole run of the program. `onExpired` leads a person who lost the session to sign in. */
export function useSession(onExpired: () => void): Session {
  const [state, setState] = useState<SessionState>({ ...nobody, done: false });
  const [signOutError, setSignOutError] = useState('');
  /** Numbers the checks: of several under way only the newest may apply its answer. */
  const sessionCheckCounter = useRef(0);

  const checkSession = useCallback(async () => {
    const number = ++sessionCheckCounter.current;
    const update = (values: Partial<SessionState>) => {
      if (number === sessionCheckCounter.current) setState((old) => ({ ...old, ...values }));
    };
    update({ error: '' });
    setSignOutError('');
    try {
      const user = await apiRequest<SessionUser>('/me');
      update({ user, offline: false, snapshot: null, done: true });
    } catch (error) {
      if (errorStatus(error) === 401) {
        update({ user: null, offline: false, done: true });
      } else if (errorCode(error) === 'OFFLINE') {
        update({ offline: true, done: true });
        if (!isNative) return;
        loadOfflineSnapshot().then((snapshot) => update({ snapshot }), ignore);
        pendingAttendanceCount().then((pending) => update({ pending }), ignore);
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
      if (isSignedIn() || needsSignIn()) void checkSession();
      else setState(nobody);
    });
  }, [checkSession]);

  useWindowEvent('orva-session-expired', () => {
    sessionCheckCounter.current++;
    setState(nobody);
    setSignOutError('');
    if (needsSignIn()) onExpired();
  });

  // Whoever started without a connection need not press anything once the server answers again.
  useEffect(() => {
    if (!state.offline) return;
    const tryAgain = () => void apiRequest('/me').then(checkSession, ignore);
    const ends = [listen('orva-sync', tryAgain), listen('orva-resume', tryAgain)];
    window.addEventListener('online', tryAgain);
    return () => {
      for (const end of ends) end();
      window.removeEventListener('online', tryAgain);
    };
  }, [state.offline, checkSession]);

  const signOut = useCallback(async () => {
    sessionCheckCounter.current++;
    setSignOutError('');
    try {
      if (isNative) await unregisterPush();
      await apiRequest('/auth/logout', {});
    } catch (error) {
      if (errorStatus(error) !== 401) {
        setSignOutError(errorText(error));
        return false;
      }
      // The server knows no such session any more, which is all that signing out is for.
      await clearSession().catch(ignore);
    }
    await clearOfflineSnapshot().catch(ignore);
    setState(nobody);
    return true;
  }, []);

  const retry = useCallback(() => {
    setState((old) => ({ ...old, done: false }));
    void checkSession();
  }, [checkSession]);

  return { ...state, checkSession, retry, signOut, signOutError, clearSignOutError: () => setSignOutError('') };
}

/** Whether what is on screen is of use only to somebody who is signed in. */
function needsSignIn(): boolean {
  return isNative || /^\/panel(\/|$)/.test(window.location.pathname);
}

function ignore() {}
