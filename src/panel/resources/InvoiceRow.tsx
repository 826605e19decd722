/*
 * Draws one charge as a row: whom and what it concerns, amount and status, due date, lateness and
 * part payment, then the actions. InvoiceRow derives these facts from the row, list.data and
 * list.today, and gives InvoiceActions a text that says whose charge it is. The actions change
 * nothing themselves; they ask list.open for the money dialog of the chosen kind.
 */
import { joinFacts } from '../../core/facts';
import { namesOf } from '../../core/labels';
import { formatMoney } from '../../core/money';
import { dataIndex, type Invoice, isOverdue, paidAmount } from '../../core/records';
import { daysBetween, formatDayKey } from '../../core/time';
import {
  Avatar,
  Button,
  ExportDownloadButton,
  Icon,
  LinkButton,
  memo,
  Pill,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
  RecordKey,
  RecordRow,
} from '../../ui';
import { plural, translate } from '../../ui/translation';
import { type InvoiceRecordKind, invoiceStatement } from './api';
import { type CardList, editPencil } from './card-list';
import { invoiceLook, recordKinds } from './invoice-money';

/** The columns of the four actions, in their order. */
export const invoiceSlots = '3.6em 11.8em 4.6em 2.3em';

export const InvoiceRow = memo(({ row, list }: { row: Invoice; list: CardList }) => {
  const { label, tone } = invoiceLook(row.status);
  // This plain name, not the one from namesOf in the title, is what gets cut from the start of the
  // description. It is undefined when the participant is not in the data, and the avatar then gets
  // a question mark.
  const child = dataIndex(list.data).participants.get(row.participant_id)?.name;
  // A description often begins with the name that stands above it.
  const purpose = row.description?.replace(`${child} · `, '').slice(0, 90);
  // Shown only when something was paid and it differs from the amount: with 200 charged, 50 paid
  // is shown, while 0 or the full 200 is not.
  const paid = paidAmount(row);
  // Zero without a due date or when the charge is not overdue, and zero switches off both the
  // overdue state and its fact. An overdue charge due on the 1st gives 3 on the 4th. A cancelled
  // row is marked void whatever this number is.
  const daysLate = row.due && isOverdue(row, list.today) ? daysBetween(row.due, list.today) : 0;
  return (
    <RecordRow
      className="res-charge"
      state={row.status === 'cancelled' ? 'void' : daysLate ? 'overdue' : undefined}
      edit={editPencil(list, 'invoices', row)}
    >
      <RecordHead
        lead={<Avatar name={child ?? '?'} id={row.participant_id} size={36} />}
        title={namesOf(list.data.participants ?? []).get(row.participant_id) ?? translate('Uczestnik')}
        detail={[row.name, purpose]}
      />
      <RecordKey value={formatMoney(row.amount)} pill={<Pill tone={tone}>{translate(label)}</Pill>} />
      <RecordFacts look="line">
        <RecordFact>{row.due && translate('Termin {0}', formatDayKey(row.due))}</RecordFact>
        <RecordFact overdue icon="CircleAlert">
          {daysLate > 0 && plural(daysLate, 'dzień po terminie', 'dni po terminie', 'dni po terminie')}
        </RecordFact>
        <RecordFact>{paid > 0 && paid !== row.amount && translate('Wpłacono {0}', formatMoney(paid))}</RecordFact>
      </RecordFacts>
      <InvoiceActions row={row} whose={joinFacts(child, row.name)} list={list} />
    </RecordRow>
  );
});

/**
 * Two conditions apply to a money action: the list must be editable and recordKinds must offer the
 * kind for this row. The download stands outside both. The --slot values 3 and 4 number the
 * columns of invoiceSlots for correction and refund, which matters when an action before them is
 * absent.
 */
function InvoiceActions({ row, whose, list }: { row: Invoice; whose: string; list: CardList }) {
  const offered = list.editable ? recordKinds(row) : [];
  // Gives back a handler, so open('payment') in the markup prepares the click and opens nothing
  // during the render.
  const open = (kind: InvoiceRecordKind) => () => list.open({ type: 'money', invoice: row, kind });
  // Serves as the tooltip as well as the visible text, so the whole wording can still be read
  // where the label is shortened.
  const refund = translate('Zarejestruj wykonany zwrot');
  // The same button words repeat in row after row, so the accessible name adds whose charge it is
  // after the label.
  const named = (label: string) => `${translate(label)}: ${whose}`;
  return (
    <RecordFoot>
      <ExportDownloadButton {...invoiceStatement(row)} className="small-link is-quiet">
        <Icon name="Download" size={16} />
        <span class="sr-only">{named('Zestawienie PDF')}</span>
        <span aria-hidden="true">PDF</span>
      </ExportDownloadButton>
      {offered.includes('payment') && (
        <Button type="button" lead aria-label={named('Zaksięguj wpłatę')} onClick={open('payment')}>
          {translate('Zaksięguj wpłatę')}
          <Icon name="ArrowRight" size={15} />
        </Button>
      )}
      {offered.includes('correct') && (
        <LinkButton quiet style={{ '--slot': '3' }} aria-label={named('Korekta')} onClick={open('correct')}>
          {translate('Korekta')}
        </LinkButton>
      )}
      {offered.includes('refund') && (
        <LinkButton
          quiet
          style={{ '--slot': '4' }}
          title={refund}
          aria-label={named('Zarejestruj wykonany zwrot')}
          onClick={open('refund')}
        >
          <span class="may-shrink">{refund}</span>
          <Icon name="Undo2" size={16} />
        </LinkButton>
      )}
    </RecordFoot>
  );
}
