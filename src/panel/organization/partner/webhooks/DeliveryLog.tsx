/*
 * Shows the log of webhook deliveries with filters by endpoint and status. The filter belongs to
 * the parent: each choice sends it a complete new filter, and the deliveries that come back are
 * shown as given, without filtering them again here. Refreshing takes the same path with the
 * filter unchanged.
 */
import { optionsOf } from '../../../../core/labels';
import { Button, Card, EmptyState, FilterBar, FilterSelect, Row, StatusPill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { DeliveryFilter, WebhookDelivery, WebhookEndpoint } from './api';
import { deliveryFacts, webhookDeliveryStatuses } from './delivery';

interface Props {
  deliveries: WebhookDelivery[];
  endpoints: WebhookEndpoint[];
  /**
   * Passed on to deliveryFacts, which words the detail of each row.
   */
  mostAttempts: number;
  filter: DeliveryFilter;
  busy: boolean;
  /** Also with the same filter, to fetch the log again. */
  onFetch: (filter: DeliveryFilter) => void;
}

export function DeliveryLog({ deliveries, endpoints, mostAttempts, filter, busy, onFetch }: Props) {
  // Stands first in both filters as the choice that does not narrow the log.
  const all = { value: '', label: translate('Wszystkie') };
  return (
    <Card title={translate('Dziennik dostaw')} className="pa-log">
      <FilterBar>
        <FilterSelect
          label={translate('Endpoint')}
          value={filter.endpoint_id}
          options={[all, ...endpoints.map(({ id, url }) => ({ value: id, label: url.replace(/^https:\/\//, '') }))]}
          onValue={(endpoint_id) => onFetch({ ...filter, endpoint_id })}
        />
        <FilterSelect
          label={translate('Status')}
          value={filter.status}
          options={[all, ...optionsOf(webhookDeliveryStatuses)]}
          onValue={(status) => onFetch({ ...filter, status })}
        />
        <Button type="button" secondary icon="RotateCcw" disabled={busy} onClick={() => onFetch(filter)}>
          {translate('Odśwież dziennik')}
        </Button>
      </FilterBar>
      {deliveries.length === 0 ? (
        <EmptyState
          icon="Send"
          title={translate('Dziennik jest pusty')}
          text={translate('Dostawy pojawią się tutaj po pierwszym zdarzeniu lub wysłaniu próbki.')}
        />
      ) : (
        <ul class="rows">
          {deliveries.map((delivery) => (
            <Row
              key={delivery.id}
              title={
                <>
                  {delivery.event} <StatusPill states={webhookDeliveryStatuses} status={delivery.status} />
                </>
              }
              detail={deliveryFacts(delivery, mostAttempts)}
            >
              <small>
                <code class="code">{JSON.stringify(delivery.data)}</code>
              </small>
            </Row>
          ))}
        </ul>
      )}
    </Card>
  );
}
