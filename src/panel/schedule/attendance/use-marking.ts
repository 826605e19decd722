import { useMemo } from 'preact/hooks';
import { hapticFeedback } from '../../../core/device';
import { useLatest } from '../../../core/hooks';
import type { AttendanceStatus } from '../../../core/records';
import {
  type AttendanceEdits,
  type AttendanceRowState,
  changeEdit,
  longestNote,
  type MarkAllMode,
  markAllPresent,
} from './rows';
import { attendanceTapCycle } from './statuses';

interface Marked {
  rows: readonly AttendanceRowState[];
  edit: (change: (edits: AttendanceEdits) => AttendanceEdits) => void;
  discardAll: () => void;
}

/** The ways to mark. These functions stay the same, so that a row is drawn again only for a change of its own. */
export function useMarking(marked: Marked) {
  const latest = useLatest(marked);
  return useMemo(() => {
    const edit: Marked['edit'] = (change) => latest.current.edit(change);
    const setStatus = (row: AttendanceRowState, status: AttendanceStatus) =>
      edit((edits) => changeEdit(edits, row, { status }));
    return {
      setStatus,
      cycle: (row: AttendanceRowState) => {
        setStatus(row, attendanceTapCycle(row.status));
        hapticFeedback('tap');
      },
      setNote: (row: AttendanceRowState, note: string) =>
        edit((edits) => changeEdit(edits, row, { note: note.slice(0, longestNote) })),
      // A save that was refused has left nothing to undo, and no save can take a first mark back.
      revert: (row: AttendanceRowState) => {
        const note = row.note === row.baseNote ? {} : { note: row.baseNote };
        const saved = { ...row, mayBeOld: false, inDoubt: row.inDoubt && !!row.rec };
        edit((edits) => changeEdit(edits, saved, { status: row.baseStatus, ...note }));
      },
      markAll: (mode: MarkAllMode) => {
        edit((edits) => markAllPresent(edits, latest.current.rows, mode));
        hapticFeedback('tap');
      },
      discardAll: () => latest.current.discardAll(),
    };
  }, []);
}
