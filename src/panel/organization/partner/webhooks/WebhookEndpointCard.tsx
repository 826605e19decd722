/*
 * Renders one endpoint as a card: its state, its events, the secret's hint, the latest delivery
 * and the buttons that act on it. It keeps no state and sends nothing itself. A sample or a switch
 * calls the owner directly, while editing, rotating and deleting ask the owner to open the dialog
 * of that kind. The owner's `busy` disables every button here.
 */
import { labelOf } from '../../../../core/labels';
import { Button, Detail, LinkButton, Notice, Pill, RecordCard, RecordFoot, RecordHead } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { formatPartnerStamp } from '../stamp';
import type { WebhookEndpoint } from './api';
import { webhookDeliveryStatuses } from './delivery';

interface Props {
  endpoint: WebhookEndpoint;
  busy: boolean;
  /**
   * The button is also disabled for an endpoint that is not active, so a switched-off one cannot
   * be sampled from here.
   */
  onSample: () => void;
  /**
   * Gets the wanted state, not the present one: an active card calls it with `false`.
   */
  onSwitch: (active: boolean) => void;
  /**
   * The owner puts this value straight into its dialog state as `kind`, so the names have to match
   * the kinds there.
   */
  onOpen: (dialog: 'edit' | 'rotate' | 'delete') => void;
}

export function WebhookEndpointCard({ endpoint, busy, onSample, onSwitch, onOpen }: Props) {
  const { url, description, disabled_reason, events, secret_hint, rotating_secret, last_delivery } = endpoint;
  // Only the exact value `active` counts as on. Any other status gives the gold pill and the
  // notice, where `TOO_MANY_FAILURES` alone has its own text; every other reason, a missing one
  // included, reads as switched off by hand.
  const active = endpoint.status === 'active';
  return (
    <RecordCard label={`Webhook ${url}`}>
      <RecordHead
        title={<span class="pa-address">{url}</span>}
        detail={description}
        pill={<Pill tone={active ? 'green' : 'gold'}>{translate(active ? 'Aktywny' : 'Wyłączony')}</Pill>}
      />
      <div class="block pa-pills">
        {!active && (
          <Notice tone="amber">
            {translate(
              disabled_reason === 'TOO_MANY_FAILURES'
                ? 'Wyłączony automatycznie po serii nieudanych dostaw. Sprawdź odbiornik i włącz ponownie.'
                : 'Wyłączony ręcznie.',
            )}
          </Notice>
        )}
        <p class="pill-row">
          {events.map((event) => (
            <Pill key={event} tone="muted">
              {event}
            </Pill>
          ))}
        </p>
      </div>
      <dl class="record-facts">
        <Detail label={translate('Sekret')}>
          <code class="code">{secret_hint}</code>
          {rotating_secret && translate(' · trwa wymiana')}
        </Detail>
        <Detail label={translate('Ostatnia dostawa')}>
          {last_delivery
            ? `${labelOf(webhookDeliveryStatuses, last_delivery.status)} · ${formatPartnerStamp(last_delivery.created_at)}`
            : translate('Brak')}
        </Detail>
      </dl>
      <RecordFoot>
        <Button type="button" secondary small icon="Send" disabled={busy || !active} onClick={onSample}>
          {translate('Wyślij próbkę')}
        </Button>
        <LinkButton quiet icon="Pencil" disabled={busy} onClick={() => onOpen('edit')}>
          {translate('Edytuj')}
        </LinkButton>
        <LinkButton quiet={active} disabled={busy} onClick={() => onSwitch(!active)}>
          {translate(active ? 'Wyłącz' : 'Włącz')}
        </LinkButton>
        <LinkButton quiet icon="RotateCcw" disabled={busy} onClick={() => onOpen('rotate')}>
          {translate('Nowy sekret')}
        </LinkButton>
        <LinkButton danger className="push" icon="Trash2" disabled={busy} onClick={() => onOpen('delete')}>
          {translate('Usuń')}
        </LinkButton>
      </RecordFoot>
    </RecordCard>
  );
}
