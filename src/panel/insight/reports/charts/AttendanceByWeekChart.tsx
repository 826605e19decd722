/*
 * Draws weekly attendance as a line, with the same numbers in a table below it. Chart measures the
 * card, keeps the index of the week being read and passes both to Line. Line turns the weeks into
 * coordinates through attendanceLayout, and sends the week nearest to the pointer back through
 * `activate`, which redraws the marker, the larger dot and the tip. The svg is hidden from screen
 * readers; they get the sentence from attendanceSummary and the table.
 */
import type { TargetedPointerEvent } from 'preact';
import { joinFacts } from '../../../../core/facts';
import { formatPercent } from '../../../../core/numbers';
import { translate } from '../../../../ui/translation';
import { weekLabel, weekStart } from '../../trends/series';
import type { AttendanceWeek } from '../report';
import { attendedText, formatCount } from '../wording';
import { type Canvas, Chart, ChartGrid, ChartTip } from './Chart';
import { ChartDataTable } from './ChartDataTable';
import { attendanceLayout, clamp } from './geometry';
import { attendanceSummary } from './summaries';

interface Props {
  weeks: readonly AttendanceWeek[];
}

export function AttendanceByWeekChart({ weeks }: Props) {
  const legend = (
    <li>
      <i class="swatch is-line" />
      {translate('Frekwencja (obecni, spóźnieni i odrabiający)')}
    </li>
  );
  return (
    <>
      <Chart summary={attendanceSummary(weeks)} items={weeks} legend={legend}>
        {(canvas) => <Line weeks={weeks} {...canvas} />}
      </Chart>
      <ChartDataTable
        caption={translate('Frekwencja tygodniowo')}
        headings={[
          translate('Tydzień'),
          translate('Frekwencja'),
          translate('Obecni / zapisane'),
          translate('Zajęcia'),
          translate('Bez obecności'),
        ]}
        rows={weeks.map((week) => [
          weekLabel(week),
          formatPercent(week.rate),
          `${formatCount(week.attended)} / ${formatCount(week.marked)}`,
          formatCount(week.classes),
          formatCount(week.unmarked),
        ])}
      />
    </>
  );
}

/**
 * The svg has no viewBox, so its coordinates are pixels of the measured width. Dots, labels and
 * pointer positions can therefore share the one scale of attendanceLayout.
 */
function Line({ weeks, width, active, activate }: Props & Canvas) {
  const layout = attendanceLayout(weeks, width);
  const { plot, x, points, line, unfinished } = layout;
  const last = weeks.length - 1;
  // Nothing is being read at -1, so this is undefined and the vertical mark and the tip are left
  // out.
  const read = weeks[active];
  // Null for a week without a rate: the tip still opens, at the top, but no dot is enlarged.
  // Otherwise a rate above 45 moves the tip to 12 pixels below its dot: 80 lies at y 46, so the
  // tip starts at 58.
  const readPoint = points[active];
  // The tip takes the upper half of the plot, so it makes way for a dot that lies there.
  const tipTop = readPoint && readPoint.y < layout.y(45) ? readPoint.y + 12 : 0;
  const follow = ({ currentTarget, clientX }: TargetedPointerEvent<SVGSVGElement>) => {
    // `clientX` counts from the viewport, so the left edge of the svg is taken off first. Without
    // weeks `weekAt` would still answer 0, an index that has no week, hence the check.
    if (last >= 0) activate(layout.weekAt(clientX - currentTarget.getBoundingClientRect().left));
  };
  // The outer labels grow inwards, so that they don't run over the edges of the drawing. A single
  // week counts as the first, and its label starts at the middle of the plot.
  const anchor = (index: number) => (index === 0 ? 'start' : index === last ? 'end' : 'middle');
  return (
    <>
      <svg width={width} height={210} aria-hidden="true" onPointerMove={follow} onPointerDown={follow}>
        <ChartGrid layout={layout} format={formatPercent} />
        {read && <path class="chart-axis" d={`M${x(active)} ${plot.top}v${plot.height}`} />}
        <path class="chart-line" d={line} />
        {unfinished && <path class="chart-line is-partial" d={unfinished} />}
        {weeks.map((week, index) => {
          // A week without a rate has no point and so no dot, yet it keeps its place and may carry
          // a label.
          const point = points[index];
          return (
            <g key={week.week_start}>
              {point && layout.hasDot(index) && <circle class="chart-dot" cx={point.x} cy={point.y} r={4} />}
              {layout.isLabelled(index) && (
                <text x={x(index)} y={201} text-anchor={anchor(index)}>
                  {weekStart(week)}
                </text>
              )}
            </g>
          );
        })}
        {readPoint && <circle class="chart-dot is-active" cx={readPoint.x} cy={readPoint.y} r={5} />}
      </svg>
      {read && (
        <ChartTip
          x={clamp(x(active), 100, width - 100)}
          top={tipTop}
          label={weekLabel(read)}
          value={formatPercent(read.rate)}
        >
          <span>{attendedText(read)}</span>
          <span>
            {joinFacts(
              translate('Zajęcia: {0}', formatCount(read.classes)),
              !!read.unmarked && translate('bez obecności: {0}', formatCount(read.unmarked)),
            )}
          </span>
        </ChartTip>
      )}
    </>
  );
}
