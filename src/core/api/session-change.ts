import { raise } from '../events';
import { isNative } from '../platform';
import {
  bumpSessionGeneration,
  clearSession,
  expireSession,
  forgetSessionOwner,
  getSessionGeneration,
  isSignedIn,
  keepSessionToken,
  sessionOwner,
  setCsrfToken,
  setSessionOwner,
  setSignedIn,
} from '../session/state';
import { dropMark, isPageEnding, restoreMark, sessionMark } from '../session/tabs';
import type { SessionUser } from '../session/user';
import { errorStatus } from './error';
import { inTime } from './in-time';
import { type Answer, apiRequest } from './request';
import { fetchFromServer, sessionHeaders } from './server';

/*
 * For whom the page speaks changes with three calls: a sign-in, a sign-out, and the way into another organization. Always
 * in this order:
 *
 * 1. The call sets out. From now on the server may know somebody else, so the other tabs have to ask (`dropMark`), and
 *    every further call of this page waits (`sessionSettled`).
 * 2. Its answer is taken up. After a refusal all is as before, and the other tabs need not ask.
 * 3. What has waited asks /me, and sets out if the page still speaks for whom it shows (`confirmSession`).
 */
export const changesSession = (path: string) => /^\/auth\/(login|logout|context)$/.test(path);

let changing: Promise<unknown> | undefined;
let giveUp = new AbortController();

/** Whether it is certain for whom the next call would speak. */
export const isSessionSettled = () => !changing;
export const sessionSettled = () => changing;

export function changeSession<T>(path: string, send: (giveUp: AbortController) => Promise<T>): Promise<T> {
  // Anna signs out on a line that hangs, and Piotr signs in: her late answer would throw him out.
  giveUp.abort();
  giveUp = new AbortController();
  const answer = send(giveUp);
  dropMark();
  // Another organization's data must not come under this one's name. A sign-out brings none: ten seconds are enough.
  const change = Promise.allSettled([path === '/auth/logout' ? inTime(answer) : answer]).then(() => {
    if (changing === change) changing = undefined;
  });
  changing = change;
  return answer;
}

/** In a browser a sign-in alone leaves the generation as it is. */
let signIns = 0;

/** The session in which a call sets out. */
export const sessionNow = () => ({ generation: getSessionGeneration(), signIns, mark: sessionMark() });

type Session = ReturnType<typeof sessionNow>;

/**
 * A late answer still reaches whoever has asked, but says nothing of a session that has begun since. Signing in and out is
 * the person's latest word, whatever has expired meanwhile.
 */
const isCurrent = (path: string, asked: Session) =>
  (asked.generation === getSessionGeneration() && asked.signIns === signIns) || /^\/auth\/log(in|out)$/.test(path);

export async function takeUpAnswer(path: string, answer: Answer, asked: Session): Promise<void> {
  if (!isCurrent(path, asked)) return;
  if (path === '/auth/login' && isNative && isSignedIn()) await makeRoomFor(answer.token);
  if (path === '/me' || path === '/auth/login') setSignedIn(true);
  if (answer.csrf) setCsrfToken(String(answer.csrf));
  if (path === '/me' && setSessionOwner(answer, asked.mark) && !isPageEnding()) {
    bumpSessionGeneration();
    raise('orva-session-changed', answer as SessionUser);
  }
  if (changesSession(path)) dropMark();
  if (path === '/auth/login') {
    signIns++;
    forgetSessionOwner();
  }
  // Other answers use `token` for things of their own, such as the attendance code.
  if (answer.token && path.startsWith('/auth/')) await keepSessionToken(String(answer.token));
  if (path === '/auth/logout') await clearSession();
}

/**
 * The password was right, and a mother is still signed in on this phone. If it is somebody else's, she is signed out as by
 * herself: her pushes would go on coming. Whoever signs in once more, as an invitation asks for, keeps them.
 */
async function makeRoomFor(token: unknown): Promise<void> {
  const headers = { ...sessionHeaders(), Authorization: `Bearer ${token}` };
  const asked = fetchFromServer('/me', { headers }).then((answer): Promise<Answer> => answer.json());
  const next = await inTime(asked).catch(() => undefined);
  if (sessionOwner().endsWith(`|${next?.id}`)) return;
  // He is let in also when she cannot be signed out: his code holds only once, and the phone forgets her token.
  const ended = endSession().catch(clearSession);
  await inTime(ended).catch(() => giveUp.abort());
  await ended;
}

/** Signs out, which ends the pushes to this phone. Fails while the session may still stand. */
export async function endSession(): Promise<void> {
  const phone = isNative && (await import('../device/phone'));
  // The registration is of no importance beside the sign-out, for which half the time is left.
  if (phone) await inTime(phone.unregisterPush({ invitesAgain: true }), 5000).catch(() => undefined);
  try {
    await apiRequest('/auth/logout', {});
  } catch (error) {
    // The server may know no such session any more, which is all that signing out is for.
    if (errorStatus(error) !== 401) throw error;
    await clearSession();
  }
}

export function takeUpRefusal(path: string, status: number, code: string | undefined, asked: Session): void {
  if (isCurrent(path, asked)) noticeExpiry(status, code, path);
  if (status < 500 && changesSession(path)) restoreMark(asked.mark);
}

export function noticeExpiry(status: number, code: string | undefined, path: string): void {
  if (status !== 401 || path.startsWith('/auth/')) return;
  if (code !== 'SESSION_EXPIRED' && code !== 'AUTH_REQUIRED') return;
  if (changing) {
    // Whoever is signing out reads no "Sesja wygasła". If that fails, the panel asks again.
    const generation = getSessionGeneration();
    void changing.then(() => generation === getSessionGeneration() && raise('orva-outdated'));
    return;
  }
  expireSession();
  raise('orva-session-expired');
}
