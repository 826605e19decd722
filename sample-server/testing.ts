import type { Hono } from 'hono';
import { createApp } from './app';
import { commonPassword } from './areas/account/paths';
import type { Env } from './http';
import { emailOf } from './seed/accounts';

interface Answer {
  status: number;
  // biome-ignore lint/suspicious/noExplicitAny: tests read whatever an answer holds
  answer: any;
}

export type Send = (path: string, body?: unknown, method?: string) => Promise<Answer>;

/** A browser that nobody has signed in yet. Browsers with the same `copy` share their data. */
export function browser(app: Hono<Env> = createApp(), copy: string = crypto.randomUUID()): Send {
  let session = '';
  let csrf = '';
  return async (path, body, method = body === undefined ? 'GET' : 'POST') => {
    const response = await app.request(`/api/v1${path}`, {
      method,
      headers: {
        'Content-Type': 'application/json',
        Cookie: `orva_sample=${copy}; orva_session=${session}`,
        'X-CSRF-Token': csrf,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    session = /orva_session=([^;]*)/.exec(response.headers.getSetCookie().join())?.[1] ?? session;
    const answer = response.headers.get('Content-Type')?.includes('json')
      ? await response.json()
      : await response.text();
    csrf = answer.csrf ?? csrf;
    return { status: response.status, answer };
  };
}

/** The browser of a sample account: "owner", "parent", "iga.zmuda"… */
export async function signIn(name: string, app?: Hono<Env>, copy?: string): Promise<Send> {
  const send = browser(app, copy);
  const { status, answer } = await send('/auth/login', { email: emailOf(name), password: commonPassword() });
  if (status !== 200) throw new Error(answer.message);
  return send;
}
