import { randomUUID } from 'node:crypto';
import type { ClassOccurrence, MakeupCredit } from '../../../src/core/records';
import { warsawDay } from '../../clock';
import { change, Refusal } from '../../http';
import { members } from '../../people';
import { find } from '../../records';
import type { World } from '../../world';
import { findMark } from '../attendance/paths';

/** The free seats of one class: guests take theirs beside the group's members. */
export function seatsAt(world: World, { id, group_id }: ClassOccurrence): number {
  const enrolled = members(world, group_id);
  const guests = world.data.attendance.filter(
    ({ occurrence_id, participant_id }) => occurrence_id === id && !enrolled.includes(participant_id),
  );
  return find(world.data.groups, group_id).capacity - enrolled.length - guests.length;
}

/** Why the credit cannot be used for this class, if it cannot. */
export function makeupRefusal(world: World, credit: MakeupCredit, occurrence: ClassOccurrence): Refusal | undefined {
  const { occurrences, groups } = world.data;
  // As families read it, a credit is good for all classes of its last day.
  if (credit.status !== 'available' || warsawDay(credit.expires) < warsawDay(occurrence.start)) {
    return new Refusal(409, 'CREDIT_UNAVAILABLE', 'Ten kredyt został wykorzystany lub wygasa przed zajęciami.');
  }
  if (occurrence.status !== 'scheduled' || Date.parse(occurrence.start) <= Date.now()) {
    return new Refusal(409, 'CLASS_UNAVAILABLE', 'Te zajęcia już się rozpoczęły lub zostały odwołane.');
  }
  const source = occurrences.find(({ id }) => id === credit.source_occurrence_id);
  const [group, missed] = [occurrence, source].map((one) => groups.find(({ id }) => id === one?.group_id));
  if (!group || !missed || group.category !== missed.category || group.level !== missed.level) {
    return new Refusal(409, 'MAKEUP_LEVEL', 'Zajęcia można odrobić tylko w grupie tej samej kategorii i poziomu.');
  }
  const child = credit.participant_id;
  if (members(world, group.id).includes(child) || findMark(world, occurrence.id, child)) {
    return new Refusal(409, 'ALREADY_ENROLLED', 'Ta osoba jest już na liście tych zajęć.');
  }
  if (seatsAt(world, occurrence) <= 0) {
    return new Refusal(409, 'GROUP_FULL', 'Na tych zajęciach nie ma już wolnego miejsca.');
  }
  return undefined;
}

export function bookMakeup(world: World, credit: MakeupCredit, occurrence: ClassOccurrence): void {
  const refusal = makeupRefusal(world, credit, occurrence);
  if (refusal) throw refusal;
  change(credit, { status: 'used' });
  // The mark puts the guest on the list of that one class.
  world.data.attendance.push({
    id: randomUUID(),
    version: 1,
    occurrence_id: occurrence.id,
    participant_id: credit.participant_id,
    status: 'makeup',
    note: '',
  });
}
