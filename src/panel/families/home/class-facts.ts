/*
 * Derives what the row and the sheet of a class both show: its photograph, whether its room was
 * changed, and who leads it. The functions are pure and accept missing data, returning a default
 * photograph, false or undefined.
 */
import type { Group, StaffProfile } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { type ArtFamily, artFamilyResolver } from '../../../training';
import { categoryPhotoKeys, type PhotoKey } from '../../../ui';
import type { ClassSlot } from './class-slots';

/**
 * Several families share one photograph. `satisfies` makes the compiler demand an entry for each
 * family, while undefined for `general` leaves the choice to the caller's default.
 */
const artFamilyPhotoKeys = {
  water: 'swimming',
  dance: 'dance',
  theatre: 'dance',
  music: 'music',
  art: 'art',
  robotics: 'robotics',
  camp: 'camp',
  education: 'education',
  languages: 'education',
  chess: 'education',
  toddlers: 'education',
  seniors: 'education',
  sport: 'sport',
  ball: 'sport',
  martial: 'sport',
  yoga: 'sport',
  gymnastics: 'sport',
  general: undefined,
} satisfies Record<ArtFamily, PhotoKey | undefined>;

/**
 * The table of exact categories goes first; the resolver is asked only when that has no entry.
 */
function categoryPhoto(category: string | undefined): PhotoKey | undefined {
  return entryOf(categoryPhotoKeys, category) ?? artFamilyPhotoKeys[artFamilyResolver(category)];
}

/** The group's own photograph. "sport" is what every group starts with, so a telling category wins over it. */
export function classPhotoKey(group: Pick<Group, 'category' | 'image'> | undefined): PhotoKey {
  if (!group) return 'sport';
  const { image } = group;
  // With the category "Muzyka", the image "dance" stays, but "sport" gives way to "music". If the
  // category yields nothing, "sport" remains.
  return image && image !== 'sport' ? image : (categoryPhoto(group.category) ?? 'sport');
}

/**
 * Both rooms must be known before they are compared, so a class without a room of its own is not
 * reported as moved. Cancelled and online classes are left out, as the room does not matter there.
 */
export function isRoomChanged({ group, occurrence }: Pick<ClassSlot, 'group' | 'occurrence'>): boolean {
  return (
    occurrence.status !== 'cancelled' &&
    group?.delivery !== 'online' &&
    !!group?.room_id &&
    !!occurrence.room_id &&
    group.room_id !== occurrence.room_id
  );
}

export function instructorName(
  { group, occurrence }: Pick<ClassSlot, 'group' | 'occurrence'>,
  staff: readonly StaffProfile[],
): string | undefined {
  // The instructor set for this class goes before the group's, so a substitute is the one shown.
  const instructor = occurrence.instructor_id || group?.instructor_id;
  // The stored id may be that of a user or of a staff profile, so both are tried. An unknown id
  // gives undefined rather than the name of the group's instructor.
  return instructor ? staff.find(({ id, user_id }) => user_id === instructor || id === instructor)?.name : undefined;
}
