import type { HttpBindings } from '@hono/node-server';
import { createMiddleware } from 'hono/factory';
import type { Call, Env } from './http';
import { platformState } from './world';

/** Trouble that a test has arranged for coming calls. */
export interface Trouble {
  /** The path below /api/v1 without its query; a final * stands for anything. */
  path: string;
  method?: string;
  /** Without a status the call has its effect. */
  status?: number;
  code?: string;
  message?: string;
  fields?: unknown;
  headers?: Record<string, string>;
  /** The call has its effect, but the connection is cut before the answer. */
  lose?: boolean;
  /** How many calls it meets; 1 unless given. */
  times: number;
}

export const troublesOf = platformState<Trouble[]>(() => []);

const meets = (trouble: Trouble, method: string, path: string) =>
  (!trouble.method || trouble.method === method) &&
  (trouble.path.endsWith('*') ? path.startsWith(trouble.path.slice(0, -1)) : path === trouble.path);

function cutConnection(call: Call): void {
  const socket = (call.env as Partial<HttpBindings> | undefined)?.incoming?.socket;
  // A browser silently repeats a request whose connection closes without a byte, so this one ends in noise.
  if (socket) socket.end('connection lost\r\n\r\n');
  else call.res = new Response(new ReadableStream({ start: (body) => body.error(new TypeError('Connection lost')) }));
}

/** Lets a call fail or lose its answer when a test has arranged so. */
export const meetTrouble = createMiddleware<Env>(async (call, next) => {
  const troubles = troublesOf(call.get('world'));
  const path = call.req.path.replace(/^\/api\/v1/, '');
  const trouble = path.startsWith('/sample/') ? undefined : troubles.find((one) => meets(one, call.req.method, path));
  if (trouble) {
    if (--trouble.times <= 0) troubles.splice(troubles.indexOf(trouble), 1);
    if (trouble.status) {
      const { code = 'ARRANGED', message = 'Serwer jest chwilowo niedostępny.', fields } = trouble;
      return Response.json({ message, code, fields }, { status: trouble.status, headers: trouble.headers });
    }
  }
  await next();
  if (trouble?.lose) cutConnection(call);
});
