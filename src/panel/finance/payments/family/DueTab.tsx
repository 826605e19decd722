/*
 * Lays out what is still to be paid: the first open charge as a large card, the others as a list,
 * with totals, people and recent payments around them. Charges, view and selection all come from
 * props, and nothing is stored here. A wish to pay goes up through onPay with the way and the
 * charge, a chosen person through onToggle. When no charge is open, NothingDue fills the place of
 * the large card.
 */
import type { Invoice } from '../../../../core/records';
import { Card, Icon, LinkButton, PanelEmptyState, QuietLine } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { OnlinePaymentAvailability } from './availability';
import { FamilyCard } from './FamilyCard';
import { FilterStatus } from './FilterStatus';
import type { PersonPaymentSummary } from './family-view';
import { NextPaymentHero } from './NextPaymentHero';
import { OutstandingPaymentRow } from './OutstandingPaymentRow';
import { PaymentHistoryItem } from './PaymentHistoryItem';
import { PaymentTotals } from './PaymentTotals';
import type { PayableProps } from './statement-props';
import type { TabProps } from './tab-props';

interface Props extends TabProps {
  people: readonly PersonPaymentSummary[];
  today: string;
  availability: OnlinePaymentAvailability;
  onRecheck: () => void;
  onPay: (way: 'online' | 'transfer', invoice: Invoice) => void;
}

const recentCount = 4;

export function DueTab(props: Props) {
  const { invoices, view, people, selected, today, availability, personOf, onToggle, onRecheck, onPay } = props;
  // Nothing is sorted here, so view.open must arrive with the most urgent charge first. From A, B
  // and C, A becomes the large card and B and C the list; from an empty list, nearest is undefined
  // and further is empty.
  const [nearest, ...further] = view.open;
  // One source for the large card and the rows, so both offer the same ways to pay under the same
  // conditions.
  const payable = (invoice: Invoice): PayableProps => ({
    invoice,
    person: personOf(invoice),
    today,
    availability,
    // The charge is bound here, so the components below call their handlers without naming it.
    onPayOnline: () => onPay('online', invoice),
    onTransfer: () => onPay('transfer', invoice),
  });
  return (
    <>
      <FilterStatus selected={selected} onToggle={onToggle} />
      <div class="side-by-side pp-due">
        {nearest ? <NextPaymentHero {...payable(nearest)} onRecheck={onRecheck} /> : <NothingDue {...props} />}
        <section class="screen" aria-label={translate('Podsumowanie i uczestnicy')}>
          {!!invoices?.length && <PaymentTotals {...view} />}
          {people.length > 0 && <FamilyCard people={people} selectedId={selected?.id} onToggle={onToggle} />}
        </section>
      </div>
      {!!invoices?.length && (
        <div class="side-by-side">
          {further.length > 0 && (
            <Card title={translate('Pozostałe do zapłaty')}>
              <div class="record-list">
                {further.map((invoice) => (
                  <OutstandingPaymentRow key={invoice.id} {...payable(invoice)} />
                ))}
              </div>
            </Card>
          )}
          <RecentPayments {...props} />
        </div>
      )}
    </>
  );
}

/**
 * Tells apart three reasons for having no open charge; the order of the tests matters.
 */
function NothingDue({ invoices, selected }: TabProps) {
  // Undefined means not loaded yet. It has to be ruled out before the length is read, and before
  // anyone is told that all is paid.
  if (!invoices) return <div class="ov-skeleton pp-next" />;
  if (invoices.length === 0) {
    return (
      <PanelEmptyState
        icon="Wallet"
        title={translate('Tu pojawią się Twoje płatności')}
        text={translate(
          'Gdy organizator przygotuje zestawienie należności, zobaczysz tutaj kwotę, termin i wygodną płatność.',
        )}
      />
    );
  }
  // There are charges but none is open in this view. The polite live region lets a screen reader
  // announce the text when it changes, for example after another person is selected.
  return (
    <div class="pp-all-paid" aria-live="polite">
      <PanelEmptyState
        icon="CircleCheckBig"
        title={translate('Wszystko opłacone')}
        text={
          selected
            ? translate('{0} nie ma należności do zapłaty.', selected.name)
            : translate('Nie masz należności do zapłaty. Nowe zestawienia pojawią się tutaj.')
        }
      />
    </div>
  );
}

function RecentPayments({ view, fiscal, personOf, onOtherTab }: TabProps) {
  // Cancelled charges are dropped before the cut, or they would use up places. From paid,
  // cancelled, paid, paid, paid this gives four rows; cutting first would leave three.
  const recent = view.history.filter(({ status }) => status !== 'cancelled').slice(0, recentCount);
  // Looks at the whole history, not at recent: when it holds nothing but cancelled charges the
  // list here is empty, yet the link still leads to them.
  const wholeHistory = view.history.length > 0 && (
    <LinkButton onClick={onOtherTab}>
      {translate('Cała historia')}
      <Icon name="ChevronRight" size={16} />
    </LinkButton>
  );
  // A charge without a fiscal document has no entry in fiscal, so its row receives undefined.
  return (
    <Card title={translate('Ostatnie wpłaty / faktury')} action={wholeHistory}>
      <div class="record-list">
        {recent.map((invoice) => (
          <PaymentHistoryItem
            key={invoice.id}
            compact
            invoice={invoice}
            person={personOf(invoice)}
            fiscal={fiscal[invoice.id]}
          />
        ))}
      </div>
      {recent.length === 0 && (
        <QuietLine icon="ReceiptText">
          {translate('Opłacone zestawienia pojawią się tutaj razem z dokumentami PDF.')}
        </QuietLine>
      )}
    </Card>
  );
}
