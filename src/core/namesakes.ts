import { textEdition, translate } from '../ui/translation';
import { joinFacts } from './facts';
import { groupsOf } from './grouping';
import { type BootstrapData, type ClassOccurrence, countActive, dataIndex, type Group, type Room } from './records';
import { sessionMemory } from './session/memory';
import { formatDate, minutesToClock, shortDate, warsawWallClock, weekdayIndex, weekdays } from './time';

interface Named {
  id: string;
  name?: string | null;
}

/** The form in which names are compared: a reader takes "Sala  Muzyczna" and "sala muzyczna" for one. */
export const nameKey = (name: Named['name']) => (name ?? '').trim().toLowerCase().replace(/\s+/g, ' ');

/** What tells a room, a group or a child's record from others of the same name, by its id. */
type Marks = ReadonlyMap<string, string>;

interface Memory {
  data: BootstrapData;
  edition?: number;
  marks: Marks;
}

const memory = sessionMemory<Memory>(() => ({ data: {}, marks: new Map() }));

/** Takes up the shared data: from now on their rooms and groups are told apart, also in lists that load by themselves. */
export function tellApart(data: BootstrapData): void {
  if (memory().data !== data) Object.assign(memory(), { data, edition: undefined });
}

/** Another map whenever names may read differently. */
export function nameMarks(): Marks {
  const known = memory();
  const edition = textEdition();
  if (known.edition !== edition) Object.assign(known, { edition, marks: marksOf(known.data) });
  return known.marks;
}

/** The name of a room or group as people read it; "" without one. Only for show: it is neither sent nor compared. */
export const distinctName = (row: Named | undefined): string =>
  row?.name ? joinFacts(row.name, nameMarks().get(row.id)) : '';

function marksOf(data: BootstrapData): Marks {
  const { rooms, branches, staffByUser } = dataIndex(data);
  const branch = (room: Room | undefined) => branches.get(room?.branch_id ?? '')?.name;
  const hours = ({ id }: Group) => usualHours(data.occurrences?.filter(({ group_id }) => group_id === id) ?? []);
  const places = countActive(data.enrollments, 'participant_id');
  return new Map([
    ...marksAmong(data.rooms, [branch]),
    ...marksAmong<Group>(data.groups, [
      ({ instructor_id }) => staffByUser.get(instructor_id ?? '')?.name,
      ({ room_id }) => branch(rooms.get(room_id ?? '')),
      hours,
      ({ created_at }) => created_at && translate('utworzona {0}', formatDate(created_at, shortDate)),
    ]),
    // A child who has come back, and whom the desk has entered anew: alike but for the group.
    ...groupsOf(data.participants ?? [], ({ birth_date }) => birth_date ?? '').flatMap(([, born]) =>
      marksAmong(born, [({ id }) => (places.has(id) ? undefined : translate('poza grupą'))]),
    ),
  ]);
}

/** Of the facts, in their order, those that tell more of the namesakes apart. */
function marksAmong<Row extends Named>(
  rows: readonly Row[] = [],
  facts: readonly ((row: Row) => string | undefined)[],
): [id: string, mark: string][] {
  // Whoever has no mark yet could be any of them.
  const countTold = (marks: string[]) => new Set(marks.filter(Boolean)).size;
  return groupsOf(rows, ({ name }) => nameKey(name)).flatMap(([, namesakes]) => {
    let marks = namesakes.map(() => '');
    for (const fact of facts) {
      if (namesakes.length === 1 || countTold(marks) === namesakes.length) break;
      const own = namesakes.map(fact);
      const more = marks.map((mark, index) => joinFacts(mark, own[index]));
      if (new Set(own).size > 1 && countTold(more) > countTold(marks)) marks = more;
    }
    return namesakes.map(({ id }, index): [string, string] => [id, marks[index] ?? '']);
  });
}

/** "Pn 16:00, Śr 16:00": a class that was moved once does not count. A few weeks tell it. */
function usualHours(classes: readonly ClassOccurrence[]): string {
  const counts = new Map<string, number>();
  for (const { start } of classes.slice(-20)) {
    const { day, min } = warsawWallClock(start);
    const hour = `${weekdayIndex(day)} ${minutesToClock(min)}`;
    counts.set(hour, (counts.get(hour) ?? 0) + 1);
  }
  const most = Math.max(...counts.values());
  return [...counts]
    .flatMap(([hour, count]) => (2 * count > most ? hour : []))
    .sort()
    .map((hour) => `${translate(weekdays[Number(hour[0])] ?? '')}${hour.slice(1)}`)
    .join(', ');
}
