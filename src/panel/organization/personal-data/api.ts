/*
 * Describes the account deletion data and wraps the requests around it: load, plan, cancel, and
 * the two ways past an ownership blocker. Planning and cancelling both answer with a full state,
 * which can replace the one held before.
 */
import { apiPath, apiRequest } from '../../../core/api';
import type { Proof } from '../account/api';

export interface AccountDeletionBlocker {
  /** "PLATFORM_ACCOUNT"; any other means that the person is the sole owner of the organization. */
  code: string;
  /**
   * Compared with current_tenant to decide whether the forms can be offered here.
   */
  tenant_id?: string | null;
  tenant_name?: string | null;
  /** The administrators to whom the ownership may pass. */
  candidates?: { id: string; name: string }[] | null;
}

export interface AccountDeletionState {
  /** "none", or a deletion is planned; a "held" one waits. */
  status: string;
  request?: { version: number; scheduled_for: string; held_reason?: string | null } | null;
  days_left?: number | null;
  grace_days: number;
  organizations?: { name: string; role: string }[] | null;
  blockers?: AccountDeletionBlocker[] | null;
  mfa_enabled?: boolean;
  current_tenant?: string;
  protected_test_account?: boolean;
  message?: string;
}

/**
 * A full path, unlike the others here, because it goes to the download button and not through
 * apiRequest.
 */
export const personalExportPath = '/api/v1/me/export';

export function requestDataDeletion(): Promise<{ message?: string }> {
  return apiRequest('/auth/deletion-request', {});
}

/**
 * Shares its path with scheduleAccountDeletion; passing no body is what makes this the reading
 * call.
 */
export function loadAccountDeletion(): Promise<AccountDeletionState> {
  return apiRequest('/auth/account-deletion');
}

export function scheduleAccountDeletion(proof: Proof): Promise<AccountDeletionState> {
  return apiRequest('/auth/account-deletion', { ...proof, confirm: true });
}

/**
 * Sends the version of the request as it was loaded, so the caller should pass the latest state.
 * Without a request, expected_version is undefined.
 */
export function cancelAccountDeletion({ request }: AccountDeletionState): Promise<AccountDeletionState> {
  return apiRequest('/auth/account-deletion/cancel', { expected_version: request?.version });
}

export function transferOwnership(candidateId: string, proof: Proof): Promise<{ message?: string }> {
  return apiRequest(apiPath`/auth/ownership-transfer/${candidateId}`, proof);
}

export function requestOrganizationClosure(proof: Proof): Promise<{ message?: string }> {
  return apiRequest('/auth/organization-closure', proof);
}
