/*
 * Sums up a payments view in three tiles: what is left to pay, what part of that is overdue, and
 * what was paid on this year's charges.
 */
import { formatMoney } from '../../../../core/money';
import type { Invoice } from '../../../../core/records';
import { Figures, StatTile } from '../../../../ui';
import { plural, translate } from '../../../../ui/translation';
import { type PaymentsView, totalLeft } from './family-view';

/**
 * An empty list gives an empty string, so the `||` in the tiles can put their own text in place of
 * a zero count.
 */
const counted = ({ length }: Invoice[]) => (length ? plural(length, 'należność', 'należności', 'należności') : '');

/**
 * Overdue charges are among the open ones too, so the first two figures must not be added
 * together. The year in the third tile is that of the due date, not of the payment, as its note
 * says.
 */
export function PaymentTotals({ open, overdue, year, paidThisYear }: PaymentsView) {
  return (
    <Figures label={translate('Podsumowanie płatności')}>
      <StatTile
        icon="Wallet"
        tone="purple"
        label={translate('Do zapłaty')}
        value={formatMoney(totalLeft(open))}
        note={counted(open) || translate('Nic do zapłaty')}
      />
      <StatTile
        icon="CircleAlert"
        tone={overdue.length ? 'red' : 'muted'}
        label={translate('Po terminie')}
        value={formatMoney(totalLeft(overdue))}
        note={counted(overdue) || translate('Brak zaległości')}
      />
      <StatTile
        icon="CircleCheckBig"
        tone="green"
        label={translate('Opłacone w tym roku')}
        value={formatMoney(paidThisYear)}
        note={translate('Terminy w {0} r.', year)}
      />
    </Figures>
  );
}
