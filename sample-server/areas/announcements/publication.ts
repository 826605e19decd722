import { iso } from '../../clock';
import { change, invalid } from '../../http';
import { publish } from '../../live';
import type { World } from '../../world';
import { notify } from '../notifications/notify';
import { mayAddress, mostRecipients, recipientsOf } from './audience';
import { announcementsOf, type StoredAnnouncement } from './state';

/** Those among the recipients who can sign in. */
function readers(world: World, { recipients }: StoredAnnouncement): string[] {
  return world.accounts.map(({ id }) => id).filter((id) => recipients.some(({ user_id }) => user_id === id));
}

/** Has the readers' open screens load it again; the one who changed it knows already. */
export function tellReaders(world: World, announcement: StoredAnnouncement, changedBy: string): void {
  const others = readers(world, announcement).filter((id) => id !== changedBy);
  publish(world, 'notification.changed', {}, others);
}

/** Sends it to its audience as that is now. Gives the reason why it cannot be sent, or "". */
export function deliver(world: World, announcement: StoredAnnouncement, at: string): string {
  const { id, title, body, urgent, audience, author_id, expires_at } = announcement;
  const recipients = recipientsOf(world, audience, author_id);
  if (recipients.length === 0) return 'Wybrani odbiorcy nie obejmują żadnej osoby.';
  if (recipients.length > mostRecipients) return `Limit to ${mostRecipients} osób na ogłoszenie — zawęź odbiorców.`;
  if (expires_at && expires_at <= at) return 'Data wygaśnięcia musi być późniejsza niż publikacja.';
  change(announcement, { status: 'published', published_at: at, schedule_at: null, failure: '', recipients });
  notify(world, readers(world, announcement), {
    title,
    body: body.replace(/\s+/g, ' ').slice(0, 160),
    category: 'announcement',
    path: `/panel/ogloszenia?id=${id}`,
    urgent,
  });
  return '';
}

export function checkPlannedTime(at: string | null, expires: string | null): void {
  if (!at || at <= iso(Date.now())) invalid('schedule_at', 'Podaj przyszłą datę i godzinę publikacji.');
  if (expires && expires <= at) invalid('expires_at', 'Data wygaśnięcia musi być późniejsza niż publikacja.');
}

/** All announcements. This server has no clockwork, so those whose time has come are sent when somebody asks. */
export function currentAnnouncements(world: World): StoredAnnouncement[] {
  const now = iso(Date.now());
  for (const one of announcementsOf(world)) {
    if (one.status !== 'scheduled' || !one.schedule_at || one.schedule_at > now) continue;
    // The author may have lost the group, or the access, since then.
    const failure = mayAddress(world, one.author_id, one.audience)
      ? deliver(world, one, one.schedule_at)
      : 'Autor nie może już pisać do tych odbiorców.';
    if (failure) change(one, { status: 'failed', failure });
  }
  return announcementsOf(world);
}
