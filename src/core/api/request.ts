import { text } from '../../ui/translation';
import { raise } from '../events';
import {
  bumpSessionGeneration,
  clearSession,
  expireSession,
  forgetSessionOwner,
  getSessionGeneration,
  keepSessionToken,
  restoreSessionToken,
  sessionStamp,
  setCsrfToken,
  setSessionOwner,
  setSignedIn,
} from '../session/state';
import { dropMark, isPageEnding, isSameSession, restoreMark, sessionMark } from '../session/tabs';
import type { SessionUser } from '../session/user';
import { ApiError, isAnswerLost, isOutdated, offlineError, unconfirmed } from './error';
import { inTime } from './in-time';
import { isKeyed, sendKeyed } from './keyed';
import { fetchFromServer, fetchUntilSilent, isOnline, sessionHeaders } from './server';

export type Method = 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

/** What the client itself reads of an answer. */
export interface Answer {
  id?: string;
  tenant_id?: string;
  message?: unknown;
  code?: string;
  fields?: unknown;
  csrf?: unknown;
  token?: unknown;
}

/**
 * The one way to the server: a path under /api/v1 with an optional JSON body, which makes it a POST unless a method
 * is given. Fails with an `ApiError`. After a write that met a conflict or got no answer, what is shown loads again by
 * itself, and the message of a creation says what to do before trying again: `sendKeyed` sees to those that have a key.
 */
export async function apiRequest<T = unknown>(
  path: string,
  body?: unknown,
  method: Method = body === undefined ? 'GET' : 'POST',
): Promise<T> {
  if (method !== 'GET') raise('orva-write');
  await setOut(path, method);
  const hasKey = method === 'POST' && isKeyed(body);
  const send = (sent: unknown) => exchange<T>(path, sent, method);
  try {
    return await (hasKey ? sendKeyed(path, body, send) : send(body));
  } catch (error) {
    if (method === 'GET' || hasOwnRules.test(path) || !isOutdated(error)) throw error;
    raise('orva-outdated');
    // Without a key the server would take a repeat for another write.
    throw method === 'POST' && !hasKey && isAnswerLost(error) ? unconfirmed(error, checkFirst) : error;
  }
}

const checkFirst = text('Zmiana mogła zostać zapisana. Sprawdź to, zanim spróbujesz ponownie.');

/** A POST that asks for something, or says what may be said twice: it can simply be sent again. */
export async function apiQuestion<T = unknown>(path: string, body: unknown): Promise<T> {
  await setOut(path, 'POST');
  return exchange(path, body, 'POST');
}

/**
 * A visitor of the public site has nothing to check, and whoever comes or goes may simply try again. The attendance list
 * loads anew only when asked to: until then a mark is refused that somebody else has changed.
 */
const hasOwnRules = /^\/(public\/.+|auth\/(login|logout|forgot|context)|attendance)$/;

/** What comes before a call. When this fails, nothing has left the device. */
async function setOut(path: string, method: Method): Promise<void> {
  const writes = method !== 'GET' && !path.endsWith('preview');
  await restoreSessionToken();
  await (isForAnybody.test(path) || confirmSession(writes));
}

const isForAnybody = /^\/(me|public\/.+|auth\/(login|forgot|reset))$/;

let asking: Promise<unknown> | undefined;
/** This tab itself signs in or out, or enters another organization: until that is settled there is nothing to ask. */
let changing: Promise<unknown> | undefined;
/** Whether it is certain for whom the next call would speak. */
export const isSessionSettled = () => !changing;

/**
 * Makes sure that this tab still speaks for the person and organization that it shows. When another tab has changed them
 * it fails, and `orva-session-changed` has been raised. To be called before whatever does not go through `apiRequest`.
 */
export function confirmSession(writes = true): Promise<void> {
  return isSameSession(writes) ? Promise.resolve() : askWhoIsHere(writes);
}

async function askWhoIsHere(writes: boolean): Promise<void> {
  await changing;
  if (isPageEnding()) return never;
  const session = sessionStamp();
  asking ??= exchange('/me', undefined, 'GET').finally(() => {
    asking = undefined;
  });
  await asking;
  if (session !== sessionStamp()) {
    if (isPageEnding()) return never;
    throw new ApiError(text('Sesja została zmieniona. Spróbuj ponownie.'), { code: 'SESSION_CHANGED', status: 403 });
  }
  // It may have changed once more since the server was asked.
  if (!isSameSession(false)) await askWhoIsHere(writes);
}

/** The page goes before anybody could read a failure. */
const never = new Promise<never>(() => {});

function exchange<T>(path: string, body: unknown, method: Method): Promise<T> {
  const answer = converse<T>(path, body, method);
  if (changesSession.test(path)) {
    // What became of a lost sign-out, /me can tell. Another organization's data must not come under this one's name.
    const change = Promise.allSettled([path === '/auth/logout' ? inTime(answer) : answer]).then(() => {
      if (changing === change) changing = undefined;
    });
    changing = change;
  }
  return answer;
}

async function converse<T>(path: string, body: unknown, method: Method): Promise<T> {
  const sentIn = getSessionGeneration();
  const mark = sessionMark();
  const sending = send(path, body, method);
  if (changesSession.test(path)) dropMark();
  const response = await sending;
  const answer = await readAnswer(response);
  // An answer to a request of an earlier session still reaches its caller, but must not touch the present session.
  // Signing in and out is the person's latest word, whatever expired meanwhile.
  const isCurrent = sentIn === getSessionGeneration() || path === '/auth/login' || path === '/auth/logout';

  if (!response.ok) {
    if (isCurrent) noticeExpiry(response.status, answer.code, path);
    if (response.status < 500 && changesSession.test(path)) restoreMark(mark);
    throw refusal(response.status, answer, text('Nie udało się połączyć'));
  }
  if (isCurrent) await takeUpSession(path, answer, mark);
  if (isSessionSettled()) raise('orva-answered');
  // Another organization's data are not shown under this one's name.
  if (method === 'GET' && !isForAnybody.test(path)) await confirmSession(false);
  return answer as T;
}

/** With these the session speaks for somebody else, or in another organization, from the moment the server hears them. */
const changesSession = /^\/auth\/(login|logout|context)$/;

/** Ends the latest of them: a late answer to a sign-out would throw out whoever has signed in since. */
let sessionChange = new AbortController();

async function send(path: string, body: unknown, method: Method): Promise<Pick<Response, 'ok' | 'status' | 'json'>> {
  const couldLeave = isOnline();
  const request = {
    method,
    headers: { 'Content-Type': 'application/json', ...sessionHeaders(true) },
    body: body === undefined ? undefined : JSON.stringify(body),
  };
  const silence = new AbortController();
  const isChange = changesSession.test(path);
  if (isChange) {
    sessionChange.abort();
    sessionChange = silence;
  }
  try {
    // Nobody knows what became of another write, so it is waited for.
    const isWaitedFor = method !== 'GET' && !isChange;
    return await (isWaitedFor ? fetchFromServer(path, request) : fetchUntilSilent(path, request, silence));
  } catch {
    throw offlineError(!couldLeave);
  }
}

async function readAnswer(response: Pick<Response, 'status' | 'json'>): Promise<Answer> {
  try {
    return ((await response.json()) ?? {}) as Answer;
  } catch {
    throw new ApiError(text('Serwer nie zwrócił prawidłowej odpowiedzi. Spróbuj ponownie.'), {
      code: 'INVALID_RESPONSE',
      status: response.status,
    });
  }
}

export function refusal(status: number, { message, code, fields }: Answer, fallback: string): ApiError {
  return new ApiError(message ? String(message) : fallback, { code, status, fields });
}

export function noticeExpiry(status: number, code: string | undefined, path: string): void {
  if (status !== 401 || path.startsWith('/auth/')) return;
  if (code !== 'SESSION_EXPIRED' && code !== 'AUTH_REQUIRED') return;
  expireSession();
  raise('orva-session-expired');
}

async function takeUpSession(path: string, answer: Answer, mark: string | null): Promise<void> {
  if (path === '/me' || path === '/auth/login') setSignedIn(true);
  if (answer.csrf) setCsrfToken(String(answer.csrf));
  if (path === '/me' && setSessionOwner(answer, mark) && !isPageEnding()) {
    bumpSessionGeneration();
    raise('orva-session-changed', answer as SessionUser);
  }
  if (changesSession.test(path)) dropMark();
  if (path === '/auth/login') forgetSessionOwner();
  // Other answers use `token` for things of their own, such as the attendance code.
  if (answer.token && path.startsWith('/auth/')) await keepSessionToken(String(answer.token));
  if (path === '/auth/logout') await clearSession();
}
