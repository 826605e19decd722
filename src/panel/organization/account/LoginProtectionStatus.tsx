/*
 * Shows one of two states of the account's sign-in, and below it the rule behind them. A lock
 * brings its end time and a link for changing the password; otherwise the protection is reported
 * as on, with the number of failed attempts if there were some. The component keeps no state and
 * renders only what it is given.
 */
import { formatTime } from '../../../core/time';
import { Icon, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { LoginProtection } from './api';
import { PasswordLink } from './PasswordLink';

/** Whether signing in is open, and how the account is kept from people who guess its password. */
export function LoginProtectionStatus({ protection }: { protection: LoginProtection }) {
  // The default of 0 covers a missing count, so no line about failures appears then. A missing or
  // null policy, or a null field in it, falls back to 10 attempts, 15 minutes and 3 free failures
  // in the text below.
  const { locked_until, failed_attempts = 0, policy } = protection;
  return (
    <div class="acc-protection">
      {locked_until ? (
        <>
          <span class="ov-status red">
            <Icon name="LockKeyhole" size={13} />
            {translate('Logowanie wstrzymane do {0}', formatTime(locked_until))}
          </span>
          <Notice tone="red" action={<PasswordLink>{translate('Zmień hasło')}</PasswordLink>}>
            {translate(
              'Po wielu nieudanych próbach logowanie na to konto zostało tymczasowo wstrzymane. Jeżeli to nie Ty, zmień hasło i zakończ nieznane sesje.',
            )}
          </Notice>
        </>
      ) : (
        <>
          <span class="ov-status green">
            <Icon name="ShieldCheck" size={13} />
            {translate('Ochrona przed zgadywaniem hasła włączona')}
          </span>
          {failed_attempts > 0 && (
            <p class="sub">{translate('Nieudane próby logowania od ostatniego udanego: {0}.', failed_attempts)}</p>
          )}
        </>
      )}
      <p class="sub">
        {translate(
          'Po {0} nieudanych próbach z rzędu wstrzymujemy logowanie na {1} min i wysyłamy powiadomienie. Kolejne próby po pierwszych {2} błędach wymagają krótkiej przerwy.',
          policy?.lock_after ?? 10,
          policy?.lock_minutes ?? 15,
          policy?.free_failures ?? 3,
        )}
      </p>
    </div>
  );
}
