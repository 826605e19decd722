/*
 * Appends absences and make-up credits to the world's data: first for classes of the coming days,
 * then for two of the sample parent's children, then for the members of a cancelled class. It only
 * reads enrollments, attendance, occurrences, groups and participants, so those have to be filled
 * before it runs.
 */
import { days, iso, minutes } from '../clock';
import type { World } from '../world';
import { ownChildren } from './program';
import { type Chance, seedId } from './random';

/** Absences that families have reported for coming classes, and the credits that such reports and cancellations gave. */
export function addAbsences({ data }: World, now: number, chance: Chance): void {
  const reasons = ['Gorączka', 'Wizyta u ortodonty', 'Wycieczka szkolna', 'Wyjazd do dziadków', ''];
  const members = (groupId: string) =>
    data.enrollments.filter(({ group_id, status }) => group_id === groupId && status === 'active');
  const credit = (
    participant_id: string,
    source_occurrence_id: string,
    status: 'available' | 'used' | 'expired',
    left = 24,
  ) =>
    data.credits.push({
      id: seedId('credit', data.credits.length),
      version: status === 'available' ? 1 : 2,
      participant_id,
      source_occurrence_id,
      status,
      expires: iso(now + days(left)),
    });

  // Both ids are joined without a separator, so the lookup below has to join them in the same
  // order.
  const marked = new Set(data.attendance.map(({ occurrence_id, participant_id }) => occurrence_id + participant_id));
  // The end is compared, not the start, so a class that is on right now counts as coming.
  const coming = data.occurrences.filter(
    ({ end, status }) => status === 'scheduled' && Date.parse(end) > now && Date.parse(end) < now + days(8),
  );
  for (const [index, { id, group_id }] of coming.entries()) {
    // The sample parent's children come to both classes around now.
    const free = members(group_id)
      .slice(1)
      .filter(({ participant_id }) => !marked.has(id + participant_id));
    // The first three classes get an absence whenever somebody is free; later ones depend on the
    // draw. With nobody free there is no one to pick from.
    if ((index > 2 && !chance.hits(0.3)) || !free.length) continue;
    const { participant_id } = chance.of(free);
    data.absences.push({
      id: seedId('absence', index),
      participant_id,
      occurrence_id: id,
      reason: chance.of(reasons),
      status: 'reported',
      created_at: iso(now - minutes(chance.between(90, 2000))),
    });
    credit(participant_id, id, 'available');
  }

  // The sample parent has one class to make up, and made one up already.
  const past = (group: number) =>
    data.occurrences.findLast(
      ({ group_id, end }) => group_id === data.groups[group]?.id && Date.parse(end) < now - days(2),
    );
  // The number is a position in `ownChildren` and in `participants` alike, so the sample parent's
  // children must come first there.
  for (const [child, status] of [
    [1, 'available'],
    [2, 'used'],
  ] as const) {
    const missed = past(ownChildren[child].groups[0]);
    const participant = data.participants[child];
    if (missed && participant) credit(participant.id, missed.id, status);
  }
  const cancelled = data.occurrences.find(({ status, end }) => status === 'cancelled' && Date.parse(end) < now);
  // Without a cancelled class the list is empty, so the `!` below is never reached with undefined.
  for (const { participant_id } of cancelled ? members(cancelled.group_id) : []) {
    credit(participant_id, cancelled!.id, chance.hits(0.3) ? 'used' : 'available', 21);
  }
}
