import { mapSearchLink } from '../../../core/links';
import {
  type BootstrapData,
  type Branch,
  type ClassOccurrence,
  compareByStart,
  dataIndex,
  type Group,
  type Room,
  type StaffProfile,
} from '../../../core/records';
import { formatTime } from '../../../core/time';
import type { Language } from '../../../ui/translation';
import { cleanPlaceholderText, formatPlaceholderDate, joinCleaned } from './format';
import { mergePlaceholderValues, type OccurrenceMode, type PlaceholderValues } from './template';

export const classPlaceholderKeys = [
  'nazwa_zajec',
  'data',
  'godzina',
  'sala',
  'adres',
  'link_mapy',
  'imie_prowadzacego',
  'nowe_miejsce',
];
export const venuePlaceholderKeys = ['sala', 'adres', 'link_mapy', 'nowe_miejsce'];

export interface ClassContext {
  data: BootstrapData;
  /** "" until it is chosen; undefined for a message to one person. */
  groupId?: string;
  /** The class and the new room that the writer has picked. */
  occurrenceId?: string;
  roomId?: string;
}

const mostCandidates = 12;
/** A class is often called off only after it should have begun. */
const cancelledLookBack = 24 * 3_600_000;

/** The classes that a template may speak of, the earliest first: of the group, or in `pick` of all groups. */
function upcomingOccurrences({ data, groupId }: ClassContext, mode: OccurrenceMode, now: number) {
  const [from, wanted] = mode === 'cancelled' ? [now - cancelledLookBack, 'cancelled'] : [now, 'scheduled'];
  const fits = ({ group_id, status, start }: ClassOccurrence) =>
    group_id &&
    (mode === 'pick' || group_id === groupId) &&
    (status || 'scheduled') === wanted &&
    Date.parse(start) >= from;
  return (data.occurrences ?? []).filter(fits).sort(compareByStart).slice(0, mostCandidates);
}

/** The class that the values are taken from, and those that the writer may choose in its place. */
export function templateOccurrenceChoice(context: ClassContext, mode: OccurrenceMode, now: number) {
  const { data, occurrenceId } = context;
  const candidates = upcomingOccurrences(context, mode, now);
  const unasked = mode === 'pick' ? undefined : candidates[0];
  return { candidates, occurrence: occurrenceId ? data.occurrences?.find(({ id }) => id === occurrenceId) : unasked };
}

export function occurrencePlaceholderValues(
  context: ClassContext,
  mode: OccurrenceMode,
  language: Language,
  now: number,
): PlaceholderValues {
  const { data, groupId = '', occurrenceId, roomId } = context;
  const { groups, rooms, branches } = dataIndex(data);
  const group = groups.get(groupId);
  if (!group) return {};
  const { occurrence } = templateOccurrenceChoice(context, mode, now);
  // The group's usual room and instructor may stand in for its next class, but not for a particular one.
  if (!occurrence && (occurrenceId || mode !== 'next')) return classPlaceholderValues({ group }, language);

  const usual = groups.get(occurrence?.group_id ?? '') ?? group;
  // Nobody should come to the hall of an online class.
  const planned = usual.delivery === 'online' ? '' : occurrence?.room_id || usual.room_id;
  const room = rooms.get(roomId || planned || '');
  const branch = branches.get(room?.branch_id ?? '');
  const instructorId = occurrence?.instructor_id || usual.instructor_id;
  const instructor = instructorId
    ? data.staff?.find(({ id, user_id }) => id === instructorId || user_id === instructorId)
    : undefined;
  return classPlaceholderValues({ group, occurrence, room, branch, instructor, isNewVenue: !!roomId }, language);
}

interface ClassFacts {
  group: Group;
  occurrence?: ClassOccurrence;
  room?: Room;
  branch?: Branch;
  instructor?: StaffProfile;
  isNewVenue?: boolean;
}

function classPlaceholderValues(facts: ClassFacts, language: Language): PlaceholderValues {
  const { group, occurrence, room, branch, instructor, isNewVenue } = facts;
  const branchAddress = joinCleaned(', ', branch?.address, branch?.city);
  const venue = [room?.name, branch?.name].map(cleanPlaceholderText);
  return mergePlaceholderValues({
    nazwa_zajec: cleanPlaceholderText(group.name),
    data: formatPlaceholderDate(occurrence?.start, language),
    godzina: formatTime(occurrence?.start),
    sala: venue.find(Boolean),
    adres: branchAddress,
    link_mapy: mapSearchLink(branchAddress),
    imie_prowadzacego: cleanPlaceholderText(instructor?.name),
    nowe_miejsce: isNewVenue ? joinCleaned(', ', ...new Set(venue)) : '',
  });
}
