/*
 * Sums up a finished import: how many items were added, how many were skipped and for what
 * reasons, and where the new ones can be found. It takes the focus when it appears and leaves
 * closing to its parent.
 */
import { useEffect, useRef } from 'preact/hooks';
import { joinFacts } from '../../core/facts';
import { labelOf } from '../../core/labels';
import { IconButton, Notice } from '../../ui';
import { translate } from '../../ui/translation';
import type { StarterImportResult } from './api';
import { starterKinds, starterSkipReasonLabels } from './labels';

export function ImportResult({ result, onClose }: { result: StarterImportResult; onClose: () => void }) {
  const { created, skipped, by_reason, by_kind } = result;
  const panel = useRef<HTMLDivElement>(null);
  // The import may have been started far below, by a button that is gone now.
  useEffect(() => panel.current?.focus(), []);
  // Only kinds with at least one created item name their place, so a kind whose items were all
  // skipped sends nobody looking.
  const destinations = starterKinds
    .filter(({ kind }) => by_kind?.[kind]?.created)
    .map(({ destination }) => translate(destination));

  // The negative tab index lets the effect focus this block while keeping it out of the tab order.
  return (
    <div ref={panel} class="outcome" tabIndex={-1}>
      <Notice
        tone={created > 0 ? 'green' : 'blue'}
        live="status"
        action={<IconButton icon="X" label={translate('Zamknij podsumowanie')} onClick={onClose} />}
      >
        <b>{translate('Dodano {0}, pominięto {1}', created, skipped)}</b>
        {Object.entries(by_reason ?? {}).map(([reason, count]) => (
          <p key={reason}>{translate('Pominięto {0}: {1}', count, labelOf(starterSkipReasonLabels, reason))}</p>
        ))}
        {created > 0 && destinations.length > 0 && <p>{translate('Znajdziesz je w: ') + joinFacts(...destinations)}</p>}
      </Notice>
    </div>
  );
}
