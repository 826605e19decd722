import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { entryOf } from '../../../../core/tables';
import { useElementWidth } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { clamp, type Plot } from './geometry';

const leastWidth = 280;
const arrowSteps = { ArrowLeft: -1, ArrowRight: 1 };

/** What a chart's drawing is given. */
export interface Canvas {
  width: number;
  /** The item that is being read; -1 for none. */
  active: number;
  activate: (index: number) => void;
}

interface ChartProps {
  /** All that a screen reader hears of it. */
  summary: string;
  items: readonly { in_period?: boolean }[];
  /** Its `li`s; that of the chosen period is added. */
  legend: ComponentChildren;
  children: (canvas: Canvas) => ComponentChildren;
}

/** Gives a drawing the width of its card, and lets the pointer and the arrow keys walk over its items. */
export function Chart({ summary, items, legend, children }: ChartProps) {
  const { ref, width } = useElementWidth();
  const [chosen, setChosen] = useState(-1);
  const last = items.length - 1;
  const active = chosen > last ? -1 : chosen;
  const clear = () => setChosen(-1);
  const move = (step: number) => setChosen((now) => (now < 0 ? last : clamp(now + step, 0, last)));

  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Escape') clear();
    const step = entryOf(arrowSteps, event.key);
    if (!step) return;
    event.preventDefault();
    move(step);
  };

  return (
    <div class="card-body">
      <div
        ref={ref}
        class="chart"
        role="img"
        aria-label={summary}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys read its values
        tabIndex={0}
        onKeyDown={onKeyDown}
        onFocus={() => move(0)}
        onBlur={clear}
        // A finger "leaves" whenever it is lifted; what it tapped is to stay in sight.
        onPointerLeave={({ pointerType }) => pointerType !== 'touch' && clear()}
        onPointerCancel={clear}
      >
        {width > 0 && children({ width: Math.max(leastWidth, width), active, activate: setChosen })}
      </div>
      <ul class="legend">
        {legend}
        {items.some(({ in_period }) => in_period) && (
          <li>
            <i class="swatch is-band" />
            {translate('Wybrany okres')}
          </li>
        )}
      </ul>
    </div>
  );
}

interface ChartGridProps {
  layout: {
    plot: Plot;
    ticks: readonly number[];
    y: (value: number) => number;
    band: { x: number; width: number } | undefined;
  };
  format: (value: number) => string;
}

/** What lies behind the data: the band of the chosen period and the labelled lines of the scale. */
export function ChartGrid({ layout: { plot, ticks, y, band }, format }: ChartGridProps) {
  return (
    <>
      {band && <rect class="chart-band" {...band} y={plot.top} height={plot.height} rx={6} />}
      {ticks.map((tick) => (
        <g key={tick}>
          <path class={tick === 0 ? 'chart-axis' : 'chart-grid'} d={`M${plot.left} ${y(tick)}H${plot.right}`} />
          <text x={plot.left - 8} y={y(tick)} text-anchor="end" dominant-baseline="middle">
            {format(tick)}
          </text>
        </g>
      ))}
    </>
  );
}

interface ChartTipProps {
  x: number;
  top?: number;
  label: string;
  value: string;
  children: ComponentChildren;
}

export function ChartTip({ x, top = 0, label, value, children }: ChartTipProps) {
  return (
    <div class="chart-tip" style={{ left: `${x}px`, top: `${top}px` }} aria-hidden="true">
      {label}
      <b>{value}</b>
      {children}
    </div>
  );
}
