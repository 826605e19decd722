import { apiRequest } from '../../../core/api';
import type { Figure } from '../../../core/numbers';

type ByStatus = Record<string, number> | null;

/** Ages are in seconds; a queue in which nothing waits has none. */
export interface HealthReport {
  generated_at: string;
  scope?: string | null;
  attention: { total: number; outbox_dead: number; deliveries_failed: number; deliveries_unknown: number };
  process: {
    uptime_s: Figure;
    app_version?: string | null;
    node: string;
    memory?: { rss_bytes: Figure; heap_used_bytes: Figure; heap_total_bytes: Figure } | null;
  };
  database: { file_bytes: Figure; wal_bytes: Figure; logical_bytes: Figure; free_bytes: Figure; journal_mode: string };
  outbox: { oldest_pending_age_s?: Figure; dead_letter: number; by_status?: ByStatus };
  deliveries: { oldest_due_age_s?: Figure; failed: number; unknown: number; by_status?: ByStatus };
  worker: { available: boolean; last_beat_at?: string | null; age_s?: Figure };
}

export function loadHealth(): Promise<HealthReport> {
  return apiRequest('/platform-center/health');
}
