/*
 * Shows what is owed by age, first as one bar divided among the buckets and then as a list with
 * counts and amounts. Both are drawn from the same entries, so their order and colours agree. The
 * totals in the heading are taken from `aging` as they come and are not summed from the buckets.
 */
import { panelHref } from '../../../../core/links';
import { formatMoney } from '../../../../core/money';
import type { Figure } from '../../../../core/numbers';
import { QuietLine } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { AgingBucket, ReceivablesAging } from '../report';
import { formatCount } from '../wording';
import { ReportCard } from './ReportCard';

/** The red darkens as a debt ages. */
const agingBuckets: readonly { key: AgingBucket; label: string; colour: string }[] = [
  { key: 'not_due', label: text('Przed terminem'), colour: '#5d5fef' },
  { key: 'd1_30', label: text('1–30 dni po terminie'), colour: '#e7949a' },
  { key: 'd31_60', label: text('31–60 dni po terminie'), colour: '#d4606f' },
  { key: 'd61_90', label: text('61–90 dni po terminie'), colour: '#b3263e' },
  { key: 'd90_plus', label: text('Ponad 90 dni po terminie'), colour: '#7d1428' },
];

interface Props {
  aging: ReceivablesAging;
  /** What the branch's participants owe for things outside its groups. */
  unattributed: Figure;
}

/**
 * `unattributed` is told in the footnote alone and is added to neither the figure nor a bucket.
 * Both 0 and a missing value leave the footnote out.
 */
export function ReceivablesAgingCard({ aging, unattributed }: Props) {
  // A bucket missing from `aging` still gets an entry, with an amount of 0 and no count. The list
  // therefore has a row for each bucket, while the bar skips those without an amount.
  const buckets = agingBuckets.map(({ key, label, colour }) => {
    const amount = aging[key]?.amount ?? 0;
    const name = translate(label);
    return { key, name, colour, amount, count: aging[key]?.count, words: `${name}: ${formatMoney(amount)}` };
  });
  // Each segment grows by its raw amount, so no percentages are needed: 300 not yet due beside 100
  // overdue share the free width three to one. The bar is an image to a screen reader, so its
  // label spells out every bucket, even those at 0. When nothing is outstanding, a quiet line
  // replaces the bar and the list stays.
  return (
    <ReportCard
      icon="Wallet"
      tone="red"
      title={translate('Należności według wieku')}
      subtitle={translate('Stan bieżący · po terminie: {0}', formatMoney(aging.overdue_amount))}
      figure={formatMoney(aging.outstanding)}
      link={{ label: translate('Wszystkie płatności'), path: panelHref(aging.path) ?? '/panel/platnosci' }}
      className="rp-aging"
    >
      {aging.outstanding > 0 ? (
        <div class="card-body">
          <div class="share-bar" role="img" aria-label={buckets.map(({ words }) => words).join('; ')}>
            {buckets.map(
              ({ key, amount, colour, words }) =>
                amount > 0 && <i key={key} title={words} style={{ flexGrow: amount, '--swatch': colour }} />,
            )}
          </div>
        </div>
      ) : (
        <QuietLine>{translate('Brak nieopłaconych należności.')}</QuietLine>
      )}
      <ul class="rows is-even">
        {buckets.map(({ key, name, colour, count, amount }) => (
          <li key={key} class="row">
            <i class="swatch" style={{ '--swatch': colour }} />
            <span class="grow">
              {name}
              <small>{translate('Liczba: {0}', formatCount(count))}</small>
            </span>
            <span class={amount ? 'amount' : 'num sub'}>{formatMoney(amount)}</span>
          </li>
        ))}
      </ul>
      {!!unattributed && (
        <p class="footnote rp-note">
          {translate(
            'Należności uczestników tej placówki bez przypisania do grupy (nie wliczono): {0}',
            formatMoney(unattributed),
          )}
        </p>
      )}
    </ReportCard>
  );
}
