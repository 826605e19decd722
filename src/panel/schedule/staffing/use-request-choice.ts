import { useEffect, useState } from 'preact/hooks';
import { useQueryParam } from '../../../core/hooks';
import type { StaffingRequest } from '../../../core/records';
import type { RequestView } from './staffing';

export type RequestChoice = ReturnType<typeof useRequestChoice>;

/** Which requests are listed and which one is open, by hand or by the address. */
export function useRequestChoice(requests: readonly StaffingRequest[] | undefined, onChosen: () => void) {
  const [view, setView] = useState<RequestView>('active');
  const [chosen, setChosen] = useState({ id: '', turn: 0 });
  const [linked, setLinked] = useQueryParam('request');

  const choose = (id: string) => {
    setChosen(({ turn }) => ({ id, turn: turn + 1 }));
    onChosen();
  };

  useEffect(() => {
    if (!linked) return;
    choose(linked);
    // It may be a finished one.
    setView('all');
  }, [linked]);

  return {
    view,
    setView,
    request: requests?.find(({ id }) => id === chosen.id),
    /** Another one with every choice, also of the same request: its detail begins anew. */
    turn: chosen.turn,
    /** From then on the address no longer names another request. */
    select: (id: string) => {
      choose(id);
      if (linked) setLinked('');
    },
  };
}
