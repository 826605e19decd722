/*
 * Builds the HTTP application that serves the joined paths of all areas under /api/v1. A request
 * passes CORS, the session lookup, arranged trouble, compression and the session check before it
 * reaches a path. Errors thrown on the way end in one handler, which turns them into JSON.
 */
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { joinPaths } from './area';
import { areas } from './areas';
import { Copies } from './copies';
import { type Env, Refusal } from './http';
import { findSession, requireSession } from './session';
import { meetTrouble } from './trouble';

/** Where the web view of the phone app says it comes from. */
const phoneOrigin = /^(https?|capacitor):\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

export function createApp(copies = new Copies()): Hono<Env> {
  const app = new Hono<Env>();
  const api = new Hono<Env>();
  api.use(cors({ origin: (origin) => (phoneOrigin.test(origin) ? origin : null), exposeHeaders: ['Retry-After'] }));
  // Compression leaves the event stream alone.
  api.use(findSession(copies), meetTrouble, compress(), requireSession);
  api.route('/', joinPaths(areas));
  // Added after the joined paths, so a request gets here only when none of them answered.
  api.all('*', (call) =>
    call.json(
      { message: `Serwer przykładowy nie zna adresu ${call.req.method} ${call.req.path}`, code: 'UNKNOWN_PATH' },
      404,
    ),
  );
  app.route('/api/v1', api);
  app.onError((error, call) => {
    // A Refusal brings its own status, code and fields; any other error is logged, and the caller
    // sees a plain 500.
    if (error instanceof Refusal) {
      return call.json({ message: error.message, code: error.code, fields: error.fields }, error.status);
    }
    console.error(error);
    return call.json({ message: 'Wystąpił nieoczekiwany błąd serwera.', code: 'SERVER_ERROR' }, 500);
  });
  return app;
}
