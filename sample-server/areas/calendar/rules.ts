import type { ClassOccurrence, Closure } from '../../../src/core/records';
import { addDays, days, iso, overlap, warsawClock, warsawInstant } from '../../clock';
import { refuse } from '../../http';
import { attendees, guardians } from '../../people';
import type { World } from '../../world';
import { closuresOf } from '../closures/state';
import { teamOf } from '../members/people';
import { notify } from '../notifications/notify';
import { leaderChangesOf, staffingRequestsOf } from '../staffing/state';

/** Something that takes place, or should, at some time in some room. */
interface Meeting {
  start: string;
  end: string;
  room_id?: string | null;
  instructor_id?: string | null;
}

const obstacles = {
  leave: ['STAFF_LEAVE', 'Prowadzący ma w tym czasie zaplanowaną nieobecność.'],
  room: ['SCHEDULE_CONFLICT', 'Sala jest w tym czasie zajęta.'],
  instructor: ['SCHEDULE_CONFLICT', 'Prowadzący ma w tym czasie inne zajęcia.'],
  participant: ['SCHEDULE_CONFLICT', 'Uczestnik tej grupy ma w tym czasie inne zajęcia.'],
  capacity: ['ROOM_CAPACITY', 'Sala ma mniej miejsc niż grupa.'],
} as const;

type Obstacle = keyof typeof obstacles;

export const obstacleText = (obstacle: Obstacle) => obstacles[obstacle][1];

export function refuseObstacle(obstacle: Obstacle | null): void {
  if (!obstacle) return;
  const [code, message] = obstacles[obstacle];
  refuse(409, code, message);
}

interface Taken extends Pick<Meeting, 'room_id' | 'instructor_id'> {
  from: number;
  to: number;
  people: () => string[];
}

const span = ({ start, end }: { start: string; end: string }) => ({ from: Date.parse(start), to: Date.parse(end) });

/** When rooms and people are taken by classes and individual appointments. */
export class Timetable {
  private readonly taken: Taken[] = [];

  /** Leaves out the classes with these ids, because they are about to change. */
  constructor(
    private readonly world: World,
    without: readonly string[] = [],
  ) {
    const { occurrences, appointments } = world.data;
    for (const occurrence of occurrences) {
      if (occurrence.status === 'cancelled' || without.includes(occurrence.id)) continue;
      this.add(occurrence, () => attendees(world, occurrence));
    }
    for (const slot of appointments.slots) {
      const booking = appointments.bookings.find(({ slot_id, status }) => slot_id === slot.id && status === 'booked');
      if (booking || slot.available) this.add(slot, () => (booking ? [booking.participant_id] : []));
    }
  }

  add({ start, end, room_id, instructor_id }: Meeting, people: () => string[] = () => []): void {
    this.taken.push({ from: Date.parse(start), to: Date.parse(end), room_id, instructor_id, people });
  }

  /** What stands in the way of a meeting; with people given, also their other classes. */
  obstacle(meeting: Meeting, people: readonly string[] = []): Obstacle | null {
    const time = span(meeting);
    const away = this.world.data.availability.some(
      (range) => range.status === 'leave' && range.staff_id === meeting.instructor_id && overlap(span(range), time),
    );
    if (away) return 'leave';
    for (const other of this.taken) {
      if (!overlap(other, time)) continue;
      if (meeting.room_id && other.room_id === meeting.room_id) return 'room';
      if (meeting.instructor_id && other.instructor_id === meeting.instructor_id) return 'instructor';
      if (people.length && other.people().some((id) => people.includes(id))) return 'participant';
    }
    return null;
  }
}

/** The room holds fewer people than the group takes. */
export function isTooSmall(world: World, roomId: string | null | undefined, groupId: string): boolean {
  const room = world.data.rooms.find(({ id }) => id === roomId);
  const group = world.data.groups.find(({ id }) => id === groupId);
  return !!room && !!group && room.capacity < group.capacity;
}

/** The day off of the whole organization or of the room's branch that covers a day. */
export function closureOn(world: World, day: string, roomId: string | null | undefined): Closure | undefined {
  const branch = world.data.rooms.find(({ id }) => id === roomId)?.branch_id;
  return closuresOf(world).find(
    (closure) =>
      !closure.archived &&
      closure.start_day <= day &&
      day <= closure.end_day &&
      (closure.branch_id === null || closure.branch_id === branch),
  );
}

/** Who leads a class when it is held again: nobody who only stood in, has left, or has handed the group over since. */
export function usualLeader(world: World) {
  const team = teamOf(world);
  const groups = new Map(world.data.groups.map((group) => [group.id, group.instructor_id]));
  const substitutions = staffingRequestsOf(world).filter(({ status }) => status === 'applied');
  return ({ id, group_id, instructor_id, start }: ClassOccurrence) => {
    // The newest stands first: before the first substitution the class was led by its own instructor, if it had one.
    const first = substitutions.findLast(({ occurrence }) => occurrence?.id === id);
    const usual = (first ? first.original_id : instructor_id) || null;
    const isHandedOver = leaderChangesOf(world).some(
      ({ group_id: group, former, at }) => group === group_id && former === usual && start < at,
    );
    const stays = !isHandedOver && (usual ? team.has(usual) : !first);
    return (stays ? usual : groups.get(group_id)) || null;
  };
}

export const daysBetween = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / days(1);

/** The same Warsaw time of day some days later; `exists` is false where the change of clocks leaves it out. */
export function daysLater(meeting: { start: string; end: string }, count: number) {
  const { day, time } = warsawClock(meeting.start);
  const start = warsawInstant(addDays(day, count), time);
  const end = iso(Date.parse(start) + Date.parse(meeting.end) - Date.parse(meeting.start));
  return { start, end, exists: warsawClock(start).time === time };
}

const whenFormat = new Intl.DateTimeFormat('pl-PL', {
  timeZone: 'Europe/Warsaw',
  day: 'numeric',
  month: 'long',
  hour: '2-digit',
  minute: '2-digit',
});
export const when = (instant: string) => whenFormat.format(new Date(instant));

/** The accounts of a class's instructors and families. */
export function peopleOf(world: World, occurrence: ClassOccurrence, instructors = [occurrence.instructor_id]) {
  return [...instructors.filter((id) => !!id), ...guardians(world, attendees(world, occurrence))] as string[];
}

export function notifySchedule(world: World, people: string[], message: { title: string; body: string }): void {
  notify(world, people, { ...message, category: 'schedule', path: '/panel/kalendarz' });
}

/** Tells the families and the instructors of a class. */
export function notifyClass(
  world: World,
  occurrence: ClassOccurrence,
  message: { title: string; body: string },
  instructors = [occurrence.instructor_id],
): void {
  notifySchedule(world, peopleOf(world, occurrence, instructors), message);
}

export const isOver = (occurrence: { end: string }) => Date.parse(occurrence.end) < Date.now();
export const hasStarted = (occurrence: { start: string }) => Date.parse(occurrence.start) <= Date.now();
