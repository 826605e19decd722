import { apiBaseUrl, isNative } from '../platform';
import { getBearerToken, getCsrfToken } from '../session/state';

/** A browser is known by its cookie; the phone sends none. */
export const sendsCookies = !isNative;

/** What tells the server who is asking, in every kind of request. Writes need `withCsrf`. */
export function sessionHeaders(withCsrf = false): Record<string, string> {
  const headers: Record<string, string> = {};
  if (withCsrf && getCsrfToken()) headers['X-CSRF-Token'] = getCsrfToken();
  if (isNative) headers['X-Orva-Native'] = '1';
  if (getBearerToken()) headers.Authorization = `Bearer ${getBearerToken()}`;
  return headers;
}

/** Without a network nothing leaves the device. */
export function isOnline(): boolean {
  return globalThis.navigator?.onLine !== false;
}

/** The address of a path under /api/v1. */
export function serverUrl(path: string): string {
  return `${apiBaseUrl}/api/v1${path}`;
}

/** Asks for a path under /api/v1, with the cookies where there are any. */
export function fetchFromServer(path: string, request: RequestInit): Promise<Response> {
  // The next person uses the same browser: it keeps only what anybody may see.
  const cache = /^\/(public|(store|promotions)\/media)\//.test(path) ? 'default' : 'no-store';
  return fetch(serverUrl(path), { ...request, cache, credentials: sendsCookies ? 'include' : 'omit' });
}

/** After a minute without a byte nothing more will come. A large answer may take longer, for as long as it grows. */
const longestSilence = 60_000;

/** The questions under way. `since` tells when one set out, or when its answer has last brought something. */
export const awaited = new Set<{ path: string; since: number; isAnswered?: boolean }>();

/** "coming" while an answer for the path comes in; "silent" when a question has waited so many milliseconds for a byte. */
export function lineOf(path: string, patience = 0): '' | 'coming' | 'silent' {
  const waits = (time: number) => (one: { since: number }) => performance.now() - one.since >= time;
  const asked = [...awaited].filter((one) => one.path === path);
  // A signal may die in the middle of an answer.
  if (asked.some((one) => one.isAnswered && !waits(10_000)(one))) return 'coming';
  return asked.some(waits(patience)) ? 'silent' : '';
}

/** `fetchFromServer` for what may be given up: fails once the line has fallen silent, also in the middle of the answer. */
export async function fetchUntilSilent(
  path: string,
  request: RequestInit,
  giveUp: AbortController,
): Promise<Pick<Response, 'ok' | 'status' | 'json'>> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const question = { path, since: 0, isAnswered: false };
  const wait = (isAnswered: boolean) => {
    clearTimeout(timer);
    timer = setTimeout(() => giveUp.abort(), longestSilence);
    Object.assign(question, { since: performance.now(), isAnswered });
  };
  wait(false);
  awaited.add(question);
  try {
    const { ok, status, body } = await fetchFromServer(path, { ...request, signal: giveUp.signal });
    wait(true);
    // By hand: a stream between would take half as long again for the data of a large club.
    const reader = body?.getReader();
    const decoder = new TextDecoder();
    let text = '';
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      wait(true);
      text += decoder.decode(part.value, { stream: true });
    }
    return { ok, status, json: async () => JSON.parse(text + decoder.decode()) };
  } finally {
    clearTimeout(timer);
    awaited.delete(question);
  }
}
