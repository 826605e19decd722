/*
 * Describes timetable changes as pairs of before and after that an announcement can carry. They
 * come from two sides: calendar events, which rememberTimetableChanges stores, and a writer's
 * choice, which describeChange works out on request. Both pass through changedClass and summaryOf,
 * so they share one shape. concerning narrows classes and changes to the groups within the
 * writer's reach, and describeChange looks ids up only in that narrowed set.
 */
import type { ClassOccurrence } from '../../../src/core/records';
import type { ChangeSources } from '../../../src/panel/communication/announcements/api';
import type {
  ChangedClass,
  ChangeSlot,
  ScheduleChangeKind,
  ScheduleChangeSource,
  ScheduleChangeSummary,
} from '../../../src/panel/communication/announcements/change';
import { days, iso, warsawClock, warsawDay, warsawInstant } from '../../clock';
import { invalid, refuseValue, type Sent } from '../../http';
import { reachOf } from '../../reach';
import { dayField, find, textField } from '../../records';
import type { World } from '../../world';
import { classCancelled, classesMoved } from '../calendar/happenings';
import { type TimetableChange, timetableChangesOf } from './state';

/**
 * Follows the room to its branch and address. An unknown room gives empty strings and no error,
 * and filter(Boolean) avoids a stray comma when the address or the city is missing.
 */
function placeOf({ data }: World, roomId: unknown): ChangeSlot {
  const room = data.rooms.find(({ id }) => id === roomId);
  const branch = data.branches.find(({ id }) => id === room?.branch_id);
  const address = [branch?.address, branch?.city].filter(Boolean).join(', ');
  return { room_name: room?.name ?? '', branch_name: branch?.name ?? '', address };
}

/**
 * Holds names and not ids, so a remembered change keeps the wording of its time even if a room is
 * renamed later.
 */
export function slotOf(world: World, { start, end, room_id, instructor_id }: ClassOccurrence): ChangeSlot {
  const instructor_name = world.accounts.find(({ id }) => id === instructor_id)?.name ?? '';
  return { start, end, ...placeOf(world, room_id), instructor_name };
}

const groupName = (world: World, groupId: string) => world.data.groups.find(({ id }) => id === groupId)?.name ?? '';

/**
 * A new day gives 'moved' and leaves out 'time'; a new place is added to either. Monday 16:00 to
 * Tuesday 17:00 in another room gives ['moved', 'room'], while 16:00 to 17:00 on one day gives
 * ['time']. Days are compared in Warsaw time, because near midnight the UTC date can differ.
 */
function differences(before: ChangeSlot, after: ChangeSlot): ScheduleChangeKind[] {
  const kinds: ScheduleChangeKind[] = [];
  if (warsawDay(before.start ?? 0) !== warsawDay(after.start ?? 0)) kinds.push('moved');
  else if (before.start !== after.start || before.end !== after.end) kinds.push('time');
  // The address is compared too, so rooms of the same name at two addresses count as different.
  if (before.room_name !== after.room_name || before.address !== after.address) kinds.push('room');
  return kinds;
}

/** A class as it was, and what becomes of it. */
export function changedClass(world: World, was: ClassOccurrence, becomes: ChangeSlot | 'cancelled'): ChangedClass {
  const { id, group_id, name } = was;
  const before = slotOf(world, was);
  // A partial slot replaces just the fields it has: a new time alone keeps the room and the
  // instructor. A cancelled class shows its old slot on both sides.
  const after = becomes === 'cancelled' ? before : { ...before, ...becomes };
  const changes = becomes === 'cancelled' ? [becomes] : differences(before, after);
  return { occurrence_id: id, group_id, group_name: groupName(world, group_id), name, changes, before, after };
}

/**
 * The first change of the first class names the whole summary, so the order of items matters:
 * ['room'] followed by ['moved'] gives 'room'.
 */
export function summaryOf({ items, reason }: Pick<TimetableChange, 'items' | 'reason'>): ScheduleChangeSummary {
  const group_ids = [...new Set(items.map(({ group_id }) => group_id))];
  return { kind: items[0]?.changes?.[0] ?? 'moved', reason, group_ids, items };
}

export function rememberTimetableChanges(): void {
  // New entries go to the front, and changeSources relies on that when it takes the first 20 as
  // the latest.
  const remember = (world: World, id: string, reason: string, items: ChangedClass[]) =>
    timetableChangesOf(world).unshift({ id, reason, items, created_at: iso(Date.now()) });
  classesMoved.listen((world, { change_id, reason, moves }) => {
    const items = moves.map(({ before, after }) => changedClass(world, before, slotOf(world, after)));
    remember(world, change_id, reason, items);
  });
  classCancelled.listen((world, { change_id, reason, occurrence }) => {
    remember(world, change_id, reason, [changedClass(world, occurrence, 'cancelled')]);
  });
}

/** The classes and the changes of the groups that the writer may address. */
function concerning(world: World, writerId: string) {
  const { has } = reachOf(world, writerId);
  // Times are compared as text, which needs the one format of iso. A class that has begun but not
  // ended still counts, and a change is kept only when the writer reaches all of its groups.
  const now = iso(Date.now());
  return {
    classes: world.data.occurrences.filter(({ group_id, end }) => end > now && has({ group_id })),
    changes: timetableChangesOf(world).filter(({ items }) => items.every(({ group_id }) => has({ group_id }))),
  };
}

export function changeSources(world: World, writerId: string): ChangeSources {
  const { classes, changes } = concerning(world, writerId);
  // Nine weeks ahead. The filter below makes a new array, so sorting it leaves the stored
  // occurrences in their order.
  const until = iso(Date.now() + days(63));
  return {
    upcoming: classes
      .filter(({ status, start }) => status === 'scheduled' && start < until)
      .sort((a, b) => a.start.localeCompare(b.start))
      .map((one) => {
        const { id, name, start, end } = one;
        const { room_name, instructor_name } = slotOf(world, one);
        return { id, name, start, end, room_name, instructor_name, group_name: groupName(world, one.group_id) };
      }),
    changes: changes.slice(0, 20).map((change) => ({
      ...change,
      kind: summaryOf(change).kind,
      changes: [...new Set(change.items.flatMap((item) => item.changes ?? []))],
      count: change.items.length,
    })),
    rooms: world.data.rooms.map(({ id, name }) => ({ id, name, branch_name: placeOf(world, id).branch_name })),
  };
}

/**
 * A chosen room wins over typed text. An address without a name also serves as the room name, and
 * branch_name is emptied because the old branch would otherwise survive the merge in changedClass.
 * With nothing typed, {} leaves the place as it was.
 */
function newPlace(world: World, sent: Sent<ScheduleChangeSource>): ChangeSlot {
  if (sent.new_room_id) return placeOf(world, find(world.data.rooms, sent.new_room_id).id);
  const name = textField(sent.new_place_name, 'new_place_name', 0, 140);
  const address = textField(sent.new_address, 'new_address', 0, 250);
  return name || address ? { room_name: name || address, branch_name: '', address } : {};
}

/**
 * What was not sent is taken from the class itself, so new_day alone moves it and keeps its hours.
 * For a class from 16:00 to 17:00, new_start 17:30 alone is refused, since the end stays at 17:00.
 */
function newTime(occurrence: ClassOccurrence, sent: Sent<ScheduleChangeSource>): ChangeSlot {
  const day = sent.new_day === undefined ? warsawDay(occurrence.start) : dayField(sent.new_day, 'new_day');
  const [start = '', end = ''] = (['start', 'end'] as const).map((edge) => {
    const time = String(sent[`new_${edge}`] ?? warsawClock(occurrence[edge]).time);
    // Two-digit hours from 00:00 to 23:59: '9:30' and '24:00' are refused.
    if (!/^([01]\d|2[0-3]):[0-5]\d$/.test(time)) invalid(`new_${edge}`, 'Wybierz datę i godzinę.');
    return warsawInstant(day, time);
  });
  // Both times fall on the same day, so 23:00 to 00:30 does not pass.
  if (end <= start) invalid('new_end', 'Koniec musi być po początku.');
  return { start, end };
}

/** What a writer's choice in the wizard comes to. Nothing changes in the timetable. */
export function describeChange(world: World, writerId: string, source: unknown): ScheduleChangeSummary {
  const sent: Sent<ScheduleChangeSource> = source ?? {};
  const { classes, changes } = concerning(world, writerId);
  // A remembered change wins over everything else in the request and keeps its own reason.
  if (sent.change_id) return summaryOf(find(changes, sent.change_id));

  const ids = Array.isArray(sent.occurrence_ids) ? [...new Set(sent.occurrence_ids)] : [];
  if (ids.length === 0 || ids.length > 60) refuseValue('occurrence_ids', 'Wybierz od 1 do 60 zajęć.');
  // When none of the three was sent, the spread below adds nothing and the class keeps its exact
  // start and end.
  const retimed = [sent.new_day, sent.new_start, sent.new_end].some((value) => value !== undefined);
  // The same new values go to each chosen class, and classes that they do not alter drop out: with
  // 18:00 to 19:00 on the same day, a class already at that hour disappears and one at 16:00
  // stays. Sorting comes first because summaryOf takes its kind from the earliest item left.
  const items = ids
    .map((id) => find(classes, id))
    .sort((a, b) => a.start.localeCompare(b.start))
    .map((one) =>
      changedClass(
        world,
        one,
        sent.cancelled === true ? 'cancelled' : { ...(retimed && newTime(one, sent)), ...newPlace(world, sent) },
      ),
    )
    .filter(({ changes }) => changes?.length);
  if (items.length === 0) refuseValue('change_source', 'Nowy termin i miejsce są takie same jak dotychczasowe.');
  return summaryOf({ items, reason: textField(sent.reason, 'reason', 0, 500) });
}
