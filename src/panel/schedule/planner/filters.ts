/*
 * Narrows the planner to a branch, instructor, room and group, and finds where to go when nothing
 * fits. Options and the nearest day come from the timetable of the whole data set, not from the
 * blocks on screen. The same matching rule serves drawn blocks and raw timetable entries; for the
 * latter the branch is first looked up through the room.
 */
import { distinctName } from '../../../core/namesakes';
import { type BootstrapData, type DataIndex, dataIndex } from '../../../core/records';
import { getIntlLocale, text, translate } from '../../../ui/translation';
import type { PlannerBlock } from './blocks';
import { entriesOfDays, timetable } from './timetable';

/** Ids; "" for all. */
export interface PlannerFilters {
  branch: string;
  /**
   * The id that classes carry as instructor_id and under which staffByUser is searched.
   */
  instructor: string;
  room: string;
  group: string;
}

export const noFilters: PlannerFilters = { branch: '', instructor: '', room: '', group: '' };

/**
 * The satisfies check rejects a key that is no filter, while as const keeps the literal keys for
 * callers.
 */
export const filterRows = [
  { key: 'branch', label: text('Placówka'), all: text('Wszystkie placówki') },
  { key: 'instructor', label: text('Prowadzący'), all: text('Wszyscy prowadzący') },
  { key: 'room', label: text('Sala'), all: text('Wszystkie sale') },
  { key: 'group', label: text('Grupa'), all: text('Wszystkie grupy') },
] as const satisfies readonly { key: keyof PlannerFilters; label: string; all: string }[];

/** The filters after one of them was chosen: another branch has other rooms. */
export function withFilter(filters: PlannerFilters, key: keyof PlannerFilters, value: string): PlannerFilters {
  // The order of the spreads matters: the room is emptied first and the chosen value written last.
  // With room r1 and group g1 set, choosing branch b2 gives b2, no room and still g1. Choosing the
  // same branch again empties the room too.
  return { ...filters, ...(key === 'branch' && { room: '' }), [key]: value };
}

/** Every set filter must fit; an individual appointment belongs to no group. */
export function matchesPlannerFilters(
  { occurrence, branch }: Pick<PlannerBlock, 'occurrence' | 'branch'>,
  filters: PlannerFilters,
): boolean {
  // A class whose room leads to no branch has branch undefined, so it fits no chosen branch.
  return (
    (!filters.branch || branch?.id === filters.branch) &&
    (!filters.instructor || occurrence.instructor_id === filters.instructor) &&
    (!filters.room || occurrence.room_id === filters.room) &&
    (!filters.group || (!occurrence.individual && occurrence.group_id === filters.group))
  );
}

/**
 * A class has no branch of its own; it follows from the room. A missing room or branch gives
 * undefined instead of an error.
 */
const branchOf = ({ rooms, branches }: DataIndex, roomId: string | null | undefined) =>
  branches.get(rooms.get(roomId ?? '')?.branch_id ?? '');

export type FilterOptions = Record<keyof PlannerFilters, { value: string; label: string }[]>;

/** What each filter offers, from all classes whatever their date; the rooms only of the chosen branch. */
export function filterOptions(data: BootstrapData, chosenBranch: string): FilterOptions {
  const index = dataIndex(data);
  const names = { branch: new Map(), instructor: new Map(), room: new Map(), group: new Map() } satisfies Record<
    keyof PlannerFilters,
    Map<string, string>
  > as Record<keyof PlannerFilters, Map<string, string>>;
  for (const { occurrence } of timetable(data)) {
    const { individual, group_id, room_id, instructor_id, instructor_name, room_name } = occurrence;
    const branch = branchOf(index, room_id);
    if (branch) names.branch.set(branch.id, branch.name);
    // Tests for an empty name, not for a missing key, so a later class that does carry a name can
    // still fill in one that was left empty.
    if (instructor_id && !names.instructor.get(instructor_id)) {
      names.instructor.set(instructor_id, instructor_name || index.staffByUser.get(instructor_id)?.name || '');
    }
    // With a branch chosen, a room that leads to no branch is left out as well.
    if (room_id && !names.room.get(room_id) && (!chosenBranch || branch?.id === chosenBranch)) {
      names.room.set(room_id, room_name || index.rooms.get(room_id)?.name || '');
    }
    if (group_id && !individual) names.group.set(group_id, index.groups.get(group_id)?.name ?? '');
  }
  // Labels are sorted after the fallback is applied, so unnamed entries are placed by the text
  // that is shown.
  const sorted = (map: Map<string, string>, unnamed: string) =>
    [...map]
      .map(([value, name]) => ({ value, label: distinctName({ id: value, name }) || unnamed }))
      .sort((a, b) => a.label.localeCompare(b.label, getIntlLocale()));
  return {
    branch: sorted(names.branch, '—'),
    instructor: sorted(names.instructor, translate('Prowadzący spoza kadry')),
    room: sorted(names.room, '—'),
    group: sorted(names.group, '—'),
  };
}

/** The nearest day outside the shown ones with a class that fits: the next one, else the last one before. */
export function nearestDay(
  data: BootstrapData,
  range: readonly [first: string, last: string],
  filters: PlannerFilters,
): { start: string; isNext: boolean } | undefined {
  const entries = timetable(data);
  const index = dataIndex(data);
  // Entries from `from` up to but not including `to` start on the shown days; the two searches
  // below leave out exactly these.
  const [from, to] = entriesOfDays(entries, ...range);
  const fits = ({ occurrence }: (typeof entries)[number]) =>
    matchesPlannerFilters({ occurrence, branch: branchOf(index, occurrence.room_id) }, filters);
  const next = entries.slice(to).find(fits);
  // Entries are sorted by start, so searching backwards from the shown days meets the latest
  // earlier one first.
  const found = next ?? entries.slice(0, from).findLast(fits);
  return found && { start: found.occurrence.start, isNext: !!next };
}
