import { vi } from 'vitest';
import { installBridge, nativeSide, type Platform, PlayedPhone } from '../../../tests/support/phone';
import type { SessionUser } from '../session';

export const user = { id: 'u1', tenant_id: 't1', role: 'instructor', name: 'Iga' } as SessionUser;

// biome-ignore lint/suspicious/noExplicitAny: tests know what they send
type Body = any;
type Answer = { status?: number; body?: object } | 'offline';
/** What an earlier run has left in the secure storage. */
type Stored = Iterable<[string, unknown]>;
type Answers = Record<string, Answer | ((body: Body) => Answer | Promise<Answer>)>;

let phone: PlayedPhone;

/**
 * A fresh run of the app on a played phone, in front of a server that answers as `answers` says: by "GET /me", with the
 * signed-in person unless told otherwise. A path without an answer gives an empty object.
 */
export async function startPhone({ platform = 'android' as Platform, signedIn = true, secure = [] as Stored } = {}) {
  phone = new PlayedPhone(platform);
  for (const [key, value] of secure) phone.secure.set(key, value);
  const page = new EventTarget() as EventTarget & Record<string, unknown>;
  page.history = { back: vi.fn() };
  const stored = new Map(signedIn ? [['orva_signed_in', '1']] : []);
  vi.stubGlobal('window', page);
  vi.stubGlobal('document', new EventTarget());
  vi.stubGlobal('localStorage', storageOver(stored));
  vi.stubGlobal('sessionStorage', storageOver(new Map()));
  vi.stubGlobal('androidBridge', undefined);
  vi.stubGlobal('webkit', undefined);
  Object.assign(
    globalThis,
    nativeSide(() => phone),
  );
  installBridge({ platform, headers: phone.headers });
  phone.deliver = (globalThis as unknown as { phoneEvent: typeof phone.deliver }).phoneEvent;

  const answers: Answers = { 'GET /me': { body: user } };
  const requests: { name: string; body: Body; token: string | null }[] = [];
  vi.stubGlobal('fetch', async (url: string, { method = 'GET', body, headers, signal }: RequestInit = {}) => {
    const name = `${method} ${url.replace(/^.*\/api\/v1/, '')}`;
    const sent = body ? JSON.parse(String(body)) : undefined;
    requests.push({ name, body: sent, token: new Headers(headers).get('Authorization') });
    const answer = answers[name];
    const givenUp = new Promise<Answer>((done) => signal?.addEventListener('abort', () => done('offline')));
    const said = typeof answer === 'function' ? await Promise.race([answer(sent), givenUp]) : answer;
    const { status = 200, body: content = {} } = heard(said);
    return Response.json(content, { status });
  });

  // Each run registers the plugins again, which the bridge remarks on.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.resetModules();
  const device = await import('./index');
  const events = await import('../events');
  const session = await import('../session');
  return { phone, device, events, session, answers, requests, page };
}

const storageOver = (values: Map<string, string>) => ({
  getItem: (key: string) => values.get(key) ?? null,
  setItem: (key: string, value: string) => values.set(key, value),
  removeItem: (key: string) => values.delete(key),
});

function heard(answer: Answer | undefined) {
  if (answer === 'offline') throw new TypeError('Failed to fetch');
  return answer ?? {};
}

export const refusal = (status: number, code?: string) => ({ status, body: { code, message: 'Nie' } });
