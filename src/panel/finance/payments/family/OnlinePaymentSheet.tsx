/*
 * Shows one charge in a dialog and hosts the online payment for it. The invoice comes from the
 * parent, which looks it up again after each reload, so the sheet can change from payable to
 * settled while it is open. The open amount decides which of the two is drawn.
 */
import { formatMoney } from '../../../../core/money';
import { openAmount } from '../../../../core/records';
import { Modal, Notice, StatusPill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { EndedPassNote } from '../../../schedule';
import { invoiceStates } from '../../invoice-states';
import type { PaymentProviderKey } from '../api';
import { InvoiceOnlinePayment } from '../online/InvoiceOnlinePayment';
import { DueChip, PersonName, SmallNote } from './StatementParts';
import type { StatementProps } from './statement-props';
import { statementNumber, statementTitle } from './statement-texts';

interface Props extends StatementProps {
  /**
   * Empty when a begun payment is being finished and no preferred operator is usable; the notice
   * then uses the general wording, as it does for stripe.
   */
  provider: PaymentProviderKey | '';
  today: string;
  onClose: () => void;
}

export function OnlinePaymentSheet({ invoice, person, provider, today, onClose }: Props) {
  // At zero the summary falls back to the full amount with a status pill. A charge of 10_000 with
  // nothing open shows the 10_000 and its status, not a zero. The due chip, the operator notice
  // and the closing note go away too, while `InvoiceOnlinePayment` stays mounted in both cases.
  const left = openAmount(invoice);
  return (
    <Modal narrow title={translate('Płatność online')} onClose={onClose}>
      <div class="modal-body">
        <div class="pp-summary">
          <PersonName invoice={invoice} person={person} size={28} />
          <b>{statementTitle(invoice, person)}</b>
          <p aria-live="polite">
            <span class="amount pp-amount">{formatMoney(left || invoice.amount)}</span>
            {left > 0 ? (
              <DueChip invoice={invoice} today={today} />
            ) : (
              <StatusPill states={invoiceStates} status={invoice.status} />
            )}
          </p>
          <small class="sub">{statementNumber(invoice)}</small>
        </div>
        <EndedPassNote invoice={invoice} />
        {left > 0 && (
          <Notice calm icon="ShieldCheck">
            {translate(
              provider === 'p24'
                ? 'Płatność przez Przelewy24 — m.in. BLIK i szybki przelew. Dane płatności podajesz wyłącznie na stronie operatora.'
                : 'Płatność na bezpiecznej stronie operatora. Dane płatności podajesz wyłącznie u operatora.',
            )}
          </Notice>
        )}
        <InvoiceOnlinePayment invoice={invoice} startOpen />
        {left > 0 && (
          <SmallNote>
            {translate('Po powrocie odśwież status. Wpłata pojawi się w historii po potwierdzeniu przez operatora.')}
          </SmallNote>
        )}
      </div>
    </Modal>
  );
}
