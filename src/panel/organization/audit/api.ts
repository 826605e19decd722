import { apiRequest, withQuery } from '../../../core/api';

export interface AuditEntry {
  id: string;
  /** A module's key, a dot, then words joined by underscores. */
  action: string;
  /** Empty for what the system did. */
  actor?: string | null;
  created_at: string;
  resource_id?: string | null;
  detail?: Record<string, unknown> | null;
}

export interface AuditPage {
  /** The newest first. */
  items: AuditEntry[];
  modules: { module: string; n: number }[];
  actors: { id: string; name: string }[];
  /** The cursor of the older events, if there are any. */
  next: string | null;
  total: number;
}

/** An empty one lets everything pass. `actor` is a person's id, `from` and `to` are days. */
export type AuditFilters = Record<'q' | 'module' | 'actor' | 'from' | 'to', string>;

export function loadAuditPage(filters: AuditFilters, before?: string): Promise<AuditPage> {
  return apiRequest(withQuery('/audit-log', { ...filters, before }));
}

export function auditExportPath(filters: AuditFilters): string {
  return withQuery('/api/v1/audit-log', { ...filters, format: 'csv', limit: 500 });
}
