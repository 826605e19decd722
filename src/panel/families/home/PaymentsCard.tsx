/*
 * Sums up what is left to pay, with the nearest due date and a button that leads to the payments.
 * A total of zero switches the whole card to its paid state, where the button becomes secondary.
 */
import { joinFacts } from '../../../core/facts';
import { formatMoney } from '../../../core/money';
import { formatDayKey } from '../../../core/time';
import { Button, Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { MoneyDue } from './money-due';

interface Props {
  due: MoneyDue;
  /** Whose bills these are, where the family is in several clubs. */
  club: string | false;
  /** The name of the child whose payments these are; undefined for the whole family. */
  child: string | undefined;
}

/**
 * The inner `due` is the date taken out of the `due` prop. It can be "" while the total is above
 * zero, when no open charge has a date, and the line with the date is then left out. For a total
 * of 10000, one charge and a date not yet passed, the card shows the sum, the nearest date and the
 * wording for a single charge.
 */
export function PaymentsCard({ due: { total, count, due, overdue }, club, child }: Props) {
  return (
    <section class="card pad fh-pay">
      <p class="eyebrow">{joinFacts(translate('Płatności'), club, child)}</p>
      <h2>{total > 0 ? translate('Pozostało do zapłaty') : translate('Wszystko opłacone')}</h2>
      {total > 0 ? (
        <>
          <strong class="num">{formatMoney(total)}</strong>
          {due && (
            <p class={overdue ? 'fh-due overdue' : 'fh-due'}>
              <Icon name={overdue ? 'CircleAlert' : 'CalendarClock'} size={18} />
              {translate(overdue ? 'Termin minął: {0}' : 'Najbliższy termin: {0}', formatDayKey(due))}
            </p>
          )}
          <p class="sub">
            {count === 1 ? translate('1 należność do opłacenia') : translate('{0} należności do opłacenia', count)}
          </p>
        </>
      ) : (
        <p class="fh-due paid">
          <Icon name="CircleCheck" size={18} />
          {translate('Brak należności do opłacenia')}
        </p>
      )}
      <Button secondary={total === 0} href="/panel/platnosci">
        {translate('Przejdź do płatności')}
      </Button>
    </section>
  );
}
