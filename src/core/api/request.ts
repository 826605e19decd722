import { text } from '../../ui/translation';
import { raise } from '../events';
import {
  bumpSessionGeneration,
  clearSession,
  getSessionGeneration,
  keepSessionToken,
  restoreSessionToken,
  setCsrfToken,
  setSessionOwner,
  setSignedIn,
} from '../session/state';
import { ApiError, isAnswerLost, isOutdated, offlineError, unconfirmed } from './error';
import { fetchFromServer, sessionHeaders } from './server';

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
 * itself; and where the server would take a repeat for another write, the message asks to look before trying again.
 */
export async function apiRequest<T = unknown>(
  path: string,
  body?: unknown,
  method: Method = body === undefined ? 'GET' : 'POST',
): Promise<T> {
  const couldLeave = isOnline();
  try {
    return await exchange<T>(path, body, method);
  } catch (error) {
    if (method === 'GET' || hasOwnRules.test(path) || !couldLeave || !isOutdated(error)) throw error;
    raise('orva-outdated');
    const addsAnew = method === 'POST' && !isRecognised(body);
    throw addsAnew && error instanceof ApiError && isAnswerLost(error) ? unconfirmed(error) : error;
  }
}

/** A POST that asks for something, or says what may be said twice: it can simply be sent again. */
export function apiQuestion<T = unknown>(path: string, body: unknown): Promise<T> {
  return exchange(path, body, 'POST');
}

/**
 * A visitor of the public site has nothing to check, and whoever comes or goes may simply try again. The attendance list
 * loads anew only when asked to: until then a mark is refused that somebody else has changed.
 */
const hasOwnRules = /^\/(public\/.+|auth\/(login|logout|forgot|context)|attendance)$/;

/** Whether the server knows a repeat of this write by a key that the client has made for it. */
function isRecognised(body: unknown): boolean {
  return !!body && typeof body === 'object' && repeatKeys.some((key) => key in body);
}

const repeatKeys = ['request_key', 'request_id', 'reference'];

/** Without a network nothing leaves the device. */
function isOnline(): boolean {
  return globalThis.navigator?.onLine !== false;
}

async function exchange<T>(path: string, body: unknown, method: Method): Promise<T> {
  if (method !== 'GET' && !path.endsWith('preview')) raise('orva-write');
  await restoreSessionToken();
  const sentIn = getSessionGeneration();
  const response = await send(path, body, method);
  const answer = await readAnswer(response);
  // An answer to a request of an earlier session still reaches its caller, but must not touch the present session.
  // Signing in and out is the person's latest word, whatever expired meanwhile.
  const isCurrent = sentIn === getSessionGeneration() || path === '/auth/login' || path === '/auth/logout';

  if (!response.ok) {
    if (isCurrent) noticeExpiry(response.status, answer.code, path);
    throw refusal(response.status, answer, text('Nie udało się połączyć'));
  }
  if (isCurrent) await takeUpSession(path, answer);
  return answer as T;
}

async function send(path: string, body: unknown, method: Method): Promise<Response> {
  try {
    return await fetchFromServer(path, {
      method,
      headers: { 'Content-Type': 'application/json', ...sessionHeaders(true) },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
  } catch {
    throw offlineError();
  }
}

async function readAnswer(response: Response): Promise<Answer> {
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
  setSignedIn(false);
  bumpSessionGeneration();
  raise('orva-session-expired');
}

async function takeUpSession(path: string, answer: Answer): Promise<void> {
  if (path === '/me' || path === '/auth/login') setSignedIn(true);
  if (path === '/me') setSessionOwner(answer);
  if (answer.csrf) setCsrfToken(String(answer.csrf));
  // Other answers use `token` for things of their own, such as the attendance code.
  if (answer.token && path.startsWith('/auth/')) await keepSessionToken(String(answer.token));
  if (path === '/auth/logout') await clearSession();
}
