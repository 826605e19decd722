/*
 * Signs people in and restores lost access with one form that has three modes. SignInPage takes
 * the token from the address and gives it to Visit, which derives the mode from it and from the
 * recover flag. On submit, Visit reads the fields by their input names and either posts them to
 * log in or hands them to recoverAccess. The action hook holds the busy state and the error, while
 * a notice reports a successful recovery step.
 */
import { useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { apiRequest, errorCode, failureText } from '../core/api';
import { useAction, useFragmentToken } from '../core/hooks';
import { hasSessionExpired } from '../core/session';
import {
  Button,
  EntryPage,
  ErrorNote,
  Icon,
  Logo,
  Notice,
  PasswordEntry,
  SecondFactorField,
  TextField,
  takeFocus,
} from '../ui';
import { getLanguage, text, translate, translateServerMessage } from '../ui/translation';
import './sign-in.css';

/**
 * Derived on every drawing, not stored: without recover it is "sign-in", whatever the token; with
 * recover, a token gives "reset" and an empty one gives "request".
 */
type Mode = 'sign-in' | 'request' | 'reset';

const exampleAddress = 'anna@przyklad.pl';

interface SignInPageProps {
  recover?: boolean;
  /** The form stays locked until it has led on. */
  onSuccess?: () => Promise<void>;
}

export function SignInPage(props: SignInPageProps) {
  // The link may be opened while the page that asked for it still stands; then a new visit begins.
  const token = useFragmentToken();
  // Without the key, the notice from a sent request would survive the arrival of a token. Visit
  // would then take the reset for finished and hide the password fields.
  return <Visit key={token} token={token} {...props} />;
}

function Visit({ recover = false, onSuccess, token }: SignInPageProps & { token: string }) {
  const mode: Mode = !recover ? 'sign-in' : token ? 'reset' : 'request';
  const { run, busy, error } = useAction();
  // In reset mode a filled notice also marks the work as done, so recoverAccess must not return an
  // empty text.
  const [notice, setNotice] = useState('');
  // Stays true for the rest of the visit once the server has asked, so the field remains through
  // further attempts.
  const [asksSecondFactor, askSecondFactor] = useState(false);
  /** The link from the letter works once. */
  const isReset = mode === 'reset' && notice !== '';

  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    // Read before the asynchronous work begins, because currentTarget is set only while the event
    // is being handled. The keys are the names of the inputs that the current mode draws.
    const fields = Object.fromEntries(new FormData(event.currentTarget as HTMLFormElement)) as Record<string, string>;
    void run(async () => {
      try {
        if (mode === 'sign-in') {
          await apiRequest('/auth/login', fields);
          // Awaited inside run, so the form stays busy until the session is checked and the
          // panel's address is set.
          await onSuccess?.();
        } else {
          setNotice(await recoverAccess(token, fields));
        }
      } catch (problem) {
        // The error is thrown on after the flag is set, so that run still sees a failure and its
        // message appears. The next submit reads the form anew, with the second-factor field in
        // it.
        if (errorCode(problem) === 'MFA_REQUIRED') askSecondFactor(true);
        throw problem;
      }
    });
  };

  // After a finished reset the fields and the submit button give way to a link to signing in. The
  // notice then takes the focus, which tabIndex -1 allows for a paragraph without adding it to the
  // tab order.
  return (
    <EntryPage photo="hero" photoSize="55vw" slogan={<Slogan />} foot={<Foot />}>
      <Logo />
      <p class="eyebrow">{translate('TWOJA PRZESTRZEŃ ORVANO')}</p>
      <h1>{translate(recover ? 'Odzyskaj dostęp.' : 'Dobrze Cię widzieć.')}</h1>
      <p>
        {translate(recover ? 'Bezpiecznie wróć do swojej przestrzeni.' : 'Zaloguj się i bądź bliżej swoich zajęć.')}
      </p>
      <form onSubmit={submit}>
        {mode === 'sign-in' && hasSessionExpired() && (
          <Notice tone="amber" live="status">
            {translate('Sesja wygasła. Zaloguj się ponownie.')}
          </Notice>
        )}
        {mode === 'sign-in' && <SignInFields />}
        {mode === 'request' && <AddressField />}
        {mode === 'reset' && !isReset && <NewPasswordFields />}
        {asksSecondFactor && !isReset && <SecondFactorField backLabel={translate('Mam dostęp do aplikacji 2FA')} />}
        <ErrorNote>{failureText(error)}</ErrorNote>
        {notice && (
          <p ref={isReset ? takeFocus : undefined} class="sign-notice" role="status" tabIndex={-1}>
            <Icon name="CircleCheck" size={16} />
            {translateServerMessage(notice)}
          </p>
        )}
        {isReset ? (
          <Button href="/logowanie">
            {translate('Przejdź do logowania')}
            <Icon name="ArrowRight" size={18} />
          </Button>
        ) : (
          <Button busy={!!busy}>
            {busy ? translate('Proszę czekać…') : translate(recover ? 'Kontynuuj' : 'Zaloguj się')}
            {!busy && <Icon name="ArrowRight" size={18} />}
          </Button>
        )}
      </form>
      {!isReset && (
        <nav class="sign-links" aria-label={translate('Inne sposoby wejścia')}>
          {recover ? (
            <Link href="/logowanie">{translate('Przejdź do logowania')}</Link>
          ) : (
            <>
              <Link href="/odzyskaj-haslo">{translate('Nie pamiętasz hasła?')}</Link>
              <Link href="/rejestracja">{translate('Prowadzisz zajęcia? Dołącz do Orvano')}</Link>
            </>
          )}
        </nav>
      )}
    </EntryPage>
  );
}

/** Gives what to say about it, in Polish. */
async function recoverAccess(token: string, fields: Record<string, string>): Promise<string> {
  if (token) {
    // Compared here, before any request: "password2" is not sent to the server. The error takes
    // the same way to the screen as a failed request.
    if (fields.password !== fields.password2) throw new Error(translate('Hasła nie są takie same'));
    const answer = await apiRequest<{ message?: string }>('/auth/reset', { token, password: fields.password });
    return answer.message || text('Hasło zostało zmienione. Możesz się zalogować.');
  }
  // The fallback text says "if the account exists", so it does not reveal whether the address is
  // known. It is returned in Polish, and Visit translates it when drawing.
  const answer = await apiRequest<{ message?: string }>('/auth/forgot', { email: fields.email, locale: getLanguage() });
  return answer.message || text('Jeśli konto istnieje, wysłaliśmy link do ustawienia nowego hasła.');
}

function Foot() {
  return (
    <>
      <svg class="sign-lines" viewBox="0 0 390 240" preserveAspectRatio="xMaxYMid slice" aria-hidden="true">
        <path class="gold" d="M-10 196 400 96" />
        <circle class="purple" cx="396" cy="120" r="104" />
        <circle class="green" cx="-22" cy="132" r="82" />
      </svg>
      <p class="sign-assure">
        <Icon name="ShieldCheck" size={16} />
        {translate('Bezpieczny dostęp. Prywatność Twojej organizacji.')}
      </p>
    </>
  );
}

function Slogan() {
  return (
    <>
      <p class="eyebrow">{translate('WIĘCEJ NIŻ ZAJĘCIA.')}</p>
      <h2>
        {translate('Wszystkie pasje.')}
        <br />
        {translate('Jedno miejsce.')}
      </h2>
      <p>
        {translate('Małe kroki. Wielkie możliwości.')}
        <br />
        {translate('Lepsze jutro zaczyna się dziś.')}
      </p>
      <small>{translate('Zdjęcie ilustracyjne. Ludzie · Pasja · Rozwój.')}</small>
    </>
  );
}

/**
 * The first field takes an alias as well as an address, so it does not ask for type "email" as
 * AddressField does; the browser's address check would refuse an alias.
 */
function SignInFields() {
  return (
    <>
      <TextField
        label={translate('E-mail lub alias')}
        id="email"
        name="email"
        autocomplete="username"
        autocapitalize="none"
        spellcheck={false}
        required
        placeholder={translate('{0} lub własny alias', exampleAddress)}
      />
      <PasswordEntry
        label={translate('Hasło')}
        id="password"
        name="password"
        autocomplete="current-password"
        required
        placeholder={translate('Wpisz hasło')}
      />
    </>
  );
}

/**
 * Shares the id "email" with the sign-in field, which works because the modes exclude each other
 * and the two are not drawn together.
 */
function AddressField() {
  return (
    <TextField
      label={translate('E-mail')}
      id="email"
      name="email"
      type="email"
      autocomplete="username"
      required
      placeholder={exampleAddress}
    />
  );
}

function NewPasswordFields() {
  // These names become the keys that recoverAccess compares, so renaming one here means changing
  // it there too. The placeholder's 12 characters must match minLength below.
  const fields = [
    { name: 'password', label: translate('Nowe hasło'), placeholder: translate('Co najmniej 12 znaków') },
    { name: 'password2', label: translate('Powtórz nowe hasło') },
  ];
  return fields.map(({ name, label, placeholder }) => (
    <PasswordEntry
      key={name}
      label={label}
      id={name}
      name={name}
      autocomplete="new-password"
      required
      minLength={12}
      placeholder={placeholder}
    />
  ));
}
