import { iso } from '../../clock';
import { publish } from '../../live';
import type { World } from '../../world';
import { ownPreferences } from './preferences';
import { enqueue } from './queue';
import { type Notice, noticesOf } from './state';

/** Puts a message into these people's inboxes, tells their open screens, and queues it for the channels they chose. */
export function notify(
  world: World,
  userIds: string[],
  message: Pick<Notice, 'title' | 'body' | 'category' | 'path'> & { urgent?: boolean },
): void {
  for (const user_id of new Set(userIds)) {
    const notice = {
      urgent: false,
      ...message,
      id: crypto.randomUUID(),
      user_id,
      created_at: iso(Date.now()),
      read_at: null,
    };
    const account = world.accounts.find(({ id }) => id === user_id);
    const preferences = account && ownPreferences(world, account);
    if (preferences) enqueue(world, notice, preferences);
    if (preferences?.matrix[message.category]?.inapp === false) continue;
    noticesOf(world).unshift(notice);
    publish(world, 'notification.new', { category: message.category }, [user_id]);
  }
}
