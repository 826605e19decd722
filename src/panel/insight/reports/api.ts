import { apiRequest, withQuery } from '../../../core/api';
import { getLanguage } from '../../../ui/translation';
import type { AnalyticsReport, ReportDimension, ReportPeriodKey } from './report';

export type ReportTable = ReportDimension | 'months' | 'weeks' | 'aging';
export type RawDataKind = 'participants' | 'invoices' | 'groups' | 'staff';

/** What the report and its downloads are asked for with; no branch means all of them. */
export function reportQuery(period: ReportPeriodKey, branchId: string): string {
  return withQuery('', { period, branch_id: branchId });
}

/** A report that does not say what the person may see shows nothing that needs a right. */
export async function loadReport(query: string): Promise<AnalyticsReport> {
  const report = await apiRequest<AnalyticsReport>(`/reports/analytics${query}`);
  return { ...report, access: report.access ?? {} };
}

export function tableDownload(query: string, table: ReportTable) {
  return {
    path: `/api/v1/reports/analytics/export${query}&dimension=${table}&lang=${getLanguage()}`,
    name: `Orvano-raport-${table}.csv`,
  };
}

export function rawDataDownload(kind: RawDataKind) {
  return { path: `/api/v1/reports/export?kind=${kind}`, name: `Orvano-${kind}.csv` };
}
