/*
 * Asks for a last confirmation before transfers are settled, showing their number, sum, payers and
 * invoices. The parent may pass new rows while the dialog is open, so it remembers what it first
 * showed and keeps only the rows that still match. The list, the total, the notice and the
 * confirmed rows all come from that filtered set.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { FormDialog, Notice } from '../../../../ui';
import { polishForm, translate } from '../../../../ui/translation';
import { type Assessment, isConfident, type OpenInvoices, sameAllocations, sumOf } from '../decisions';
import { dateLabel, payerLabel, transferCount } from '../labels';

interface Props {
  /** The requested transfers that are still ready. */
  rows: readonly Assessment[];
  invoices: OpenInvoices;
  busy: boolean;
  /** Gets exactly what was shown. */
  onConfirm: (rows: readonly Assessment[]) => unknown;
  onClose: () => void;
}

export function ConfirmSettlementDialog({ rows: ready, invoices, busy, onConfirm, onClose }: Props) {
  // Taken once at opening and never updated, hence no setter. If a transfer was shown as paying
  // invoice A and a reload proposes B, its row drops out instead of being confirmed unseen. A
  // transfer that arrives later has no entry and is compared as if it had an empty one.
  const [asked] = useState(() => new Map(ready.map(({ transfer, decision }) => [transfer.id, decision?.allocations])));
  // The list may still load, and propose another charge.
  const rows = ready.filter(({ transfer, decision }) =>
    sameAllocations(asked.get(transfer.id) ?? [], decision?.allocations ?? []),
  );
  const transfers = rows.map(({ transfer }) => transfer);
  // Counts the transfers that the server's match alone does not vouch for, so the notice can say
  // that they rest on the user's own check.
  const doubtful = transfers.filter((transfer) => !isConfident(transfer)).length;
  // With no matching row left, the dialog stays open but cannot be submitted.
  return (
    <FormDialog
      narrow
      focusForm={false}
      title={translate('Potwierdź rozliczenie')}
      cancelLabel={translate('Anuluj')}
      submitLabel={translate('Rozlicz wpłaty')}
      submitIcon="Check"
      submitDisabled={rows.length === 0}
      busy={busy}
      onSubmit={() => onConfirm(rows)}
      onClose={onClose}
    >
      <p class="bi-total">
        {transferCount(rows.length)} <b class="amount">{formatMoney(sumOf(transfers))}</b>
      </p>
      <ul class="rows bi-confirmed">
        {rows.map(({ transfer, decision }) => (
          <li key={transfer.id}>
            <b>{payerLabel(transfer)}</b>
            <small class="sub">{joinFacts(dateLabel(transfer.booked_on), formatMoney(transfer.amount))}</small>
            <small class="sub">
              {decision?.allocations.map(({ invoice_id }) => invoices.get(invoice_id)?.name).join(', ')}
            </small>
          </li>
        ))}
      </ul>
      {doubtful > 0 && (
        <Notice tone="amber" icon="Eye">
          {translate(
            polishForm(
              doubtful,
              '{0} przelew zatwierdzasz po własnym sprawdzeniu.',
              '{0} przelewy zatwierdzasz po własnym sprawdzeniu.',
              '{0} przelewów zatwierdzasz po własnym sprawdzeniu.',
            ),
            doubtful,
          )}
        </Notice>
      )}
      <p class="footnote">
        {translate(
          'Wpłaty trafią do księgi, a należności zmienią status na opłacone lub częściowo opłacone. Rodziny zobaczą wpłaty w swoich płatnościach.',
        )}
      </p>
    </FormDialog>
  );
}
