/*
 * Describes the data of the privacy desk and wraps its four requests: the overview, the search,
 * the preview for one participant and the anonymization itself. The last two share the
 * participant's path, so the preview shows what the final request is about to act on.
 */
import { apiPath, apiRequest, withQuery } from '../../../core/api';
import type { Proof } from '../account/api';

export interface PendingDeletion {
  id: string;
  name: string;
  role: string;
  scheduled_for?: string | null;
  /** "held" waits; any other is scheduled. */
  status: string;
}

export interface PrivacyOverview {
  pending_account_deletions?: PendingDeletion[] | null;
  /**
   * Feeds the pill and the count on the archived tab; the desk shows a missing or null number as
   * 0.
   */
  participants?: { anonymized?: number | null; archived_not_anonymized?: number | null } | null;
}

export interface PrivacyParticipant {
  id: string;
  name: string;
  birth_year?: number | null;
  anonymized: boolean;
  anonymized_at?: string | null;
  archived: boolean;
}

export interface PrivacyQuery {
  q: string;
  archived: 'archived' | 'active' | 'all';
}

export interface PrivacyParticipants {
  items: PrivacyParticipant[];
  /** Of all matches, which may be more than `items` holds. */
  total: number;
}

export type RemovedKind =
  | 'contact_and_notes'
  | 'guardian_links'
  | 'pickup_persons'
  | 'pickup_log'
  | 'attendance_notes'
  | 'absence_reasons'
  | 'history_versions'
  | 'bank_transfer_texts';

export type KeptKind = 'invoices' | 'payments' | 'attendance' | 'enrollments';

export interface AnonymizationPreview {
  /**
   * A single entry is enough for the dialog to withhold the form.
   */
  blockers?: { code: string; message: string }[] | null;
  mfa_enabled?: boolean;
  /**
   * A kind that is missing or null is treated like zero and gets no line.
   */
  removes?: Partial<Record<RemovedKind, number | null>> | null;
  keeps?: Partial<Record<KeptKind, number | null>> | null;
  open_balance?: number | null;
}

/**
 * Builds on Proof, so the password and any second factor travel in the same body. The type of
 * confirm admits only true, which makes each caller state it.
 */
export interface Anonymization extends Proof {
  confirm: true;
  reason: string;
}

export function loadPrivacyOverview(): Promise<PrivacyOverview> {
  return apiRequest('/privacy/overview');
}

/**
 * The text is encoded here, so "a&b" goes out as "a%26b" and cannot start another parameter. The
 * remaining fields, now just archived, are added by withQuery, and a new filter in PrivacyQuery
 * would join them without a change here.
 */
export function findParticipants({ q, ...filter }: PrivacyQuery): Promise<PrivacyParticipants> {
  return apiRequest(withQuery(`/privacy/participants?q=${encodeURIComponent(q)}`, filter));
}

export function previewAnonymization({ id }: PrivacyParticipant): Promise<AnonymizationPreview> {
  return apiRequest(apiPath`/privacy/participants/${id}`);
}

export function anonymize({ id }: PrivacyParticipant, body: Anonymization): Promise<{ message?: string }> {
  return apiRequest(apiPath`/privacy/participants/${id}/anonymize`, body);
}
