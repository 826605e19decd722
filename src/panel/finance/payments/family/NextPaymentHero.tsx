/*
 * Presents the nearest charge with its amount, due date and documents, and offers the ways to pay
 * that its availability allows. `nearestOffer` drives both the assurance in the footer and the
 * choices in `WaysToPay`, so the two agree on the operator. `WaysToPay` tries its cases in order:
 * a failed check, no online payment, and then the pay button, which is busy until an offer is
 * known. The callbacks leave opening a sheet and checking again to the parent.
 */
import { useId, useRef } from 'preact/hooks';
import { formatMoney } from '../../../../core/money';
import { amountLeft, isOverdue, paidAmount } from '../../../../core/records';
import { Button, classNames, Icon, Notice, useKeptFocus } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { doNotFinish } from '../payment-states';
import { nearestOffer, offers } from './availability';
import { DueChip, PersonName, StatementLinks } from './StatementParts';
import type { PayableProps } from './statement-props';
import { dueDateText, statementNumber, statementTitle } from './statement-texts';

/**
 * The card can ask for a new check because its retry button replaces the pay button when the check
 * fails.
 */
interface Props extends PayableProps {
  onRecheck: () => void;
}

export function NextPaymentHero(props: Props) {
  const { invoice, person, today, availability } = props;
  // Ties the pay button to the amount through `aria-describedby`, so a screen reader reads the sum
  // along with the button.
  const amountId = useId();
  const card = useRef<HTMLElement>(null);
  // A check swaps the buttons inside the card, and one of them may hold the focus. The card has
  // `tabIndex={-1}` so that it can be focused from code.
  useKeptFocus(card, availability.state === 'loading');
  // Undefined while the check runs; the footer then shows the p24 assurance in its place. After a
  // failed check, or when no offer was found, that line is left out.
  const offer = nearestOffer(availability);
  // The line about earlier payments appears only above zero, so an untouched charge shows just the
  // amount left.
  const paid = paidAmount(invoice);
  return (
    <section
      ref={card}
      class={classNames('card pad pp-next', isOverdue(invoice, today) && 'is-late')}
      aria-label={translate('Najbliższa płatność')}
      tabIndex={-1}
    >
      <header>
        <p class="eyebrow pp-note">
          <Icon name="CalendarClock" size={16} />
          {translate('Najbliższa płatność')}
        </p>
        <DueChip invoice={invoice} today={today} />
      </header>
      <div>
        <p id={amountId} class="amount pp-amount">
          <span class="sr-only">{translate('Do zapłaty:')} </span>
          {formatMoney(amountLeft(invoice))}
        </p>
        {paid > 0 && (
          <p class="footnote">{translate('Wpłacono {0} z {1}', formatMoney(paid), formatMoney(invoice.amount))}</p>
        )}
      </div>
      <h2>{statementTitle(invoice, person)}</h2>
      <ul class="pp-facts">
        <li>
          <Icon name="CalendarDays" size={18} />
          {translate('Termin: {0}', dueDateText(invoice))}
        </li>
        <li>
          <PersonName invoice={invoice} person={person} size={22} />
        </li>
        <li>
          <Icon name="ReceiptText" size={18} />
          {statementNumber(invoice)}
        </li>
      </ul>
      <div class="pp-ways">
        <WaysToPay {...props} amountId={amountId} />
      </div>
      <footer>
        <StatementLinks invoice={invoice} />
        {(offer || availability.state === 'loading') && (
          <p class="footnote pp-note">
            <Icon name="ShieldCheck" size={16} />
            {translate((offer ?? offers.p24).assurance)}
          </p>
        )}
      </footer>
    </section>
  );
}

/**
 * Receives the whole availability and not just the offer, since the same missing offer can mean a
 * failed check, one still running, or no online payment at all.
 */
function WaysToPay(props: Props & { amountId: string }) {
  const { invoice, availability, amountId, onPayOnline, onTransfer, onRecheck } = props;
  const { state, inProgress, tooMuch, review, error } = availability;
  const offer = nearestOffer(availability);

  if (state === 'error') {
    return (
      <>
        <Notice tone="red" icon="WifiOff" live="alert">
          <b>{translate('Nie udało się sprawdzić płatności online')}</b>
          <p>{error}</p>
        </Notice>
        <Button type="button" secondary icon="RefreshCw" onClick={onRecheck}>
          {translate('Spróbuj ponownie')}
        </Button>
      </>
    );
  }
  // False unless an attempt awaits manual review. Where online payment is missing, this note takes
  // the place of the general transfer notice through `||`; otherwise it stands above the pay
  // button.
  const reviewNote = state === 'ready' && review && (
    <Notice tone="amber" icon="Info">
      {translate('Jedna z wpłat wymaga uzgodnienia z organizatorem. Saldo zaktualizuje się po wyjaśnieniu.')}
    </Notice>
  );
  // Reached when no operator is usable and nothing has been begun. A begun payment still gets the
  // stripe offer from `nearestOffer`, so it goes on to the button below and can be finished.
  if (state === 'ready' && !offer) {
    return (
      <>
        {reviewNote || (
          <Notice calm icon="Banknote">
            <b>{translate('Zapłać przelewem')}</b>
            <p>
              {translate(
                'Płatności online nie są jeszcze włączone u organizatora. Zapłać zwykłym przelewem — w tytule podaj numer {0}.',
                invoice.name,
              )}
            </p>
          </Notice>
        )}
        <Button type="button" icon="Copy" onClick={onTransfer}>
          {translate('Pokaż dane do przelewu')}
        </Button>
      </>
    );
  }
  // Without an offer here the check has not finished, so the button is busy and says so. With one,
  // `tooMuch` outranks `inProgress`: an attempt asking for more than is owed gets the plain online
  // label and the amber `doNotFinish` notice, not an invitation to finish. The ordinary transfer
  // is offered only for a charge without `store_seller_id`.
  return (
    <>
      {offer && inProgress && (
        <Notice tone={tooMuch ? 'amber' : 'blue'} icon="Clock" live="status">
          {translate(
            tooMuch
              ? doNotFinish
              : 'Płatność została rozpoczęta. Czekamy na potwierdzenie operatora — możesz ją dokończyć lub sprawdzić status.',
          )}
        </Notice>
      )}
      {reviewNote}
      <Button type="button" icon={offer?.icon} busy={!offer} aria-describedby={amountId} onClick={onPayOnline}>
        {offer
          ? translate(tooMuch ? 'Płatność online' : inProgress ? 'Dokończ lub sprawdź płatność' : offer.label)
          : translate('Sprawdzamy metody płatności…')}
        {offer && <Icon name="ChevronRight" size={18} />}
      </Button>
      {!invoice.store_seller_id && (
        <Button type="button" secondary icon="Banknote" onClick={onTransfer}>
          {translate('Wolę zwykły przelew')}
        </Button>
      )}
    </>
  );
}
