/*
 * Draws the billing runs made so far, one row per batch, from a resource that the caller owns. The
 * same resource carries the caller's saves, so this block reads its data, error and waiting flag
 * and offers the retry, but loads nothing itself.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { dayAndTime, formatDate } from '../../../../core/time';
import { Block, LoadingState, QuietLine, Row } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { PricingErrorAlert } from '../notices';
import type { PricingResource } from '../resource';
import { formatMonthLabel } from '../wording';
import type { BillingBatch, BillingHistory } from './api';

export function BatchHistory({ history }: { history: PricingResource<BillingHistory> }) {
  // Missing data stays falsy here, while a reply without batches becomes an empty list. That keeps
  // "not loaded yet" apart from "nothing issued yet", which draw differently below.
  const batches = history.data && (history.data.batches ?? []);
  return (
    <Block title={translate('Historia wystawień')}>
      <PricingErrorAlert text={history.error} onRetry={history.retry} />
      {!batches ? (
        history.waiting && <LoadingState rows={2} label={translate('Wczytywanie')} />
      ) : batches.length === 0 ? (
        <div class="card">
          <QuietLine icon="Info">{translate('Nie wystawiano jeszcze należności z taryf.')}</QuietLine>
        </div>
      ) : (
        <ul class="card rows">
          {batches.map((batch) => (
            <BatchRow key={batch.batch_id} {...batch} />
          ))}
        </ul>
      )}
    </Block>
  );
}

function BatchRow({ month, created_at, actor, charges = 0, discounts, total }: BillingBatch) {
  // An absent charge count reads as 0. For absent or zero discounts the second fact is false
  // instead of a text about a reduction of nothing.
  return (
    <Row
      title={formatMonthLabel(month)}
      detail={
        <span class="meta">
          <span>{joinFacts(formatDate(created_at, { ...dayAndTime, year: 'numeric' }), actor)}</span>
          <span>
            {joinFacts(
              translate('Należności: {0}', charges),
              !!discounts && translate('rabaty −{0}', formatMoney(discounts)),
            )}
          </span>
        </span>
      }
      end={<b class="amount">{formatMoney(total)}</b>}
    />
  );
}
