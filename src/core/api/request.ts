import { text } from '../../ui/translation';
import { raise } from '../events';
import { restoreSessionToken, sessionStamp } from '../session/state';
import { isPageEnding, isSameSession } from '../session/tabs';
import { ApiError, isAnswerLost, isOutdated, offlineError, unconfirmed } from './error';
import { isKeyed, sendKeyed } from './keyed';
import { fetchFromServer, fetchUntilSilent, isOnline, sessionHeaders } from './server';
import {
  changeSession,
  changesSession,
  isSessionSettled,
  sessionNow,
  sessionSettled,
  takeUpAnswer,
  takeUpRefusal,
} from './session-change';

export type Method = 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

/** What the client itself reads of an answer. */
export interface Answer {
  id?: string;
  tenant_id?: string;
  csrf?: unknown;
  token?: unknown;
  message?: unknown;
  code?: string;
  fields?: unknown;
}

/**
 * The one way to the server: a path under /api/v1 with an optional JSON body, which makes it a POST unless a method
 * is given. Fails with an `ApiError`. After a write that met a conflict or got no answer, what is shown loads again by
 * itself. The message of a POST without an answer says whether to look first: with a key (`sendKeyed`) it can go out again.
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

/**
 * Makes sure that this tab still speaks for the person and organization that it shows. When another tab has changed them
 * it fails, and `orva-session-changed` has been raised. To be called before whatever does not go through `apiRequest`.
 */
export function confirmSession(writes = true): Promise<void> {
  return isSameSession(writes) ? Promise.resolve() : askWhoIsHere(writes);
}

let asking: Promise<unknown> | undefined;

async function askWhoIsHere(writes: boolean): Promise<void> {
  await sessionSettled();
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
  if (changesSession(path)) return changeSession(path, (giveUp) => converse(path, body, method, giveUp));
  // On a silent line only a question is given up: nobody would know what became of a write.
  return converse(path, body, method, method === 'GET' ? new AbortController() : undefined);
}

async function converse<T>(path: string, body: unknown, method: Method, giveUp?: AbortController): Promise<T> {
  const asked = sessionNow();
  const response = await send(path, body, method, giveUp);
  const answer: Answer =
    (await response.json().catch(() => {
      throw new ApiError(text('Serwer nie zwrócił prawidłowej odpowiedzi. Spróbuj ponownie.'), {
        code: 'INVALID_RESPONSE',
        status: response.status,
      });
    })) ?? {};
  if (!response.ok) {
    takeUpRefusal(path, response.status, answer.code, asked);
    throw refusal(response.status, answer, text('Nie udało się połączyć'));
  }
  await takeUpAnswer(path, answer, asked);
  if (isSessionSettled()) raise('orva-answered');
  // Another organization's data are not shown under this one's name.
  if (method === 'GET' && !isForAnybody.test(path)) await confirmSession(false);
  return answer as T;
}

async function send(path: string, body: unknown, method: Method, giveUp?: AbortController) {
  const couldLeave = isOnline();
  const request = {
    method,
    headers: { 'Content-Type': 'application/json', ...sessionHeaders(true) },
    body: body === undefined ? undefined : JSON.stringify(body),
  };
  try {
    return await (giveUp ? fetchUntilSilent(path, request, giveUp) : fetchFromServer(path, request));
  } catch {
    throw offlineError(!couldLeave);
  }
}

export function refusal(status: number, { message, code, fields }: Answer, fallback: string): ApiError {
  return new ApiError(message ? String(message) : fallback, { code, status, fields });
}
