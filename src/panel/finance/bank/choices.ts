import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import type { Allocation, BankTransaction, SettlementDecision } from './api';
import { sameAllocations } from './decisions';

/**
 * What a person has chosen and not booked yet. A transfer that is no longer pending loses both, and a tick goes with the
 * proposal that it was meant for.
 */
export function useChoices(transfers: readonly BankTransaction[] | null | undefined) {
  const [saved, setSaved] = useState<ReadonlyMap<string, SettlementDecision>>(new Map());
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set());
  const proposed = useRef<ReadonlyMap<string, readonly Allocation[]>>(new Map());

  // At once: the next press may book them.
  useLayoutEffect(() => {
    const proposalOf = ({ id, suggestion }: BankTransaction) => [id, suggestion?.allocations ?? []] as const;
    const pending = new Map(transfers?.filter(({ status }) => status === 'pending').map(proposalOf));
    const before = proposed.current;
    proposed.current = pending;
    const isMeant = (id: string) =>
      pending.has(id) && (saved.has(id) || sameAllocations(pending.get(id) ?? [], before.get(id) ?? []));
    setSaved((old) => (old.size ? new Map([...old].filter(([id]) => pending.has(id))) : old));
    setSelected((old) => (old.size ? new Set([...old].filter(isMeant)) : old));
  }, [transfers]);

  const select = (ids: readonly string[]) => setSelected((old) => new Set([...old, ...ids]));
  return {
    saved,
    selected,
    select,
    unselect: (id: string) => setSelected((old) => new Set([...old].filter((other) => other !== id))),
    unselectAll: () => setSelected(new Set()),
    save(id: string, decision: SettlementDecision) {
      setSaved((old) => new Map(old).set(id, decision));
      select([id]);
    },
  };
}

export type Choices = ReturnType<typeof useChoices>;
