import { apiRequest } from '../../../core/api';
import type { DashboardData } from './dashboard-data';

export function loadTrends(): Promise<DashboardData> {
  return apiRequest('/dashboard/trends');
}
