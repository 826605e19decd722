import type { Hono } from 'hono';
import { createMiddleware } from 'hono/factory';
import { body, type Env, invalid } from './http';
import { endStreams, publish } from './live';
import type { Trouble } from './world';

const wait = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

const meets = (trouble: Trouble, method: string, path: string) =>
  (!trouble.method || trouble.method === method) &&
  (trouble.path.endsWith('*') ? path.startsWith(trouble.path.slice(0, -1)) : path === trouble.path);

/** Lets a call fail or be late when a test has arranged so. */
export const meetTrouble = createMiddleware<Env>(async (call, next) => {
  const { troubles } = call.get('world');
  const path = call.req.path.replace(/^\/api\/v1/, '');
  const trouble = path.startsWith('/sample/') ? undefined : troubles.find((one) => meets(one, call.req.method, path));
  if (trouble) {
    if (--trouble.times <= 0) troubles.splice(troubles.indexOf(trouble), 1);
    if (trouble.delay) await wait(trouble.delay);
    if (trouble.status) {
      const { code = 'ARRANGED', message = 'Serwer jest chwilowo niedostępny.', fields } = trouble;
      return Response.json({ message, code, fields }, { status: trouble.status, headers: trouble.headers });
    }
  }
  await next();
});

/**
 * What only tests call, on their own copy: `/sample/arrange` for trouble, `/sample/event` for live events, and
 * `/sample/mail` for the e-mails that the platform would have sent.
 */
export function troublePaths(api: Hono<Env>) {
  api.post('/sample/arrange', async (call) => {
    const trouble = await body<Partial<Trouble>>(call);
    if (!trouble.path?.startsWith('/')) invalid('path', 'Podaj ścieżkę, np. /bootstrap.');
    call.get('world').troubles.push({ times: 1, ...trouble, path: trouble.path });
    return call.json({ message: 'Przygotowano.' });
  });

  api.get('/sample/mail', (call) => call.json({ items: call.get('world').mail }));

  api.post('/sample/event', async (call) => {
    const { event = 'ping', data, end } = await body<{ event?: string; data?: unknown; end?: boolean }>(call);
    publish(call.get('world'), event, data);
    if (end) endStreams(call.get('world'));
    return call.json({ message: 'Wysłano.' });
  });
}
