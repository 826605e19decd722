/*
 * Draws one instalment plan as a card: whose it is, the total, how much has been paid, and a table
 * with each instalment's day, amount and status. It only formats the plan it is given. A cancelled
 * plan keeps its figures and rows but is muted, and says so in place of the next due day.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { classNames, DataTable, ProgressBar, RecordCard, RecordHead } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { PricingStatusChip } from '../notices';
import { formatShortDay, installmentsText, invoiceStatusChip } from '../wording';
import type { InstallmentPlan } from './api';

export function PlanCard({ plan }: { plan: InstallmentPlan }) {
  const { participant_name, total, paid, count, next_due } = plan;
  // Any other status is drawn as a running plan.
  const cancelled = plan.status === 'cancelled';
  // Used twice, as the label of the bar and in the line under it, so the two cannot differ.
  const progress = translate('Wpłacono {0} z {1}', formatMoney(paid), formatMoney(total));
  // Cancellation goes first, so a `next_due` still present on a cancelled plan is not announced. A
  // running plan without a next day adds nothing.
  const outlook = cancelled
    ? translate('plan anulowany')
    : next_due && translate('najbliższa rata: {0}', formatShortDay(next_due));

  // The bar takes a rounded percent: 100 paid of 300 gives 33. A total that is zero or missing
  // gives 0 and avoids the division; a missing `paid` counts as 0.
  return (
    <RecordCard state={cancelled ? 'ended' : undefined} className={classNames('tf-plan', cancelled && 'paused')}>
      <div class="tf-plan-summary">
        <RecordHead
          title={participant_name || translate('Uczestnik')}
          detail={plan.description || plan.name}
          pill={
            <p class="tf-sum">
              <b class="amount">{formatMoney(total)}</b>
              <small class="footnote">{installmentsText(count)}</small>
            </p>
          }
        />
        <ProgressBar
          tone={cancelled ? 'muted' : 'green'}
          label={progress}
          value={total ? Math.round(((paid ?? 0) * 100) / total) : 0}
          max={100}
        />
        <p class="footnote">{joinFacts(progress, outlook)}</p>
      </div>
      <DataTable
        caption={translate('Raty: {0}', participant_name || plan.name || '')}
        rows={plan.items ?? []}
        rowKey={({ seq }) => String(seq)}
        columns={[
          {
            key: 'seq',
            label: translate('Rata'),
            // The number after the slash is the plan's own `count`, not the length of `items`: the
            // second of three reads 2/3.
            cell: ({ seq, name }) => (
              <>
                {seq}/{count}
                <small>{name}</small>
              </>
            ),
          },
          { key: 'due', label: translate('Termin'), cell: ({ due }) => formatShortDay(due) },
          {
            key: 'amount',
            label: translate('Kwota'),
            numeric: true,
            main: true,
            cell: ({ amount }) => formatMoney(amount),
          },
          {
            key: 'status',
            label: translate('Status płatności'),
            // Depends on the instalment's own status alone, so cancelling the plan does not by
            // itself change this chip.
            cell: ({ status }) => <PricingStatusChip {...invoiceStatusChip(status)} />,
          },
        ]}
      />
    </RecordCard>
  );
}
