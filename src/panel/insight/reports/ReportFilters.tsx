/*
 * Draws the controls above the report: tabs for the period, a branch picker and a stamp of when
 * the figures were generated. It holds no state, since the chosen period and branch come in as
 * props and a change goes out through the callbacks. The stamp is left out until a report with a
 * generation time has come.
 */
import { joinFacts } from '../../../core/facts';
import { nameOptions } from '../../../core/labels';
import { formatDate, formatTime } from '../../../core/time';
import { FilterBar, FilterSelect, SegmentedTabs } from '../../../ui';
import { translate } from '../../../ui/translation';
import { periodKeys, periods } from './periods';
import type { AnalyticsReport, ReportPeriodKey } from './report';

interface Props {
  report: AnalyticsReport | undefined;
  period: ReportPeriodKey;
  onPeriod: (period: ReportPeriodKey) => void;
  branches: readonly { id: string; name: string }[];
  /** "" for all. */
  branchId: string;
  onBranch: (id: string) => void;
}

/**
 * The picker is drawn for two or more branches, or when a branch is already chosen, so that the
 * choice can still be undone after the list has shrunk to one.
 */
export function ReportFilters({ report, period, onPeriod, branches, branchId, onBranch }: Props) {
  return (
    <FilterBar>
      <SegmentedTabs
        look="page"
        label={translate('Okres raportu')}
        value={period}
        onChange={onPeriod}
        items={periodKeys.map((key) => ({ key, label: translate(periods[key].label) }))}
      />
      {(branches.length > 1 || branchId) && (
        <FilterSelect
          label={translate('Placówka')}
          labelHidden
          icon="Building2"
          value={branchId}
          onValue={onBranch}
          options={[{ value: '', label: translate('Wszystkie placówki') }, ...nameOptions(branches)]}
        />
      )}
      {report?.generated_at && <small class="push rp-stamp">{stamp(report)}</small>}
    </FilterBar>
  );
}

/**
 * The season is read from the report's own period, not from the tabs, so the stamp describes the
 * figures on the screen.
 */
function stamp({ generated_at, period }: AnalyticsReport): string {
  return joinFacts(
    translate('Stan na {0}, {1}', formatDate(generated_at), formatTime(generated_at)),
    period?.key === 'season' && period.label && translate('Sezon {0}', period.label),
  );
}
