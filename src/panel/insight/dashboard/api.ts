/*
 * Loads the dashboard and fills the gaps in the answer, so that the cards can read their lists
 * without checking each for null.
 */
import { apiRequest } from '../../../core/api';
import type { DashboardData } from './dashboard-data';

type Answer = { [Part in keyof DashboardData]?: DashboardData[Part] | null };

export async function loadTrends(): Promise<DashboardData> {
  return wholeDashboard(await apiRequest('/dashboard/trends'));
}

/** A part that the server left out is empty, and takes no other with it. */
function wholeDashboard(answer: Answer): DashboardData {
  const { kpis, overdue, staffing, waitlist, branches, agenda } = answer;
  // The defaults come after the spread and so replace a null from the server. Overdue alone keeps
  // its null, which means no access.
  return {
    ...answer,
    degraded: !!answer.degraded,
    kpis: kpis ?? {},
    overdue: overdue === null ? null : listed(overdue),
    staffing: listed(staffing),
    waitlist: listed(waitlist),
    branches: listed(branches),
    agenda: listed(agenda),
  };
}

interface Listed<Row> {
  count?: number | null;
  total?: number | null;
  amount?: number | null;
  rows?: Row[] | null;
}

/**
 * Three rows without a count give a count of 3; without rows it stays undefined.
 */
function listed<Row>(part: Listed<Row> | null | undefined) {
  const { count, total, amount, rows } = part ?? {};
  return {
    count: count ?? rows?.length,
    total: total ?? rows?.length,
    amount: amount ?? undefined,
    rows: rows ?? [],
  };
}
