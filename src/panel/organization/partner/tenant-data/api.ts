/*
 * Holds the server calls and record shapes for data exports and deletion requests. An organization
 * works with its own exports and requests, while the /platform paths serve the operator's queue
 * over the same kind of record. Changes to an existing request carry the version that the caller
 * last loaded, and each names the list in which the result can be looked up.
 */
import { apiChange, apiPath, apiRequest, withQuery } from '../../../../core/api';
import { downloadDocument } from '../../../../core/api/download';
import type { Figure } from '../../../../core/numbers';
import type { Items, ServerRecord } from '../../../../core/records';

export interface TenantExport {
  id: string;
  /** Anything but "ready" has expired. */
  status: string;
  created_at: string;
  /**
   * In bytes; exportSize turns it into KB or MB for display.
   */
  size_bytes: number;
  counts?: { entities?: number | null } | null;
  download_count: number;
  expires_at: string;
}

export interface TenantDeletionRequest extends ServerRecord {
  status: string;
  created_at: string;
  reason?: string | null;
  /** The day on which personal data is to be deleted. */
  scheduled_for?: string | null;
  retention_note?: string | null;
}

/** As the operator sees it. */
export interface QueuedDeletionRequest extends TenantDeletionRequest {
  tenant_name: string;
  tenant_slug: string;
  requested_by_name?: string | null;
  records?: Partial<Record<'participants' | 'invoices' | 'ledger_entries', Figure>> | null;
}

export interface DeletionRequests {
  items: TenantDeletionRequest[];
  /** What must be typed to file a request. */
  phrase: string;
  /**
   * Governs both filing and withdrawing in the organization's view.
   */
  can_request: boolean;
}

/**
 * The confirmation holds what the user typed against the phrase in DeletionRequests.
 */
export interface DeletionOrder {
  confirmation: string;
  reason: string;
}

export interface DeletionPlan {
  retention_note: string;
  /**
   * A plain day such as 2026-10-17, as the date field gives it, with no time or zone.
   */
  scheduled_for: string;
}

export function loadExports(): Promise<Items<TenantExport>> {
  return apiRequest('/tenant-export');
}

/**
 * The caller keeps the same key when it repeats a failed attempt and takes a new one after
 * success.
 */
export function prepareExport(request_key: string): Promise<unknown> {
  return apiRequest('/tenant-export', { request_key });
}

/** The file is named by the UTC date. */
export function downloadExport({ id, created_at }: TenantExport): Promise<void> {
  // Unlike the apiRequest paths here, this one is written out with its /api/v1 prefix. The first
  // ten characters of the timestamp are its date: 2026-10-16T23:30:00Z gives 2026-10-16, even
  // where the local day is already the 17th.
  return downloadDocument(apiPath`/api/v1/tenant-export/${id}`, `Orvano-eksport-${created_at.slice(0, 10)}.json`);
}

export function loadDeletionRequests(): Promise<DeletionRequests> {
  return apiRequest('/tenant-deletion');
}

export function requestDeletion(order: DeletionOrder): Promise<unknown> {
  return apiRequest('/tenant-deletion', order);
}

export function withdrawDeletion({ id, version }: TenantDeletionRequest): Promise<unknown> {
  const body = { expected_version: version };
  // The state in which a successful withdrawal leaves the request, to be compared with the list
  // that loadDeletionRequests fetches.
  const leaves = { status: 'withdrawn' };
  return apiChange(apiPath`/tenant-deletion/${id}/withdraw`, body, loadDeletionRequests, { leaves });
}

/**
 * The status is one of the view keys of the queue, including 'all', which is sent like the others.
 */
export function loadDeletionQueue(status: string): Promise<Items<QueuedDeletionRequest>> {
  return apiRequest(withQuery('/platform/deletion-requests', { status }));
}

export function scheduleDeletion({ id, version }: TenantDeletionRequest, plan: DeletionPlan): Promise<unknown> {
  const body = { expected_version: version, ...plan };
  // Looks in 'all' and not in the view on screen, because a request that has just been scheduled
  // no longer belongs among the requested ones and would be missing there.
  return apiChange(apiPath`/platform/deletion-requests/${id}/schedule`, body, () => loadDeletionQueue('all'));
}
