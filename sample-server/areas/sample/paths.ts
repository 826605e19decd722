import type { Hono } from 'hono';
import { body, type Env, invalid } from '../../http';
import { endStreams, publish } from '../../live';
import { mailOf } from '../../mail';
import { type Trouble, troublesOf } from '../../trouble';

/**
 * What only tests call, on their own copy: `/sample/arrange` for trouble, `/sample/event` for live events, and
 * `/sample/mail` for the e-mails that the platform would have sent.
 */
export function samplePaths(api: Hono<Env>) {
  api.post('/sample/arrange', async (call) => {
    const trouble = await body<Partial<Trouble>>(call);
    if (!trouble.path?.startsWith('/')) invalid('path', 'Podaj ścieżkę, np. /bootstrap.');
    troublesOf(call.get('world')).push({ times: 1, ...trouble, path: trouble.path });
    return call.json({ message: 'Przygotowano.' });
  });

  api.get('/sample/mail', (call) => call.json({ items: mailOf(call.get('world')) }));

  api.post('/sample/event', async (call) => {
    const { event = 'ping', data, end } = await body<{ event?: string; data?: unknown; end?: boolean }>(call);
    publish(call.get('world'), event, data);
    if (end) endStreams(call.get('world'));
    return call.json({ message: 'Wysłano.' });
  });
}
