import {
  type BootstrapData,
  type ClassOccurrence,
  classGuests,
  classMembers,
  dataIndex,
  type Participant,
} from '../../../core/records';

export interface Roster {
  /** Who holds a place in the class's group, and held it then; where nobody did yet, who holds one now. */
  enrolled: Participant[];
  /** Who makes up for a missed class here. */
  guests: Participant[];
  /** Who was marked at this class and has left the group since. */
  extra: Participant[];
}

const names = new Intl.Collator('pl', { sensitivity: 'base' });
const byName = (people: Participant[]) => [...people].sort((a, b) => names.compare(a.name, b.name));

/** Whether a mark can be corrected in the class's list. */
export const isForList = (mark: { participant_id: string }, { enrolled }: Roster) =>
  enrolled.some(({ id }) => id === mark.participant_id);

export function occurrenceRoster(data: BootstrapData, occurrence: ClassOccurrence | undefined): Roster {
  if (!occurrence) return { enrolled: [], guests: [], extra: [] };
  const enrolled = classMembers(data, occurrence, Number.POSITIVE_INFINITY);
  const marks = dataIndex(data).attendance.get(occurrence.id);
  const guests = classGuests(data, occurrence);
  const listed = new Set([...enrolled, ...guests]);
  const extra = marks ? (data.participants ?? []).filter((one) => marks.has(one.id) && !listed.has(one)) : [];
  return { enrolled: byName(enrolled), guests: byName(guests), extra: byName(extra) };
}
