import {
  type AttendanceWrite,
  type BootstrapData,
  type ClassOccurrence,
  dataIndex,
  type Participant,
} from '../../../core/records';

export interface Roster {
  /** Who holds a place in the class's group. */
  enrolled: Participant[];
  /** Who was marked at this class and has left the group since. */
  extra: Participant[];
}

const names = new Intl.Collator('pl', { sensitivity: 'base' });
const byName = (people: Participant[]) => [...people].sort((a, b) => names.compare(a.name, b.name));

/** Some of a write's marks can be corrected in the class's list. */
export const isForList = ({ items }: AttendanceWrite, { enrolled }: Roster) =>
  items.some(({ participant_id }) => enrolled.some(({ id }) => id === participant_id));

export function occurrenceRoster(
  data: BootstrapData,
  occurrence: Pick<ClassOccurrence, 'id' | 'group_id'> | undefined,
): Roster {
  if (!occurrence) return { enrolled: [], extra: [] };
  const index = dataIndex(data);
  const enrolled = index.members.get(occurrence.group_id) ?? [];
  const marks = index.attendance.get(occurrence.id);
  const members = new Set(enrolled.map(({ id }) => id));
  const extra = marks ? (data.participants ?? []).filter(({ id }) => marks.has(id) && !members.has(id)) : [];
  return { enrolled: byName(enrolled), extra: byName(extra) };
}
