/*
 * Keeps an event stream open for each connected screen and passes on what happens to its user.
 */
import type { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { Env } from '../../http';
import { listen } from '../../live';
import { unreadMessages } from '../messages/views';

/** Screens take a stream that is silent for 65 seconds for dead. */
const pingEvery = 25_000;

export function livePaths(api: Hono<Env>) {
  api.get('/events', (call) =>
    streamSSE(call, async (stream) => {
      const world = call.get('world');
      const userId = call.get('user').id;
      let stop = () => {};
      // The stream closes when this callback returns, so the promise holds it open until the
      // client leaves or a write fails.
      await new Promise<void>((end) => {
        const send = (event: string, data: unknown = {}) =>
          stream.writeSSE({ event, data: JSON.stringify(data) }).catch(end);
        // One lost ping leaves a gap of 50 seconds, still under the 65; two would exceed it.
        const ping = setInterval(() => void send('ping'), pingEvery);
        const leave = listen(world, { userId, send, end });
        stop = () => {
          clearInterval(ping);
          leave();
        };
        stream.onAbort(end);
        void send('ready', { unread: { messages: unreadMessages(world, userId) } });
      });
      // Without this the timer and the listener would outlive the connection.
      stop();
    }),
  );
}
