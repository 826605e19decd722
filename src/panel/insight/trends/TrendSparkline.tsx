import { useState } from 'preact/hooks';
import type { Figure } from '../../../core/numbers';
import { translate } from '../../../ui/translation';
import { box, positionAt, sparkline } from './sparkline';
import './trends.css';

export interface TrendSparklineProps {
  values: readonly Figure[];
  /** One text per value. */
  labels: readonly string[];
  format: (value: number) => string;
  /** How long the series is: "12 tygodni". */
  span: string;
  /** The last value belongs to an unfinished week or month. */
  partial: boolean;
}

/** A dot that stays round however the drawing is stretched: a line without length has only its round ends. */
const dot = ({ x, y }: { x: number; y: number }) => `M${x} ${y}h0`;

/** A figure over the last weeks or months; the pointer reads single values. */
export function TrendSparkline({ values, labels, format, span, partial }: TrendSparklineProps) {
  const [hovered, setHovered] = useState<number>();
  const chart = sparkline(values, partial);
  const frame = { viewBox: `0 0 ${box.width} ${box.height}`, preserveAspectRatio: 'none', role: 'img' } as const;
  if (!chart) {
    return (
      <span class="spark">
        <svg {...frame} aria-label={translate('Za mało danych na wykres trendu.')}>
          <path class="unfinished" d={`M0 ${box.height / 2}H${box.width}`} />
        </svg>
      </span>
    );
  }

  const current = chart.points.at(-1);
  const point = hovered === undefined ? undefined : chart.points[hovered];
  const value = hovered === undefined ? undefined : values[hovered];
  const summary = translate(
    'Trend za ostatnie {0}: od {1} do {2}; najniżej {3}, najwyżej {4}.',
    span,
    format(chart.first),
    format(chart.last),
    format(chart.lowest),
    format(chart.highest),
  );
  return (
    <span
      class="spark"
      onPointerMove={({ currentTarget, clientX }) => {
        const { left, width } = currentTarget.getBoundingClientRect();
        setHovered(positionAt((clientX - left) / width, values.length));
      }}
      onPointerLeave={() => setHovered(undefined)}
    >
      <svg {...frame} aria-label={summary}>
        {point && <path class="reading" d={`M${point.x} 0V${box.height}`} />}
        <path d={chart.line} />
        {chart.unfinished && <path class="unfinished" d={chart.unfinished} />}
        {current && <path class="now" d={dot(current)} />}
        {point && <path class="read ring" d={dot(point)} />}
        {point && <path class="read" d={dot(point)} />}
      </svg>
      {hovered !== undefined && (
        <span class="spark-tip" aria-hidden="true">
          {labels[hovered]}: <b>{typeof value === 'number' ? format(value) : translate('brak danych')}</b>
        </span>
      )}
    </span>
  );
}
