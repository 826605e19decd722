/*
 * Lists charges with their amount, what has been paid and what will happen to each, and draws
 * nothing when the list is missing or empty. The wording of an action comes from `billingImpact`
 * and is translated here.
 */
import { formatMoney } from '../../core/money';
import { translate } from '../../ui/translation';
import { type BillingImpactItem, billingImpact } from './cancel-preview';

/** The charges that a change of an enrollment touches, and what happens to each. */
export function BillingImpactList({ items }: { items: readonly BillingImpactItem[] | undefined }) {
  if (!items?.length) return null;
  // The position in the key keeps rows apart when one invoice appears twice with the same action.
  // A correction is shown only when it is above zero.
  return (
    <ul class="pp-bill">
      {items.map((item, position) => (
        <li key={`${item.invoice_id}:${item.action}:${position}`}>
          <span class="grow">
            <b>{item.name || translate('Należność')}</b>
            <small class="sub">
              {translate('Kwota {0} · wpłacono {1}', formatMoney(item.amount), formatMoney(item.paid))}
            </small>
          </span>
          <span class={`pp-bill-action is-${item.action}`}>
            {translate(billingImpact(item.action))}
            {item.reversal > 0 && <small class="sub">{translate('Korekta {0}', formatMoney(item.reversal))}</small>}
          </span>
        </li>
      ))}
    </ul>
  );
}
