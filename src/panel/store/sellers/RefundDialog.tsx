/*
 * Collects one refund for a settlement, in one of two forms chosen by its provider. For `p24` the
 * user types an amount and the dialog sends an order to pay it back; otherwise the user types the
 * id of a refund already made in Stripe, to be checked and booked. While `onLook` reloads the
 * report, the dialog is marked as checking. `onRefund` receives the finished request, and its
 * error comes back in through the props.
 */
import { useForm, useNewest, useRequestKey } from '../../../core/hooks';
import { formatMoney, parseMoney } from '../../../core/money';
import { FormDialog, MoneyField, Notice, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { DialogFrame } from '../dialog';
import type { StoreSettlement } from '../records';
import type { RefundOrder, RefundRecord } from './api';
import { refundLabel } from './settlement';

interface Props extends DialogFrame {
  error: string;
  subject: string;
  settlement: StoreSettlement;
  /** Loads the report again, and is quiet about a failure. */
  onLook: () => Promise<unknown>;
  /**
   * A `RefundOrder` asks for money to be moved, with an amount and a request key; a `RefundRecord`
   * only names a refund that exists.
   */
  onRefund: (refund: RefundOrder | RefundRecord) => unknown;
}

/** One opening is one refund: whatever is sent again carries the same key. */
export function RefundDialog({ settlement, onLook, onRefund, ...frame }: Props) {
  // A colleague may have paid the same shirt back a minute ago.
  const isLooking = useNewest(onLook);
  const requestKey = useRequestKey();
  // One form holds the fields of both kinds. The one that is not drawn stays empty and is left out
  // of what is sent.
  const { form, field } = useForm({ amount: '', refund_id: '', reason: '' });
  const isOrder = settlement.provider === 'p24';
  const submit = () =>
    onRefund(
      isOrder
        ? {
            amount: parseMoney(form.amount) ?? 0,
            reason: form.reason,
            confirm: true,
            request_key: requestKey.current(),
          }
        : { refund_id: form.refund_id, reason: form.reason },
    );

  // The highest amount is what is left of the gross: 200 paid and 50 refunded allow 150. It is
  // computed on each draw, so a newer `settlement` passed in after the reload moves the limit.
  return (
    <FormDialog
      {...frame}
      narrow
      title={translate(refundLabel(settlement))}
      submitLabel={translate(isOrder ? 'Potwierdź zwrot kwoty' : 'Sprawdź i zaksięguj')}
      checking={isLooking}
      onSubmit={submit}
    >
      <p>
        {translate(
          isOrder
            ? 'Zwrot obciąży sprzedawcę i proporcjonalną część prowizji. Księga zaktualizuje się po podpisanym potwierdzeniu operatora.'
            : 'Wpisz identyfikator zwrotu już wykonanego w Stripe wraz z odwróceniem podziału. Sprawdzimy powiązanie i zaksięgujemy potwierdzony zwrot.',
        )}
      </p>
      {settlement.refunded > 0 && <Notice>{translate('Zwroty: {0}', formatMoney(settlement.refunded))}</Notice>}
      {isOrder ? (
        <MoneyField
          label={translate('Kwota zwrotu (PLN)')}
          required
          min={1}
          max={settlement.gross - settlement.refunded}
          {...field('amount')}
        />
      ) : (
        <TextField
          label={translate('Identyfikator zwrotu Stripe')}
          required
          placeholder="re_…"
          pattern="re_[A-Za-z0-9]{4,100}"
          {...field('refund_id')}
        />
      )}
      <TextAreaField
        label={translate('Uzasadnienie')}
        required
        minLength={5}
        maxLength={isOrder ? 300 : 500}
        {...field('reason')}
      />
    </FormDialog>
  );
}
