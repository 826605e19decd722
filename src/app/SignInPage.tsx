import { useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { useLocationProperty } from 'wouter-preact/use-browser-location';
import { apiRequest, errorCode, errorText } from '../core/api';
import { useAction } from '../core/hooks';
import { isNative } from '../core/session';
import {
  Button,
  ErrorNote,
  Field,
  Icon,
  LanguagePicker,
  LinkButton,
  Logo,
  PasswordField,
  photoSources,
  TextField,
  takeFocus,
} from '../ui';
import { getLanguage, text, translate, translateServerMessage } from '../ui/translation';
import './sign-in.css';

type Mode = 'sign-in' | 'request' | 'reset';

const exampleAddress = 'anna@przyklad.pl';

/** The link in the recovery mail carries its token in the fragment, which never travels to a server. */
function resetToken(): string {
  return new URLSearchParams(window.location.hash.slice(1)).get('token') ?? '';
}

interface SignInPageProps {
  recover?: boolean;
  onSuccess?: () => void;
}

export function SignInPage(props: SignInPageProps) {
  // The link may be opened while the page that asked for it still stands; then a new visit begins.
  const token = useLocationProperty(resetToken);
  return <Visit key={token} token={token} {...props} />;
}

function Visit({ recover = false, onSuccess, token }: SignInPageProps & { token: string }) {
  const mode: Mode = !recover ? 'sign-in' : token ? 'reset' : 'request';
  const { run, busy, error } = useAction();
  const [notice, setNotice] = useState('');
  const [secondFactor, setSecondFactor] = useState<'none' | 'otp' | 'recovery'>('none');

  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    const fields = Object.fromEntries(new FormData(event.currentTarget as HTMLFormElement)) as Record<string, string>;
    void run(async () => {
      try {
        if (mode === 'sign-in') {
          await apiRequest('/auth/login', fields);
          onSuccess?.();
        } else {
          setNotice(await recoverAccess(token, fields));
        }
      } catch (problem) {
        if (errorCode(problem) === 'MFA_REQUIRED') setSecondFactor((now) => (now === 'none' ? 'otp' : now));
        throw problem;
      }
    });
  };

  return (
    <main class="sign">
      <SignInVisual />
      <svg class="sign-lines" viewBox="0 0 390 240" preserveAspectRatio="xMaxYMid slice" aria-hidden="true">
        <path class="gold" d="M-10 196 400 96" />
        <circle class="purple" cx="396" cy="120" r="104" />
        <circle class="green" cx="-22" cy="132" r="82" />
      </svg>
      <section class="sign-entry">
        <div class="sign-top">
          {!isNative && (
            <LinkButton href="/">
              <Icon name="ArrowLeft" size={16} />
              {translate('Strona główna')}
            </LinkButton>
          )}
          <LanguagePicker compact />
        </div>
        <div class="sign-body">
          <Logo />
          <p class="eyebrow">{translate('TWOJA PRZESTRZEŃ ORVANO')}</p>
          <h1>{translate(recover ? 'Odzyskaj dostęp.' : 'Dobrze Cię widzieć.')}</h1>
          <p>
            {translate(recover ? 'Bezpiecznie wróć do swojej przestrzeni.' : 'Zaloguj się i bądź bliżej swoich zajęć.')}
          </p>
          <form onSubmit={submit}>
            {mode === 'sign-in' && <SignInFields />}
            {mode === 'request' && <AddressField />}
            {mode === 'reset' && <NewPasswordFields />}
            {secondFactor !== 'none' && <SecondFactorField kind={secondFactor} onSwitch={setSecondFactor} />}
            <ErrorNote>{error !== undefined && errorText(error)}</ErrorNote>
            {notice && (
              <p class="sign-notice" role="status">
                <Icon name="CircleCheck" size={16} />
                {translateServerMessage(notice)}
              </p>
            )}
            <Button busy={!!busy}>
              {busy ? translate('Proszę czekać…') : translate(recover ? 'Kontynuuj' : 'Zaloguj się')}
              {!busy && <Icon name="ArrowRight" size={18} />}
            </Button>
          </form>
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
        </div>
        <p class="sign-assure">
          <Icon name="ShieldCheck" size={16} />
          {translate('Bezpieczny dostęp. Prywatność Twojej organizacji.')}
        </p>
      </section>
    </main>
  );
}

/** Gives what to say about it, in Polish. */
async function recoverAccess(token: string, fields: Record<string, string>): Promise<string> {
  if (token) {
    if (fields.password !== fields.password2) throw new Error(translate('Hasła nie są takie same'));
    const answer = await apiRequest<{ message?: string }>('/auth/reset', { token, password: fields.password });
    return answer.message || text('Hasło zostało zmienione. Możesz się zalogować.');
  }
  const answer = await apiRequest<{ message?: string }>('/auth/forgot', { email: fields.email, locale: getLanguage() });
  return answer.message || text('Jeśli konto istnieje, wysłaliśmy link do ustawienia nowego hasła.');
}

function SignInVisual() {
  return (
    <section class="sign-visual">
      <img {...photoSources('hero', '55vw')} alt="" />
      <Logo light />
      <div>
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
      </div>
    </section>
  );
}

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
      <Field label={translate('Hasło')} id="password">
        {(control) => (
          <PasswordField
            {...control}
            name="password"
            autocomplete="current-password"
            required
            placeholder={translate('Wpisz hasło')}
          />
        )}
      </Field>
    </>
  );
}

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
  const fields = [
    { name: 'password', label: translate('Nowe hasło'), placeholder: translate('Co najmniej 12 znaków') },
    { name: 'password2', label: translate('Powtórz nowe hasło') },
  ];
  return fields.map(({ name, label, placeholder }) => (
    <Field key={name} label={label} id={name}>
      {(control) => (
        <PasswordField
          {...control}
          name={name}
          autocomplete="new-password"
          required
          minLength={12}
          placeholder={placeholder}
        />
      )}
    </Field>
  ));
}

interface SecondFactorProps {
  kind: 'otp' | 'recovery';
  onSwitch: (kind: 'otp' | 'recovery') => void;
}

function SecondFactorField({ kind, onSwitch }: SecondFactorProps) {
  const isCode = kind === 'otp';
  const rules = isCode
    ? {
        inputMode: 'numeric' as const,
        autocomplete: 'one-time-code' as const,
        pattern: '[0-9]{6}',
        maxLength: 6,
        title: translate('Sześć cyfr z aplikacji uwierzytelniającej'),
      }
    : {
        autocomplete: 'off' as const,
        autocapitalize: 'none' as const,
        spellcheck: false,
        pattern: '[0-9a-fA-F]{6}-[0-9a-fA-F]{6}',
        placeholder: 'xxxxxx-xxxxxx',
        title: translate('Jeden z kodów zapisanych przy włączaniu drugiego składnika'),
      };
  return (
    <Field key={kind} id={kind} label={translate(isCode ? 'Kod uwierzytelniający' : 'Kod odzyskiwania 2FA')}>
      {(control) => (
        <>
          <input {...control} {...rules} class="input" name={kind} required ref={takeFocus} />
          <LinkButton onClick={() => onSwitch(isCode ? 'recovery' : 'otp')}>
            {translate(isCode ? 'Użyj kodu odzyskiwania' : 'Mam dostęp do aplikacji 2FA')}
          </LinkButton>
        </>
      )}
    </Field>
  );
}
