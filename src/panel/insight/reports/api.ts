import { apiRequest, withQuery } from '../../../core/api';
import { getLanguage } from '../../../ui/translation';
import type { AnalyticsReport, ReportDimension, ReportPeriodKey } from './report';

export type ReportTable = ReportDimension | 'months' | 'weeks' | 'aging';
export type RawDataKind = 'participants' | 'invoices' | 'groups' | 'staff';

/** What the report and its downloads are asked for with; no branch means all of them. */
export function reportQuery(period: ReportPeriodKey, branchId: string): string {
  return withQuery('', { period, branch_id: branchId });
}

export function loadReport(query: string): Promise<AnalyticsReport> {
  return apiRequest(`/reports/analytics${query}`);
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
