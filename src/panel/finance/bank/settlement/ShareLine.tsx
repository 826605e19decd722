/*
 * Draws one invoice of the split with a field for its amount. The parent owns the share: each
 * keystroke goes up through `onType` and the updated share comes back.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { IconButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { OpenInvoice } from '../api';
import { isUnreadable, type Share } from './split';

interface Props {
  share: Share;
  /**
   * Undefined when the invoice is not among the open ones; the line then uses a general name and
   * can still be edited or removed.
   */
  invoice: OpenInvoice | undefined;
  onType: (typed: string) => void;
  onRemove: () => void;
}

/**
 * The field shows `share.typed`, the user's own text, so a half-written amount is not reformatted
 * under the cursor. Unreadable text stays in place and is marked invalid.
 */
export function ShareLine({ share, invoice, onType, onRemove }: Props) {
  const name = invoice?.name || translate('Należność');
  return (
    <li class="bi-share">
      <p class="grow">
        <b>{name}</b>
        <small class="sub">
          {joinFacts(invoice?.participant, translate('saldo {0}', formatMoney(invoice?.outstanding)))}
        </small>
      </p>
      <input
        class="input num"
        inputMode="decimal"
        autoComplete="off"
        aria-label={translate('Kwota dla {0}', name)}
        aria-invalid={isUnreadable(share)}
        value={share.typed}
        onInput={(event) => onType(event.currentTarget.value)}
      />
      {translate('zł')}
      <IconButton icon="X" label={translate('Usuń z rozliczenia: {0}', name)} onClick={onRemove} />
    </li>
  );
}
