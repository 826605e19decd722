/*
 * Turns a stored announcement into what a reader or a sender gets to see. Both views start from
 * one common view, which drops the internal fields, adds names and derived values, and blanks the
 * content while moderation hides the announcement. The reader's view then adds that person's own
 * read mark, the sender's view the failure and the reading figures.
 */
import type { Announcement, Recipient } from '../../../src/panel/communication/announcements/announcement';
import { iso } from '../../clock';
import type { World } from '../../world';
import { isHidden } from '../safety/state';
import type { StoredAnnouncement } from './state';

/**
 * Compares ISO strings as text, which needs both in the same UTC format. The very moment of expiry
 * already counts as expired, and an announcement without a date does not expire.
 */
export const hasExpired = ({ expires_at }: StoredAnnouncement) => !!expires_at && expires_at <= iso(Date.now());

export const statusOf = (world: World, { id, status }: StoredAnnouncement) =>
  isHidden(world, id) ? 'moderated' : status;

export const receiptOf = ({ recipients }: StoredAnnouncement, userId: string) =>
  recipients.find(({ user_id }) => user_id === userId);

/** Something for each role of a recipient. */
export function byRole<Value>(recipients: Recipient[], count: (some: Recipient[]) => Value) {
  const of = (wanted: Recipient['role']) => count(recipients.filter(({ role }) => role === wanted));
  return { parent: of('parent'), instructor: of('instructor'), staff: of('staff') };
}

function mapLink({ map_url, place_name, address }: StoredAnnouncement): string {
  // A link given by the author wins. Without an address there is no search link, even if the place
  // has a name.
  if (map_url || !address) return map_url;
  const query = [place_name, address].filter(Boolean).join(', ');
  return `https://www.google.com/maps/search/?api=1&query=${encodeURIComponent(query)}`;
}

const hiddenContent = { moderated: true, title: '', body: '', place_name: '', address: '', map_url: '', map_link: '' };

function commonView(world: World, stored: StoredAnnouncement): Announcement {
  // Recipients, the author's id and the failure are taken out here, so that the spread below
  // cannot pass them to a reader.
  const { author_id, recipients, failure, audience, ...shown } = stored;
  const status = statusOf(world, stored);
  // Names follow the order of `rows`, not of `ids`. An id without a row gives no name, though the
  // counts below still include it.
  const names = (rows: { id: string; name: string }[], ids: string[]) =>
    rows.filter(({ id }) => ids.includes(id)).map(({ name }) => name);
  return {
    ...shown,
    status,
    map_link: mapLink(stored),
    expired: hasExpired(stored),
    author: { name: world.accounts.find(({ id }) => id === author_id)?.name ?? '' },
    audience: {
      ...audience,
      branches: names(world.data.branches, audience.branch_ids),
      groups: names(world.data.groups, audience.group_ids),
      branch_count: audience.branch_ids.length,
      group_count: audience.group_ids.length,
    },
    ...(status === 'moderated' && { ...hiddenContent, change: null }),
  };
}

export function readerView(world: World, stored: StoredAnnouncement, userId: string): Announcement {
  // Someone who is not among the recipients has no receipt and gets `read: false`.
  return { ...commonView(world, stored), read: !!receiptOf(stored, userId)?.read_at, may_report: true };
}

export function senderView(world: World, stored: StoredAnnouncement): Announcement {
  const { recipients, failure } = stored;
  const count = (some: Recipient[]) => ({ total: some.length, read: some.filter(({ read_at }) => read_at).length });
  return { ...commonView(world, stored), failure, stats: { ...count(recipients), by_role: byRole(recipients, count) } };
}
