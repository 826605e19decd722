/*
 * Draws the report's key figures as a row of tiles, each with its trend and its caveat gathered
 * into one badge.
 */
import { Figures, StatTile } from '../../../ui';
import { translate } from '../../../ui/translation';
import { TrendChip } from '../trends/TrendChip';
import { ApproxMarker } from './ApproxMarker';
import type { AnalyticsReport } from './report';
import { reportTiles, type Tile } from './tiles';

/**
 * Without tiles nothing is drawn, so no labelled but empty section is left. The label serves as
 * the key, so two tiles of one report must not share it.
 */
export function ReportKpiTiles({ report, comparison }: { report: AnalyticsReport; comparison: string }) {
  const tiles = reportTiles(report, comparison);
  if (tiles.length === 0) return null;
  return (
    <section aria-label={translate('Kluczowe wskaźniki')}>
      <Figures look="ranked">
        {tiles.map((tile) => (
          <ReportKpiCard key={tile.label} {...tile} comparison={comparison} />
        ))}
      </Figures>
    </section>
  );
}

/**
 * change and caveat are taken out first, so that the rest can be spread onto StatTile as it is.
 */
function ReportKpiCard({ change, caveat, comparison, ...tile }: Tile & { comparison: string }) {
  return (
    <StatTile
      {...tile}
      badge={
        <>
          {change && <TrendChip {...change} comparison={comparison} />}
          {caveat && <ApproxMarker reason={caveat} />}
        </>
      }
    />
  );
}
