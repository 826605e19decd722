import type { ComponentProps } from 'preact';
import type { Figure } from '../../../core/numbers';
import { Card, StatTile } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { CountList } from '../centre/CountList';
import { formatDateTimeShort } from '../centre/format';
import type { HealthReport } from './api';
import { alarmsOf, formatAge, formatBytes } from './figures';

const outboxLabels = {
  pending: text('Oczekuje'),
  processing: text('W trakcie'),
  completed: text('Ukończone'),
  dead_letter: text('Martwa kolejka'),
};

const deliveryLabels = {
  queued: text('W kolejce'),
  sending: text('Wysyłanie'),
  retry: text('Ponowienie'),
  blocked: text('Zablokowane'),
  accepted: text('Przyjęte'),
  skipped: text('Pominięte'),
  unknown: text('Wynik nieznany'),
  failed: text('Błąd'),
  dead_letter: text('Martwa kolejka'),
};

const formatWait = (seconds: Figure) => (typeof seconds === 'number' ? formatAge(seconds) : translate('brak'));

export function HealthCards({ process, database, outbox, deliveries, worker }: HealthReport) {
  const alarms = alarmsOf({ outbox, deliveries, worker });
  const { memory } = process;
  return (
    <div class="side-by-side">
      <Card icon="Zap" title={translate('Proces aplikacji')}>
        <ul class="figures is-small">
          <StatTile label={translate('Czas działania')} value={formatAge(process.uptime_s)} />
          <StatTile label={translate('Wersja aplikacji')} value={process.app_version || translate('brak danych')} />
          <StatTile label="Node.js" value={process.node} />
          <StatTile label={translate('Pamięć (RSS)')} value={formatBytes(memory?.rss_bytes)} />
          <StatTile
            label={translate('Sterta (użyta / łącznie)')}
            value={`${formatBytes(memory?.heap_used_bytes)} / ${formatBytes(memory?.heap_total_bytes)}`}
          />
        </ul>
      </Card>
      <Card icon="HardDrive" title={translate('Baza danych SQLite')}>
        <ul class="figures is-small">
          <StatTile label={translate('Plik bazy')} value={formatBytes(database.file_bytes)} />
          <StatTile label={translate('Plik WAL')} value={formatBytes(database.wal_bytes)} />
          <StatTile label={translate('Rozmiar logiczny')} value={formatBytes(database.logical_bytes)} />
          <StatTile label={translate('Wolne strony')} value={formatBytes(database.free_bytes)} />
          <StatTile label={translate('Tryb dziennika')} value={database.journal_mode} />
        </ul>
      </Card>
      <Card icon="Layers3" title={translate('Kolejka zdarzeń')}>
        <ul class="figures is-small">
          <StatTile
            label={translate('Najstarsze oczekujące')}
            value={formatWait(outbox.oldest_pending_age_s)}
            tone={alarms.oldestPending}
          />
          <StatTile label={translate('Martwa kolejka')} value={outbox.dead_letter} tone={alarms.deadLetter} />
        </ul>
        <StatusCountList counts={outbox.by_status} labels={outboxLabels} empty={translate('Kolejka jest pusta.')} />
      </Card>
      <Card icon="Bell" title={translate('Dostawy powiadomień')}>
        <ul class="figures is-small">
          <StatTile
            label={translate('Najstarsza zaległa')}
            value={formatWait(deliveries.oldest_due_age_s)}
            tone={alarms.oldestDue}
          />
          <StatTile label={translate('Błędne / martwe')} value={deliveries.failed} tone={alarms.failed} />
          <StatTile label={translate('Wynik nieznany')} value={deliveries.unknown} tone={alarms.unknown} />
        </ul>
        <StatusCountList counts={deliveries.by_status} labels={deliveryLabels} empty={translate('Brak dostaw.')} />
      </Card>
      <Card className="pc-wide" icon="Clock3" title={translate('Proces roboczy')} padded={!worker.available}>
        {worker.available ? (
          <ul class="figures is-small">
            <StatTile label={translate('Ostatni sygnał życia')} value={formatDateTimeShort(worker.last_beat_at)} />
            <StatTile label={translate('Wiek sygnału')} value={formatAge(worker.age_s)} tone={alarms.heartbeat} />
          </ul>
        ) : (
          <>
            <p class="pc-unknown">{translate('brak danych')}</p>
            <p class="sub">
              {translate(
                'Proces roboczy nie zapisuje jeszcze sygnału życia, więc jego stan oceniasz pośrednio po wieku najstarszego oczekującego zdarzenia.',
              )}
            </p>
          </>
        )}
      </Card>
    </div>
  );
}

function StatusCountList(props: ComponentProps<typeof CountList>) {
  return (
    <div class="block pc-part">
      <h3>{translate('Według statusu')}</h3>
      <CountList {...props} />
    </div>
  );
}
