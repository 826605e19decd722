import { useRef } from 'preact/hooks';
import { useLatest } from '../../../core/hooks';
import type { AttendanceRowState } from './rows';

/**
 * Nobody writes over somebody else's mark without having been told of it, once for every change. The function is true when
 * there is one to tell of, and leads there: of forty rows, it may be far from here.
 */
export function useOthersChanges(occurrenceId: string, rows: readonly AttendanceRowState[]) {
  const changed = rows.filter(({ editable, changedElsewhere }) => editable && changedElsewhere);
  const latest = useLatest(changed.map(({ p, version }) => `${occurrenceId} ${p.id} ${version}`));
  const told = useRef(new Set<string>());
  return () => {
    const isNews = latest.current.some((change) => !told.current.has(change));
    told.current = new Set([...told.current, ...latest.current]);
    const lead = () => document.querySelector('.ova-row.is-changed')?.scrollIntoView({ block: 'nearest' });
    if (isNews) requestAnimationFrame(lead);
    return isNews;
  };
}
