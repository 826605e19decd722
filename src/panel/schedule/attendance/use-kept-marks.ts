import { useLayoutEffect, useMemo } from 'preact/hooks';
import { dropRefused, sinceCheckins, useKeptWrites } from '../../../core/device/known-attendance';
import type { AttendanceWrite } from '../../../core/records';
import { isForList, type Roster } from './roster';
import { type AttendanceRowState, joinEdits, noteFailure, refusedEdits } from './rows';
import type { ChangeList, OpenList } from './use-open-list';

/** What the phone keeps of one class: marks that wait, and refused ones that can be corrected in the list. */
export function useKeptMarks(occurrenceId: string, roster: Roster) {
  const kept = useKeptWrites();
  return useMemo(() => {
    const writes = kept.filter(({ body }) => body.occurrence_id === occurrenceId);
    const waiting = writes.flatMap(({ body, refusal }) => (refusal === undefined ? sinceCheckins(body.items) : []));
    const refused = writes.flatMap(({ body, refusal }) => (refusal === undefined ? [] : body.items));
    return {
      queued: new Map(waiting.map((mark) => [mark.participant_id, mark])),
      refused: refused.filter((mark) => isForList(mark, roster)),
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
        // With those that have just come to equal what is saved: they, too, are newer.
        edits: joinEdits(refusedEdits(fresh), list.edits),
        returned: [...old.returned, ...fresh],
        restored: true,
      }));
    } else if (!unsaved) {
      void dropRefused(refused);
    }
  }, [refused, list.returned, locked, unsaved]);
}
