import { useRef } from 'preact/hooks';
import { Button, Notice, useKeptFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { formatDateTimeShort } from '../centre/format';
import { ResourceState } from '../centre/ResourceState';
import { usePlatformResource } from '../centre/resource';
import { type HealthReport, loadHealth } from './api';
import { HealthCards } from './HealthCards';

export function SystemHealthPanel() {
  const health = usePlatformResource(loadHealth, { key: 'health', every: 60_000 });
  const report = health.data;
  const toolbar = useRef<HTMLDivElement>(null);
  useKeptFocus(toolbar, health.loading);
  return (
    <section class="block">
      <div ref={toolbar} class="line pc-line">
        <p class="sub">
          {report
            ? translate('Stan z {0}. Odświeża się co minutę.', formatDateTimeShort(report.generated_at))
            : translate('Stan techniczny platformy.')}
        </p>
        <Button secondary icon="RotateCcw" disabled={health.loading} onClick={() => health.reload()}>
          {translate('Odśwież')}
        </Button>
      </div>
      <ResourceState of={health} label={translate('Wczytywanie stanu systemu')} />
      {report && (
        <>
          <Summary {...report} />
          <HealthCards {...report} />
          <p class="footnote">
            {translate(
              'Ten widok zawiera wyłącznie dane techniczne. Nie pokazujemy zmiennych środowiskowych, kluczy ani ścieżek serwera.',
            )}
          </p>
        </>
      )}
    </section>
  );
}

function Summary({ attention, scope }: HealthReport) {
  const { total, outbox_dead, deliveries_failed, deliveries_unknown } = attention;
  return (
    <Notice live="status" tone={total ? 'red' : 'green'} icon={total ? 'AlertTriangle' : 'CircleCheck'}>
      {total
        ? translate(
            'Wymaga uwagi: {0} (martwa kolejka: {1}, błędne dostawy: {2}, dostawy o nieznanym wyniku: {3})',
            total,
            outbox_dead,
            deliveries_failed,
            deliveries_unknown,
          )
        : translate('Brak zaległości w kolejkach.')}
      {scope === 'synthetic_only' && <small>{translate(' Widok ogranicza się do organizacji przykładowych.')}</small>}
    </Notice>
  );
}
