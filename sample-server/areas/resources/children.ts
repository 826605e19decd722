import { randomUUID } from 'node:crypto';
import type { Participant } from '../../../src/core/records';
import { refuse } from '../../http';
import { fold } from '../../texts';
import type { Account, World } from '../../world';

type Child = Pick<Participant, 'name' | 'birth_date'> & { id?: string };

const plain = (name: string) => fold(name).trim().replace(/\s+/g, ' ');

/** Whether two entries may stand for one child: without a birth date the name decides. */
const isSame = (a: Child, b: Child) =>
  plain(a.name) === plain(b.name) && (!a.birth_date || !b.birth_date || a.birth_date === b.birth_date);

/**
 * Refuses a parent's entry for a child whom the organization knows already. That child may have other guardians, or have
 * been taken from this one, so the office decides who looks after it. A change of an own child (`before`) is refused only
 * if it makes two entries one: a namesake keeps nobody from adding a birth date.
 */
export function checkNewChild({ data }: World, { participant_ids }: Account, child: Child, before?: Child): void {
  const known = data.participants.filter(
    (other) => other.id !== child.id && isSame(other, child) && !(before && isSame(other, before)),
  );
  if (known.some(({ id }) => participant_ids.includes(id))) {
    refuse(409, 'PARTICIPANT_KNOWN', 'Ta osoba jest już na liście Twojej rodziny.');
  }
  if (known.length) {
    refuse(409, 'PARTICIPANT_KNOWN', 'Tę osobę może dodać tylko organizator. Skontaktuj się z biurem.');
  }
}

/** Takes a child of another organization in here, once, under an id of its own: each organization has its own guardians. */
export function bringChild(world: World, account: Account, { name, birth_date }: Child): void {
  const { participants } = world.data;
  const child = { id: randomUUID(), version: 1, name, birth_date };
  if (participants.some((one) => account.participant_ids.includes(one.id) && isSame(one, child))) return;
  checkNewChild(world, account, child);
  participants.push(child);
  account.participant_ids.push(child.id);
}
