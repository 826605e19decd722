/*
 * Fills a world with a year of marks, then with absences for coming classes and the credits that
 * go with them. Older marks go to the archive in short form and recent ones to the shared data,
 * where the latest lists are left partly or wholly open. Statuses, notes and choices of people are
 * drawn from the seeding's chance, so the order of the draws is part of the result. The sample
 * parent's children are kept out of the drawn absences and credits and get fixed ones instead.
 */
import type { AttendanceStatus, ClassOccurrence } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { days, iso, minutes } from '../../clock';
import { wasHeld } from '../../people';
import { ownChildren } from '../../seed/program';
import { type Chance, seedId } from '../../seed/random';
import type { World } from '../../world';
import { allClasses, archiveOf } from '../archive/state';

/** Absences that families have reported for coming classes, and the credits that such reports and cancellations gave. */
function addAbsences({ data }: World, now: number, chance: Chance): void {
  const reasons = ['Gorączka', 'Wizyta u ortodonty', 'Wycieczka szkolna', 'Wyjazd do dziadków', ''];
  // The sample parent's children have the same credits at every hour, so chance leaves them out.
  const own = data.participants.slice(0, ownChildren.length).map(({ id }) => id);
  // Active places only, without the sample parent's children. Both the drawn absences and the
  // credits for a cancelled class choose from here.
  const members = (groupId: string) =>
    data.enrollments.filter(
      ({ group_id, participant_id, status }) =>
        group_id === groupId && status === 'active' && !own.includes(participant_id),
    );
  // Ids count up with the list, which stays unique as long as credits are only added. A used or
  // expired credit has version 2, as if it had been changed once since it was given.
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

  // Class and participant ids joined into one key, so that nobody who is already marked also gets
  // a reported absence.
  const marked = new Set(data.attendance.map(({ occurrence_id, participant_id }) => occurrence_id + participant_id));
  // Goes by the end of a class, so one that is under way now still counts as coming.
  const coming = data.occurrences.filter(
    ({ end, status }) => status === 'scheduled' && Date.parse(end) > now && Date.parse(end) < now + days(8),
  );
  for (const [index, { id, group_id }] of coming.entries()) {
    const free = members(group_id).filter(({ participant_id }) => !marked.has(id + participant_id));
    // The first three classes, index 0 to 2, get an absence without a draw if somebody is free;
    // later ones in about 30 of 100 cases. The check for an empty list must come before chance.of
    // picks from it.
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
  // The numbers are positions both in ownChildren and in the participants, which therefore have to
  // begin with these children in the same order.
  for (const [child, status] of [
    [1, 'available'],
    [2, 'used'],
  ] as const) {
    // The last class of the child's first group that ended more than two days ago; findLast relies
    // on classes standing in order of time.
    const missed = past(ownChildren[child].groups[0]);
    const participant = data.participants[child];
    if (missed && participant) credit(participant.id, missed.id, status);
  }
  const cancelled = data.occurrences.find(({ status, end }) => status === 'cancelled' && Date.parse(end) < now);
  // Without a cancelled class in the past the loop runs over an empty list, so the assertion below
  // is never reached with nothing there.
  for (const { participant_id } of cancelled ? members(cancelled.group_id) : []) {
    credit(participant_id, cancelled!.id, chance.hits(0.3) ? 'used' : 'available', 21);
  }
}

/**
 * Upper limits of a roll from 0 to 1, not shares, so they must rise. Present takes 84%, late the
 * next 3.5%, makeup 1%, excused 5.5% and absent the last 6%. A roll of 0.9 is above 0.885 and
 * within 0.94, so it gives excused.
 */
const chances: [AttendanceStatus, number][] = [
  ['present', 0.84],
  ['late', 0.875],
  ['makeup', 0.885],
  ['excused', 0.94],
  ['absent', 1],
];

/** The further share that stays away in each month from January on: colds in winter, holidays in summer. */
const away = [0.03, 0.04, 0.02, 0.01, 0.01, 0.03, 0.09, 0.07, 0, 0, 0.01, 0.03];

/**
 * Draws the month's extra absences first, then the usual roll. A start in July has 07 at positions
 * 5 and 6, which picks index 6 and a share of 0.09; the other 91% go on to the roll.
 */
function statusAt(start: string, chance: Chance): AttendanceStatus {
  if (chance.hits(away[Number(start.slice(5, 7)) - 1] ?? 0)) return 'excused';
  const roll = chance.next();
  return chances.find(([, limit]) => roll <= limit)?.[0] ?? 'present';
}

const remarks = ['Wcześniejsze wyjście z tatą.', 'Bez stroju na zmianę.', 'Świetna praca!', 'Boląca kostka.'];

/** Marks of the whole year; all but the last four weeks' go to the archive. The newest lists wait to be finished. */
function addAttendance(world: World, now: number, chance: Chance) {
  const { data } = world;
  // Grouped once here, so that the enrolments are not searched again for each class of the year.
  const places = new Map(data.groups.map(({ id }) => [id, data.enrollments.filter(({ group_id }) => group_id === id)]));
  const expected = ({ group_id, start }: ClassOccurrence) =>
    (places.get(group_id) ?? []).filter((place) => wasHeld(place, start)).map(({ participant_id }) => participant_id);
  // ISO times of one format sort as text, so they are compared without parsing. Archived classes
  // come first in the joined list.
  const begun = allClasses(world).filter(({ start, status }) => status !== 'cancelled' && start < iso(now));
  const recent = iso(now - days(28));

  const { marks } = archiveOf(world);
  for (const occurrence of begun.filter(({ start }) => start <= recent)) {
    for (const participant_id of expected(occurrence)) {
      marks.push({ occurrence_id: occurrence.id, participant_id, status: statusAt(occurrence.start, chance) });
    }
  }

  // The exact counterpart of the archive's condition above: a class that starts right at the limit
  // goes to the archive and not to both.
  const held = begun.filter(({ start }) => start > recent);
  const byInstructor = held.filter(({ instructor_id }) => instructor_id === data.groups[0]?.instructor_id);
  // The two latest classes of the first group's instructor. With fewer than two classes an entry
  // is undefined and matches nothing.
  const halfDone = [byInstructor.at(-1), byInstructor.at(-2)];
  const notBegun = held.findLast(({ instructor_id }) => instructor_id !== data.groups[0]?.instructor_id);
  for (const occurrence of held) {
    const { id: occurrence_id, start } = occurrence;
    const all = expected(occurrence);
    const share = occurrence === notBegun ? 0 : halfDone.includes(occurrence) ? 0.6 : 1;
    // Rounded up: of 8 expected, 0.6 gives 4.8 and so 5 marks, and the slice skips the first 3. A
    // share of 0 slices at the very end and leaves the list empty.
    const marked = Math.ceil(all.length * share);
    // The sample parent's child comes first in its group, and arrives late enough to check in by code.
    for (const participant_id of all.slice(all.length - marked)) {
      data.attendance.push({
        id: seedId('mark', `${occurrence_id} ${participant_id}`),
        version: 1,
        occurrence_id,
        participant_id,
        status: statusAt(start, chance),
        note: chance.hits(0.03) ? chance.of(remarks) : '',
      });
    }
  }
}

/**
 * Marks must come first, because the absences leave out whoever is marked already. Swapping the
 * two would also shift the draws from the shared chance.
 */
export function seedAttendance(world: World, { now, chance }: Seeding): void {
  addAttendance(world, now, chance);
  addAbsences(world, now, chance);
}
