import { useCallback, useEffect, useLayoutEffect, useState } from 'preact/hooks';
import { useLatest, useReturned } from '../../../core/hooks';
import { warsawToday } from '../../../core/time';
import { useLeaveGuard } from '../../../core/unsaved';
import { keepUnsavedEdits } from './memories';
import type { useOpenList } from './use-open-list';

export type LeaveRequest = { kind: 'occurrence'; id: string } | { kind: 'route'; go: () => void };

/**
 * No way out of a list loses its unsaved marks: the person is asked first, or finds them again on coming back. Marks that
 * are being saved keep nobody: if that fails, they are found again, too.
 */
export function useLeaving(open: ReturnType<typeof useOpenList>, unsaved: boolean, busy: boolean) {
  const { classes, occurrence, list, setList, switchTo, todaysClass, wanted, setWanted, isOffered } = open;
  const [leave, setLeave] = useState<LeaveRequest>();

  const askToSwitch = (id: string, address = id) => {
    if (!id || id === list.id) return;
    if (unsaved && !busy) return setLeave({ kind: 'occurrence', id });
    // Also of a child whom the list has lost while the save is under way.
    if (list.edits.size) keepUnsavedEdits(list.key, list);
    switchTo(id, address);
  };
  const latest = useLatest({ askToSwitch, list });
  const chooseOccurrence = useCallback((id: string) => latest.current.askToSwitch(id), []);

  // A class that the address names may come, or come back, with newer data. Where the open one has gone, it opens by itself.
  const asked = occurrence && isOffered(wanted) ? wanted : '';
  useEffect(() => askToSwitch(asked), [asked]);

  // After a pause another class may have begun, and its marks must not go into the old one.
  const isLoading = useReturned(() => {
    if (!occurrence) return;
    const end = Date.parse(occurrence.end);
    const hasEndedSince = list.chosenAt < end && end < Date.now();
    if (hasEndedSince || warsawToday(list.chosenAt) !== warsawToday()) askToSwitch(todaysClass(), '');
  }, classes);

  useLeaveGuard(unsaved, (go) => setLeave({ kind: 'route', go }), !busy);

  // At once: a list may be left before it is painted.
  useLayoutEffect(
    () => () => {
      const { list } = latest.current;
      if (list.edits.size) keepUnsavedEdits(list.key, list);
    },
    [],
  );

  // Whoever asked to leave goes on as soon as nothing is unsaved any more, whether it was saved or given up.
  useEffect(() => {
    if (!leave || unsaved) return;
    setLeave(undefined);
    // The class has gone under the question, which is to be read first.
    if (!occurrence) return;
    if (leave.kind === 'route') leave.go();
    else switchTo(leave.id);
  }, [leave, unsaved]);

  const stay = () => {
    setLeave(undefined);
    if (leave?.kind !== 'occurrence') return;
    setList((old) => ({ ...old, chosenAt: Date.now() }));
    if (wanted && wanted !== list.id) setWanted(list.id);
  };

  return { chooseOccurrence, leave, stay, isLoading };
}
