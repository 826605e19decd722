/*
 * Serves a person's own notices: a short list, a filtered inbox in pages, and the steps that mark
 * notices as read or unread. Every route starts from own, so a notice of somebody else is simply
 * not found. The code counts on noticesOf giving the newest first, as pages, cursors and snapshots
 * are places in that order. Changes of the read state all go through mark, which also tells the
 * user's live connections.
 */
import type { Hono } from 'hono';
import type {
  InboxNotification,
  InboxPage,
  OpenedNotification,
  ReadAll,
  UnreadTotal,
} from '../../../src/panel/communication/notifications/inbox/api';
import { iso } from '../../clock';
import { body, type Call, type Env, notFound, refuseValue, type Sent } from '../../http';
import { publish } from '../../live';
import { beganAt } from '../members/people';
import { type Notice, noticesOf } from './state';

const pageSize = 30;

/**
 * Leaves out notices from before beganAt, so they are neither listed nor counted nor reachable by
 * id.
 */
function own(call: Call): Notice[] {
  const { world, user } = call.var;
  const since = beganAt(world, user.id);
  return noticesOf(world).filter(({ user_id, created_at }) => user_id === user.id && created_at >= since);
}

const findOwn = (call: Call) => own(call).find(({ id }) => id === call.req.param('id')) ?? notFound();
const unreadCount = (call: Call) => own(call).filter(({ read_at }) => !read_at).length;

/**
 * Takes out the user id and the path. A client learns here only whether a target exists and gets
 * the path from the target or open route.
 */
const view = ({ user_id, path, ...notice }: Notice): InboxNotification => ({
  ...notice,
  target_available: path !== null,
});

/**
 * The filter is 'all', 'read', 'unread' or the name of a category; any other word matches nothing.
 */
function passes({ read_at, category }: Notice, filter: unknown): boolean {
  return filter === 'all' || filter === category || filter === (read_at ? 'read' : 'unread');
}

/** The named notice and all older ones. Cursors and snapshots are ids, so what arrives later moves neither. */
function downFrom(notices: Notice[], id: unknown): Notice[] {
  // In a list [c, b, a] the id of b gives [b, a]. An unknown id is refused, since starting from
  // the top instead would repeat or mark too much.
  const place = notices.findIndex((notice) => notice.id === id);
  if (place < 0) refuseValue('cursor', 'Lista powiadomień jest nieaktualna. Odśwież ją.');
  return notices.slice(place);
}

function mark(call: Call, notices: Notice[], read: boolean): UnreadTotal {
  // Touches just the notices whose state differs, so one that was read earlier keeps its first
  // read time. If none differs, no event is published.
  const changed = notices.filter(({ read_at }) => !!read_at !== read);
  for (const notice of changed) notice.read_at = read ? iso(Date.now()) : null;
  if (changed.length > 0) publish(call.get('world'), 'notification.read', {}, [call.get('user').id]);
  return { unread: unreadCount(call) };
}

export function inboxPaths(api: Hono<Env>) {
  api.get('/notifications', (call) =>
    call.json({ unread: unreadCount(call), items: own(call).slice(0, pageSize).map(view) }),
  );

  api.get('/notifications/inbox', (call) => {
    const { limit, filter = 'all', q = '', urgent, before } = call.req.query();
    const all = own(call);
    // The cursor is the last item of the page before, so slice(1) drops it. It is looked up in the
    // unfiltered list and therefore still works if that notice has since been read and no longer
    // passes the filter.
    const found = (before ? downFrom(all, before).slice(1) : all).filter(
      (notice) =>
        passes(notice, filter) &&
        (urgent !== 'urgent' || notice.urgent) &&
        `${notice.title} ${notice.body}`.toLowerCase().includes(q.toLowerCase()),
    );
    // A limit that is missing, 0 or not a number falls back to 30.
    const items = found.slice(0, Number(limit) || pageSize).map(view);
    // With three found and a limit of 2, next is the id of the second; once nothing is left it is
    // null. The snapshot is the newest notice of all, whatever the filter.
    return call.json({
      items,
      next: found.length > items.length ? items.at(-1)?.id : null,
      snapshot: all[0]?.id ?? null,
      unread: unreadCount(call),
    } satisfies InboxPage);
  });

  api.post('/notifications/read-all', async (call) => {
    const { filter, through } = await body<Sent<ReadAll>>(call);
    // Stops at the snapshot the client has seen, so a notice that arrived later stays unread.
    const seen = downFrom(own(call), through).filter((notice) => passes(notice, filter));
    return call.json(mark(call, seen, true));
  });

  api.post('/notifications/:id/state', async (call) => {
    const { read } = await body(call);
    // Anything but an exact true marks the notice as unread.
    return call.json(mark(call, [findOwn(call)], read === true));
  });

  // Looks at the target without marking the notice as read, unlike open below.
  api.get('/notifications/:id/target', (call) => {
    const { title, body, path, category } = findOwn(call);
    return call.json({ available: path !== null, title, body, path, category });
  });

  api.post('/notifications/:id/open', (call) => {
    const notice = findOwn(call);
    const { path } = notice;
    return call.json({ ...mark(call, [notice], true), available: path !== null, path } satisfies OpenedNotification);
  });
}
