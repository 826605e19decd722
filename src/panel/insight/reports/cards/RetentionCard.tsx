/*
 * Shows how many of the people active at the start of the period have stayed, next to the counts
 * of new and cancelled enrollments. The rate and the head counts come ready from `retention` and
 * the flows from the KPIs, so nothing is calculated here. A result marked as approximate gets a
 * notice that explains why.
 */
import { formatPercent } from '../../../../core/numbers';
import { Detail, Notice, QuietLine, SumList } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { TrendChip } from '../../trends/TrendChip';
import type { ReportKpis, Retention } from '../report';
import { formatCount, undatedCaveat } from '../wording';
import { ReportCard } from './ReportCard';

/**
 * `good` tells the trend chip which direction is welcome, since a rise in cancellations is bad
 * news. `as const` keeps the keys literal, which lets them index the KPIs.
 */
const flows = [
  { key: 'new_enrollments', label: text('Nowe zapisy'), good: 'up' },
  { key: 'new_participants', label: text('Nowi uczestnicy'), good: 'up' },
  { key: 'cancellations', label: text('Anulowane zapisy'), good: 'down' },
] as const;

interface Props {
  retention: Retention;
  kpis: ReportKpis;
  comparison: string;
}

/**
 * A base of 0 or none gets a quiet line, as a sentence about 0 of 0 people would say nothing. The
 * previous rate is tested for being a number, so a rate of 0 is still shown. A flow that the KPIs
 * lack is left out.
 */
export function RetentionCard({ retention, kpis, comparison }: Props) {
  const { rate, previous_rate, base, retained, churned } = retention;
  return (
    <ReportCard
      icon="Repeat"
      tone="green"
      title={translate('Utrzymanie uczestników')}
      subtitle={translate('Aktywni na początku okresu, którzy nadal uczestniczą')}
      figure={formatPercent(rate)}
      className="rp-retention"
      padded
    >
      <div>
        {base ? (
          <p>
            {translate(
              'Nadal uczestniczy {0} z {1} osób aktywnych na początku okresu; zrezygnowało {2}.',
              formatCount(retained),
              formatCount(base),
              formatCount(churned),
            )}
          </p>
        ) : (
          <QuietLine icon="Info">{translate('Na początku okresu nie było aktywnych zapisów.')}</QuietLine>
        )}
        {typeof previous_rate === 'number' && (
          <small class="sub">{translate('Poprzedni okres: {0}', formatPercent(previous_rate))}</small>
        )}
      </div>
      <SumList>
        {flows.map(
          ({ key, label, good }) =>
            kpis[key] && (
              <Detail key={key} label={translate(label)}>
                {formatCount(kpis[key].value)}
                <TrendChip figure={kpis[key]} unit="count" comparison={comparison} good={good} />
              </Detail>
            ),
        )}
      </SumList>
      {retention.approximate && (
        <Notice tone="amber" calm>
          {undatedCaveat(retention.unknown_end)}
        </Notice>
      )}
    </ReportCard>
  );
}
