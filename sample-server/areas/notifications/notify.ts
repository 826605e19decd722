import type { AccessArea } from '../../../src/core/session';
import { isStaff } from '../../../src/core/session/roles';
import { iso } from '../../clock';
import { publish } from '../../live';
import { reachOf } from '../../reach';
import type { Account, World } from '../../world';
import { membersOf, roleIn } from '../members/people';
import { ownPreferences } from './preferences';
import { enqueue } from './queue';
import { type Notice, noticesOf } from './state';

/** What the office is told of. */
interface Subject {
  area?: AccessArea;
  group_id?: string;
  participant_id?: string;
}

/** The accounts of those in the office who may see the subject, but for the one who has just done it. */
export function officeOf(world: World, { area, ...subject }: Subject, actorId?: string): string[] {
  const maySee = ({ id, policies }: Account) =>
    !(area && policies?.[world.organization.id]?.deny_read.includes(area)) && reachOf(world, id).has(subject);
  return membersOf(world).flatMap(({ account, role }) =>
    isStaff(role) && account.id !== actorId && maySee(account) ? account.id : [],
  );
}

/** Puts a message into these people's inboxes, tells their open screens, and queues it for the channels they chose. */
export function notify(
  world: World,
  userIds: string[],
  message: Pick<Notice, 'title' | 'body' | 'category' | 'path'> & { urgent?: boolean },
): void {
  for (const user_id of new Set(userIds)) {
    const account = world.accounts.find(({ id }) => id === user_id);
    // Whoever has no access here any more learns nothing from here either.
    if (!account || !roleIn(world, account)) continue;
    const notice = {
      urgent: false,
      ...message,
      id: crypto.randomUUID(),
      user_id,
      created_at: iso(Date.now()),
      read_at: null,
    };
    const preferences = ownPreferences(world, account);
    if (preferences) enqueue(world, notice, preferences);
    if (preferences?.matrix[message.category]?.inapp === false) continue;
    noticesOf(world).unshift(notice);
    publish(world, 'notification.new', { category: message.category }, [user_id]);
  }
}
