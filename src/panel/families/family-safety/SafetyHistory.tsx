/*
 * Shows recorded events as a timeline, with the states around it. SafetyHistory loads a
 * participant's events, filters and words them, and passes them with the load state to
 * HistoryList, which draws the failure, the waiting line, the empty text or the entries.
 * HistoryFold puts any content behind a button and mounts it only while open.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { type LoadState, useLoad } from '../../../core/hooks';
import { Button, Card, LoadFailure, TimelineEntry } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadSafetyHistory } from './api';
import { describeSafetyEvent, formatSafetyStamp, safetyEventLabel } from './words';

interface Props {
  participantId: string;
  /** Keeps only the events of these. */
  domains?: readonly string[];
  /** Another one loads the history again. */
  refreshKey: string | number;
}

export function SafetyHistory({ participantId, domains, refreshKey }: Props) {
  const history = useLoad(() => loadSafetyHistory(participantId), { key: `${refreshKey}`, onChange: 'keep' });
  // Undefined data stays undefined, which HistoryList takes for not loaded yet. If two events are
  // loaded and neither is in domains, the result is an empty list and the empty text appears.
  // Without domains everything stays, whereas an empty domains array lets nothing through.
  const entries = history.data
    ?.filter(({ domain }) => !domains || domains.includes(domain))
    .map((event) => ({ ...event, label: safetyEventLabel(event.event), description: describeSafetyEvent(event) }));
  return <HistoryList of={history} entries={entries} empty={translate('Brak zapisanych zdarzeń.')} />;
}

interface ListProps {
  of: LoadState;
  /** In place of a failure's own message. */
  failure?: string;
  /** Undefined while there are none yet. */
  entries?: { id: string; label: string; description: string; created_at: string; actor_name?: string | null }[];
  empty: string;
}

/**
 * The failure does not exclude the entries: when a reload fails and earlier entries are still
 * held, both are handed on to be drawn. The waiting line needs entries to be undefined, so it does
 * not flash over a list that is already there.
 */
export function HistoryList({ of: history, failure, entries, empty }: ListProps) {
  return (
    <>
      <LoadFailure small of={history} text={failure} />
      {!entries && history.loading && (
        <p class="footnote" role="status">
          {translate('Wczytywanie historii…')}
        </p>
      )}
      {entries?.length === 0 && <p class="footnote">{empty}</p>}
      {!!entries?.length && <Entries entries={entries} />}
    </>
  );
}

/**
 * The order is that of the array; nothing is sorted here. Each id has to be unique, as it is the
 * key of its row.
 */
function Entries({ entries }: { entries: NonNullable<ListProps['entries']> }) {
  return (
    <ol class="timeline fs-history">
      {entries.map(({ id, label, description, created_at, actor_name }) => (
        <TimelineEntry key={id} icon="History" time={joinFacts(formatSafetyStamp(created_at), actor_name)}>
          {label}
          {description && <small class="sub">{description}</small>}
        </TimelineEntry>
      ))}
    </ol>
  );
}

interface FoldProps {
  title: string;
  showLabel: string;
  hideLabel: string;
  /** Drawn, and so loaded, only while the card is open. */
  children: ComponentChildren;
}

export function HistoryFold({ title, showLabel, hideLabel, children }: FoldProps) {
  // Closing unmounts the children along with their state, so each opening starts them afresh.
  const [open, setOpen] = useState(false);
  return (
    <div class="block">
      <div>
        <Button type="button" secondary icon="History" aria-expanded={open} onClick={() => setOpen(!open)}>
          {open ? hideLabel : showLabel}
        </Button>
      </div>
      {open && (
        <Card title={title} padded>
          {children}
        </Card>
      )}
    </div>
  );
}
