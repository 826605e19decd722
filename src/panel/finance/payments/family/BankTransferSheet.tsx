/*
 * Shows the bank transfer details of one charge in a dialog. Two loads run side by side: the
 * transfer details fill the body, while the payment options serve only to warn that an online
 * payment is in progress. The warning stands above the body and does not replace it.
 */
import { errorText } from '../../../../core/api';
import { useLoad } from '../../../../core/hooks';
import { openAmount } from '../../../../core/records';
import { LinkButton, Modal, Notice, Skeleton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { EndedPassNote } from '../../../schedule';
import { loadPaymentOptions, loadTransferDetails } from '../api';
import { isInProgress } from '../payment-states';
import { PersonName } from './StatementParts';
import type { StatementProps } from './statement-props';
import { statementNumber, statementTitle } from './statement-texts';
import { TransferForm } from './TransferForm';

export function BankTransferSheet({ invoice, person, onClose }: StatementProps & { onClose: () => void }) {
  // The open amount is part of the key, so a partial payment that brings it from 20000 to 15000
  // changes the key and the details are loaded for the new sum.
  const { data, loading, error, reload } = useLoad(() => loadTransferDetails(invoice.id), {
    key: `${invoice.id}:${openAmount(invoice)}`,
  });
  // Keyed by version, so any new version of the charge asks again. Without an answer the warning
  // is simply left out.
  const online = useLoad(() => loadPaymentOptions(invoice.id), { key: `${invoice.id}:${invoice.version}` });
  // Repeats only the load of the transfer details, as its error is the one shown beside it.
  const retry = (
    <LinkButton icon="RefreshCw" onClick={() => reload()}>
      {translate('Spróbuj ponownie')}
    </LinkButton>
  );
  // Cancelled is tested first, so details already loaded for such a charge do not appear. The
  // error comes last, reached when nothing is loading and there is no data.
  return (
    <Modal narrow title={translate('Dane do przelewu')} onClose={onClose}>
      <div class="modal-body">
        <div class="pp-summary">
          <PersonName invoice={invoice} person={person} size={28} />
          <b>{statementTitle(invoice, person)}</b>
          <small class="sub">{statementNumber(invoice)}</small>
        </div>
        <EndedPassNote invoice={invoice} />
        {online.data?.attempts.some(isInProgress) && (
          <Notice tone="amber" icon="Clock" live="status">
            {translate('Trwa płatność online tej należności. Poczekaj na jej zakończenie i spróbuj ponownie.')}
          </Notice>
        )}
        {invoice.status === 'cancelled' ? (
          <Notice live="status">{translate('Ta należność jest anulowana.')}</Notice>
        ) : loading ? (
          <Skeleton shape="form" count={4} label={translate('Wczytujemy dane do przelewu…')} />
        ) : data ? (
          <TransferForm details={data} />
        ) : (
          <Notice tone="red" live="alert" action={retry}>
            {errorText(error, translate('Nie udało się wczytać danych do przelewu.'))}
          </Notice>
        )}
      </div>
    </Modal>
  );
}
