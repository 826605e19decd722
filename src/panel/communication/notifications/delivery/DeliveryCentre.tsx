/*
 * Composes the admin's view of outgoing notifications from one load: state counts, queue monitor,
 * providers, reminder policy, templates and history. The sections that write share the same
 * `records`, so they also share its busy state, error and notice. The monitor alone is polled
 * between loads, and the newer of the two sources is shown.
 */
import { useState } from 'preact/hooks';
import { useScreenRecords, useVisibleInterval } from '../../../../core/hooks';
import { ErrorState, Figures, LoadingState, ScreenOutcome, StatTile } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { TemplatesSection } from '../templates/TemplatesSection';
import {
  type DeliveryCentreData,
  type DeliveryMonitor,
  type Dispatch,
  loadDeliveryCentre,
  loadMonitor,
  saveDispatch,
} from './api';
import { DeliveryHistory } from './DeliveryHistory';
import { ProvidersCard } from './ProvidersCard';
import { QueueMonitor } from './QueueMonitor';
import { ReminderPolicyForm } from './ReminderPolicyForm';
import { countInState, deliveryState } from './states';
import './delivery.css';

/**
 * The states that get a tile, in display order. `as const` keeps the state and icon names literal,
 * so they fit the narrower types that they are passed to.
 */
const counted = [
  { state: 'queued', icon: 'Bell' },
  { state: 'accepted', icon: 'CheckCheck' },
  { state: 'blocked', icon: 'Clock3' },
  { state: 'unknown', icon: 'CircleHelp' },
] as const;

const pollingPeriod = 30_000;

/** The organization's outgoing queue, its reminders and the texts that it sends. */
export function DeliveryCentre() {
  const records = useScreenRecords(loadDeliveryCentre, { key: 'delivery' });
  const { data, busy, error } = records;
  const monitor = useMonitor(data);

  // `next` is the whole new list of paused channels with its version; `paused` is not sent and
  // only picks the notice.
  const dispatch = (next: Dispatch, paused: boolean) =>
    records.write(() => saveDispatch(next), {
      notice: paused ? text('Kolejka kanału wstrzymana.') : text('Kolejka kanału wznowiona.'),
    });

  // Loading and failure take over the screen only while there are no data at all. A later failure
  // leaves the sections in place and appears in `ScreenOutcome`.
  if (!data) {
    return records.loading ? (
      <LoadingState label={translate('Wczytywanie centrum dostaw…')} />
    ) : (
      <ErrorState text={error} onRetry={records.reload} />
    );
  }
  return (
    <>
      <Figures>
        {counted.map(({ state, icon }) => {
          const { label, tone } = deliveryState(state);
          return <StatTile key={state} icon={icon} tone={tone} label={label} value={countInState(data, state)} />;
        })}
      </Figures>
      <ScreenOutcome error={error} notice={records.notice} busy={!!busy} />
      {monitor && (
        <QueueMonitor monitor={monitor} busy={!!busy} onRefresh={() => records.refresh()} onDispatch={dispatch} />
      )}
      <ProvidersCard available={data.available ?? {}} />
      <ReminderPolicyForm data={data} records={records} />
      <TemplatesSection templates={data.templates ?? []} busy={!!busy} onSaved={records.refresh} />
      <DeliveryHistory records={records} />
    </>
  );
}

/** The monitor of the last load until a poll brings a newer one. A poll that a load has overtaken counts for nothing. */
function useMonitor(data: DeliveryCentreData | undefined): DeliveryMonitor | null | undefined {
  // Each polled monitor is kept with the data object that was current for that poll. If a poll
  // starts under load A and load B arrives, `after` is still A, the comparison by identity fails
  // and B's own monitor is shown.
  const [polled, setPolled] = useState<{ after: DeliveryCentreData | undefined; monitor: DeliveryMonitor }>();
  useVisibleInterval(() => {
    loadMonitor().then(
      (monitor) => setPolled({ after: data, monitor }),
      // What is shown stays; the next poll comes soon enough.
      () => undefined,
    );
  }, pollingPeriod);
  return polled && polled.after === data ? polled.monitor : data?.monitor;
}
