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
  return fetch(serverUrl(path), { ...request, credentials: sendsCookies ? 'include' : 'omit' });
}

/** After a minute without a byte nothing more will come. A large answer may take longer, for as long as it grows. */
const longestSilence = 60_000;

/** The paths whose answer has not begun to come. */
export const unheard = new Set<string>();

/** The same for what may be given up: fails once the line has fallen silent, also in the middle of the answer. */
export async function fetchUntilSilent(
  path: string,
  request: RequestInit,
  silence: AbortController,
): Promise<Response> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => silence.abort(), longestSilence);
  };
  const heard = new TransformStream<Uint8Array, Uint8Array>({
    transform(part, answer) {
      wait();
      answer.enqueue(part);
    },
  });
  wait();
  unheard.add(path);
  try {
    const answer = await fetchFromServer(path, { ...request, signal: silence.signal }).finally(() =>
      unheard.delete(path),
    );
    const text = answer.body && (await new Response(answer.body.pipeThrough(heard)).text());
    return new Response(text || null, answer);
  } finally {
    clearTimeout(timer);
  }
}
