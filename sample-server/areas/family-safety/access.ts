import type { Participant } from '../../../src/core/records';
import { warsawDay } from '../../clock';
import { allow, type Call } from '../../http';
import { byName } from '../../lists';
import { guardians, participantOf } from '../../people';
import type { World } from '../../world';
import { notify } from '../notifications/notify';

/** For what only a guardian may do, not the office in the guardian's place. */
export function ownChild(call: Call, id: unknown): Participant {
  allow(call, 'parent');
  return participantOf(call, id);
}

export const tell = (world: World, userIds: string[], title: string, body: string) =>
  notify(world, userIds, { title, body, category: 'system', path: '/panel/bezpieczenstwo-rodziny' });

export const tellGuardians = (world: World, participantId: string, title: string, body: string) =>
  tell(world, guardians(world, [participantId]), title, body);

/** These participants, in the order in which one looks for a child in a list. */
export function sortedChildren(world: World, ids: readonly string[]): Participant[] {
  return world.data.participants.filter(({ id }) => ids.includes(id)).sort(byName);
}

export const isAdult = ({ birth_date }: Participant) =>
  !!birth_date && birth_date.replace(/^\d{4}/, (year) => String(Number(year) + 18)) <= warsawDay();
