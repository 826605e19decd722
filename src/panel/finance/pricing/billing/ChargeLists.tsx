/*
 * Draws the three lists of a billing preview: charges to issue, charges already issued, and people
 * left out. Each component takes its lines ready-made and shows an empty state when there are
 * none. The two tables share the participant column, the rule for installments and the helper that
 * puts small print under a value. Nothing is written here: the one action, voiding a charge, is
 * handed to the caller through a callback. The wording and the rules about a charge's state come
 * from the charge helpers.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { type Column, DataTable, EmptyState, LinkButton, LongList, Pill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { PricingStatusChip } from '../notices';
import type { Tariff } from '../tariffs/api';
import { formatReduction, formatShortDay, installmentsText } from '../wording';
import type { BillingCharge, BillingPreview, ChargeDiscountLine, IssuedCharge, SkippedLine } from './api';
import {
  billingPeriodLabel,
  canVoid,
  chargeBasisNote,
  discountLabel,
  isWaived,
  nothingToIssue,
  paymentLook,
  skipReasonLabel,
} from './charge';

/** A cell's value over its small print. */
function withNotes(value: string | null | undefined, ...notes: (string | false | null | undefined)[]) {
  // A note that is false, null or empty is not drawn, so callers can write conditions in place.
  // The position can serve as key because each caller passes its notes in a fixed order.
  return (
    <>
      {value}
      {notes.map((note, place) => note && <small key={place}>{note}</small>)}
    </>
  );
}

/**
 * A function and not a constant, so that the label is translated when a table is drawn and not
 * when the module loads.
 */
const participantColumn = (): Column<BillingCharge> => ({
  key: 'participant',
  label: translate('Uczestnik'),
  cell: (line) => withNotes(line.participant_name, line.group_name),
});

/**
 * A charge without an installment count is a single payment, so the tests for more than one leave
 * it out.
 */
const installmentCount = ({ installments }: BillingCharge) => installments ?? 1;

export function ChargesToIssueTable({ preview, tariffs }: { preview: BillingPreview; tariffs: readonly Tariff[] }) {
  const { rows, totals } = preview;
  // Covers absent, null and empty rows alike. The flag isDone only picks the icon and is taken
  // out, so that the rest can be spread into the empty state as its texts.
  if (!rows?.length) {
    const { isDone, ...said } = nothingToIssue(preview, tariffs);
    return <EmptyState icon={isDone ? 'CircleCheck' : 'Info'} {...said} />;
  }
  const columns: Column<BillingCharge>[] = [
    { ...participantColumn(), width: '23%', total: translate('Razem') },
    {
      key: 'tariff',
      label: translate('Taryfa i okres'),
      width: '19%',
      cell: (line) => withNotes(line.tariff_name, billingPeriodLabel(line)),
    },
    {
      key: 'gross',
      label: translate('Kwota'),
      numeric: true,
      width: '14%',
      cell: (line) => withNotes(formatMoney(line.gross), chargeBasisNote(line)),
      total: formatMoney(totals?.gross),
    },
    {
      key: 'discounts',
      label: translate('Rabaty'),
      width: '20%',
      // The double negation turns a length of 0 into false. A bare 0 would be drawn in the cell as
      // a digit.
      cell: ({ discounts }) => !!discounts?.length && <ChargeDiscountLines discounts={discounts} />,
      total: totals?.discounts ? <span class="num is-gain">{formatReduction(totals.discounts)}</span> : '—',
    },
    {
      key: 'amount',
      label: translate('Do zapłaty'),
      numeric: true,
      main: true,
      // Both notes can be missing. With 3 installments the cell reads the amount over "w 3
      // ratach", with 1 or none the amount alone. A waived line says instead of a document that
      // there is none to pay.
      cell: (line) =>
        withNotes(
          formatMoney(line.amount),
          isWaived(line) && translate('bez dokumentu do zapłaty'),
          installmentCount(line) > 1 && translate('w {0} ratach', installmentCount(line)),
        ),
      total: formatMoney(totals?.amount),
    },
    {
      key: 'due',
      label: translate('Termin'),
      // A waived line has nothing to pay, so its due day is left out even if one was sent.
      cell: (line) => !isWaived(line) && <span class="tf-day">{formatShortDay(line.due)}</span>,
    },
  ];
  return (
    <DataTable
      caption={translate('Należności do wystawienia')}
      columns={columns}
      rows={rows}
      rowKey={({ key }) => key}
      isEnded={isWaived}
    />
  );
}

function ChargeDiscountLines({ discounts }: { discounts: readonly ChargeDiscountLine[] }) {
  // The lines have no id of their own, and one kind of discount may occur twice, so the position
  // is the key.
  return (
    <ul class="tf-discount-lines">
      {discounts.map((line, place) => (
        <li key={place}>
          <span class="num is-gain">{formatReduction(line.amount)}</span>
          <small>{discountLabel(line)}</small>
        </li>
      ))}
    </ul>
  );
}

interface IssuedProps {
  rows: readonly IssuedCharge[];
  /** None where editing is off. */
  onVoid?: (charge: IssuedCharge) => void;
}

export function IssuedChargesTable({ rows, onVoid }: IssuedProps) {
  if (rows.length === 0) {
    return (
      <EmptyState
        icon="ReceiptText"
        title={translate('Nic jeszcze nie wystawiono')}
        text={translate('Po zatwierdzeniu podglądu należności pojawią się tutaj ze stanem płatności.')}
      />
    );
  }
  // Built anew on each draw, which is why the actions column can be pushed below without piling
  // up.
  const columns: Column<IssuedCharge>[] = [
    participantColumn(),
    {
      key: 'tariff',
      label: translate('Taryfa i okres'),
      cell: (line) =>
        withNotes(
          line.tariff_name,
          joinFacts(billingPeriodLabel(line), installmentCount(line) > 1 && installmentsText(installmentCount(line))),
        ),
    },
    {
      key: 'amount',
      label: translate('Do zapłaty'),
      numeric: true,
      main: true,
      // The paid part is mentioned only when it is above zero, for example 50 of 149 złoty. Null
      // and 0 leave the amount alone.
      cell: ({ amount, paid }) =>
        withNotes(formatMoney(amount), !!paid && translate('wpłacono {0}', formatMoney(paid))),
    },
    {
      key: 'status',
      label: translate('Status płatności'),
      cell: (line) => <PricingStatusChip {...paymentLook(line)} />,
    },
  ];
  // Without the callback the whole column is missing. With it, each line is still asked whether it
  // can be voided, so a row may have an empty action cell.
  if (onVoid) {
    columns.push({
      key: 'actions',
      label: translate('Akcje'),
      actions: true,
      cell: (line) =>
        canVoid(line) && (
          <LinkButton
            danger
            icon="RotateCcw"
            aria-label={translate('Anuluj naliczenie: {0}', line.participant_name ?? '')}
            onClick={() => onVoid(line)}
          >
            {translate('Anuluj')}
          </LinkButton>
        ),
    });
  }
  // Voided charges stay in the list and are marked as ended, whereas the table of charges to issue
  // marks the waived ones.
  return (
    <DataTable
      caption={translate('Należności już wystawione')}
      columns={columns}
      rows={rows}
      rowKey={({ key }) => key}
      isEnded={({ status }) => status === 'void'}
    />
  );
}

export function SkippedList({ lines }: { lines: readonly SkippedLine[] }) {
  if (lines.length === 0) {
    return (
      <EmptyState
        icon="CircleCheck"
        title={translate('Brak pominiętych pozycji')}
        text={translate('Wszystkie osoby objęte taryfami mają naliczenie w tym okresie.')}
      />
    );
  }
  return (
    <div class="rows">
      <LongList
        rows={lines}
        draw={(line) => (
          <article key={line.key} class="row is-tall">
            <div class="grow">
              <b>{line.participant_name}</b>
              <small>{joinFacts(line.tariff_name, line.group_name)}</small>
            </div>
            <Pill tone="muted">{skipReasonLabel(line.reason)}</Pill>
          </article>
        )}
      />
    </div>
  );
}
