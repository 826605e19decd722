import { randomUUID } from 'node:crypto';
import type { Participant } from '../../../src/core/records';
import { refuse } from '../../http';
import { plainName } from '../../texts';
import type { Account, World } from '../../world';

type Child = Pick<Participant, 'name' | 'birth_date'> & { id?: string };

const isNamesake = (a: Child, b: Child) => plainName(a.name) === plainName(b.name);

/** Whether two entries may stand for one child: without a birth date the name decides. */
const isSame = (a: Child, b: Child) =>
  isNamesake(a, b) && (!a.birth_date || !b.birth_date || a.birth_date === b.birth_date);

/**
 * Refuses a parent's entry for a child whose name the organization knows already. That child may have other guardians, or
 * have been taken from this one, or be about to be, so the office decides who looks after it, and also adds a namesake:
 * the birth date may be mistyped. A change of an own child (`before`) is refused only if it gives the child such a name.
 */
export function checkNewChild({ data }: World, { participant_ids }: Account, child: Child, before?: Child): void {
  if (before && isNamesake(before, child)) return;
  const known = data.participants.filter((one) => one.id !== child.id && isNamesake(one, child));
  if (known.some((one) => participant_ids.includes(one.id) && isSame(one, child))) {
    refuse(409, 'PARTICIPANT_KNOWN', 'Ta osoba jest już na liście Twojej rodziny.');
  }
  if (known.length > 0) {
    const message = 'Osobę o tym imieniu i nazwisku doda organizator, gdy sprawdzi jej dane. Skontaktuj się z nim.';
    refuse(409, 'PARTICIPANT_KNOWN', message);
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
