import { useCallback, useEffect, useState } from 'preact/hooks';
import { useLatest } from '../../../core/hooks';
import { useLeaveGuard } from '../../../core/unsaved';
import { keepUnsavedEdits } from './memories';
import type { useOpenList } from './use-open-list';

export type LeaveRequest = { kind: 'occurrence'; id: string } | { kind: 'route'; go: () => void };

/** No way out of a list loses its unsaved marks: the person is asked first, or finds them again on coming back. */
export function useLeaving(open: ReturnType<typeof useOpenList>, unsaved: boolean) {
  const { list, switchTo, wanted, setWanted, isOffered } = open;
  const [leave, setLeave] = useState<LeaveRequest>();

  const askToSwitch = (id: string) => {
    if (!id || id === list.id) return;
    if (unsaved) setLeave({ kind: 'occurrence', id });
    else switchTo(id);
  };
  const latest = useLatest({ askToSwitch, list, unsaved });
  const chooseOccurrence = useCallback((id: string) => latest.current.askToSwitch(id), []);

  useEffect(() => {
    if (isOffered(wanted)) askToSwitch(wanted);
  }, [wanted]);

  useLeaveGuard(unsaved, { kept: true, ask: (go) => setLeave({ kind: 'route', go }) });

  useEffect(
    () => () => {
      const { list, unsaved } = latest.current;
      if (unsaved) keepUnsavedEdits(list.key, list);
    },
    [],
  );

  // Whoever asked to leave goes on as soon as nothing is unsaved any more, whether it was saved or given up.
  useEffect(() => {
    if (!leave || unsaved) return;
    setLeave(undefined);
    if (leave.kind === 'route') leave.go();
    else switchTo(leave.id);
  }, [leave, unsaved]);

  const stay = () => {
    setLeave(undefined);
    if (leave?.kind === 'occurrence' && wanted && wanted !== list.id) setWanted(list.id);
  };

  return { chooseOccurrence, leave, stay };
}
