/*
 * Turns classes and booked appointments into flat blocks with Warsaw minutes, names, flags and a
 * colour, ready to be laid out. buildPlannerBlocks cuts the timetable to the wanted days, fills
 * each block from the indexed records and then lets the chosen colour mode add key, label and
 * accent. The helpers below read finished blocks for days off, the second line and the accessible
 * name. Nothing here keeps state, so the same input gives the same blocks.
 */
import {
  type BootstrapData,
  type Branch,
  type Category,
  type ClassOccurrence,
  type Closure,
  categoryColor,
  dataIndex,
  type Group,
  type Room,
} from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatDayKey, longDay, minutesToClock, warsawWallClock } from '../../../core/time';
import { avatarTone, categoryTones, type Tone } from '../../../ui';
import { translate } from '../../../ui/translation';
import { entriesOfDays, timetable } from './timetable';

export type PlannerColorMode = 'category' | 'branch' | 'instructor';

/** A class or a booked appointment as the planner draws it. */
export interface PlannerBlock {
  /**
   * Appointments end in ':i', so one cannot share a key with a class of the same tenant and id.
   */
  key: string;
  occurrence: ClassOccurrence;
  /** A booked appointment, which other screens look after. */
  individual: boolean;
  /** The Warsaw day of the start, and the minutes of that day; what runs past midnight ends at 1440. */
  day: string;
  start: number;
  /**
   * At least five minutes after the start when both fall on one day, so that a class without
   * length still has a height.
   */
  end: number;
  /** The real times, also past midnight. */
  time: string;
  group?: Group;
  room?: Room;
  branch?: Branch;
  instructorName: string;
  roomName: string;
  groupName: string;
  categoryName: string;
  cancelled: boolean;
  completed: boolean;
  /**
   * True from the very minute of the end, while a class under way is neither past nor movable.
   */
  past: boolean;
  movable: boolean;
  /**
   * Blocks with the same key share one entry in the legend.
   */
  colorKey: string;
  colorLabel: string;
  accent: string;
}

interface BlockOptions {
  /** The first and the last day wanted. */
  range: readonly [first: string, last: string];
  colorMode: PlannerColorMode;
  editable: boolean;
  now: number;
}

/** By day and start; of two that start together the longer one first. */
export function buildPlannerBlocks(data: BootstrapData, options: BlockOptions): PlannerBlock[] {
  const entries = timetable(data);
  const colorOf = colors[options.colorMode];
  const { editable, now } = options;
  const { groups, rooms, branches, staffByUser } = dataIndex(data);
  // entriesOfDays gives the two bounds of the slice, so the costlier steps below run only for the
  // wanted days.
  return entries
    .slice(...entriesOfDays(entries, ...options.range))
    .map(({ occurrence, start, end }) => {
      const { id, tenant_id = '', individual = false, group_id, room_id, instructor_id, status } = occurrence;
      const [from, to] = [warsawWallClock(start), warsawWallClock(end)];
      // An appointment gets no group even if its record carries a group id, so it takes the
      // individual category name below.
      const group = individual ? undefined : groups.get(group_id);
      const room = rooms.get(room_id ?? '');
      // Built without colour first, since the colour functions read the branch and the names found
      // here. From 23:30 to 00:30 gives start 1410 and end 1440; from 08:00 to 08:00 gives 480 and
      // 485. Names on the occurrence win over those of the staff and room records.
      const uncolored = {
        key: `${tenant_id}:${id}${individual ? ':i' : ''}`,
        occurrence,
        individual,
        day: from.day,
        start: from.min,
        end: to.day === from.day ? Math.max(to.min, from.min + 5) : 1440,
        time: `${minutesToClock(from.min)}–${minutesToClock(to.min)}`,
        group,
        room,
        branch: branches.get(room?.branch_id ?? ''),
        instructorName: occurrence.instructor_name || staffByUser.get(instructor_id ?? '')?.name || '',
        roomName: occurrence.room_name || room?.name || '',
        groupName: group?.name ?? '',
        categoryName: individual
          ? translate('Zajęcia indywidualne')
          : group?.category || occurrence.category || translate('Bez kategorii'),
        cancelled: status === 'cancelled',
        completed: status === 'completed',
        past: end <= now,
        movable: editable && !individual && status === 'scheduled' && start > now,
      };
      const [colorKey, colorLabel, accent] = colorOf(uncolored, data.categories ?? []);
      return { ...uncolored, colorKey, colorLabel, accent };
    })
    .sort((a, b) => (a.day === b.day ? a.start - b.start || b.end - a.end : a.day < b.day ? -1 : 1));
}

type Uncolored = Omit<PlannerBlock, 'colorKey' | 'colorLabel' | 'accent'>;
type ColorOf = (block: Uncolored, categories: readonly Category[]) => [key: string, label: string, accent: string];

/**
 * Stands for a missing branch or instructor, and for a text whose avatar yields no usable colour.
 */
const noColor = '#8a90ad';

/**
 * The prefixes keep the keys of the three modes apart. Categories are keyed by name, so equal
 * names merge in the legend; branches and instructors are keyed by id, so two people with one name
 * stay two entries.
 */
const colors: Record<PlannerColorMode, ColorOf> = {
  category: (block, categories) => [
    `c:${block.categoryName}`,
    block.categoryName,
    block.individual ? '#1f9d8a' : colorOfCategory(block, categories),
  ],
  branch: ({ branch }) => [
    `b:${branch?.id ?? ''}`,
    branch?.name ?? translate('Bez placówki'),
    branch ? derivedColor(branch.id) : noColor,
  ],
  instructor: ({ occurrence: { instructor_id }, instructorName }) => [
    `i:${instructor_id ?? ''}`,
    instructorName || translate(instructor_id ? 'Prowadzący spoza kadry' : 'Bez prowadzącego'),
    instructor_id ? derivedColor(instructor_id) : noColor,
  ],
};

/**
 * Partial, as a tone without an entry falls through to a derived colour.
 */
const plannerPalette: Partial<Record<Tone, string>> = {
  blue: '#2f7be0',
  purple: '#7164d8',
  gold: '#b8862f',
  pink: '#d6548a',
  orange: '#e07a2e',
  green: '#1f9d63',
};

function colorOfCategory({ group, categoryName }: Uncolored, categories: readonly Category[]): string {
  // The id is tried before the name. The check that id is set matters: without it a category and a
  // group that both lack an id would match as undefined === undefined.
  const category =
    group &&
    (categories.find(({ id }) => id && id === group.category_id) ??
      categories.find(({ name }) => name === group.category));
  // The category's own colour wins, then the palette by the tone of the name, then a colour
  // derived from the name.
  const chosen = category && categoryColor(category);
  if (chosen) return chosen;
  const tone = entryOf(categoryTones, categoryName);
  return (tone && plannerPalette[tone]) ?? derivedColor(categoryName);
}

/** Always the same colour for the same text: the first one of its avatar. */
function derivedColor(text: string): string {
  // Takes the first six-digit lowercase hex colour in the avatar's tone text.
  return /#[0-9a-f]{6}/.exec(avatarTone(text))?.[0] ?? noColor;
}

/** The day off that a class falls on: of the whole organization or of its branch. */
export function closureOfBlock(block: PlannerBlock, closuresOfDay: readonly Closure[]): Closure | undefined {
  if (block.cancelled) return undefined;
  // The list must already be that of the block's day, as no date is compared here. The first match
  // wins, and a class without a branch matches only a day off of the whole organization.
  return closuresOfDay.find(({ branch_id }) => !branch_id || branch_id === block.branch?.id);
}

/** What a block says below its time. */
export function subLabel({ groupName, categoryName, occurrence }: PlannerBlock): string {
  // A group named like the class would repeat the title, so the category takes its place.
  return groupName && groupName !== occurrence.name ? groupName : categoryName;
}

/** The accessible name of a block. */
export function describePlannerBlock(block: PlannerBlock, conflict: boolean, closure?: Closure): string {
  // Flags that do not apply give false and missing names an empty string; the filter drops both,
  // so no stray commas are read out.
  return [
    block.occurrence.name,
    block.time,
    formatDayKey(block.day, longDay),
    subLabel(block),
    block.roomName,
    block.instructorName,
    block.individual && translate('Zajęcia indywidualne'),
    block.cancelled && translate('Odwołane'),
    block.completed && translate('Zakończone'),
    conflict && translate('Kolizja sali lub prowadzącego'),
    closure && translate('Dzień wolny: {0}', closure.name),
    block.movable && translate('Można przenieść na inny dzień'),
  ]
    .filter(Boolean)
    .join(', ');
}
