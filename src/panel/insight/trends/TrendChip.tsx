import { formatMoney } from '../../../core/money';
import { formatWholeMoney } from '../../../core/numbers';
import { type KpiFigure, type KpiUnit, type Trend, type TrendWords, trendWords } from './trend-words';

interface Props {
  figure: KpiFigure | null | undefined;
  unit: KpiUnit;
  /** The time compared with, for screen readers: "vs tydzień temu". */
  comparison: string;
}

/** The change of a figure, coloured by its direction. */
export function KpiTrendChip({ figure, unit, comparison }: Props) {
  return <Chip words={trendWords(figure, { unit, comparison, money: formatWholeMoney })} good="up" />;
}

/** The change of a figure, coloured by its meaning: `good` is the direction that one hopes for. */
export function TrendChip({ figure, unit, comparison, good = 'up' }: Props & { good?: 'up' | 'down' }) {
  return <Chip words={trendWords(figure, { unit, comparison, money: formatMoney })} good={good} />;
}

const arrows = {
  up: 'M6 10V2.5M2.5 6 6 2.5 9.5 6',
  down: 'M6 2v7.5M2.5 6 6 9.5 9.5 6',
  flat: 'M2 6h8',
} satisfies Record<Trend, string>;

function Chip({ words, good }: { words: TrendWords | null; good: 'up' | 'down' }) {
  if (!words) return null;
  const { trend, shown, spoken } = words;
  const meaning = trend === 'up' || trend === 'down' ? (trend === good ? ' is-good' : ' is-bad') : '';
  return (
    <span class={`trend${meaning}`}>
      {trend && (
        <svg width="12" height="12" viewBox="0 0 12 12" aria-hidden="true">
          <path d={arrows[trend]} />
        </svg>
      )}
      <span aria-hidden="true">{shown}</span>
      <span class="sr-only">{spoken}</span>
    </span>
  );
}
