/*
 * Shows how an account is protected: login alias, second factor, recovery codes, active sessions
 * and the history of events. Changes to the second factor and to sessions go through `change`,
 * which runs the write as a named action and then reloads what is displayed. The main card shows
 * new recovery codes if there are any, otherwise a set-up under way, otherwise the form that
 * starts one. With `required`, that card stands alone and the history is not loaded.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { failureText } from '../../core/api';
import { useAction, useLoad, useMountedRef } from '../../core/hooks';
import { bringIntoView, ErrorNote, LinkButton, Pill, Skeleton } from '../../ui';
import { plural, translate } from '../../ui/translation';
import { ActiveSessions } from './account/ActiveSessions';
import {
  type AccountSecurityStatus,
  type Confirmation,
  confirmSecondFactor,
  endOtherSessions,
  endSession,
  loadAccount,
  loadSecurityEvents,
  type MfaSetup,
  rotateRecoveryCodes,
  startSecondFactor,
} from './account/api';
import { LoginAliasCard } from './account/LoginAliasCard';
import { LoginProtectionStatus } from './account/LoginProtectionStatus';
import { ConfirmationForm, RecoverySheet, SetupForm } from './account/SecondFactorPanels';
import { SecurityHistory } from './account/SecurityHistory';
import { SettingsCard } from './account/SettingsCard';
import { confirmationBody } from './account/security';
import './account/account.css';

interface AccountSecurityProps {
  /** The organization demands a second factor: only its card is shown, until the person has set it up. */
  required?: boolean;
  /** Called once new recovery codes have been kept. */
  onComplete?: () => unknown;
}

/**
 * Ten minutes in milliseconds, measured on this device's clock from the moment the secret arrived.
 */
const setupLifetime = 10 * 60_000;

export function AccountSecurity({ required = false, onComplete }: AccountSecurityProps) {
  const account = useLoad(loadAccount, { key: 'account' });
  const history = useLoad(required ? null : loadSecurityEvents, { key: 'security-events' });
  const action = useAction();
  const [setup, setSetup] = useState<MfaSetup & { startedAt: number }>();
  const [codes, setCodes] = useState<string[]>();
  // Set once the recovery codes are put away, so that the `SetupForm` that takes their place is
  // told to take the focus. A ref is enough, because the `setCodes` that follows causes the
  // redraw.
  const returned = useRef(false);
  const mounted = useMountedRef();
  const status = account.data?.status;

  // Wraps a write so that busy state and errors are handled in one place. The name given here is
  // what the buttons compare with `action.busy`: `end-others`, for instance, marks the button in
  // `ActiveSessions` that started it.
  const change = (name: string, write: () => Promise<unknown>) =>
    action.run(
      async () => {
        try {
          await write();
        } finally {
          // Both reloads also run after a failed write. The history is not waited for, but the
          // account is, so the action lasts until the reload of the status and the session list
          // has ended.
          void history.reload({ silent: true });
          await account.reload({ silent: true });
        }
      },
      { name },
    );

  const start = (confirmation: Confirmation) =>
    change('start', async () => {
      const { secret } = await startSecondFactor(confirmationBody(confirmation));
      // Storing the secret is what switches the card from `SetupForm` to `ConfirmationForm`.
      setSetup({ secret, startedAt: Date.now() });
    });

  const confirm = (otp: string) =>
    change('confirm', async () => {
      try {
        const answer = await confirmSecondFactor(otp);
        setCodes(answer.recovery_codes);
        // The codes already hide the set-up, but without this the form for the used secret would
        // come back as soon as `keep` clears them.
        setSetup(undefined);
      } catch (error) {
        // Another code can be tried, but no code helps a set-up that has expired.
        if (setup && Date.now() - setup.startedAt >= setupLifetime) setSetup(undefined);
        // Thrown on so that the action fails and the error line has something to show. A wrong
        // code after three minutes leaves the form open for another try; after eleven minutes the
        // same failure also leads back to `SetupForm`.
        throw error;
      }
    });

  // The new codes go to the same `RecoverySheet` as those of a first set-up, so `keep` finishes
  // both.
  const rotate = (confirmation: Confirmation) =>
    change('rotate', async () => {
      const answer = await rotateRecoveryCodes(confirmationBody(confirmation));
      setCodes(answer.recovery_codes);
    });

  const keep = () =>
    action.run(
      async () => {
        // Comes before the codes are cleared, because they cannot be shown again from here once
        // the state is gone. Without an `onComplete`, as on the account screen, there is nothing
        // to wait for and the codes are simply put away.
        await onComplete?.();
        // Whoever asked for the second factor opens the panel now and takes this screen away. When that fails, the
        // codes stay in sight with the button that tries again.
        if (required && mounted.current) throw new Error(translate('Nie udało się sprawdzić sesji. Spróbuj ponownie.'));
        returned.current = true;
        setCodes(undefined);
      },
      { name: 'keep' },
    );

  // A failed action is told before a failed load. The link that tries again depends on the load
  // error alone, so it can stand under the message of an action.
  const error = action.error ?? account.error;
  const errorLine = useRef<HTMLDivElement>(null);
  // Runs when the action's error changes. A failed load does not scroll the page.
  useEffect(() => {
    // The buttons that end sessions stand further down the page.
    if (action.error) bringIntoView(errorLine.current);
  }, [action.error]);

  return (
    <>
      {!required && <LoginAliasCard />}
      <SettingsCard
        alone={required}
        icon="ShieldCheck"
        eyebrow={translate('TWÓJ DOSTĘP. TWOJA KONTROLA.')}
        title={translate(required ? 'Zabezpiecz konto administratora' : 'Bezpieczeństwo konta')}
        lead={translate(
          required
            ? 'Administrator organizacji korzysta z obowiązkowego drugiego składnika. Skonfiguruj go, aby rozpocząć pracę w panelu.'
            : 'Drugi składnik i kody odzyskiwania pomagają chronić Twoją przestrzeń.',
        )}
      >
        {status && <SecondFactorState status={status} />}
        {status?.login_protection && <LoginProtectionStatus protection={status.login_protection} />}
        {codes ? (
          <RecoverySheet codes={codes} busy={action.busy} onKept={keep} />
        ) : setup ? (
          <ConfirmationForm secret={setup.secret} busy={action.busy} onConfirm={confirm} />
        ) : account.loading && !status ? (
          <Skeleton shape="form" count={1} label={translate('Wczytywanie…')} />
        ) : (
          <SetupForm
            enabled={status?.mfa_enabled ?? false}
            focus={returned.current}
            busy={action.busy}
            onStart={start}
            onRotate={rotate}
          />
        )}
        <div ref={errorLine} class="acc-error">
          <ErrorNote>{failureText(error)}</ErrorNote>
          {account.error ? (
            <LinkButton onClick={() => account.reload()}>{translate('Spróbuj ponownie')}</LinkButton>
          ) : null}
        </div>
      </SettingsCard>
      {!required && (
        <>
          <ActiveSessions
            sessions={account.data?.sessions}
            loading={account.loading}
            busy={action.busy}
            onEnd={(session) => change(`end ${session.id}`, () => endSession(session))}
            onEndOthers={() => change('end-others', endOtherSessions)}
          />
          <SecurityHistory events={history.data?.items ?? (history.error ? [] : undefined)} />
        </>
      )}
    </>
  );
}

/**
 * The number of codes left goes through `plural` because Polish needs three forms: 1 kod, 2 kody,
 * 5 kodów.
 */
function SecondFactorState({ status }: { status: AccountSecurityStatus }) {
  return (
    <div>
      {status.mfa_enabled ? (
        <Pill tone="green">
          {translate('2FA włączone · ')}
          {plural(status.recovery_remaining, 'kod dostępny', 'kody dostępne', 'kodów dostępnych')}
        </Pill>
      ) : (
        <Pill tone="gold">{translate('2FA wymaga konfiguracji')}</Pill>
      )}
    </div>
  );
}
