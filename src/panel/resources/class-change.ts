import { type BootstrapData, type ClassOccurrence, dataIndex } from '../../core/records';
import { loadChangeSources } from '../communication';

const told = ['start', 'end', 'room_id', 'status'];

/** Whether families are waiting for something else than the form has just saved: by itself it tells nobody. */
export function concernsFamilies(changed: readonly string[], start: unknown): boolean {
  return changed.some((key) => told.includes(key)) && Date.parse(String(start)) > Date.now();
}

type Slot = Pick<ClassOccurrence, 'start' | 'end' | 'room_id'>;

/**
 * The timetable's own note of a saved change: by the class alone an announcement would not know how it was before. An older
 * one would send families to a room that is no longer the right one, so hours and rooms are compared.
 */
export async function notedChange(
  was: ClassOccurrence,
  saved: Slot & { status?: unknown },
  data: BootstrapData,
): Promise<string | undefined> {
  const shows = (
    slot: { start?: string | null; end?: string | null; room_name?: string | null } | null | undefined,
    { start, end, room_id }: Slot,
  ) =>
    Date.parse(slot?.start ?? '') === Date.parse(start) &&
    Date.parse(slot?.end ?? '') === Date.parse(end) &&
    (slot?.room_name ?? '') === (dataIndex(data).rooms.get(room_id ?? '')?.name ?? '');
  const { changes } = await loadChangeSources();
  return [...(changes ?? [])]
    .sort((a, b) => b.created_at.localeCompare(a.created_at))
    .find(({ items }) =>
      items?.some(
        ({ occurrence_id, changes, before, after }) =>
          occurrence_id === was.id &&
          !!changes?.includes('cancelled') === (saved.status === 'cancelled') &&
          shows(before, was) &&
          shows(after ?? before, saved),
      ),
    )?.id;
}
