import { useLayoutEffect, useMemo, useState } from 'preact/hooks';
import { useQueryParam } from '../../../core/hooks';
import { attendanceProgress, type BootstrapData, visibleOccurrences } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { pickDefaultOccurrence } from './classes';
import { attendanceListKey, keepUnsavedEdits, takeUnsavedEdits, type UnsavedMarks } from './memories';

export interface OpenList extends UnsavedMarks {
  /** The class; "" while none is chosen. */
  id: string;
  key: string;
  /** The edits were made at an earlier visit. */
  restored: boolean;
  /** When somebody chose another class than the one that opens by itself; or 0. */
  chosenAt: number;
}

export type ChangeList = (change: (list: OpenList) => OpenList) => void;

const nothingUnsaved: Omit<OpenList, 'id' | 'key' | 'chosenAt'> = { edits: new Map(), returned: [], restored: false };

/** Which class's list is open, with its unsaved marks, and which class the address asks for. */
export function useOpenList(data: BootstrapData, user: SessionUser) {
  const [wanted, setWanted] = useQueryParam('occurrence', { keepOthers: false });
  const classes = useMemo(() => visibleOccurrences(data, user), [data, user.id, user.role]);
  const isOffered = (id: string) => classes.some((one) => one.id === id);

  const todaysClass = () =>
    pickDefaultOccurrence(classes, Date.now(), (one) => !attendanceProgress(data, one).complete);
  const chooseClass = () => (isOffered(wanted) ? wanted : todaysClass());
  const open = (id: string): OpenList => {
    const key = attendanceListKey(user, id);
    const kept = takeUnsavedEdits(key);
    const chosenAt = id === todaysClass() ? 0 : Date.now();
    return { id, key, chosenAt, ...(kept ? { ...kept, restored: true } : nothingUnsaved) };
  };

  const [list, setList] = useState(() => open(chooseClass()));
  const switchTo = (id: string, address = id) => {
    setList(open(id));
    if (wanted !== address) setWanted(address);
  };

  // The data came after the screen, or the class is no longer in it: then its marks wait, and the address still names it,
  // which is told.
  useLayoutEffect(() => {
    if (!data.occurrences || isOffered(list.id)) return;
    const id = chooseClass();
    if (id === list.id) return;
    if (list.edits.size) keepUnsavedEdits(list.key, { ...list, told: true });
    switchTo(id, list.id || id);
  }, [classes, wanted]);

  const occurrence = useMemo(() => classes.find(({ id }) => id === list.id), [classes, list.id]);
  return { classes, occurrence, list, setList, switchTo, todaysClass, wanted, setWanted, isOffered };
}
