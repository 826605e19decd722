import { type BootstrapData, type ClassOccurrence, dataIndex } from '../../core/records';
import { loadChangeSources } from '../communication';

const told = ['start', 'end', 'room_id', 'status'];

/** Whether families are waiting for something else than the form has just saved: by itself it tells nobody. */
export function concernsFamilies(changed: readonly string[], start: unknown): boolean {
  return changed.some((key) => told.includes(key)) && Date.parse(String(start)) > Date.now();
}

/** A class or one side of a change, which names the room alone. */
type Slot = { start?: unknown; end?: unknown; room_id?: unknown; room_name?: string | null };

/**
 * The timetable's own note of a saved change, which knows how the class was before; "" without one. An older note would send
 * families to a room that is no longer the right one, so hours and rooms are compared.
 */
export async function notedChange(
  was: ClassOccurrence,
  saved: Slot & { status?: unknown },
  data: BootstrapData,
): Promise<string> {
  const { rooms } = dataIndex(data);
  const look = (slot: Slot | null | undefined) =>
    [
      Date.parse(String(slot?.start)),
      Date.parse(String(slot?.end)),
      slot?.room_name || rooms.get(String(slot?.room_id))?.name,
    ].join();
  const { changes } = await loadChangeSources();
  const noted = [...(changes ?? [])]
    .sort((a, b) => b.created_at.localeCompare(a.created_at))
    .find(({ items }) =>
      items?.some(
        ({ occurrence_id, changes, before, after }) =>
          occurrence_id === was.id &&
          !!changes?.includes('cancelled') === (saved.status === 'cancelled') &&
          look(before) === look(was) &&
          look(after ?? before) === look(saved),
      ),
    );
  return noted?.id ?? '';
}
