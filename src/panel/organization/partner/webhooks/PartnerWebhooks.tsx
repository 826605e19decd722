/*
 * Shows a partner's outgoing webhook endpoints with their delivery log, and runs the dialogs that
 * change them. The endpoints and the first log rows arrive in one load; filtering or refreshing
 * starts a separate log load, whose rows then take precedence. Writes that come from a dialog go
 * through `webhooks.save`, those that a card starts directly through `webhooks.write`. Creating an
 * endpoint and rotating its secret both end in the one-time secret dialog when the answer carries
 * a secret.
 */
import { useState } from 'preact/hooks';
import { errorText, failureText } from '../../../../core/api';
import { useLoad, useMountedRef, useOpened, useScreenRecords } from '../../../../core/hooks';
import { Block, Button, ErrorState, PanelEmptyState, RecordGrid, ScreenOutcome, Skeleton } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type OneTimeSecret, OneTimeSecretDialog } from '../OneTimeSecretDialog';
import {
  changeEndpoint,
  createEndpoint,
  type DeliveryFilter,
  deleteEndpoint,
  type EndpointTerms,
  type IssuedSecret,
  loadDeliveries,
  loadWebhooks,
  rotateSigningSecret,
  sendSampleEvent,
  type WebhookEndpoint,
} from './api';
import { DeliveryLog } from './DeliveryLog';
import { DeleteEndpointDialog, EndpointDialog, RotateSecretDialog } from './EndpointDialogs';
import { WebhookEndpointCard } from './WebhookEndpointCard';

/**
 * An `edit` without an endpoint is the form for a new one, which is how the add button opens it.
 * Rotating and deleting need an existing endpoint, so the type demands one.
 */
type Dialog =
  | { kind: 'edit'; endpoint?: WebhookEndpoint }
  | { kind: 'rotate' | 'delete'; endpoint: WebhookEndpoint }
  | { kind: 'secret'; shown: OneTimeSecret };

/**
 * Told when a secret did not reach the screen: the answer had none, or this component was gone by
 * the time it came.
 */
const issuedBefore = text('Sekretu nie można pokazać ponownie. Wygeneruj nowy.');

const noFilter: DeliveryFilter = { endpoint_id: '', status: '' };

export function PartnerWebhooks() {
  // Until somebody filters or refreshes, the log is the one that came with the endpoints.
  const [filter, setFilter] = useState<DeliveryFilter>();
  // The key is the filter's content, so two objects with the same fields in the same order share
  // it. Without a filter there is no loader and the key is undefined.
  const log = useLoad(filter ? () => loadDeliveries(filter) : null, { key: JSON.stringify(filter), onChange: 'keep' });
  const webhooks = useScreenRecords(loadWebhooks, {
    key: 'webhooks',
    // Waits for the log's reload and drops its result, so the callback resolves to nothing, and
    // not before the log has been asked again.
    onDone: async () => void (await log.reload({ silent: true })),
  });
  const { dialog, open, close } = useOpened<Dialog>(webhooks.clear);
  const isShown = useMountedRef();
  const busy = !!webhooks.busy;

  // Compared by identity, not by content: the very object held in state means a refresh, another
  // one means a changed filter. Before anybody filters the state is undefined, so even `noFilter`
  // handed back from the log takes the second path and starts the first separate load.
  const fetchLog = (wanted: DeliveryFilter) => {
    webhooks.clear();
    if (wanted === filter) void log.reload();
    else setFilter(wanted);
  };
  // Shared by the two writes that may answer with a secret. `title` and `note` describe that
  // secret in its dialog and go unused when the answer has none; then the form simply closes and
  // the notice explains why nothing was shown.
  const issue = (send: () => Promise<IssuedSecret>, title: string, note: string) =>
    webhooks.save(send, {
      // This component puts the secret nowhere but in the opened dialog's value, so it must not be
      // closed on the way: `open` replaces the form directly.
      onSaved: ({ secret }) => (secret ? open({ kind: 'secret', shown: { title, secret, note } }) : close()),
      // Whoever has left has not seen it.
      notice: ({ secret }) => (secret && isShown.current ? '' : issuedBefore),
    });
  // With `change` the dialog has already bound the update, and `terms` is ignored. Without it the
  // terms create an endpoint, which goes through `issue` because the answer may hold the signing
  // secret.
  const submitWebhookEndpoint = (terms: EndpointTerms, change?: () => Promise<unknown>) =>
    change
      ? webhooks.save(change, { onSaved: close, notice: text('Zapisano zmiany endpointu.') })
      : issue(
          () => createEndpoint(terms),
          translate('Sekret podpisu webhooka'),
          translate('Użyj go do weryfikacji nagłówka X-Orva-Signature.'),
        );
  const rotate = (endpoint: WebhookEndpoint, graceHours: number) =>
    issue(
      () => rotateSigningSecret(endpoint, graceHours),
      translate('Nowy sekret podpisu'),
      translate('Wdróż go w odbiorniku webhooków.'),
    );
  // Success here means only that the request was accepted. The delivery's own result has to be
  // read from the log later, which is why the notice points to the refresh button.
  const sample = (endpoint: WebhookEndpoint) =>
    webhooks.write(() => sendSampleEvent(endpoint), {
      notice: text(
        'Zdarzenie próbne czeka w kolejce. Wynik pojawi się w dzienniku w ciągu kilku sekund — użyj „Odśwież dziennik”.',
      ),
    });
  // Sends `active` alone, so the address, the events and the description are no part of this
  // change.
  const switchTo = (endpoint: WebhookEndpoint, active: boolean) =>
    webhooks.write(() => changeEndpoint(endpoint, { active }), {
      notice: text(active ? 'Endpoint został włączony.' : 'Endpoint został wyłączony.'),
    });
  const remove = (endpoint: WebhookEndpoint) =>
    webhooks.save(() => deleteEndpoint(endpoint), {
      notice: text('Endpoint został usunięty.'),
      onSaved() {
        close();
        // A log narrowed to the deleted endpoint would go on asking for it. Only that field is
        // reset: `{ endpoint_id: 'a', status: 'dead' }` becomes `{ endpoint_id: '', status: 'dead'
        // }` when `a` is removed, and a filter on another endpoint stays.
        if (filter?.endpoint_id === endpoint.id) setFilter({ ...filter, endpoint_id: '' });
      },
    });

  // Data is tested before `loading`, so a reload that runs while data is held does not replace the
  // screen with the skeleton.
  if (!webhooks.data) {
    if (webhooks.loading) return <Skeleton shape="cards" label={translate('Wczytywanie webhooków')} />;
    return (
      <ErrorState
        text={errorText(webhooks.loadFailure, translate('Nie udało się wczytać webhooków'))}
        onRetry={webhooks.reload}
      />
    );
  }
  // `deliveries` is just the fallback for the log. Once the separate load has data its rows win,
  // even when there are none of them; a missing or null list counts as empty.
  const { items, limit, events, attempts, deliveries } = webhooks.data;
  // A failed write is reported ahead of a failed log load. The log's error is left out while it
  // loads, so that an old failure does not stand beside a running retry.
  const error = webhooks.error || (log.loading ? '' : failureText(log.error));
  return (
    <>
      <Block
        title={translate('Webhooki wychodzące')}
        note={translate(
          'Powiadamiaj system partnera o zdarzeniach. Wysyłamy wyłącznie identyfikatory, podpisane sekretem endpointu. Wykorzystano {0} z {1} endpointów.',
          items.length,
          limit,
        )}
        action={
          <Button type="button" icon="Plus" disabled={items.length >= limit} onClick={() => open({ kind: 'edit' })}>
            {translate('Dodaj endpoint')}
          </Button>
        }
      >
        <ScreenOutcome error={error} notice={webhooks.notice} busy={busy || log.loading} />
        {items.length === 0 ? (
          <PanelEmptyState
            icon="Webhook"
            title={translate('Brak endpointów')}
            text={translate(
              'Dodaj adres HTTPS odbiorcy, aby otrzymywać powiadomienia o zapisach, płatnościach i zmianach zajęć.',
            )}
          />
        ) : (
          <div class="pa-endpoints">
            <RecordGrid>
              {items.map((endpoint) => (
                <WebhookEndpointCard
                  key={endpoint.id}
                  endpoint={endpoint}
                  busy={busy}
                  onSample={() => sample(endpoint)}
                  onSwitch={(active) => switchTo(endpoint, active)}
                  onOpen={(kind) => open({ kind, endpoint })}
                />
              ))}
            </RecordGrid>
          </div>
        )}
        <DeliveryLog
          deliveries={log.data?.items ?? deliveries ?? []}
          endpoints={items}
          mostAttempts={attempts}
          filter={filter ?? noFilter}
          busy={busy || log.loading}
          onFetch={fetchLog}
        />
      </Block>
      {dialog?.kind === 'edit' && (
        <EndpointDialog endpoint={dialog.endpoint} offered={events} onSave={submitWebhookEndpoint} onClose={close} />
      )}
      {dialog?.kind === 'rotate' && (
        <RotateSecretDialog
          url={dialog.endpoint.url}
          onRotate={(graceHours) => rotate(dialog.endpoint, graceHours)}
          onClose={close}
        />
      )}
      {dialog?.kind === 'delete' && (
        <DeleteEndpointDialog url={dialog.endpoint.url} onConfirm={() => remove(dialog.endpoint)} onClose={close} />
      )}
      {dialog?.kind === 'secret' && <OneTimeSecretDialog {...dialog.shown} onClose={close} />}
    </>
  );
}
