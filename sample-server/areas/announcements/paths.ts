import type { Hono } from 'hono';
import type { SessionUser } from '../../../src/core/session';
import type { Call, Env } from '../../http';
import { members, ownFamily } from '../../people';
import { announcementsOf, type StoredAnnouncement } from './state';

/** Whether an announcement is meant for a person: for everybody, or for the families and instructors of some groups. */
function concerns(call: Call, { group_ids }: StoredAnnouncement, user: SessionUser): boolean {
  if (!group_ids || !['parent', 'instructor'].includes(user.role)) return true;
  const world = call.get('world');
  const family = ownFamily(call);
  return group_ids.some(
    (id) =>
      world.data.groups.some((group) => group.id === id && group.instructor_id === user.id) ||
      members(world, id).some((participant) => family.includes(participant)),
  );
}

function announcementsFor(call: Call) {
  const user = call.get('user');
  const world = call.get('world');
  const now = new Date().toISOString();
  return announcementsOf(world)
    .filter((one) => (!one.expires_at || one.expires_at > now) && concerns(call, one, user))
    .sort((a, b) => Number(b.pinned) - Number(a.pinned) || b.published_at.localeCompare(a.published_at))
    .map(({ read_by, author_id, group_ids, ...one }) => ({
      ...one,
      status: 'published',
      kind: 'general',
      created_at: one.published_at,
      author: { name: world.accounts.find(({ id }) => id === author_id)?.name ?? '' },
      read: read_by.includes(user.id),
    }));
}

export function announcementPaths(api: Hono<Env>) {
  api.get('/announcements/unread-count', (call) =>
    call.json({ unread: announcementsFor(call).filter(({ read }) => !read).length }),
  );

  api.get('/announcements/feed', (call) => {
    const items = announcementsFor(call);
    const limit = Number(call.req.query('limit')) || 60;
    return call.json({ items: items.slice(0, limit), unread: items.filter(({ read }) => !read).length });
  });
}
