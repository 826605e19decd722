/*
 * Lists the invoices past their due date, with the amount owed in the subtitle. Three states of
 * the data are told apart: no data yet is loading, an overdue part of null means that the user may
 * not see payments, and an object holds the rows.
 */
import { Link } from 'wouter-preact';
import { formatMoney } from '../../../core/money';
import { Avatar, Card, QuietLine } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import type { DashboardData, OverdueRow } from './dashboard-data';
import { panelPath } from './row-facts';

const payments = '/panel/platnosci';

export function OverduePaymentsCard({ data }: { data: DashboardData | undefined }) {
  const overdue = data?.overdue;
  // Strictly null: undefined only means that the data is not there yet, and must not show the
  // lock. The subtitle and the count are withheld along with the rows.
  const isClosed = overdue === null;
  // A count of 0 or none at all gives the general words, so no amount of zero is announced.
  const subtitle = overdue?.count
    ? translate('Po terminie · {0} do zapłaty', formatMoney(overdue.amount))
    : translate('Należności po terminie płatności');
  return (
    <Card
      className="db-card"
      icon="Wallet"
      tone="red"
      title={translate('Oczekujące płatności')}
      subtitle={isClosed ? undefined : subtitle}
      count={isClosed ? undefined : (overdue?.count ?? 0)}
      link={{ label: translate('Wszystkie płatności'), path: payments }}
      loading={!data}
    >
      {isClosed ? (
        <QuietLine icon="Lock">{translate('Płatności są poza zakresem Twoich uprawnień.')}</QuietLine>
      ) : overdue?.rows.length ? (
        <ul class="rows">
          {overdue.rows.map((row) => (
            <li key={row.invoice_id}>
              <PaymentRow row={row} />
            </li>
          ))}
        </ul>
      ) : (
        <QuietLine>{translate('Brak należności po terminie.')}</QuietLine>
      )}
    </Card>
  );
}

function PaymentRow({ row }: { row: OverdueRow }) {
  // Empty strings count as missing here. The small line takes the group, else the invoice number,
  // else a general word.
  const { participant_id, participant_name, group_name, number, amount, days_overdue, path } = row;
  return (
    <Link class="row" href={panelPath(path, payments)}>
      <Avatar name={participant_name || '?'} id={participant_id} size={36} />
      <span class="grow">
        <b>{participant_name || translate('Uczestnik')}</b>
        <small class="clip">{group_name || number || translate('Należność')}</small>
      </span>
      <span class="end">
        <b class="num">{formatMoney(amount)}</b>
        <small class="db-late">{plural(days_overdue, 'dzień po terminie', 'dni po terminie', 'dni po terminie')}</small>
      </span>
    </Link>
  );
}
