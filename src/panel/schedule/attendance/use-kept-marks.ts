import { useLayoutEffect, useMemo } from 'preact/hooks';
import { dropRefusedAttendance } from '../../../core/device';
import { type KeptWrite, useKeptWrites } from '../../../core/device/known-attendance';
import { isForList, type Roster } from './roster';
import { joinEdits, refusedEdits } from './rows';
import type { ChangeList, OpenList } from './use-open-list';

/** What the phone keeps of one class: marks that wait, and writes that were refused and can be corrected in the list. */
export function useKeptMarks(occurrenceId: string, roster: Roster) {
  const kept = useKeptWrites();
  return useMemo(() => {
    const writes = kept.filter(({ body }) => body.occurrence_id === occurrenceId);
    const waiting = writes.flatMap(({ body, refusal }) => (refusal === undefined ? body.items : []));
    return {
      queued: new Map(waiting.map((mark) => [mark.participant_id, mark])),
      refused: writes.filter(({ body, refusal }) => refusal !== undefined && isForList(body, roster)),
    };
  }, [kept, occurrenceId, roster]);
}

export const dropReturned = ({ returned }: OpenList) => void dropRefusedAttendance(returned);

/**
 * Refused marks become unsaved ones again, below whatever was marked since. The phone lets go of them when nothing is
 * left to save. Neither happens to a list that is locked: read-only, or being saved.
 */
export function useReturnedMarks(
  refused: readonly KeptWrite[],
  list: OpenList,
  changeList: ChangeList,
  { locked, unsaved }: { locked: boolean; unsaved: boolean },
) {
  useLayoutEffect(() => {
    if (locked || !refused.length) return;
    const fresh = refused.filter(({ id }) => !list.returned.includes(id));
    if (fresh.length) {
      changeList((old) => ({
        ...old,
        edits: joinEdits(refusedEdits(fresh.flatMap(({ body }) => body.items)), old.edits),
        returned: [...old.returned, ...fresh.map(({ id }) => id)],
        restored: true,
      }));
    } else if (!unsaved) {
      dropReturned(list);
    }
  }, [refused, list.returned, locked, unsaved]);
}
