import type { Hono } from 'hono';
import type { Env } from '../../http';
import type { World } from '../../world';
import { unreadMessagesOf } from './state';

export const unreadMessages = (world: World, userId: string) => unreadMessagesOf(world)[userId] ?? 0;

export function messagePaths(api: Hono<Env>) {
  api.get('/message-center/unread-count', (call) =>
    call.json({ unread: unreadMessages(call.get('world'), call.get('user').id) }),
  );
}
