/*
 * Lays out a loaded analytics report from top to bottom: the notice on completeness and the key
 * figures, two charts, groups and receivables, the breakdown, then retention and costs. It loads
 * and computes no figures itself, but hands slices of the one `report` to the cards. A chart or
 * card whose slice is null or undefined is left out, so a partial report still renders.
 */
import type { UserRole } from '../../../core/session';
import { Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ApproxMarker } from './ApproxMarker';
import { ReportBreakdown } from './breakdown/ReportBreakdown';
import { GroupOccupancyCard } from './cards/GroupOccupancyCard';
import { ReceivablesAgingCard } from './cards/ReceivablesAgingCard';
import { ReportCard } from './cards/ReportCard';
import { RetentionCard } from './cards/RetentionCard';
import { StaffAndRoomCostsCard } from './cards/StaffAndRoomCostsCard';
import { AttendanceByWeekChart } from './charts/AttendanceByWeekChart';
import { RevenueByMonthChart } from './charts/RevenueByMonthChart';
import { ReportCompletenessNotice } from './ReportCompletenessNotice';
import { ReportKpiTiles } from './ReportKpiTiles';
import type { AnalyticsReport } from './report';
import { hiddenDataText, unmarkedReason } from './wording';

interface Props {
  report: AnalyticsReport;
  /**
   * Goes unchanged to `ReportBreakdown`; nothing else here reads it.
   */
  query: string;
  /** The time compared with: "vs miesiąc wcześniej". */
  comparison: string;
  /**
   * Used only for the wording about hidden data; which parts appear depends on the report.
   */
  role: UserRole;
}

/**
 * An empty array is truthy, so a chart or card with an empty list is still drawn, and its
 * component has to cope with that. `kpis` may be missing too: the retention card then gets an
 * empty object, and the others get undefined.
 */
export function ReportBody({ report, query, comparison, role }: Props) {
  const { kpis, completeness, costs, retention, by_group, receivables_aging } = report;
  // When this is empty, the footnote with the lock is not drawn at all.
  const hidden = hiddenDataText(report.access, role);
  // Serves both as the condition for the marker beside the attendance subtitle and as the reason
  // the marker gives.
  const unmarked = unmarkedReason(completeness);
  return (
    <>
      <div class="block">
        <ReportCompletenessNotice completeness={completeness} split={report.revenue_split} costs={costs} />
        <ReportKpiTiles report={report} comparison={comparison} />
        {hidden && (
          <p class="footnote rp-hidden">
            <Icon name="Lock" size={16} />
            {hidden}
          </p>
        )}
      </div>
      <div class="side-by-side">
        {report.revenue_by_month && (
          <ReportCard
            icon="TrendingUp"
            tone="gold"
            title={translate('Przychody miesięcznie')}
            subtitle={translate('Ostatnie 12 miesięcy i ten sam miesiąc rok wcześniej')}
            className="rp-chart-card"
          >
            <RevenueByMonthChart months={report.revenue_by_month} />
          </ReportCard>
        )}
        {report.attendance_by_week && (
          <ReportCard
            icon="Activity"
            tone="green"
            title={translate('Frekwencja tygodniowo')}
            subtitle={
              <>
                {translate('Tygodnie od poniedziałku')} {unmarked && <ApproxMarker reason={unmarked} />}
              </>
            }
            className="rp-chart-card"
          >
            <AttendanceByWeekChart weeks={report.attendance_by_week} />
          </ReportCard>
        )}
      </div>
      <div class="side-by-side">
        {by_group && <GroupOccupancyCard groups={by_group} occupancy={kpis?.occupancy} />}
        {receivables_aging && (
          <ReceivablesAgingCard aging={receivables_aging} unattributed={completeness?.unattributed_receivables} />
        )}
      </div>
      <ReportBreakdown report={report} query={query} />
      <div class="side-by-side">
        {retention && <RetentionCard retention={retention} kpis={kpis ?? {}} comparison={comparison} />}
        {costs && <StaffAndRoomCostsCard costs={costs} revenue={kpis?.revenue?.value} />}
      </div>
    </>
  );
}
