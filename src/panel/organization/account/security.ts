/*
 * Turns action keys into labels with icons, and entered confirmations into request bodies. Both
 * are plain functions without state, so forms and lists can call them while rendering.
 */
import { recoveryCode } from '../../../core/numbers';
import { entryOf } from '../../../core/tables';
import type { IconName } from '../../../ui';
import { text } from '../../../ui/translation';
import type { Confirmation } from './api';

interface EventLabel {
  label: string;
  icon: IconName;
}

/**
 * Keys are the full action names from the server. An action without an entry still gets the
 * general label.
 */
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

/**
 * One shared object serves as the starting value of several forms: replace it with a new one on a
 * change, never write to it.
 */
export const emptyConfirmation: Confirmation = { password: '', otp: '', recovery: '' };

/** The confirmation as the server takes it: a code that was not entered is left out, not sent empty. */
export function confirmationBody({ password, otp, recovery }: Confirmation): Partial<Confirmation> {
  // The password goes out untouched, since spaces may belong to it. A blank code spreads as an
  // empty string, which adds no key; " abcdef 012345 " becomes "abcdef-012345".
  return {
    password,
    ...(otp.trim() && { otp: otp.trim() }),
    ...(recovery.trim() && { recovery: recoveryCode(recovery) }),
  };
}
