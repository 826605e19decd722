/*
 * Gives callers the announcements they have received, counts the unread ones and marks them as
 * read. Each path starts from received, so nobody can read or mark an announcement without having
 * a receipt for it. Reading is recorded on the receipt itself, and markRead counts again
 * afterwards so that the answer holds the new number.
 */
import type { Hono } from 'hono';
import type { Feed, Unread } from '../../../src/panel/communication/announcements/api';
import { iso } from '../../clock';
import type { Call, Env } from '../../http';
import { find } from '../../records';
import { beganAt } from '../members/people';
import { currentAnnouncements } from './publication';
import type { StoredAnnouncement } from './state';
import { hasExpired, readerView, receiptOf, statusOf } from './views';

/** What the caller has got since coming here, expired or not. */
function received(call: Call): StoredAnnouncement[] {
  const { world, user } = call.var;
  // A receipt is not enough: what was published before this moment stays hidden.
  const since = beganAt(world, user.id);
  return currentAnnouncements(world).filter(
    (one) => statusOf(world, one) === 'published' && receiptOf(one, user.id) && (one.published_at ?? '') >= since,
  );
}

function unreadOf(call: Call): Unread {
  const { id } = call.get('user');
  // Expired announcements do not count, though the archive still shows them.
  return { unread: received(call).filter((one) => !hasExpired(one) && !receiptOf(one, id)?.read_at).length };
}

function markRead(call: Call, announcements: StoredAnnouncement[]) {
  for (const one of announcements) {
    const receipt = receiptOf(one, call.get('user').id);
    // Reading again keeps the first time.
    if (receipt) receipt.read_at ??= iso(Date.now());
  }
  return call.json(unreadOf(call));
}

export function feedPaths(api: Hono<Env>) {
  api.get('/announcements/unread-count', (call) => call.json(unreadOf(call)));

  api.get('/announcements/feed', (call) => {
    const archive = call.req.query('archive') === '1';
    // Pinned ones come first, then the newest, and only then is the list cut. A limit that is
    // missing, 0 or not a number becomes 60.
    const items = received(call)
      .filter((one) => hasExpired(one) === archive)
      .sort((a, b) => Number(b.pinned) - Number(a.pinned) || (b.published_at ?? '').localeCompare(a.published_at ?? ''))
      .slice(0, Number(call.req.query('limit')) || 60)
      .map((one) => readerView(call.get('world'), one, call.get('user').id));
    return call.json({ items, ...unreadOf(call) } satisfies Feed);
  });

  api.post('/announcements/read-all', (call) => markRead(call, received(call)));

  api.post('/announcements/:id/read', (call) => markRead(call, [find(received(call), call.req.param('id'))]));
}
