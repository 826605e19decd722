/*
 * Draws monthly revenue as bars, each with a line for the same month a year earlier, and repeats
 * the amounts in a table. Chart supplies the width and the active index, and Bars takes its scale
 * from revenueLayout. Each month has an invisible hit area that reports its index through
 * `activate`; the new index comes back as `active` and decides which bar is marked and what the
 * tip says.
 */
import { formatMoney } from '../../../../core/money';
import { formatCompactMoney } from '../../../../core/numbers';
import { formatDate } from '../../../../core/time';
import { classNames, QuietLine } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { monthLabel } from '../../trends/series';
import type { RevenueMonth } from '../report';
import { type Canvas, Chart, ChartGrid, ChartTip } from './Chart';
import { ChartDataTable } from './ChartDataTable';
import { amountOf, clamp, revenueLayout, roundedBarPath } from './geometry';
import { revenueSummary } from './summaries';

interface Props {
  months: readonly RevenueMonth[];
}

export function RevenueByMonthChart({ months }: Props) {
  // This must come before the summary is made: revenueSummary reduces without a starting value,
  // which throws on an empty list. The layout also divides the plot by the number of months.
  if (months.length === 0) return <QuietLine icon="Info">{translate('Brak danych w wybranym okresie.')}</QuietLine>;
  const legend = (
    <>
      <li>
        <i class="swatch" />
        {translate('Przychód (wpłaty − zwroty)')}
      </li>
      <li>
        <i class="swatch is-line is-mark" />
        {translate('Ten sam miesiąc rok wcześniej')}
      </li>
      {months.some(({ partial }) => partial) && <li class="is-aside">{translate('* miesiąc w toku')}</li>}
    </>
  );
  return (
    <>
      <Chart summary={revenueSummary(months)} items={months} legend={legend}>
        {(canvas) => <Bars months={months} {...canvas} />}
      </Chart>
      <ChartDataTable
        caption={translate('Przychody miesięcznie')}
        headings={[translate('Miesiąc'), translate('Przychód'), translate('Rok wcześniej')]}
        rows={months.map((month) => [monthLabel(month), formatMoney(month.amount), formatMoney(month.previous_year)])}
      />
    </>
  );
}

function Bars({ months, width, active, activate }: Props & Canvas) {
  const layout = revenueLayout(months, width);
  const { plot, slot, barWidth, x, y } = layout;
  // Undefined while `active` is -1, which leaves out the tip.
  const read = months[active];
  return (
    <>
      <svg width={width} height={230} aria-hidden="true">
        <ChartGrid layout={layout} format={formatCompactMoney} />
        {months.map(({ month, start, partial, amount, previous_year }, index) => {
          // `x` gives the middle of a slot. At a width of 400 twelve months have slots of about
          // 27.8 and bars of about 15.6, so the first bar starts near 64.1.
          const left = x(index) - barWidth / 2;
          // Bars start from the zero line and not from the bottom of the plot, so a month with
          // more refunds than payments hangs below it. The path is empty for a bar under half a
          // pixel, and then none is drawn.
          const bar = roundedBarPath(left, barWidth, y(0), y(amountOf(amount)));
          // A missing amount counts as 0, and 0 gets no line, so the drawing shows both alike. The
          // line reaches 4 pixels past the bar on either side, which keeps it visible across a
          // taller bar.
          const earlier = amountOf(previous_year);
          // The transparent rectangle comes last in the group, so it lies over the bar and catches
          // the pointer. It fills the whole slot, which lets a month with a tiny bar, or none, be
          // read as well.
          return (
            <g key={month}>
              {bar && <path class={classNames('chart-bar', index === active && 'is-active')} d={bar} />}
              {earlier !== 0 && <path class="chart-mark" d={`M${left - 4} ${y(earlier)}h${barWidth + 8}`} />}
              {layout.isLabelled(index) && (
                <text x={x(index)} y={220} text-anchor="middle">
                  {formatDate(start, { month: 'short' })}
                  {partial && '*'}
                </text>
              )}
              <rect
                x={x(index) - slot / 2}
                y={plot.top}
                width={slot}
                height={plot.height}
                fill="transparent"
                onPointerEnter={() => activate(index)}
                onPointerDown={() => activate(index)}
              />
            </g>
          );
        })}
      </svg>
      {read && (
        <ChartTip x={clamp(x(active), 96, width - 96)} label={monthLabel(read)} value={formatMoney(read.amount)}>
          <span>
            <i class="swatch is-line" />
            {translate('Rok wcześniej: {0}', formatMoney(read.previous_year))}
          </span>
        </ChartTip>
      )}
    </>
  );
}
