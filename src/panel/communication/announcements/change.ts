/*
 * Describes changes to classes in the timetable and turns them into short labels, dates, places
 * and map links. A summary holds the changed classes, and each class may carry a slot from before
 * the change and one from after it. The helpers work on single pieces of that data and keep no
 * state. Nearly every field may be missing, so they answer gaps with an empty string or a general
 * label instead of failing.
 */
import { mapSearchLink } from '../../../core/links';
import { entryOf } from '../../../core/tables';
import { formatDate, formatTime, shortDay } from '../../../core/time';
import type { IconName } from '../../../ui';
import { plural, text } from '../../../ui/translation';

export type ScheduleChangeKind = 'cancelled' | 'restored' | 'moved' | 'time' | 'room' | 'instructor';

/** A class on one side of a change. */
export interface ChangeSlot {
  start?: string | null;
  end?: string | null;
  room_name?: string | null;
  branch_name?: string | null;
  address?: string | null;
  instructor_name?: string | null;
}

export interface ChangedClass {
  occurrence_id: string;
  group_id: string;
  group_name?: string | null;
  name: string;
  changes?: ScheduleChangeKind[] | null;
  before?: ChangeSlot | null;
  after?: ChangeSlot | null;
}

export interface ScheduleChangeSummary {
  kind: ScheduleChangeKind;
  reason?: string | null;
  group_ids?: string[] | null;
  items?: ChangedClass[] | null;
}

/** How the writer described a change: by one that the timetable recorded, or by classes and what happens to them. */
export interface ScheduleChangeSource {
  change_id?: string;
  occurrence_ids?: string[];
  reason?: string;
  cancelled?: true;
  new_day?: string;
  new_start?: string;
  new_end?: string;
  new_room_id?: string;
  new_place_name?: string;
  new_address?: string;
}

interface ChangeLook {
  label: string;
  icon: IconName;
}

const changeLooks = {
  cancelled: { label: text('Odwołane zajęcia'), icon: 'CalendarX2' },
  restored: { label: text('Przywrócone zajęcia'), icon: 'CalendarCheck' },
  moved: { label: text('Zmiana terminu'), icon: 'CalendarClock' },
  time: { label: text('Zmiana godziny'), icon: 'Clock3' },
  room: { label: text('Zmiana miejsca'), icon: 'MapPinned' },
  instructor: { label: text('Zmiana prowadzącego'), icon: 'UserRoundCheck' },
} satisfies Record<ScheduleChangeKind, ChangeLook>;

/**
 * Takes any string, so a kind without an entry in the table still gets a general label and icon.
 */
export function changeLook(kind: string): ChangeLook {
  return entryOf<ChangeLook>(changeLooks, kind) ?? { label: text('Zmiana w planie'), icon: 'CalendarClock' };
}

/** Whether any of these kinds is among the changes. */
export function hasChange({ changes }: Pick<ChangedClass, 'changes'>, ...kinds: ScheduleChangeKind[]): boolean {
  // Without a list of changes each test gives undefined, which counts as no, so the result is
  // false.
  return kinds.some((kind) => changes?.includes(kind));
}

/** For the classes that a list leaves out. */
export const moreClassesText = (count: number) =>
  plural(count, 'kolejny termin', 'kolejne terminy', 'kolejnych terminów');

/**
 * An empty group name counts as missing too, and the name of the class itself is used.
 */
export const changedGroupName = ({ group_name, name }: ChangedClass) => group_name || name;

/** The parts that are there, in one line. */
export const joinParts = (separator: string, ...parts: (string | false | null | undefined)[]) =>
  parts.filter(Boolean).join(separator);

export function changeSlotWhen(slot: ChangeSlot | null | undefined): string {
  // An end without a start says nothing useful, so the whole text is then empty.
  if (!slot?.start) return '';
  return `${formatDate(slot.start, shortDay)} · ${joinParts('–', formatTime(slot.start), formatTime(slot.end))}`;
}

export function changeSlotPlace(slot: ChangeSlot | null | undefined): string {
  // A branch named like its room is said once: room "Orlik" in branch "Orlik" gives "Orlik", but
  // room "Sala 2" there gives "Sala 2, Orlik".
  return joinParts(', ', slot?.room_name, slot?.branch_name !== slot?.room_name && slot?.branch_name);
}

export function placeMapSearchLink(name: string | null | undefined, address: string | null | undefined): string {
  // The address is what makes a link possible; a name alone gives "".
  return address ? mapSearchLink(joinParts(', ', name, address)) : '';
}
