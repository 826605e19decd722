/*
 * Renders the fields of each registration step without keeping any state. Values come down in
 * form, and edits go back up through change as partial updates, mostly by way of tie, which binds
 * one text field to its key. Checking is left to the parent: apart from the look-up button, which
 * waits for a valid number, nothing here stops a wrong value. The consent step differs in that its
 * items are loaded, so it also has to show waiting and failure.
 */
import { useId } from 'preact/hooks';
import { plainNumber } from '../../../core/numbers';
import { Button, ErrorNote, Field, LinkButton, PasswordEntry, SelectField, TextField, tidied } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ConsentCheckboxes } from '../legal/ConsentCheckboxes';
import type { Ticks } from '../legal/consents';
import type { useSignupConsents } from '../legal/signup-consents';
import type { RegistrationTexts } from './api';
import { hasPhone, isValidNip, type RegistrationForm } from './registration';

interface StepProps {
  form: RegistrationForm;
  /**
   * Takes just the fields that changed; the rest of the form is left to the owner of the state.
   */
  change: (values: Partial<RegistrationForm>) => void;
}

/** An untouched field shows as empty, and stays absent from the form. */
const tie = ({ form, change }: StepProps, name: keyof RegistrationTexts | 'password2') => ({
  value: form[name] ?? '',
  // A field that was typed in and then emptied holds '' and no longer counts as absent, so it is
  // sent as ''.
  onValue: (value: string) => change({ [name]: value }),
});

interface OrganizationFieldsProps extends StepProps {
  industries: readonly string[];
  /**
   * 'done' holds only while the number in the field is exactly the one looked up. Editing a digit
   * turns it back to 'idle'.
   */
  lookup: 'idle' | 'busy' | 'done';
  onLookup: () => void;
}

/**
 * The rest parameter gathers form and change into the pair that tie expects. The look-up button
 * needs a valid checksum: for 5260250274 the weighted sum is 169, which leaves 4 when divided by
 * 11, the same as the last digit. During a look-up the number is read-only, so the answer cannot
 * land beside a different one. The slider runs to 1200 but names no figure above 1000: at 1150 the
 * label says more than 1000, while the form holds 1150.
 */
export function OrganizationFields({ industries, lookup, onLookup, ...step }: OrganizationFieldsProps) {
  const { form, change } = step;
  // Links the help text to the number field. The same paragraph is a status region, so the switch
  // to the success text is announced.
  const helpId = useId();
  return (
    <>
      <legend>{translate('Dane organizacji')}</legend>
      <TextField
        label={translate('Nazwa organizacji')}
        autocomplete="organization"
        required
        {...tie(step, 'organization')}
      />
      <div class="reg-line">
        <TextField
          label={translate('NIP (opcjonalnie)')}
          inputMode="numeric"
          placeholder={translate('np. 5260250274')}
          aria-describedby={helpId}
          readOnly={lookup === 'busy'}
          {...tie(step, 'tax_no')}
        />
        <Button
          type="button"
          secondary
          busy={lookup === 'busy'}
          disabled={!isValidNip(form.tax_no ?? '')}
          onClick={onLookup}
        >
          {translate(lookup === 'busy' ? 'Sprawdzam…' : 'Pobierz dane z wykazu VAT')}
        </Button>
        <p id={helpId} class="sub" role="status">
          {translate(
            lookup === 'done'
              ? 'Dane pobrane z wykazu podatników VAT. Sprawdź je przed zapisem.'
              : 'NIP sprawdzamy lokalnie. Pobranie danych korzysta z publicznego wykazu podatników VAT Ministerstwa Finansów.',
          )}
        </p>
      </div>
      <TextField
        label={translate('REGON (opcjonalnie)')}
        inputMode="numeric"
        {...tidied(tie(step, 'regon'), plainNumber)}
      />
      <SelectField
        label={translate('Branża')}
        value={form.industry}
        onValue={(industry) => change({ industry })}
        options={industries.map((value) => ({ value, label: translate(value) }))}
      />
      <Field
        label={
          <>
            {translate('Ilu aktywnych uczestników planujesz? ')}
            <b>{form.participants > 1000 ? translate('ponad 1000') : form.participants}</b>
          </>
        }
      >
        {(control) => (
          <input
            {...control}
            type="range"
            min={1}
            max={1200}
            value={form.participants}
            onInput={(event) => change({ participants: event.currentTarget.valueAsNumber })}
          />
        )}
      </Field>
    </>
  );
}

/**
 * Every field here may stay empty; only a postal code that was entered is checked. Tidying strips
 * spaces but adds no hyphen, so '00 950' becomes '00950', which stepProblem refuses. The phone
 * number also decides whether the consent step offers the box for calls.
 */
export function AddressFields(step: StepProps) {
  return (
    <>
      <legend>{translate('Siedziba i pierwsza placówka')}</legend>
      <TextField label={translate('Ulica i numer')} autocomplete="address-line1" {...tie(step, 'street')} />
      <div class="reg-town">
        <TextField
          label={translate('Kod pocztowy')}
          placeholder="00-000"
          autocomplete="postal-code"
          {...tidied(tie(step, 'postal_code'), (code) => code.replace(/\s/g, ''))}
        />
        <TextField label={translate('Miejscowość')} autocomplete="address-level2" {...tie(step, 'city')} />
      </div>
      <TextField
        label={translate('Nazwa pierwszej placówki (opcjonalnie)')}
        placeholder={translate('np. Siedziba główna')}
        {...tie(step, 'branch')}
      />
      <TextField
        label={translate('Telefon kontaktowy (opcjonalnie)')}
        type="tel"
        autocomplete="tel"
        {...tie(step, 'phone')}
      />
      <p class="sub">{translate('Kolejne placówki, sale i kadrę dodasz po zalogowaniu.')}</p>
    </>
  );
}

/**
 * The required marks do not block the form, since it is submitted with noValidate; stepProblem
 * enforces the rules, among them at least 12 characters. The repeated password serves only for
 * comparison and is dropped from the request.
 */
export function OwnerFields(step: StepProps) {
  return (
    <>
      <legend>{translate('Konto właściciela')}</legend>
      <TextField label={translate('Imię i nazwisko')} autocomplete="name" required {...tie(step, 'name')} />
      <TextField label={translate('E-mail')} type="email" autocomplete="email" required {...tie(step, 'email')} />
      <PasswordEntry
        label={translate('Hasło')}
        placeholder={translate('Co najmniej 12 znaków')}
        autocomplete="new-password"
        required
        {...tie(step, 'password')}
      />
      <PasswordEntry
        label={translate('Powtórz hasło')}
        autocomplete="new-password"
        required
        {...tie(step, 'password2')}
      />
      <p class="sub">
        {translate('Po pierwszym logowaniu włączysz logowanie dwuskładnikowe — jest wymagane dla administracji.')}
      </p>
    </>
  );
}

interface ConsentFieldsProps {
  form: RegistrationForm;
  /**
   * The type follows the hook's own result, so a change there shows up here at compile time.
   */
  consents: ReturnType<typeof useSignupConsents>;
  ticks: Ticks;
  onTick: (key: string, ticked: boolean) => void;
}

/**
 * Loaded data win over an error, and with neither the step shows that it is loading. If the
 * organization list is absent, no boxes appear, and the wizard refuses to send as well, because it
 * asks for that same list. Without a phone number the box for calls is hidden, but its tick is not
 * removed from ticks.
 */
export function ConsentFields({ form, consents: { data, error, retry }, ticks, onTick }: ConsentFieldsProps) {
  return (
    <>
      <legend>{translate('Zgody')}</legend>
      {data ? (
        <ConsentCheckboxes
          items={data.organization ?? []}
          value={ticks}
          onChange={onTick}
          hide={hasPhone(form) ? [] : ['marketing_phone']}
        />
      ) : error ? (
        <ErrorNote>
          {error} <LinkButton onClick={retry}>{translate('Spróbuj ponownie')}</LinkButton>
        </ErrorNote>
      ) : (
        <p class="sub" role="status">
          {translate('Wczytuję…')}
        </p>
      )}
    </>
  );
}
