/*
 * Fills a world with days off, classes and attendance marks, all placed relative to the present.
 * addClosures has to run before addClasses, which leaves out the days that are off, and rooms,
 * groups and enrollments must be there already. addClasses repeats the weekly plan, clears today's
 * way for two classes around the present moment, changes a few classes, and then has the marks
 * drawn. The planned groups must keep the order of the offers, as they are picked by position. One
 * Chance serves all draws, so an added or moved draw changes those after it.
 */
import type { AttendanceStatus, ClassOccurrence, Closure } from '../../src/core/records';
import { addDays, days, iso, minutes, warsawDay, warsawInstant, weekday } from '../clock';
import type { World } from '../world';
import type { PlannedGroup } from './families';
import { ownChildren } from './program';
import { type Chance, seedId } from './random';

const quarter = minutes(15);

/** What was planned for some classes. */
const topics = ['Próba do pokazu', 'Lekcja otwarta dla rodziców', 'Powtórka przed sprawdzianem', 'Gość specjalny', ''];

/**
 * The id comes from group and start, so a class keeps it on whichever day the world is built. A
 * group with two classes at one start would get the same id twice.
 */
function classOf({ group }: PlannedGroup, start: string, length: number, series: string | null): ClassOccurrence {
  return {
    id: seedId('class', `${group.id} ${start}`),
    version: 1,
    group_id: group.id,
    name: group.name,
    start,
    end: iso(Date.parse(start) + minutes(length)),
    status: 'scheduled',
    room_id: group.room_id,
    instructor_id: group.instructor_id,
    topic: '',
    series_id: series,
  };
}

/**
 * Whatever the hour, the sample instructor has one class running and one later today; the sample parent's children
 * are in both.
 */
function classesAroundNow(planned: PlannedGroup[], now: number, today: string): ClassOccurrence[] {
  const midnight = Date.parse(warsawInstant(today, '00:00'));
  // Starts two quarters before the current one: at 16:42 that is 16:30 less 30 minutes, 16:00. At
  // 00:05 it would be yesterday, so midnight is the earliest.
  const running = Math.max(midnight, Math.floor(now / quarter) * quarter - 2 * quarter);
  // At 16:42 the choice is between 17:30, 90 minutes after the first start, and 17:27, 45 minutes
  // from now; the later one wins and is rounded up to a quarter. The 90 minutes leave a gap after
  // the first class, which lasts 75.
  const later = Math.ceil(Math.max(running + minutes(90), now + minutes(45)) / quarter) * quarter;
  // At 23:00 the second class would start at midnight and so belong to tomorrow; it is moved to
  // 23:55.
  const latest = midnight + days(1) - minutes(5);
  const [first, second] = [ownChildren[1].groups[0], ownChildren[0].groups[0]].map(
    (index) => planned[index] as PlannedGroup,
  );
  // Fixed words replace the start in the ids, so that they stay the same as the hours pass. Having
  // no series tells these two apart from the weekly classes further down.
  return [
    { ...classOf(first!, iso(running), 75, null), id: seedId('class', 'now') },
    { ...classOf(second!, iso(Math.min(later, latest)), 90, null), id: seedId('class', 'later') },
  ];
}

/**
 * Compares the times as text, which needs both in one format. Classes that merely touch do not
 * overlap.
 */
const overlap = (a: ClassOccurrence, b: ClassOccurrence) => a.start < b.end && b.start < a.end;

export function addClasses(
  world: World,
  planned: PlannedGroup[],
  [weeksBefore, weeksAfter]: [number, number],
  now: number,
  chance: Chance,
): void {
  const { data } = world;
  const today = warsawDay(now);
  const branchOf = new Map(data.rooms.map(({ id, branch_id }) => [id, branch_id]));
  // The first and last day both count as off. A closure without a branch applies to all of them.
  const isOff = (day: string, room: string) =>
    world.closures.some(
      ({ start_day, end_day, branch_id }) =>
        start_day <= day && day <= end_day && (!branch_id || branch_id === branchOf.get(room)),
    );
  const around = classesAroundNow(planned, now, today);
  const ownGroups = new Set(ownChildren.flatMap(({ groups }) => groups.map((index) => planned[index]?.group.id)));

  const all: ClassOccurrence[] = [];
  // Today counts to the weeks ahead: with two of them, the last day is 13 days away.
  for (let offset = -7 * weeksBefore; offset < 7 * weeksAfter; offset++) {
    const day = addDays(today, offset);
    for (const one of planned) {
      for (const [meetingDay, time, length] of one.offer.week) {
        if (meetingDay !== weekday(day) || isOff(day, one.group.room_id as string)) continue;
        // One series for each weekday of a group, so judo on Friday and judo on Saturday are two.
        const series = seedId('series', `${one.group.id} ${meetingDay}`);
        const next = classOf(one, warsawInstant(day, time), length, series);
        const inTheWay = around.some(
          (other) =>
            other.group_id === next.group_id ||
            (overlap(other, next) &&
              (other.room_id === next.room_id ||
                other.instructor_id === next.instructor_id ||
                ownGroups.has(next.group_id))),
        );
        // The check for today is needed, because a class of the same group counts as in the way
        // whatever its day. Without it, the two groups around now would lose all their weekly
        // classes.
        if (offset === 0 && inTheWay) continue;
        if (chance.hits(0.08)) next.topic = chance.of(topics);
        all.push(next);
      }
    }
  }
  all.push(...around);
  // What follows picks the first or last match in this list, and so do the marks; both rely on the
  // order by time.
  all.sort((a, b) => (a.start < b.start ? -1 : 1));
  // The running class has not ended and stays scheduled.
  for (const one of all) if (Date.parse(one.end) < now) one.status = 'completed';
  data.occurrences.push(...all);

  // One class of the past weeks and one of the next did not or will not take place.
  const ill = all.filter(({ start }) => Date.parse(start) < now - days(5)).at(-1);
  // Asking for a series keeps the two classes around now from being cancelled.
  const broken = all.find(({ start, series_id }) => series_id && Date.parse(start) > now + days(2));
  if (ill) Object.assign(ill, { status: 'cancelled', cancel_reason: 'Choroba prowadzącego' });
  if (broken) Object.assign(broken, { status: 'cancelled', cancel_reason: 'Awaria ogrzewania w budynku' });
  // Nobody leads one of the coming classes yet.
  const open = all.find(
    ({ start, series_id, status }) => series_id && status === 'scheduled' && Date.parse(start) > now + days(3),
  );
  // Chosen after the cancellations, so that it is a class that takes place.
  if (open) open.instructor_id = null;

  // Comes last, as cancelled classes get no marks.
  addAttendance(world, now, chance);
}

/**
 * Upper limits, not shares, in rising order: a roll of 0.87 is above 0.84 and within 0.9, so it
 * means absent, which happens 6 times in 100. The last limit has to be 1 to catch every roll.
 */
const chances: [AttendanceStatus, number][] = [
  ['present', 0.84],
  ['absent', 0.9],
  ['excused', 0.95],
  ['late', 0.985],
  ['makeup', 1],
];

const remarks = [
  'Wyszła wcześniej, odebrał tata.',
  'Zapomniał stroju.',
  'Świetnie dziś pracowała!',
  'Bolała go kostka.',
];

/** Marks of the last four weeks. The newest lists wait to be finished. */
function addAttendance({ data }: World, now: number, chance: Chance) {
  const members = new Map<string, string[]>();
  for (const { group_id, participant_id, status } of data.enrollments) {
    if (status === 'active') members.set(group_id, [...(members.get(group_id) ?? []), participant_id]);
  }
  const held = data.occurrences.filter(
    ({ start, status }) => status !== 'cancelled' && Date.parse(start) < now && Date.parse(start) > now - days(28),
  );
  const byInstructor = held.filter(({ instructor_id }) => instructor_id === data.groups[0]?.instructor_id);
  // The latest two begun classes of this instructor; the running one is among them, because it has
  // started.
  const halfDone = [byInstructor.at(-1), byInstructor.at(-2)];
  const notBegun = held.findLast(({ instructor_id }) => instructor_id !== data.groups[0]?.instructor_id);
  for (const occurrence of held) {
    const { id: occurrence_id, group_id } = occurrence;
    const all = members.get(group_id) ?? [];
    const share = occurrence === notBegun ? 0 : halfDone.includes(occurrence) ? 0.6 : 1;
    // Rounded up, so a begun list has at least one mark: of 10 members 6 are marked, and the first
    // 4 stay open.
    const marked = Math.ceil(all.length * share);
    // The sample parent's child comes first in its group, and arrives late enough to check in by code.
    for (const participant_id of all.slice(all.length - marked)) {
      const roll = chance.next();
      data.attendance.push({
        id: seedId('mark', `${occurrence_id} ${participant_id}`),
        version: 1,
        occurrence_id,
        participant_id,
        status: chances.find(([, limit]) => roll <= limit)?.[0] ?? 'present',
        note: chance.hits(0.03) ? chance.of(remarks) : '',
      });
    }
  }
}

/** Some days off: one past, one of a single branch soon, and a longer break. */
export function addClosures(world: World, today: string): void {
  const { branches } = world.data;
  // Days are counted from today, so 12 and 14 mean three days off. Without a third branch, the
  // pool's break would get null and close all branches.
  const rows: [string, Closure['kind'], number, number, string | null, string][] = [
    ['Dzień organizacyjny', 'closed', -16, -16, null, 'Szkolenie kadry z pierwszej pomocy.'],
    ['Przerwa techniczna basenu', 'closed', 12, 14, branches[2]?.id ?? null, 'Wymiana wody i przegląd filtrów.'],
    ['Przerwa między semestrami', 'break', 45, 51, null, ''],
  ];
  world.closures = rows.map(([name, kind, from, to, branch_id, note], index) => ({
    id: seedId('closure', index),
    version: 1,
    name,
    kind,
    start_day: addDays(today, from),
    end_day: addDays(today, to),
    branch_id,
    note,
    archived: false,
    can_edit: true,
  }));
}
