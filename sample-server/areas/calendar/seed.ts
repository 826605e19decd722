import type { ClassOccurrence } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays, days, iso, minutes, warsawInstant, weekday } from '../../clock';
import { type PlannedGroup, plannedGroups } from '../../seed/families';
import { offers, ownChildren } from '../../seed/program';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { archiveOf } from '../archive/state';
import { closureOn } from './rules';

const quarter = minutes(15);

/** What was planned for some classes. */
const topics = ['Próba do pokazu', 'Lekcja otwarta dla rodziców', 'Powtórka przed sprawdzianem', 'Gość specjalny', ''];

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
  const running = Math.max(midnight, Math.floor(now / quarter) * quarter - 2 * quarter);
  const later = Math.ceil(Math.max(running + minutes(90), now + minutes(45)) / quarter) * quarter;
  const latest = Date.parse(warsawInstant(addDays(today, 1), '00:00')) - minutes(5);
  const [first, second] = [ownChildren[1].groups[0], ownChildren[0].groups[0]].map(
    (index) => planned[index] as PlannedGroup,
  );
  return [
    { ...classOf(first!, iso(running), 75, null), id: seedId('class', 'now') },
    { ...classOf(second!, iso(Math.min(later, latest)), 90, null), id: seedId('class', 'later') },
  ];
}

const overlap = (a: ClassOccurrence, b: ClassOccurrence) => a.start < b.end && b.start < a.end;

/** The classes around now take the places of usual ones, so that today is as busy as a week ago. */
function todaysClasses(usual: ClassOccurrence[], around: ClassOccurrence[], neighbours: Set<string>) {
  const isInTheWay = (one: ClassOccurrence) =>
    around.some((other) => other.group_id === one.group_id || (neighbours.has(one.group_id) && overlap(other, one)));
  return [...usual.filter((one) => !isInTheWay(one)).slice(0, Math.max(0, usual.length - around.length)), ...around];
}

/** Enough to compare a whole year with the one before it; a large club only reaches back for one. */
const weeksOfHistory = (isLarge: boolean) => (isLarge ? 56 : 106);

export function seedClasses(world: World, { now, today, chance, isLarge }: Seeding): void {
  const { data } = world;
  const planned = plannedGroups(world);
  const [weeksBefore, weeksAfter] = isLarge ? [42, 9] : [4, 8];
  const usualClasses = (day: string) => {
    const dayOfWeek = weekday(day);
    return planned.flatMap((one) =>
      one.offer.week
        .filter(([meetingDay]) => meetingDay === dayOfWeek && !closureOn(world, day, one.group.room_id))
        .map(([, time, length]) => ({
          ...classOf(one, warsawInstant(day, time), length, seedId('series', `${one.group.id} ${dayOfWeek}`)),
          topic: chance.hits(0.08) ? chance.of(topics) : '',
        })),
    );
  };
  const firstDistrict = new Set(data.groups.slice(0, offers.length).map(({ id }) => id));

  const all: ClassOccurrence[] = [];
  for (let offset = -7 * weeksOfHistory(isLarge); offset < 7 * weeksAfter; offset++) {
    const usual = usualClasses(addDays(today, offset));
    const classes = offset ? usual : todaysClasses(usual, classesAroundNow(planned, now, today), firstDistrict);
    for (const one of classes) if (Date.parse(one.end) < now) one.status = 'completed';
    classes.sort((a, b) => a.start.localeCompare(b.start));
    (offset < -7 * weeksBefore ? archiveOf(world).classes : all).push(...classes);
  }
  data.occurrences.push(...all);

  // One class of the past weeks and one of the next did not or will not take place.
  const ill = all.filter(({ start }) => Date.parse(start) < now - days(5)).at(-1);
  const broken = all.find(({ start, series_id }) => series_id && Date.parse(start) > now + days(2));
  if (ill) Object.assign(ill, { status: 'cancelled', cancel_reason: 'Choroba prowadzącego' });
  if (broken) Object.assign(broken, { status: 'cancelled', cancel_reason: 'Awaria ogrzewania w budynku' });
  // Nobody leads one of the coming classes yet.
  const open = all.find(
    ({ start, series_id, status }) => series_id && status === 'scheduled' && Date.parse(start) > now + days(3),
  );
  if (open) open.instructor_id = null;
}
