/*
 * Lists charges with their amount, the sum paid and the wording for what happens to each. The same
 * items serve cancellations and transfers; the `transfer` flag only picks which table of wordings
 * the action is looked up in.
 */
import { formatMoney } from '../../../../core/money';
import { entryOf } from '../../../../core/tables';
import { text, translate } from '../../../../ui/translation';
import type { BillingImpactItem } from '../api';
import './operations.css';

const inCancellation = {
  cancel: text('Należność zostanie anulowana'),
  credit: text('Nieopłacona część zostanie anulowana'),
  keep: text('Wpłata czeka na decyzję recepcji'),
  review: text('Wymaga ręcznego rozliczenia'),
  blocked: text('Trwa płatność online'),
  retain: text('Pozostaje do zapłaty'),
  return: text('Zaliczona wcześniej wpłata wraca do rozliczenia'),
};

/**
 * The spread comes first so that the three entries after it win. In a cancellation "keep" says the
 * payment awaits a decision, here that it counts in the new group; "cancel", "review", "blocked"
 * and "retain" read the same in both.
 */
const inTransfer = {
  ...inCancellation,
  credit: text('Nieopłacona część zostanie anulowana, wpłata przejdzie do nowej grupy'),
  keep: text('Wpłata zostanie zaliczona w nowej grupie'),
  return: text('Wpłata zostanie zaliczona w nowej grupie'),
};

interface Props {
  items: readonly BillingImpactItem[] | null | undefined;
  transfer?: boolean;
}

/** The charges that a change of an enrollment touches, and what happens to each. */
export function BillingImpactList({ items, transfer }: Props) {
  // Null, undefined and an empty list all render nothing, so callers pass optional items straight
  // in.
  if (!items?.length) return null;
  const impacts = transfer ? inTransfer : inCancellation;
  // The position is part of each key, because one invoice may appear twice with the same action.
  // An action without a wording leaves its label empty instead of failing, and a correction shows
  // only when `reversal` is above zero.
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
            {translate(entryOf(impacts, item.action) ?? '')}
            {item.reversal > 0 && <small class="sub">{translate('Korekta {0}', formatMoney(item.reversal))}</small>}
          </span>
        </li>
      ))}
    </ul>
  );
}
