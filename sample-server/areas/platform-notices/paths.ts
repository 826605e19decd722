import type { Hono } from 'hono';
import type { Env } from '../../http';
import { platformNoticesOf } from './state';

export function platformNoticePaths(api: Hono<Env>) {
  api.get('/platform-center/notices/active', (call) => call.json({ items: platformNoticesOf(call.get('world')) }));
}
