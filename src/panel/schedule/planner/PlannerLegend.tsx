/*
 * Explains the colours of the given blocks, one entry per colour key, and draws nothing without
 * blocks.
 */
import { getIntlLocale, translate } from '../../../ui/translation';
import type { PlannerBlock } from './blocks';

const shown = 14;

export function PlannerLegend({ blocks }: { blocks: readonly PlannerBlock[] }) {
  // Blocks with equal keys collapse into one entry, and the last one sets label and accent.
  const byKey = new Map(blocks.map(({ colorKey, colorLabel, accent }) => [colorKey, { label: colorLabel, accent }]));
  // Sorted before the cut, so of 17 entries the first 14 by label show and the rest becomes "3
  // more".
  const entries = [...byKey].sort(([, a], [, b]) => a.label.localeCompare(b.label, getIntlLocale()));
  if (!entries.length) return null;
  return (
    <ul class="wp-legend" aria-label={translate('Legenda kolorów')}>
      {entries.slice(0, shown).map(([key, { label, accent }]) => (
        <li key={key}>
          <i style={{ background: accent }} />
          {label}
        </li>
      ))}
      {entries.length > shown && <li>{translate('i {0} więcej', entries.length - shown)}</li>}
    </ul>
  );
}
