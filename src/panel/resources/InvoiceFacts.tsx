/*
 * Draws the inside of a charge's card: amount and status, participant and due date, then the PDF
 * download and the money entries that can be made. A button records nothing itself; it asks
 * list.open for the money dialog with this row and its mode. The download is there for readers
 * too, while the entries need list.editable.
 */
import { apiPath } from '../../core/api';
import { formatMoney } from '../../core/money';
import { dataIndex, type Invoice, type InvoiceStatus } from '../../core/records';
import { formatDate } from '../../core/time';
import { ExportDownloadButton, Icon, Pill, type Tone } from '../../ui';
import { text, translate } from '../../ui/translation';
import type { CardList } from './card-list';
import { type MoneyMode, moneyModes } from './invoice-money';

/**
 * The satisfies check makes the compiler ask for an entry here when InvoiceStatus gains a member.
 * The labels are translated when the card is drawn, not when the module loads.
 */
const states = {
  cancelled: [text('Anulowana'), 'pink'],
  paid: [text('Opłacona'), 'green'],
  partial: [text('Częściowo opłacona'), 'gold'],
  unpaid: [text('Do zapłaty'), 'pink'],
} satisfies Record<InvoiceStatus, [label: string, tone: Tone]>;

/**
 * Wording only: moneyModes decides which of the three a given charge offers.
 */
const actions = {
  payment: text('Zaksięguj wpłatę'),
  correct: text('Korekta'),
  refund: text('Zarejestruj wykonany zwrot'),
} satisfies Record<MoneyMode, string>;

export function InvoiceFacts({ row, list }: { row: Invoice; list: CardList }) {
  // A status that the table does not hold is shown as unpaid, so the destructuring has a pair to
  // work on.
  const [label, tone] = states[row.status] ?? states.unpaid;
  const participant = dataIndex(list.data).participants.get(row.participant_id)?.name;
  return (
    <>
      <p class="res-fact">
        <b class="num res-amount">{formatMoney(row.amount)}</b>
        <Pill tone={tone}>{translate(label)}</Pill>
      </p>
      <p class="sub">
        {participant}
        {row.due && `${translate(' · Termin ')}${formatDate(row.due)}`}
      </p>
      <footer class="res-money">
        <ExportDownloadButton path={`/api/v1${apiPath`/invoices/${row.id}/pdf`}`} name={`Orvano-${row.id}.pdf`}>
          <Icon name="Download" size={16} />
          {translate('Zestawienie PDF')}
        </ExportDownloadButton>
        {list.editable &&
          moneyModes(row).map((mode) => (
            <button
              key={mode}
              type="button"
              class="small-link"
              onClick={() => list.open({ type: 'money', invoice: row, mode })}
            >
              {translate(actions[mode])}
              {mode === 'payment' && <Icon name="ArrowRight" size={16} className="go" />}
            </button>
          ))}
      </footer>
    </>
  );
}
