/*
 * Builds the read requests for the operator's audit log and for the acceptances of one account.
 * Both put their criteria into the query string and hand back the promise of apiRequest as it is,
 * so a failure reaches the caller.
 */
import { apiRequest, withQuery } from '../../../core/api';
import type { CursorPage } from '../../../core/hooks';
import type { Items } from '../../../core/records';
import type { AuditEntry } from '../../organization';

interface AuditCriteria {
  q: string;
  onlyPlatform: boolean;
}

export type OperatorAuditPage = CursorPage<AuditEntry>;

export interface AcceptanceRecord {
  id: string;
  consent_key: string;
  document_id?: string | null;
  action: string;
  document_version?: string | null;
  locale?: string | null;
  channel?: string | null;
  occurred_at: string;
}

export function loadOperatorAudit({ q, onlyPlatform }: AuditCriteria, before?: string): Promise<OperatorAuditPage> {
  // The text is encoded here and q stays in the path even when empty, so withQuery gets a path
  // that already has a query.
  const path = `/platform-center/audit?q=${encodeURIComponent(q)}`;
  return apiRequest(withQuery(path, { only_platform: String(onlyPlatform), limit: 50, before }));
}

export function loadAcceptances(email: string): Promise<Items<AcceptanceRecord>> {
  return apiRequest(withQuery('/legal/admin/acceptances', { email }));
}
