import { iso } from '../../clock';
import { publish } from '../../live';
import type { World } from '../../world';
import { type Notice, noticesOf } from './state';

/** Puts a message into these people's inboxes and tells their open screens. */
export function notify(
  world: World,
  userIds: string[],
  message: Pick<Notice, 'title' | 'body' | 'category' | 'path'> & { urgent?: boolean },
): void {
  for (const user_id of new Set(userIds)) {
    noticesOf(world).unshift({
      urgent: false,
      ...message,
      id: crypto.randomUUID(),
      user_id,
      created_at: iso(Date.now()),
      read_at: null,
    });
    publish(world, 'notification.new', { category: message.category }, [user_id]);
  }
}
