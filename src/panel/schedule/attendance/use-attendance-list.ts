import { useLayoutEffect, useMemo, useRef } from 'preact/hooks';
import { dropRefused } from '../../../core/device/known-attendance';
import { saveAttendance as saveMarks, unanswered } from '../../../core/device/save-attendance';
import { useAction } from '../../../core/hooks';
import type { AttendanceMark, BootstrapData } from '../../../core/records';
import type { Reload, WriteAttendance } from '../../../core/screen-props';
import { canWrite, type SessionUser } from '../../../core/session';
import { useNow } from '../../../core/time';
import { dropUnsavedEdits } from './memories';
import { occurrenceRoster } from './roster';
import {
  type AttendanceRowState,
  afterScan,
  attendanceRows,
  countRows,
  editsSince,
  keepUnchanged,
  rowSource,
  withoutSaved,
} from './rows';
import { useKeptMarks, useReturnedMarks, useStrayMarks } from './use-kept-marks';
import { useLeaving } from './use-leaving';
import { useMarking } from './use-marking';
import { type OpenList, useOpenList } from './use-open-list';
import { useSaving } from './use-saving';

export interface AttendanceListProps {
  data: BootstrapData;
  user: SessionUser;
  write: WriteAttendance;
  refresh: Reload;
}

/** Puts the list of one class together: its rows, and marking, saving and leaving them. */
export function useAttendanceList({ data, user, write, refresh }: AttendanceListProps) {
  const readOnly = !canWrite(user, 'schedule');
  const now = useNow();
  const open = useOpenList(data, user);
  const { classes, occurrence, list, setList } = open;

  const source = useMemo(() => rowSource(data, occurrence, occurrenceRoster(data, occurrence)), [data, occurrence]);
  const { queued, refused } = useKeptMarks(list.id, source.roster);
  const drawn = useRef<AttendanceRowState[]>([]);
  const tried = unanswered().get(list.id);
  const rows = keepUnchanged(attendanceRows(source, { edits: list.edits, queued, tried, readOnly }), drawn.current);
  drawn.current = rows;
  const counts = countRows(rows);
  const unsaved = counts.unsaved > 0;

  /** The marks of a list were saved or given up. Meanwhile another class may have been opened, or this one again. */
  const clearEdits = (done: OpenList) => {
    void dropRefused(refused);
    dropUnsavedEdits(done.key, done.edits);
    setList((old) =>
      old.key === done.key ? { ...old, edits: editsSince(old.edits, done.edits), restored: false } : old,
    );
  };
  const { saveAttendance, busy, feedback, closeFeedback, closeNews, tellOfOthers } = useSaving(
    list,
    rows,
    (marks) => write(saveMarks(marks, user)),
    clearEdits,
  );
  const { chooseOccurrence, leave, stay, isLoading } = useLeaving(open, unsaved, busy);
  const locked = busy || isLoading;
  const marking = useMarking({
    rows,
    edit: (change) => {
      if (locked) return;
      setList((old) => ({ ...old, edits: change(old.edits) }));
      closeNews();
    },
    discardAll: () => {
      clearEdits(list);
      // The server may hold some of them, from a save whose answer was lost.
      if (tried?.length) void refresh();
    },
  });
  useLayoutEffect(() => {
    const edits = withoutSaved(list.edits, rows);
    if (!busy && edits !== list.edits) setList((old) => ({ ...old, edits }));
  });
  const isFixed = readOnly || busy || !occurrence;
  useStrayMarks(source, queued, list, setList, isFixed);
  useReturnedMarks(refused, list, setList, { locked: isFixed, unsaved, rows });

  const refreshing = useAction();
  /** `isConflict`: the person is to look at what somebody else has changed. */
  const reload = async (isConflict = false) => {
    closeFeedback();
    await refreshing.run(refresh);
    if (isConflict) requestAnimationFrame(tellOfOthers);
  };

  return {
    readOnly,
    now,
    classes,
    occurrence,
    /** The address names a class that this person cannot open. */
    unknownClass: !!data.occurrences && open.wanted !== '' && !open.isOffered(open.wanted),
    chooseOccurrence,
    rows,
    counts,
    restored: list.restored && unsaved,
    marking,
    busy,
    /** No mark is taken: a save is under way, or the list is being loaded for somebody who has just come back. */
    locked,
    saveAttendance: () => saveAttendance(false),
    feedback,
    closeFeedback,
    refresh,
    /** Also while the list is locked: the server has the scan already. */
    takeScan: (mark: AttendanceMark) => {
      const row = drawn.current.find(({ p }) => p.id === mark.participant_id);
      setList((old) => (old.id === mark.occurrence_id ? { ...old, edits: afterScan(old.edits, mark, row) } : old));
      void refresh();
    },
    reload,
    reloading: refreshing.busy !== '',
    leave,
    stay,
    saveAndLeave: async () => {
      if (!(await saveAttendance(true))) stay();
    },
  };
}

export type AttendanceListState = ReturnType<typeof useAttendanceList>;
