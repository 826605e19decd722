/*
 * Lets the holder of an invitation link join, with a new account or one that exists. The token
 * from the address keys the form; on submit, accept reads the fields on the page, adds the token,
 * consent flags and language, and posts them. A refusal may switch the mode, which puts other
 * fields on the page for the next try. The outcome lives in useAction: an error leaves the form
 * usable, while a notice disables the button and brings the link for signing in.
 */
import { useEffect, useId, useRef, useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { errorCode, errorStatus, failureText, isAnswerLost } from '../../../core/api';
import { useAction, useForm, useFragmentToken } from '../../../core/hooks';
import { Button, ErrorNote, Icon, Notice, PasswordEntry, SecondFactorField, TextField, takeFocus } from '../../../ui';
import { getLanguage, text, translate, translateServerMessage } from '../../../ui/translation';
import { PasswordLink } from '../account/PasswordLink';
import { ConsentCheckboxes } from '../legal/ConsentCheckboxes';
import { requiredConsentsGiven, signupFlags, type Ticks } from '../legal/consents';
import { useSignupConsents } from '../legal/signup-consents';
import { acceptInvitation } from './api';
import './invite-page.css';

/**
 * Kept as one constant because the page compares the notice with it to choose amber instead of
 * green.
 */
const usedOrExpired = text(
  'To zaproszenie wygasło albo przyjęła je wcześniejsza próba. Spróbuj się zalogować hasłem, które w niej podano. Jeśli nie dostaniesz się do organizacji, poproś o nowe zaproszenie.',
);

/** The server leads from one to the next; there is no way back. */
type Mode = 'new' | 'existing' | 'second-factor';

export function InvitePage() {
  const token = useFragmentToken();
  // Another link, opened while this page stands, begins anew.
  return <Invitation key={token} token={token} />;
}

function Invitation({ token }: { token: string }) {
  const consents = useSignupConsents();
  // Ticks are held apart from the form's own fields, so they outlast a change of mode.
  const { form: ticks, change } = useForm<Ticks>({});
  const [mode, setMode] = useState<Mode>('new');
  // Any notice counts as the end of the form, also usedOrExpired, after which another try makes no
  // sense.
  const { run, busy, error, notice: accepted } = useAction();
  const items = consents.data?.invite;
  /** Whether an earlier try may have used the invitation. */
  const mayBeUsed = useRef(false);
  // Without the check of items, texts still loading would pass for a list with nothing required.
  const ready = !!token && !accepted && !!items && requiredConsentsGiven(items, ticks);

  // The field that a refusal has brought takes the focus; that of the code does so by itself.
  const existingId = useId();
  // Runs after the render that has put the password field on the page, so its id can be found.
  useEffect(() => {
    if (mode === 'existing') document.getElementById(existingId)?.focus();
  }, [mode, existingId]);

  const accept = async (form: HTMLFormElement) => {
    // Takes in only named fields now on the page: password in mode 'new', existing_password
    // afterwards. A password typed for a new account is thus not sent once the mode has changed.
    const shown = Object.fromEntries(new FormData(form));
    try {
      // The flags come after the fields, so a field of the same name cannot replace a boolean with
      // its text.
      return await acceptInvitation({ token, ...shown, ...signupFlags(ticks, 'terms'), locale: getLanguage() });
    } catch (refusal) {
      // These two codes ask for more instead of ending the matter. In 'new', EXISTING_IDENTITY
      // leads to 'existing'; MFA_REQUIRED leads to 'second-factor' from any mode.
      // EXISTING_IDENTITY during 'second-factor' changes nothing, so the code field stays.
      const leads = errorCode(refusal) === 'MFA_REQUIRED' || errorCode(refusal) === 'EXISTING_IDENTITY';
      if (errorCode(refusal) === 'MFA_REQUIRED') setMode('second-factor');
      else if (leads && mode === 'new') setMode('existing');
      else if (!leads && mayBeUsed.current && [404, 409, 410].includes(errorStatus(refusal))) {
        // Returned, not thrown, so that it becomes the notice. If the first answer was lost and
        // the next try gets 409, the first may have succeeded; the same 409 without a lost answer
        // is shown as an error.
        return { message: usedOrExpired };
      }
      // Set after the check above, so a refusal counts only for later tries, and once true it
      // stays true.
      mayBeUsed.current ||= isAnswerLost(refusal);
      throw refusal;
    }
  };

  return (
    <main class="inv-page">
      <form
        class="card"
        onSubmit={(event) => {
          event.preventDefault();
          // The browser clears currentTarget when the event is over, so the form is taken before
          // any waiting.
          const form = event.currentTarget;
          void run(() => accept(form), {
            notice: ({ message }) => message || text('Zaproszenie przyjęte. Możesz się zalogować.'),
          });
        }}
      >
        <header>
          <Icon name="Heart" size={32} />
          <h1>{translate('Dołącz do swojej społeczności.')}</h1>
          <p>{translate('Przyjmij zaproszenie do Orvano i wybierz bezpieczny dostęp.')}</p>
        </header>
        {!token && <Notice tone="amber">{translate('Ten link jest niepełny. Otwórz cały link z zaproszenia.')}</Notice>}
        <TextField label={translate('Imię i nazwisko')} name="name" autocomplete="name" required />
        {mode === 'new' ? (
          <PasswordEntry
            key="new"
            label={translate('Hasło dla nowego konta')}
            name="password"
            autocomplete="new-password"
            placeholder={translate('Co najmniej 12 znaków')}
            minLength={12}
            required
          />
        ) : (
          <PasswordEntry
            key="existing"
            id={existingId}
            label={translate('Potwierdź hasło już istniejącego konta')}
            name="existing_password"
            autocomplete="current-password"
            required
          />
        )}
        {mode !== 'new' && <PasswordLink>{translate('Nie pamiętasz hasła?')}</PasswordLink>}
        {mode === 'second-factor' && <SecondFactorField backLabel={translate('Użyj aplikacji 2FA')} />}
        {items && (
          <ConsentCheckboxes items={items} value={ticks} onChange={(key, ticked) => change({ [key]: ticked })} />
        )}
        <ErrorNote>{consents.error}</ErrorNote>
        <Button busy={!!busy} disabled={!ready}>
          {translate('Przyjmij zaproszenie')}
          <Icon name="ArrowRight" size={18} />
        </Button>
        <ErrorNote>{failureText(error)}</ErrorNote>
        {accepted ? (
          <>
            <Notice tone={accepted === usedOrExpired ? 'amber' : 'green'} live="status">
              {translateServerMessage(accepted)}
            </Notice>
            {/* Loads the page anew, so that nothing of an earlier session or of the link stays behind. */}
            <a ref={takeFocus} class="button" href="/logowanie">
              {translate('Zaloguj się')}
            </a>
          </>
        ) : (
          // An old link leads here too. Its way back would be a circle, and whoever is signed in needs no form.
          <p class="sub">
            {translate('Zaproszenie jest już przyjęte? ')}
            <Link class="small-link" href="/panel">
              {translate('Zaloguj się')}
            </Link>
          </p>
        )}
      </form>
    </main>
  );
}
