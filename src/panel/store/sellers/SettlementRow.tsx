/*
 * Draws one settlement: the seller's part as the main figure, the gross among the details, the
 * state of the split, and past refunds in a fold. What can be done next is decided by
 * `canDispatch` and `canRefund`, and the row only reports clicks to its parent. It keeps no state,
 * so a changed settlement shows up through new props.
 */
import { joinFacts } from '../../../core/facts';
import { labelOf } from '../../../core/labels';
import { formatMoney } from '../../../core/money';
import { formatDate } from '../../../core/time';
import { Button, Fold, LinkButton, Pill, RecordFoot, RecordHead, RecordKey, RecordRow } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { StoreSettlement } from '../records';
import { sellerProviderLabel } from './seller';
import { canDispatch, canRefund, marketplaceRefundStateLabels, refundLabel, splitLook } from './settlement';

interface Props {
  settlement: StoreSettlement;
  subject: string;
  canManage: boolean;
  /**
   * Disables all three actions together, so none can be started from this row while the parent is
   * busy.
   */
  busy: boolean;
  onVerify: () => void;
  onSplit: () => void;
  onRefund: () => void;
}

export function SettlementRow({ settlement, subject, canManage, busy, onVerify, onSplit, onRefund }: Props) {
  // `refunded` is the sum shown beside the main figure, and `refunds` the single entries in the
  // fold. They are read separately, so a row can show a refunded sum without a history.
  const { provider, date, gross, net, refunded, refunds } = settlement;
  const split = splitLook(settlement);
  // Each action needs `canManage`. Reconciling the split has no further condition, while ordering
  // a split and refunding also depend on the settlement. The refund button and the dialog take
  // their wording from the same `refundLabel`.
  return (
    <RecordRow className="shop-settlement">
      <RecordHead
        title={subject}
        detail={joinFacts(sellerProviderLabel(provider), formatDate(date), translate('{0} brutto', formatMoney(gross)))}
      />
      <RecordKey
        value={formatMoney(net)}
        note={
          refunded > 0 ? translate('Zwroty: {0}', formatMoney(refunded)) : translate('Bez zarejestrowanych zwrotów')
        }
      />
      <RecordFoot>
        <p>
          <Pill tone={split.tone}>{translate(split.label)}</Pill>
        </p>
        {canManage && canDispatch(settlement) && (
          <Button type="button" lead disabled={busy} onClick={onSplit}>
            {translate('Zleć podział wpłaty')}
          </Button>
        )}
        {canManage && (
          <LinkButton quiet disabled={busy} onClick={onVerify}>
            {translate('Uzgodnij podział')}
          </LinkButton>
        )}
        {canManage && canRefund(settlement) && (
          <LinkButton quiet disabled={busy} onClick={onRefund}>
            {translate(refundLabel(settlement))}
          </LinkButton>
        )}
      </RecordFoot>
      {!!refunds?.length && (
        <Fold title={translate('Historia zwrotów Marketplace')} className="shop-fold">
          {refunds.map(({ id, amount, state }) => (
            <p key={id}>{joinFacts(formatMoney(amount), labelOf(marketplaceRefundStateLabels, state))}</p>
          ))}
        </Fold>
      )}
    </RecordRow>
  );
}
