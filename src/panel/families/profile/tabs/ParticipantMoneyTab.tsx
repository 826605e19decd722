/*
 * Presents a participant's finances as summary figures, a notice about held payments, the charges
 * and the ledger. The amounts come ready from the data, and this code chooses only their format,
 * tone and wording. The balance and ledger entries carry a sign, with debts below zero, while the
 * other figures are shown as plain amounts. The staff flag changes the held-payment notice and
 * adds details to the ledger rows.
 */
import { joinFacts } from '../../../../core/facts';
import { labelOf } from '../../../../core/labels';
import { formatMoney } from '../../../../core/money';
import { Card, classNames, Figures, Icon, Notice, Row, StatTile, StatusPill } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { invoiceStates } from '../../../finance';
import { formatShortDate, formatSignedMoney } from '../format';
import type { LedgerEntry, ProfileInvoice, ProfileMoney } from '../history';
import { ProfileRows } from './ProfileRows';

/**
 * The keys are the kinds found in ledger entries. A new kind needs its label here.
 */
const ledgerKinds = {
  charge: text('Naliczenie'),
  payment: text('Wpłata'),
  refund: text('Zwrot'),
  correction: text('Korekta należności'),
  cancellation: text('Anulowanie należności'),
};

/**
 * Both texts take the held amount as {0}, so the caller can swap one for the other without
 * changing the arguments.
 */
const heldNotes = {
  staff: text(
    'Wpłaty za anulowane zapisy czekające na decyzję (zwrot lub zaliczenie): {0}. Zadanie dla recepcji jest w module Zadania.',
  ),
  parent: text(
    'Wpłata {0} za anulowany zapis czeka na decyzję organizatora (zwrot lub zaliczenie na kolejne zajęcia).',
  ),
};

/**
 * The tones follow different tests: the balance turns amber below zero, the outstanding sum at
 * anything but zero, and the overdue sum goes from no tone to red. A balance of exactly zero is
 * green. The held notice needs a sum above zero.
 */
export function ParticipantMoneyTab({ money, staff }: { money: ProfileMoney; staff: boolean }) {
  const { balance, outstanding, overdue, paid_total, held_total, invoices, ledger } = money;
  return (
    <>
      <Figures look="small">
        <StatTile
          icon="Wallet"
          label={translate('Saldo rozliczeń')}
          value={formatSignedMoney(balance)}
          tone={balance < 0 ? 'amber' : 'green'}
        />
        <StatTile
          icon="Receipt"
          label={translate('Do zapłaty')}
          value={formatMoney(outstanding)}
          tone={outstanding ? 'amber' : 'green'}
        />
        <StatTile
          icon="CalendarClock"
          label={translate('Po terminie')}
          value={formatMoney(overdue)}
          tone={overdue ? 'red' : undefined}
        />
        <StatTile icon="BadgeCheck" label={translate('Wpłacono łącznie')} value={formatMoney(paid_total)} />
      </Figures>
      {held_total > 0 && (
        <Notice tone="amber" icon="Coins">
          {translate(staff ? heldNotes.staff : heldNotes.parent, formatMoney(held_total))}
        </Notice>
      )}
      <Card title={translate('Należności')}>
        <ProfileRows empty={{ icon: 'Receipt', text: translate('Brak należności.') }}>
          {invoices?.map((invoice) => (
            <ChargeRow key={invoice.id} invoice={invoice} />
          ))}
        </ProfileRows>
      </Card>
      <Card title={translate('Historia rozliczeń')}>
        <ProfileRows empty={{ icon: 'BookOpen', text: translate('Brak wpisów w rozliczeniach.') }}>
          {ledger?.map((entry) => (
            <LedgerRow key={entry.id} entry={entry} staff={staff} />
          ))}
        </ProfileRows>
      </Card>
      <p class="footnote">
        {translate('Naliczenia są ujemne, wpłaty i korekty dodatnie. Saldo poniżej zera oznacza kwotę do zapłaty.')}
      </p>
    </>
  );
}

/**
 * The amount paid is shown only for a part payment: with 5 000 paid of 20 000 it appears, and once
 * the status is 'paid' the pill says enough. The carried and credited lines are left out at zero.
 * The booleans matter, since Preact would print a bare 0.
 */
function ChargeRow({ invoice }: { invoice: ProfileInvoice }) {
  // The group's name is preferred in the detail line, and the description stands in when there is
  // none.
  const { name, group_name, description, due, amount, paid, status, carried_amount, credited_amount } = invoice;
  return (
    <Row
      title={name}
      detail={joinFacts(group_name || description, due && translate('termin {0}', formatShortDate(due)))}
      end={
        <>
          <span class="amount">{formatMoney(amount)}</span>
          {!!paid && status !== 'paid' && <small>{translate('wpłacono {0}', formatMoney(paid))}</small>}
          <StatusPill states={invoiceStates} status={status} />
        </>
      }
    >
      {!!carried_amount && (
        <small class="is-gain">{translate('Zaliczono wcześniejszą wpłatę: {0}', formatMoney(carried_amount))}</small>
      )}
      {!!credited_amount && (
        <small>{translate('Anulowano nieopłaconą część: {0}', formatMoney(credited_amount))}</small>
      )}
      {invoice.overdue && (
        <span class="overdue-note">
          <Icon name="CircleAlert" size={14} />
          {translate('Po terminie')}
        </span>
      )}
    </Row>
  );
}

/**
 * The sign alone decides the gain styling, not the kind, so a zero entry is styled as a gain too.
 * The name of who made the entry and its reference are drawn only for staff.
 */
function LedgerRow({ entry, staff }: { entry: LedgerEntry; staff: boolean }) {
  const { kind, amount, created_at, invoice_name, actor_name, reference } = entry;
  return (
    <Row
      title={labelOf(ledgerKinds, kind)}
      detail={joinFacts(formatShortDate(created_at), invoice_name, staff && actor_name)}
      end={<span class={classNames('amount', amount >= 0 && 'is-gain')}>{formatSignedMoney(amount)}</span>}
    >
      {staff && reference && <small>{reference}</small>}
    </Row>
  );
}
