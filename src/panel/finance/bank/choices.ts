import { useEffect, useState } from 'preact/hooks';
import type { BankTransaction, SettlementDecision } from './api';

/** What a person has chosen and not booked yet. A transfer that is no longer pending loses both. */
export function useChoices(transfers: readonly BankTransaction[] | null | undefined) {
  const [saved, setSaved] = useState<ReadonlyMap<string, SettlementDecision>>(new Map());
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set());

  useEffect(() => {
    const pending = new Set(transfers?.filter(({ status }) => status === 'pending').map(({ id }) => id));
    setSaved((old) => (old.size ? new Map([...old].filter(([id]) => pending.has(id))) : old));
    setSelected((old) => (old.size ? new Set([...old].filter((id) => pending.has(id))) : old));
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
