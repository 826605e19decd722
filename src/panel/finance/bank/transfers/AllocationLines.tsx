/*
 * Renders a heading and one line per allocation, for pending and settled transfers alike.
 */
import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../../../core/money';
import { translate } from '../../../../ui/translation';

interface Props {
  heading: ComponentChildren;
  /**
   * `amount` is in grosze. A line without a name, such as that of an invoice no longer open, is
   * headed with the general word for a charge.
   */
  lines: readonly { name?: string | null; detail?: string | null; amount: number }[];
}

/** Where the money of a transfer goes, or went. */
export function AllocationLines({ heading, lines }: Props) {
  return (
    <div class="bi-allocations">
      <h3 class="bi-line">{heading}</h3>
      {lines.map(({ name, detail, amount }, place) => (
        <p key={place} class="bi-allocation">
          <span class="grow">
            <b>{name || translate('Należność')}</b> <span class="bi-detail">{detail}</span>
          </span>
          <span class="amount">{formatMoney(amount)}</span>
        </p>
      ))}
    </div>
  );
}
