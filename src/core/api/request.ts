import { text } from '../../ui/translation';
import { raise } from '../events';
import { apiBaseUrl, isNative } from '../platform';
import {
  bumpSessionGeneration,
  clearSession,
  getBearerToken,
  getCsrfToken,
  getSessionGeneration,
  keepSessionToken,
  restoreSessionToken,
  setCsrfToken,
  setSignedIn,
} from '../session/state';
import { ApiError, isConflict, offlineError } from './error';

export type Method = 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

let refusedAsOutdated = false;

/** Whether the server has refused something since the last call because others were quicker. */
export function takeOutdated(): boolean {
  const taken = refusedAsOutdated;
  refusedAsOutdated = false;
  return taken;
}

interface Answer {
  message?: unknown;
  code?: string;
  fields?: unknown;
  csrf?: unknown;
  token?: unknown;
}

/**
 * The one way to the server: a path under /api/v1 with an optional JSON body, which makes it a POST unless a method
 * is given. Fails with an `ApiError`.
 */
export async function apiRequest<T = unknown>(path: string, body?: unknown, method?: Method): Promise<T> {
  await restoreSessionToken();
  const sentIn = getSessionGeneration();
  const response = await send(path, body, method);
  const answer = await readAnswer(response);
  // An answer to a request of an earlier session still reaches its caller, but must not touch the present session.
  // Signing in and out is the person's latest word, whatever expired meanwhile.
  const isCurrent = sentIn === getSessionGeneration() || path === '/auth/login' || path === '/auth/logout';

  if (!response.ok) {
    if (isCurrent) noticeExpiry(response.status, answer.code, path);
    const error = new ApiError(answer.message ? String(answer.message) : text('Nie udało się połączyć'), {
      code: answer.code,
      status: response.status,
      fields: answer.fields,
    });
    refusedAsOutdated ||= isConflict(error);
    throw error;
  }
  if (isCurrent) await takeUpSession(path, answer);
  return answer as T;
}

async function send(path: string, body: unknown, method?: Method): Promise<Response> {
  const headers: Record<string, string> = { 'Content-Type': 'application/json' };
  if (getCsrfToken()) headers['X-CSRF-Token'] = getCsrfToken();
  if (isNative) headers['X-Orva-Native'] = '1';
  if (getBearerToken()) headers.Authorization = `Bearer ${getBearerToken()}`;
  try {
    return await fetch(`${apiBaseUrl}/api/v1${path}`, {
      method: method ?? (body === undefined ? 'GET' : 'POST'),
      credentials: isNative ? 'omit' : 'include',
      headers,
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

function noticeExpiry(status: number, code: string | undefined, path: string) {
  if (status !== 401 || path.startsWith('/auth/')) return;
  if (code !== 'SESSION_EXPIRED' && code !== 'AUTH_REQUIRED') return;
  setSignedIn(false);
  bumpSessionGeneration();
  raise('orva-session-expired');
}

async function takeUpSession(path: string, answer: Answer): Promise<void> {
  if (path === '/me' || path === '/auth/login') setSignedIn(true);
  if (answer.csrf) setCsrfToken(String(answer.csrf));
  // Other answers use `token` for things of their own, such as the attendance code.
  if (answer.token && path.startsWith('/auth/')) await keepSessionToken(String(answer.token));
  if (path === '/auth/logout') await clearSession();
}
