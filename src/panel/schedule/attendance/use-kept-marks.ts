import { useLayoutEffect, useMemo } from 'preact/hooks';
import { dropRefused, type KeptWrite, sinceCheckins, useKeptWrites } from '../../../core/device/known-attendance';
import type { AttendanceWrite } from '../../../core/records';
import { keepUnsavedEdits, takeUnsavedEdits } from './memories';
import { isForList, type Roster } from './roster';
import {
  type AttendanceEdits,
  type AttendanceRowState,
  editsSince,
  joinEdits,
  noteFailure,
  type QueuedMark,
  type RowSource,
  refusedEdits,
  strayRows,
} from './rows';
import type { ChangeList, OpenList } from './use-open-list';

/** What these writes of the phone say of one class, by participant. */
export function keptMarks(writes: readonly KeptWrite[], occurrenceId: string) {
  const ofClass = writes.filter(({ body }) => body.occurrence_id === occurrenceId);
  return new Map(ofClass.flatMap(({ body }) => sinceCheckins(body.items)).map((mark) => [mark.participant_id, mark]));
}

/** What the phone keeps of one class: marks that wait, and refused ones that can be corrected in the list. */
export function useKeptMarks(occurrenceId: string, roster: Roster) {
  const kept = useKeptWrites();
  return useMemo(() => {
    const waiting = kept.filter(({ refusal }) => refusal === undefined);
    const refused = kept.filter((one) => !waiting.includes(one) && one.body.occurrence_id === occurrenceId);
    return {
      queued: keptMarks(waiting, occurrenceId),
      refused: refused.flatMap(({ body }) => body.items).filter((mark) => isForList(mark, roster)),
    };
  }, [kept, occurrenceId, roster]);
}

/**
 * Refused marks become unsaved ones again, below whatever was marked since. The phone lets go of them when nothing is
 * left to save. Neither happens to a list that is locked: read-only, or being saved.
 */
export function useReturnedMarks(
  refused: AttendanceWrite['items'],
  list: OpenList,
  changeList: ChangeList,
  { locked, unsaved, rows }: { locked: boolean; unsaved: boolean; rows: readonly AttendanceRowState[] },
) {
  useLayoutEffect(() => {
    if (locked || !refused.length) return;
    const fresh = refused.filter((mark) => !list.returned.includes(mark));
    if (fresh.length) {
      noteFailure(fresh, rows);
      changeList((old) => ({
        ...old,
        // With those that have just come to equal what is saved, or have just come back: they, too, are newer.
        edits: joinEdits(refusedEdits(fresh), new Map([...list.edits, ...old.edits])),
        returned: [...old.returned, ...fresh],
        restored: true,
      }));
    } else if (!unsaved) {
      void dropRefused(refused);
    }
  }, [refused, list.returned, locked, unsaved]);
}

/**
 * Unsaved marks of people whom the desk has moved to another group meanwhile wait apart, where no save and no other class
 * loses them, and come back with their people. `RefusedWrites` tells of them until they are given up.
 */
export function useStrayMarks(
  source: RowSource,
  queued: ReadonlyMap<string, QueuedMark>,
  list: OpenList,
  changeList: ChangeList,
  locked: boolean,
) {
  useLayoutEffect(() => {
    if (locked) return;
    const apart: AttendanceEdits = takeUnsavedEdits(list.key)?.edits ?? new Map();
    const edits = new Map([...apart, ...list.edits]);
    const strayIds = strayRows(source, edits, queued).map(({ p }) => p.id);
    const strays = new Map([...edits].filter(([id]) => strayIds.includes(id)));
    if (strays.size) keepUnsavedEdits(list.key, { edits: strays, returned: [], told: true });
    const back = editsSince(apart, strays);
    const left = editsSince(list.edits, strays);
    if (!back.size && left.size === list.edits.size) return;
    changeList((old) => ({
      ...old,
      edits: new Map([...back, ...editsSince(old.edits, strays)]),
      restored: back.size > 0 || (old.restored && left.size > 0),
    }));
  }, [source, queued, list.edits, locked]);
}
