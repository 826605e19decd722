/*
 * Shows how the sending queue is doing and lets an admin pause or resume each channel. It keeps no
 * state: pressing a channel builds the complete next list of paused channels and passes it
 * upwards, and the display changes once a new monitor comes in through the props. Counts that are
 * absent appear as a dash or as 0, depending on the figure.
 */
import { entryOf } from '../../../../core/tables';
import { formatDate } from '../../../../core/time';
import { Button, Card, classNames, Detail, FactList, SumList } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { channelIcon, channelLabel, channels } from '../channels';
import type { DeliveryMonitor, Dispatch } from './api';
import { deliveryReasonLabel } from './reasons';

interface Props {
  monitor: DeliveryMonitor;
  busy: boolean;
  onRefresh: () => void;
  /** `paused` tells whether the pressed channel is being stopped. */
  onDispatch: (dispatch: Dispatch, paused: boolean) => void;
}

/**
 * Texts for the known worker states. A state that is not listed here is shown by its raw name, so
 * a new one remains visible.
 */
const workerStates = {
  running: text('Działa'),
  stale: text('Brak aktualnego sygnału'),
  failed: text('Ostatni przebieg zakończony błędem'),
  not_observed: text('Jeszcze nie zaobserwowano'),
};

export function QueueMonitor({ monitor, busy, onRefresh, onDispatch }: Props) {
  const { worker, dispatch, reasons } = monitor;
  const paused = dispatch.paused ?? [];
  // A missing worker or state is treated as "not observed yet", so it is not mistaken for a
  // failure.
  const workerState = worker?.state ?? 'not_observed';
  // The monitor may leave out a channel, or the whole list, when there is nothing to count; both
  // give 0, so the summary line still names every channel in `channels`.
  const attempts = (channel: string) => monitor.attempts_24h?.find((entry) => entry.channel === channel)?.count ?? 0;

  return (
    <Card
      padded
      className="nd-monitor"
      icon="Activity"
      title={translate('Nadzór kolejki')}
      action={
        <Button type="button" secondary small disabled={busy} onClick={onRefresh}>
          {translate('Odśwież')}
        </Button>
      }
    >
      <p class="footnote">
        {translate(
          'Dane dotyczą tej organizacji. Wstrzymanie obejmuje nowe próby kolejki; wysyłka rozpoczęta wcześniej może się zakończyć.',
        )}
      </p>
      <FactList>
        <Detail label={translate('Proces wysyłki')}>
          <b>{translate(entryOf(workerStates, workerState) ?? workerState)}</b>
          <small class="sub">
            {formatDate(worker?.last_completed_at, { dateStyle: 'medium', timeStyle: 'medium' })}
          </small>
        </Detail>
        <Detail label={translate('Oczekuje ponad 5 minut')}>
          <b>{monitor.overdue ?? '–'}</b>
        </Detail>
        <Detail label={translate('Wymaga sprawdzenia wyniku')}>
          <b>{monitor.attention ?? '–'}</b>
        </Detail>
      </FactList>

      <h3>{translate('Sterowanie kanałami kolejki')}</h3>
      <div class="nd-channels">
        {channels.map((channel) => {
          const isPaused = paused.includes(channel);
          // The full list is sent, not a difference. With ['sms'] paused, pressing e-mail gives
          // ['sms', 'email'] and reports a pause; pressing SMS gives [] and reports a resumption.
          // Entries for channels without a button here are carried over, and `version` is sent
          // back as it came with the list being changed.
          const next = isPaused ? paused.filter((other) => other !== channel) : [...paused, channel];
          return (
            <Button
              key={channel}
              type="button"
              secondary
              className={classNames(isPaused && 'amber')}
              icon={channelIcon(channel)}
              disabled={busy}
              onClick={() => onDispatch({ version: dispatch.version, paused: next }, !isPaused)}
            >
              {channelLabel(channel)} <small>{translate(isPaused ? 'Wznów kolejkę' : 'Wstrzymaj kolejkę')}</small>
            </Button>
          );
        })}
      </div>

      <h3>{translate('Próby wysyłki w ostatnich 24 godzinach')}</h3>
      <div>
        <p>{channels.map((channel) => `${channelLabel(channel)}: ${attempts(channel)}`).join(' · ')}</p>
        <p class="footnote">{translate('To liczba prób, nie potwierdzonych dostaw ani koszt w złotych.')}</p>
      </div>
      {!!reasons?.length && (
        <SumList>
          {reasons.map(({ channel, code, count }, place) => (
            <Detail
              key={place}
              label={`${channelLabel(channel)} · ${deliveryReasonLabel(code) || translate('Brak szczegółowego kodu')}`}
            >
              {count}
            </Detail>
          ))}
        </SumList>
      )}
    </Card>
  );
}
