import { useLayoutEffect, useMemo } from 'preact/hooks';
import { dropRefusedAttendance, type KeptWrite, useKeptAttendance } from '../../../core/device';
import type { SessionUser } from '../../../core/session';
import { joinEdits, refusedEdits } from './rows';
import type { ChangeList, OpenList } from './use-open-list';

const byParticipant = <T extends { participant_id: string }>(marks: readonly T[]) =>
  new Map(marks.map((mark) => [mark.participant_id, mark]));

/** What the phone knows of one class beyond the shared data: marks that wait, that were taken, that were refused. */
export function useKeptMarks(user: SessionUser, occurrenceId: string) {
  const kept = useKeptAttendance(user);
  return useMemo(() => {
    const writes = kept.writes.filter(({ body }) => body.occurrence_id === occurrenceId);
    return {
      queued: byParticipant(writes.flatMap(({ body, refusal }) => (refusal === undefined ? body.items : []))),
      accepted: byParticipant(kept.accepted.filter(({ occurrence_id }) => occurrence_id === occurrenceId)),
      refused: writes.filter(({ refusal }) => refusal !== undefined),
    };
  }, [kept, occurrenceId]);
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
