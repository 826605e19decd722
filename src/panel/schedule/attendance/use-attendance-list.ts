import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { useLocation } from 'wouter-preact';
import { errorStatus, errorText } from '../../../core/api';
import { dropRefusedAttendance, hapticFeedback, type QueueResult, refusedAttendance } from '../../../core/device';
import { useWindowEvent } from '../../../core/events';
import { useAction, useExpiry, useQueryParam } from '../../../core/hooks';
import {
  type AttendanceStatus,
  type AttendanceWrite,
  attendanceProgress,
  type BootstrapData,
  visibleOccurrences,
} from '../../../core/records';
import type { Act, Reload } from '../../../core/screen-props';
import { canWrite, type SessionUser } from '../../../core/session';
import { useNow } from '../../../core/time';
import { plural, text, translate, translateServerMessage } from '../../../ui/translation';
import { pickDefaultOccurrence } from './classes';
import {
  addQueuedMarks,
  attendanceListKey,
  keepUnsavedEdits,
  queuedMarks,
  returnRefusedMarks,
  takeUnsavedEdits,
} from './memories';
import { occurrenceRoster } from './roster';
import {
  type AttendanceEdits,
  type AttendanceRowState,
  attendanceRows,
  changeEdit,
  countRows,
  itemsToSave,
  joinEdits,
  keepUnchanged,
  longestNote,
  type MarkAllMode,
  markAllPresent,
  rowSource,
  withoutEdit,
} from './rows';
import { attendanceTapCycle } from './statuses';
import { useLeaveGuard } from './use-leave-guard';

export interface AttendanceListProps {
  data: BootstrapData;
  user: SessionUser;
  act: Act;
  refresh: Reload;
}

/** What became of the last save. */
interface AttendanceFeedback {
  tone: 'success' | 'offline' | 'error';
  /** In the language of the moment. */
  text: () => string;
  /** Somebody else saved meanwhile; fresh data lets the person go on. */
  conflict?: boolean;
}

export type LeaveRequest = { kind: 'occurrence'; id: string } | { kind: 'route'; to: string };

interface OpenList {
  /** The class; "" while none is chosen. */
  id: string;
  edits: AttendanceEdits;
  /** The edits were made at an earlier visit. */
  restored: boolean;
}

export const people = (count: number) => plural(count, 'osoba', 'osoby', 'osób');

const noEdits: AttendanceEdits = new Map();
const successTime = 6000;

/** The list of one class with its unsaved marks, and everything that can be done with them. */
export function useAttendanceList({ data, user, act, refresh }: AttendanceListProps) {
  const readOnly = !canWrite(user, 'schedule');
  const now = useNow();
  const [, navigate] = useLocation();
  const [wanted, setWanted] = useQueryParam('occurrence', { keepOthers: false });
  const classes = useMemo(() => visibleOccurrences(data, user), [data, user.id, user.role]);
  const isOffered = (id: string) => classes.some((one) => one.id === id);

  const keyOf = (id: string) => attendanceListKey(user, id);
  const openList = (id: string): OpenList => {
    const kept = takeUnsavedEdits(keyOf(id));
    return { id, edits: kept ?? noEdits, restored: !!kept };
  };
  const chooseClass = () =>
    isOffered(wanted)
      ? wanted
      : pickDefaultOccurrence(classes, Date.now(), (one) => !attendanceProgress(data, one).complete);

  const [list, setList] = useState(() => openList(chooseClass()));
  const [feedback, setFeedback] = useState<AttendanceFeedback>();
  const [leave, setLeave] = useState<LeaveRequest>();
  const [, redraw] = useState({});
  const saving = useAction();
  const refreshing = useAction();
  const busy = saving.busy !== '';

  const occurrence = useMemo(() => classes.find(({ id }) => id === list.id), [classes, list.id]);
  const source = useMemo(() => rowSource(data, occurrence, occurrenceRoster(data, occurrence)), [data, occurrence]);
  const drawn = useRef<AttendanceRowState[]>([]);
  const queued = queuedMarks(keyOf(list.id), data);
  const rows = keepUnchanged(attendanceRows(source, { edits: list.edits, queued, readOnly }), drawn.current);
  drawn.current = rows;
  const counts = countRows(rows);

  const present = { key: keyOf(list.id), list, rows, counts, busy };
  const latest = useRef(present);
  latest.current = present;

  // The class

  const switchTo = (id: string) => {
    setList(openList(id));
    setFeedback(undefined);
    if (wanted !== id) setWanted(id);
  };
  const askToSwitch = (id: string) => {
    if (!id || id === list.id) return;
    if (counts.unsaved > 0) setLeave({ kind: 'occurrence', id });
    else switchTo(id);
  };
  const latestAsk = useRef(askToSwitch);
  latestAsk.current = askToSwitch;
  const chooseOccurrence = useCallback((id: string) => latestAsk.current(id), []);

  // The data came after the screen, or the class is no longer in it.
  useLayoutEffect(() => {
    if (!data.occurrences || isOffered(list.id)) return;
    const id = chooseClass();
    if (id !== list.id) switchTo(id);
  }, [classes]);

  useEffect(() => {
    if (isOffered(wanted)) askToSwitch(wanted);
  }, [wanted]);

  const mounted = useRef(true);
  useEffect(
    () => () => {
      mounted.current = false;
      const { key, list, counts } = latest.current;
      if (counts.unsaved > 0) keepUnsavedEdits(key, list.edits);
    },
    [],
  );

  // The phone kept marks that the server then refused: they are unsaved again, to be looked at and saved once more.

  const takeBackRefused = async () => {
    const { key, list } = latest.current;
    if (!list.id || readOnly) return;
    const writes = await refusedAttendance(list.id, user);
    if (!mounted.current || latest.current.key !== key) return;
    const edits = returnRefusedMarks(key, writes);
    if (edits.size) setList((old) => ({ ...old, edits: joinEdits(edits, old.edits), restored: true }));
  };
  useEffect(() => {
    takeBackRefused().catch(() => undefined);
  }, [list.id]);

  useWindowEvent('orva-sync', ({ sent, conflicts }) => {
    if (sent || conflicts) setFeedback((old) => (old?.tone === 'offline' ? undefined : old));
    if (conflicts) takeBackRefused().catch(() => undefined);
    redraw({});
  });

  // Marking. These functions stay the same, so that a row is drawn again only for a change of its own.

  const marking = useMemo(() => {
    const edit = (change: (edits: AttendanceEdits) => AttendanceEdits) => {
      if (latest.current.busy) return;
      setList((old) => ({ ...old, edits: change(old.edits) }));
      setFeedback((old) => (old?.tone === 'error' ? old : undefined));
    };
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
      revert: (row: AttendanceRowState) => edit((edits) => withoutEdit(edits, row.p.id)),
      markAll: (mode: MarkAllMode) => {
        edit((edits) => markAllPresent(edits, latest.current.rows, mode));
        hapticFeedback('tap');
      },
      discardAll: () => {
        dropRefusedAttendance(latest.current.list.id, user).catch(() => undefined);
        takeUnsavedEdits(latest.current.key);
        setList((old) => ({ ...old, edits: noEdits, restored: false }));
      },
    };
  }, []);

  // Saving

  const saveAttendance = useCallback(async (): Promise<boolean> => {
    const { key, list, rows, busy } = latest.current;
    if (!list.id || readOnly || busy) return false;
    const items = itemsToSave(rows);
    if (!items.length) return true;
    setFeedback(undefined);
    return saving.run(async () => {
      /** Without unsaved marks another class may have been opened meanwhile; its list is not to be touched. */
      const isOpen = () => latest.current.key === key;
      try {
        const body: AttendanceWrite = { occurrence_id: list.id, items };
        const answer = await act<Partial<QueueResult>>('/attendance', body);
        const offline = answer.status === 'queued_offline';
        if (offline) addQueuedMarks(key, items);
        takeUnsavedEdits(key);
        if (isOpen()) {
          setList((old) => ({ ...old, edits: noEdits, restored: false }));
          setFeedback(offline ? keptOnDevice(answer.message) : saved(items.length));
        }
        hapticFeedback('success');
      } catch (error) {
        if (isOpen()) setFeedback(failed(error));
        hapticFeedback('warning');
        throw error;
      }
    });
  }, [act, readOnly, saving.run]);

  const reload = async () => {
    setFeedback(undefined);
    await refreshing.run(refresh);
    // Of forty rows, the one that somebody else has changed may be far from here.
    requestAnimationFrame(() => document.querySelector('.ova-row.is-changed')?.scrollIntoView({ block: 'nearest' }));
  };

  useExpiry(feedback?.tone === 'success' && feedback, successTime, () => setFeedback(undefined));

  // Leaving

  useLeaveGuard(counts.unsaved > 0, (to) => setLeave({ kind: 'route', to }));

  /** Whoever asked to leave goes on as soon as nothing is unsaved any more, whether it was saved or given up. */
  useEffect(() => {
    if (!leave || busy || counts.unsaved > 0) return;
    setLeave(undefined);
    if (leave.kind === 'route') navigate(leave.to);
    else switchTo(leave.id);
  }, [leave, busy, counts.unsaved]);

  const stay = () => {
    setLeave(undefined);
    if (leave?.kind === 'occurrence' && wanted && wanted !== list.id) setWanted(list.id);
  };

  return {
    readOnly,
    now,
    classes,
    occurrence,
    /** The address names a class that this person cannot open. */
    unknownClass: !!data.occurrences && wanted !== '' && !isOffered(wanted),
    chooseOccurrence,
    rows,
    counts,
    restored: list.restored && counts.unsaved > 0,
    marking,
    busy,
    saveAttendance,
    feedback,
    closeFeedback: () => setFeedback(undefined),
    refresh,
    reload,
    reloading: refreshing.busy !== '',
    leave,
    stay,
    saveAndLeave: async () => {
      if (!(await saveAttendance())) stay();
    },
  };
}

export type AttendanceListState = ReturnType<typeof useAttendanceList>;

function saved(count: number): AttendanceFeedback {
  return { tone: 'success', text: () => translate('Zapisano obecność: {0}.', people(count)) };
}

function keptOnDevice(message = ''): AttendanceFeedback {
  const polish = message || text('Zapisano bezpiecznie na urządzeniu. Synchronizacja nastąpi po powrocie połączenia.');
  return { tone: 'offline', text: () => translateServerMessage(polish) };
}

function failed(error: unknown): AttendanceFeedback {
  if (errorStatus(error) !== 409) {
    return {
      tone: 'error',
      text: () => errorText(error, translate('Nie udało się zapisać obecności. Spróbuj ponownie.')),
    };
  }
  return {
    tone: 'error',
    conflict: true,
    text: () =>
      translate('Ktoś w międzyczasie zmienił tę listę. Odśwież dane, sprawdź oznaczone wiersze i zapisz ponownie.'),
  };
}
