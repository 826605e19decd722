import { entryOf } from '../../../core/tables';
import type { IconName } from '../../../ui';
import { text } from '../../../ui/translation';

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

interface EventLabel {
  label: string;
  icon: IconName;
}

const events: Readonly<Record<string, EventLabel>> = {
  'auth.account_locked': { label: text('Wstrzymano logowanie po nieudanych próbach'), icon: 'LockKeyhole' },
  'mfa.enabled': { label: text('Włączono weryfikację dwuetapową'), icon: 'ShieldCheck' },
  'mfa.recovery_rotated': { label: text('Wymieniono kody odzyskiwania'), icon: 'KeyRound' },
  'sessions.revoked_others': { label: text('Zakończono pozostałe sesje'), icon: 'Smartphone' },
  'session.revoked': { label: text('Zakończono sesję na urządzeniu'), icon: 'Smartphone' },
  'account.deletion_scheduled': { label: text('Zaplanowano usunięcie konta'), icon: 'CalendarClock' },
  'account.deletion_cancelled': { label: text('Anulowano usunięcie konta'), icon: 'RotateCcw' },
  'member.ownership_transferred': { label: text('Zmiana właściciela organizacji'), icon: 'Crown' },
  'tenant_deletion.requested': { label: text('Złożono wniosek o zamknięcie organizacji'), icon: 'Building2' },
  'account.data_exported': { label: text('Pobrano kopię danych'), icon: 'Download' },
};

export function securityEventLabel(action: string): EventLabel {
  return (
    entryOf(events, action) ?? {
      label: text('Zdarzenie bezpieczeństwa'),
      icon: 'Info',
    }
  );
}

/** What a person enters to confirm a change to the account. */
export interface Confirmation {
  password: string;
  otp: string;
  recovery: string;
}

export const emptyConfirmation: Confirmation = { password: '', otp: '', recovery: '' };

/** The confirmation as the server takes it: a code that was not entered is left out, not sent empty. */
export function confirmationBody({ password, otp, recovery }: Confirmation): Partial<Confirmation> {
  return {
    password,
    ...(otp.trim() && { otp: otp.trim() }),
    ...(recovery.trim() && { recovery: recovery.trim() }),
  };
}
