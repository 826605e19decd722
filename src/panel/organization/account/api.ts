import { apiPath, apiRequest, isAnswerLost } from '../../../core/api';
import { startAnew } from '../../../core/session';

export interface LoginProtection {
  /** Signing in to the account is paused until then. */
  locked_until?: string | null;
  /** Failed sign-ins since the last successful one. */
  failed_attempts?: number;
  policy?: {
    lock_after?: number | null;
    lock_minutes?: number | null;
    free_failures?: number | null;
  } | null;
}

export interface AccountSecurityStatus {
  mfa_enabled: boolean;
  /** Recovery codes that have not been used yet. */
  recovery_remaining: number;
  login_protection?: LoginProtection | null;
}

/** A second factor that waits for its first code; the server forgets it after 10 minutes. */
export interface MfaSetup {
  secret: string;
}

export interface AuthSession {
  id: string;
  /** The user agent of the device. */
  agent: string;
  created_at: string;
  current: boolean;
}

export interface SecurityEvent {
  action: string;
  created_at: string;
  /** Caused by the signed-in person. */
  by_you: boolean;
}

/** What a person enters to confirm a change to the account. */
export interface Confirmation {
  password: string;
  otp: string;
  recovery: string;
}

/** A confirmation without the codes that were not entered. */
export type Proof = Partial<Confirmation>;

interface RecoveryCodes {
  recovery_codes: string[];
}

interface LoginAlias {
  alias: string;
  active: boolean;
  version: number;
}

export async function loadAccount() {
  const [status, sessions] = await Promise.all([
    apiRequest<AccountSecurityStatus>('/auth/security'),
    apiRequest<{ items: AuthSession[] }>('/auth/sessions'),
  ]);
  return { status, sessions: sessions.items };
}

export function loadSecurityEvents(): Promise<{ items: SecurityEvent[] }> {
  return apiRequest('/auth/security/events');
}

export function startSecondFactor(proof: Proof): Promise<MfaSetup> {
  return apiRequest('/auth/mfa/setup', proof);
}

export function confirmSecondFactor(otp: string): Promise<RecoveryCodes> {
  return apiRequest('/auth/mfa/confirm', { otp });
}

export function rotateRecoveryCodes(proof: Proof): Promise<RecoveryCodes> {
  return apiRequest('/auth/mfa/recovery/rotate', proof);
}

export function endSession({ id }: AuthSession) {
  return apiRequest(apiPath`/auth/sessions/${id}`, {}, 'DELETE');
}

export function endOtherSessions() {
  return apiRequest('/auth/sessions/revoke-others', {});
}

export function loadAliases(): Promise<{ items: LoginAlias[] }> {
  return apiRequest('/auth/aliases');
}

export function addAlias(alias: string, proof: Proof) {
  return apiRequest('/auth/aliases', { ...proof, alias });
}

export function switchAlias(alias: string, change: { version?: number; active: boolean }, proof: Proof) {
  return apiRequest(apiPath`/auth/aliases/${alias}`, { ...proof, ...change }, 'PATCH');
}

/**
 * Another organization has other data and maybe another role, so the program starts anew there, at that address. Until
 * then nobody goes on here: it only ends when it fails.
 */
export async function enterOrganization(tenantId: string, address = '/panel'): Promise<void> {
  try {
    await apiRequest('/auth/context', { tenant_id: tenantId });
  } catch (error) {
    // Without an answer the session may speak for the other organization already: only a new start can tell.
    if (!isAnswerLost(error)) throw error;
  }
  startAnew(address);
  return new Promise(() => {});
}
