import { useLayoutEffect, useRef } from 'preact/hooks';
import type { BootstrapData, ClassOccurrence } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { AbsenceReportDialog } from '../../schedule';

export interface AbsenceRequest {
  child: string;
  occurrence: ClassOccurrence;
}

interface Props {
  data: BootstrapData;
  act: Act;
  /** Whom the page shows; "" for the whole family. */
  child: string;
  /** Set when another part of the page asks to report this absence. */
  requested: AbsenceRequest | undefined;
  onOpened: () => void;
}

/** The report opens from its own button alone, so a request presses it: the focus returns there afterwards. */
export function AbsenceBlock({ data, act, child, requested, onOpened }: Props) {
  const block = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (!requested) return;
    const button = block.current?.querySelector('button');
    button?.focus();
    button?.click();
    onOpened();
  }, [requested]);
  return (
    <div ref={block} class="fh-absence">
      <AbsenceReportDialog data={data} act={act} child={requested?.child ?? child} occurrence={requested?.occurrence} />
    </div>
  );
}
