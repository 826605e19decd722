/*
 * Lists deliveries and lets an admin cancel or retry one after confirming it in a dialog. A row
 * only asks for a step; the question is held here, and the request goes out when the dialog is
 * submitted. `deliveryState` decides which steps a row offers. The request runs through the shared
 * `records` inside a local action, which gives the dialog a busy state and an error of its own.
 */
import { failureText } from '../../../../core/api';
import { type ScreenRecords, useAction, useOpened } from '../../../../core/hooks';
import { dayAndTime, formatDate } from '../../../../core/time';
import {
  Block,
  Button,
  ConfirmDialog,
  Icon,
  LinkButton,
  PanelEmptyState,
  Pill,
  Row,
  ShowMore,
  useShowMore,
} from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { notificationCategoryLabel } from '../categories';
import { channelIcon, channelLabel } from '../channels';
import { cancelDelivery, type DeliveryCentreData, type NotificationDelivery, retryDelivery } from './api';
import { deliveryReasonLabel } from './reasons';
import { deliveryState } from './states';

type Step = 'cancel' | 'retry';
/**
 * Keeps the delivery as it was when the button was pressed. Both the warning in the dialog and the
 * `acknowledge_duplicate` flag of a retry come from this copy's status, so the person agrees to
 * exactly what is sent.
 */
type Asked = { step: Step; delivery: NotificationDelivery };

export function DeliveryHistory({ records }: { records: ScreenRecords<DeliveryCentreData> }) {
  // Starts with 20 rows; `hidden` tells whether there are older ones for the button to reveal.
  // Missing data count as an empty list.
  const { shown, hidden, showMore } = useShowMore(records.data?.deliveries ?? [], 20);
  const action = useAction();
  // The callback clears both places that hold an outcome, the screen's records and the dialog's
  // action, so that an earlier failure is not read as belonging to another delivery.
  const {
    dialog: asked,
    open: ask,
    close,
  } = useOpened<Asked>(() => {
    records.clear();
    action.clear();
  });
  const busy = !!records.busy;
  // Builds the props that both dialogs have in common. `typeof cancelDelivery` fits
  // `retryDelivery` as well, since both take a delivery and return a promise of an unknown result.
  // Channel, category and time form the subject, which tells similar deliveries apart.
  const confirming = (delivery: NotificationDelivery, send: typeof cancelDelivery, notice: string) => ({
    subject: `${deliveryName(delivery)} · ${formatDate(delivery.updated_at, dayAndTime)}`,
    busy: !!action.busy,
    error: failureText(action.error),
    // `close` is handed over as `onSaved` and not called straight after the request, so a failed
    // step leaves the dialog open with its error and can be submitted again.
    onSubmit: () => action.run(() => records.save(() => send(delivery), { notice, onSaved: close })),
    onClose: close,
  });

  return (
    <Block title={translate('Historia dostaw')}>
      {shown.length === 0 ? (
        <PanelEmptyState
          icon="Inbox"
          title={translate('Kolejka jest pusta')}
          text={translate('Dostawy powstają dla odbiorców, którzy włączyli wybrane kanały.')}
        />
      ) : (
        <div class="card nd-history">
          <ul class="rows">
            {shown.map((delivery) => (
              <DeliveryRow
                key={delivery.id}
                delivery={delivery}
                busy={busy}
                onAsk={(step) => ask({ step, delivery })}
              />
            ))}
          </ul>
          <ShowMore label={translate('Pokaż starsze dostawy')} more={hidden > 0} onMore={showMore} />
        </div>
      )}
      {asked?.step === 'cancel' && (
        <ConfirmDialog
          danger
          title={translate('Anulowanie dostawy')}
          submitLabel={translate('Potwierdzam anulowanie')}
          cancelLabel={translate('Wróć')}
          {...confirming(asked.delivery, cancelDelivery, text('Dostawa anulowana.'))}
        >
          {translate('Anulujesz tę próbę przed wysłaniem. Powiadomienie w skrzynce odbiorcy pozostanie dostępne.')}
        </ConfirmDialog>
      )}
      {asked?.step === 'retry' && (
        <ConfirmDialog
          title={translate('Ponowienie dostawy')}
          submitLabel={translate('Potwierdzam ponowienie')}
          {...confirming(asked.delivery, retryDelivery, text('Dostawa wróciła do kolejki.'))}
        >
          {translate(
            asked.delivery.status === 'unknown'
              ? 'Nie wiemy, czy dostawca przyjął poprzednią wiadomość. Ponowienie może spowodować otrzymanie jej drugi raz.'
              : 'Najpierw upewnij się, że integracja i odbiorca są prawidłowo skonfigurowani.',
          )}
        </ConfirmDialog>
      )}
    </Block>
  );
}

/**
 * Channel 'email' with category 'payment' gives "E-mail · Płatności i rozliczenia"; without a
 * category the channel label stands alone, with no trailing separator.
 */
function deliveryName({ channel, category }: NotificationDelivery): string {
  return category ? `${channelLabel(channel)} · ${notificationCategoryLabel(category)}` : channelLabel(channel);
}

interface DeliveryRowProps {
  delivery: NotificationDelivery;
  busy: boolean;
  onAsk: (step: Step) => void;
}

function DeliveryRow({ delivery, busy, onAsk }: DeliveryRowProps) {
  // `cancel` and `retry` are flags of the status, and each button is rendered only if its flag is
  // set. To change what a status permits, change the state table and not this row.
  const { label, tone, cancel, retry } = deliveryState(delivery.status);
  return (
    <Row
      lead={<Icon name={channelIcon(delivery.channel)} />}
      title={deliveryName(delivery)}
      detail={
        <>
          {formatDate(delivery.updated_at, dayAndTime)}
          {translate(' · Próby: ')}
          {delivery.attempts ?? 0}
          <span class="sub">{deliveryReasonLabel(delivery.last_code)}</span>
        </>
      }
      actions={
        <>
          <Pill tone={tone}>{label}</Pill>
          {retry && (
            <Button type="button" lead disabled={busy} onClick={() => onAsk('retry')}>
              {translate('Ponów')}
            </Button>
          )}
          {cancel && (
            <LinkButton danger disabled={busy} onClick={() => onAsk('cancel')}>
              {translate('Anuluj dostawę')}
            </LinkButton>
          )}
        </>
      }
    />
  );
}
