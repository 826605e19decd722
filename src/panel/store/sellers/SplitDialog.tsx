/*
 * Asks for confirmation before a payment is split, showing the seller's net amount and the
 * commission taken from the settlement; it sends nothing itself and leaves that to the onSubmit it
 * is given.
 */
import { formatMoney } from '../../../core/money';
import { ConfirmDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { DialogFrame } from '../dialog';
import type { StoreSettlement } from '../records';

interface Props extends DialogFrame {
  error: string;
  subject: string;
  settlement: StoreSettlement;
  onSubmit: () => unknown;
}

/**
 * Only the settlement stays here; error, subject and onSubmit go on to ConfirmDialog with the
 * rest.
 */
export function SplitDialog({ settlement, ...frame }: Props) {
  return (
    <ConfirmDialog
      {...frame}
      title={translate('Zleć podział wpłaty')}
      submitLabel={translate('Potwierdź zlecenie podziału')}
    >
      <p>
        {translate(
          'Przelewy24 rozdzieli {0} dla sprzedawcy i {1} prowizji na konto rozliczeniowe.',
          formatMoney(settlement.net),
          formatMoney(settlement.fee),
        )}
      </p>
      <p class="footnote">{translate('Po zleceniu sprawdź potwierdzenie operatora w zestawieniu.')}</p>
    </ConfirmDialog>
  );
}
