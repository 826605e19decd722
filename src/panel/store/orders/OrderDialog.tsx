/*
 * Shows one store order with its bill, notes, payment and history, and offers the steps its status
 * allows. An unpaid order can be paid or cancelled, an administrator can move it to its next
 * stage, and a return form appears when canReturn permits it. The writes themselves come from the
 * parent as callbacks. They all run through one action, so a failure of any of them appears in the
 * same place in the footer.
 */
import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useRequestKey } from '../../../core/hooks';
import { labelOf } from '../../../core/labels';
import { formatMoney } from '../../../core/money';
import { type Invoice, paidAmount } from '../../../core/records';
import { formatDeviceDateTime } from '../../../core/time';
import {
  AskFirst,
  Button,
  DialogFoot,
  Fold,
  LinkButton,
  Modal,
  Notice,
  Row,
  StatusPill,
  TimelineEntry,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { InvoiceOnlinePayment } from '../../finance';
import type { ReturnRequest, Transition } from '../api';
import type { DialogFrame } from '../dialog';
import type { StoreOrder } from '../records';
import { ReturnForm, StageForm } from './OrderForms';
import { canReturn, nextStage, storeStateLabels } from './states';

interface Props extends DialogFrame {
  /**
   * The status in it decides which controls appear.
   */
  order: StoreOrder;
  /** Once the shared data hold it. */
  invoice: Invoice | undefined;
  /** For whom it is, once the shared data tell. */
  buyer: string | undefined;
  /**
   * Opens the stage form and gives the order note a more noticeable tone.
   */
  admin: boolean;
  /**
   * This and the two callbacks below return promises, so that the action can follow them to their
   * end and catch a failure.
   */
  onCancel: () => Promise<unknown>;
  onMove: (transition: Transition) => Promise<unknown>;
  onReturn: (request: ReturnRequest) => Promise<unknown>;
}

export function OrderDialog({ order, invoice, buyer, admin, busy, onCancel, onMove, onReturn, onClose }: Props) {
  const action = useAction();
  // Supplies the reference sent with a return. It is read at the moment of sending, not while
  // drawing.
  const reference = useRequestKey();
  // Drives three things together: the payment section starts open, cancelling is offered, and the
  // footer gets its back button.
  const isUnpaid = order.status === 'awaiting_payment';
  // False for anybody but an administrator, and empty when nextStage has no further stage; either
  // way no stage form is drawn.
  const stage = admin && nextStage(order);
  // Can be above 0 while the order still awaits payment, when only a part was paid. The question
  // before cancelling then names that sum. Without an invoice it counts as 0 and nothing is said.
  const paid = invoice ? paidAmount(invoice) : 0;
  // The seller notice, with the pickup address in it, needs a seller_identity; otherwise OrderBill
  // shows that address. Cancelling sits behind AskFirst, which names the buyer, the order and the
  // total before the action can run.
  return (
    <Modal
      title={order.name}
      subject={
        <>
          <b>{buyer}</b> <StatusPill states={storeStateLabels} status={order.status} />
        </>
      }
      focusForm={false}
      onClose={onClose}
    >
      <div class="modal-body">
        {order.seller_identity && (
          <Notice calm>
            {joinFacts(
              translate('Sprzedawca'),
              order.seller_name,
              order.seller_identity.contact_email,
              order.pickup_address,
            )}
          </Notice>
        )}
        <OrderBill order={order} />
        {order.note && (
          <Notice tone={admin ? 'amber' : 'blue'} icon="MessageCircle">
            <b>{translate('Uwagi do zamówienia')}</b>
            <p class="typed">{order.note}</p>
          </Notice>
        )}
        {order.tracking && (
          <Notice icon="Package">{translate('Przesyłka: {0}', joinFacts(order.carrier, order.tracking))}</Notice>
        )}
        {invoice && <InvoiceOnlinePayment invoice={invoice} startOpen={isUnpaid} />}
        {isUnpaid && (
          <p>
            <AskFirst
              subject={joinFacts(buyer, order.name, formatMoney(order.total))}
              loses={
                <>
                  <p>{translate('Tego nie cofniesz tutaj.')}</p>
                  {paid > 0 && <Notice tone="amber">{translate('Wpłacono {0}', formatMoney(paid))}</Notice>}
                </>
              }
            >
              <LinkButton danger disabled={busy} onClick={() => action.run(onCancel)}>
                {translate('Anuluj nieopłacone zamówienie')}
              </LinkButton>
            </AskFirst>
          </p>
        )}
        {stage && <StageForm stage={stage} busy={busy} onMove={(stage) => action.run(() => onMove(stage))} />}
        {canReturn(order.status) && (
          <ReturnForm
            busy={busy}
            onReturn={(reason) => action.run(() => onReturn({ reason, reference: reference.current() }))}
          />
        )}
        <Fold title={translate('Historia realizacji')} className="shop-fold">
          <ol class="timeline">
            {order.history?.map(({ state, at }) => (
              <TimelineEntry key={`${state} ${at}`} icon="Clock3" time={formatDeviceDateTime(at)}>
                {labelOf(storeStateLabels, state)}
              </TimelineEntry>
            ))}
          </ol>
        </Fold>
      </div>
      <DialogFoot error={failureText(action.error)}>
        {/* Keeps the place of the cart's order button, whatever comes above: a late second tap must not cancel. */}
        {isUnpaid && (
          <Button type="button" secondary onClick={onClose}>
            {translate('Wróć')}
          </Button>
        )}
      </DialogFoot>
    </Modal>
  );
}

/**
 * Lists the ordered items, the delivery and the total. The delivery row shows one place: the
 * pickup address if it applies here, or else the delivery address if the order has one.
 */
function OrderBill({ order }: { order: StoreOrder }) {
  const { address, delivery, seller_identity, pickup_address } = order;
  // An order may have no address, and either part may be missing; what is left is joined without a
  // stray space.
  const town = [address?.post_code, address?.city].filter(Boolean).join(' ');
  // A seller's own stands above, beside the name.
  const pickup = delivery !== 'shipping' && !seller_identity && pickup_address;
  // Only the line amounts are worked out here: 3 pieces at 4500 give 13500. Shipping and the total
  // are shown as the order holds them, not added up again. Rows are keyed by place, so the same
  // product can stand twice, for instance with different personalization.
  return (
    <div>
      <ul class="rows shop-rows">
        {order.items.map((item, place) => (
          <Row
            key={place}
            title={`${item.name} × ${item.quantity}`}
            detail={joinFacts(item.size, item.color, item.personalization)}
            end={<span class="amount">{formatMoney(item.quantity * item.unit_price)}</span>}
          />
        ))}
        <Row
          title={translate('Dostawa: {0}', translate(delivery === 'shipping' ? 'Wysyłka' : 'Odbiór osobisty'))}
          detail={pickup || (address && joinFacts(address.name, address.street, town, address.phone))}
          end={<span class="amount">{formatMoney(order.shipping)}</span>}
        />
      </ul>
      <p class="shop-total">
        {translate('Razem')} <b class="num">{formatMoney(order.total)}</b>
      </p>
    </div>
  );
}
