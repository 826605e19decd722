import { Hono } from 'hono';
import { type Env, Refusal } from './http';

/** Each area adds its paths below /api/v1. */
const areas: ((api: Hono<Env>) => void)[] = [];

export function createApp(): Hono<Env> {
  const app = new Hono<Env>();
  const api = new Hono<Env>();
  for (const area of areas) area(api);
  api.all('*', (call) =>
    call.json(
      { message: `Serwer przykładowy nie zna adresu ${call.req.method} ${call.req.path}`, code: 'UNKNOWN_PATH' },
      404,
    ),
  );
  app.route('/api/v1', api);
  app.onError((error, call) => {
    if (error instanceof Refusal) {
      return call.json({ message: error.message, code: error.code, fields: error.fields }, error.status);
    }
    console.error(error);
    return call.json({ message: 'Wystąpił nieoczekiwany błąd serwera.', code: 'SERVER_ERROR' }, 500);
  });
  return app;
}
