/*
 * Holds the panels for setting up a second factor: confirming who asks, entering the first code
 * from the authenticator app, and keeping the recovery codes. Each panel hands its result to a
 * callback and makes no request itself, so the parent decides which one is shown and what follows.
 * The parent also passes busy, the name of the running step: it marks the button of that step and
 * disables the others, so two steps cannot be started side by side.
 */
import { useState } from 'preact/hooks';
import { Button, Icon, TextField, takeFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { Confirmation } from './api';
import { ConfirmationFields } from './ConfirmationFields';
import { emptyConfirmation } from './security';

interface SetupFormProps {
  /** The account has a second factor already: it confirms its own change. */
  enabled: boolean;
  /** It takes the place of another panel. */
  focus: boolean;
  /**
   * "start" or "rotate" while that step runs, "" when nothing does. Another value disables both
   * buttons without marking either as busy.
   */
  busy: string;
  /**
   * Gets the fields as they were typed, untrimmed and with empty codes included.
   */
  onStart: (confirmation: Confirmation) => void;
  onRotate: (confirmation: Confirmation) => void;
}

/**
 * Serves both the first setup and a change of the app. Code fields and the button for new recovery
 * codes appear only when a second factor is enabled, as there is no code to ask for before that.
 */
export function SetupForm({ enabled, focus, busy, onStart, onRotate }: SetupFormProps) {
  const [confirmation, setConfirmation] = useState(emptyConfirmation);
  // Needed for the rotate button alone. It does not submit the form, so the browser's check of the
  // fields does not run for it; its disabled state asks for a password and one of the two codes
  // instead. A password with an otp of "" and a recovery of " " keeps it disabled.
  const { password, otp, recovery } = confirmation;
  return (
    <form
      class="acc-form"
      onSubmit={(event) => {
        event.preventDefault();
        onStart(confirmation);
      }}
    >
      <h2 ref={focus ? takeFocus : undefined} tabIndex={-1}>
        {translate(enabled ? 'Zmień aplikację uwierzytelniającą' : 'Dodaj aplikację uwierzytelniającą')}
      </h2>
      <ConfirmationFields
        value={confirmation}
        onChange={setConfirmation}
        codes={
          enabled
            ? { otp: translate('Bieżący kod 2FA'), recovery: translate('Lub niewykorzystany kod odzyskiwania') }
            : undefined
        }
      />
      <div class="line">
        <Button icon="ShieldCheck" busy={busy === 'start'} disabled={busy !== ''}>
          {translate('Rozpocznij konfigurację')}
        </Button>
        {enabled && (
          <Button
            type="button"
            secondary
            busy={busy === 'rotate'}
            disabled={busy !== '' || !password || !(otp.trim() || recovery.trim())}
            onClick={() => onRotate(confirmation)}
          >
            {translate('Wymień kody odzyskiwania')}
          </Button>
        )}
      </div>
    </form>
  );
}

interface ConfirmationFormProps {
  secret: string;
  /**
   * "confirm" while the code is being checked, "" when nothing runs.
   */
  busy: string;
  onConfirm: (code: string) => void;
}

/**
 * Shows the secret to be entered in the app and takes the first code back. The code stays text, so
 * leading zeros survive: "012345" matches the pattern of six digits, where a number would lose its
 * first one.
 */
export function ConfirmationForm({ secret, busy, onConfirm }: ConfirmationFormProps) {
  const [code, setCode] = useState('');
  return (
    <form
      class="acc-form"
      onSubmit={(event) => {
        event.preventDefault();
        onConfirm(code);
      }}
    >
      <p>{translate('W aplikacji uwierzytelniającej dodaj konto Orvano z tym kluczem:')}</p>
      <code class="acc-secret">{secret}</code>
      <p class="sub">{translate('Konfiguracja wygasa po 10 minutach. Nie udostępniaj klucza innym osobom.')}</p>
      <TextField
        label={translate('Kod z aplikacji uwierzytelniającej')}
        ref={takeFocus}
        value={code}
        onValue={setCode}
        inputMode="numeric"
        autocomplete="one-time-code"
        pattern="[0-9]{6}"
        maxLength={6}
        title={translate('Sześć cyfr z aplikacji uwierzytelniającej')}
        required
      />
      <div class="line">
        <Button busy={busy === 'confirm'} disabled={busy !== ''}>
          {translate('Potwierdź drugi składnik')}
        </Button>
      </div>
    </form>
  );
}

interface RecoverySheetProps {
  codes: readonly string[];
  /**
   * "keep" while the parent acts on onKept; the arrow then leaves the button.
   */
  busy: string;
  onKept: () => void;
}

/** The only time that the codes are shown. */
export function RecoverySheet({ codes, busy, onKept }: RecoverySheetProps) {
  // The heading takes the focus when the sheet appears, and tabIndex -1 allows that without adding
  // it to the tab order. The codes serve as list keys, so they must differ from one another.
  return (
    <div class="acc-form">
      <h2 ref={takeFocus} tabIndex={-1}>
        {translate('Zachowaj kody odzyskiwania')}
      </h2>
      <p>
        {translate(
          'Każdy kod wykorzystasz raz, razem z hasłem, gdy utracisz dostęp do aplikacji uwierzytelniającej. Wyświetlamy je tylko teraz. Zapisz je prywatnie, poza aplikacją.',
        )}
      </p>
      <ul class="acc-codes">
        {codes.map((code) => (
          <li key={code}>{code}</li>
        ))}
      </ul>
      <div class="line">
        <Button type="button" busy={busy === 'keep'} disabled={busy !== ''} onClick={onKept}>
          {translate('Zachowałem kody — kontynuuj')}
          {busy !== 'keep' && <Icon name="ArrowRight" size={18} />}
        </Button>
      </div>
    </div>
  );
}
