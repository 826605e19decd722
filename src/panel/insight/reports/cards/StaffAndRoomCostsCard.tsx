/*
 * Shows the estimated cost of staff and rooms, and what remains of the payments after it. The sums
 * arrive worked out in `costs` and are only formatted here. Where hourly rates are missing, a
 * notice says so and links to the screens where they can be filled in.
 */
import { formatMoney } from '../../../../core/money';
import type { Figure } from '../../../../core/numbers';
import { Detail, LinkButton, Notice, SumList } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { Costs } from '../report';
import { missingRatesCaveat } from '../wording';
import { ReportCard } from './ReportCard';

export function StaffAndRoomCostsCard({ costs, revenue }: { costs: Costs; revenue: Figure }) {
  // Made boolean because a bare count of 0 in the markup below would be drawn as the text "0". The
  // dot between the links needs both to be true.
  const staffRatesMissing = !!costs.missing_instructor_rates;
  const roomRatesMissing = !!costs.missing_room_rates;
  // The margin needs the revenue to be a number too, so it stays hidden from a person who is not
  // given the revenue. A margin of 0 or below is still shown.
  return (
    <ReportCard
      icon="Calculator"
      tone="gold"
      title={translate('Koszty kadry i sal')}
      subtitle={translate('Szacunek: godziny odbytych zajęć × stawki godzinowe')}
      figure={formatMoney(costs.total)}
      padded
    >
      <SumList>
        <Detail label={translate('Kadra prowadząca')}>{formatMoney(costs.instructors)}</Detail>
        <Detail label={translate('Sale i obiekty')}>{formatMoney(costs.rooms)}</Detail>
        {typeof costs.margin === 'number' && typeof revenue === 'number' && (
          <Detail total label={translate('Wpłaty po kosztach kadry i sal')}>
            {formatMoney(costs.margin)}
          </Detail>
        )}
      </SumList>
      {(staffRatesMissing || roomRatesMissing) && (
        <Notice tone="amber" calm>
          {missingRatesCaveat(costs)}{' '}
          {staffRatesMissing && <LinkButton href="/panel/kadra">{translate('Uzupełnij stawki kadry')}</LinkButton>}
          {staffRatesMissing && roomRatesMissing && ' · '}
          {roomRatesMissing && <LinkButton href="/panel/obiekty">{translate('Uzupełnij koszty sal')}</LinkButton>}
        </Notice>
      )}
      <p class="footnote">
        {translate('Wynik nie uwzględnia innych kosztów, podatków ani należności, które nie zostały jeszcze opłacone.')}
      </p>
    </ReportCard>
  );
}
