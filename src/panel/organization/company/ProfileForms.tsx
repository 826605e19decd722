/*
 * Renders the two editable parts of the company profile, identification data and contact with
 * retention, over one shared draft. Each control reads its value from the draft and writes back on
 * input, with the server's objection and the busy state attached. ProfileForm gives both the same
 * frame and save bar. Nothing is sent from here: onSave leaves that to the page, which saves the
 * draft as a whole, so a save from either form covers the edits made in both.
 */
import type { ComponentChildren } from 'preact';
import { Button, FormCard, FormSection, NumberField, SaveBar, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { CompanyText } from './api';
import type { ProfileDraft } from './draft';

interface FormProps {
  /** More stands below the form. */
  followed?: boolean;
  draft: ProfileDraft;
  /** The server's objections, by field. */
  errors: Record<string, string>;
  /** The answer of a running write would replace whatever is typed meanwhile. */
  busy: boolean;
  /**
   * Gets no content, as the owner of the draft already has it.
   */
  onSave: () => void;
}

/** Ties the controls to the draft. */
function controls({ draft, errors, busy }: FormProps) {
  const { content, change, setText } = draft;
  // The field's name is also the key of its objection, so the two must match. A field without an
  // objection gets undefined.
  const shared = (name: string) => ({ error: errors[name], disabled: busy });
  return {
    // Null and undefined are shown as an empty string, so the input has a defined value; the draft
    // itself changes only on input. The type admits just the text fields, so a period or a list
    // cannot be tied to a text control by mistake.
    line: (name: CompanyText) => ({
      ...shared(name),
      maxLength: 250,
      value: content[name] ?? '',
      onValue: (value: string) => setText(name, value),
    }),
    // Typing '12' stores the number 12. Clearing the field gives '', which Number turns into 0,
    // and `||` shows that 0 as an empty field again; with `??` a 0 would appear in it. The upper
    // limit differs between the periods, so the form sets it.
    period: (name: 'contact_retention_months' | 'account_retention_days') => ({
      ...shared(name),
      min: 1,
      value: content[name] || '',
      onValue: (value: string) => change({ [name]: Number(value) }),
    }),
    // Each line is one entry, and blank lines are kept while typing: 'a' and Enter give ['a', ''],
    // which is joined back to 'a' and a line break. Dropping empty entries here would swallow the
    // line break at once, and a second entry could not be started.
    list: (name: 'contact_apps' | 'contact_topics') => ({
      ...shared(name),
      rows: 7,
      value: (content[name] ?? []).join('\n'),
      onValue: (value: string) => change({ [name]: value.split('\n') }),
    }),
  };
}

/**
 * Every field here goes through `line`, so all share the limit of 250 characters and the lookup of
 * objections. The spread stands last and wins over an equally named prop written before it.
 */
export function CompanyForm(props: FormProps) {
  const { line } = controls(props);
  return (
    <ProfileForm {...props} title={translate('Dane identyfikacyjne i rozliczeniowe')}>
      <FormSection icon="Building2" title={translate('Dane firmy')}>
        <TextField span="half" label={translate('Pełna nazwa firmy')} {...line('legal_name')} />
        <TextField span="half" label={translate('Nazwa handlowa')} {...line('trade_name')} />
        <TextField span="third" label={translate('NIP')} {...line('tax_no')} />
        <TextField span="third" short label={translate('REGON (opcjonalnie)')} {...line('regon')} />
        <TextField span="third" short label={translate('KRS (opcjonalnie)')} {...line('krs')} />
      </FormSection>
      <FormSection icon="MapPin" title={translate('Adres')}>
        <TextField label={translate('Ulica i numer')} {...line('street')} />
        <TextField span="third" short label={translate('Kod pocztowy')} {...line('postal_code')} />
        <TextField span="third" short label={translate('Miejscowość')} {...line('city')} />
        <TextField span="third" label={translate('Kraj · kod ISO, np. PL')} {...line('country')} />
      </FormSection>
      <FormSection icon="Wallet" title={translate('Rozliczenia')}>
        <TextField label={translate('Rachunek bankowy · NRB / PL IBAN')} {...line('bank_account')} />
        <TextField span="half" type="email" label={translate('E-mail do rozliczeń')} {...line('billing_email')} />
        <TextField span="half" type="url" label={translate('Strona HTTPS')} {...line('website')} />
      </FormSection>
    </ProfileForm>
  );
}

/**
 * `isOperator` is taken out because the frame has no use for it; the other props go on unchanged.
 * For other companies the two lists of the contact form are not rendered, but hiding them does not
 * touch their values in the draft.
 */
export function ContactForm({ isOperator, ...props }: FormProps & { isOperator: boolean }) {
  const { line, period, list } = controls(props);
  return (
    <ProfileForm {...props} title={translate('Obsługa kontaktu i przejrzystość')}>
      <FormSection icon="Mail" title={translate('Kontakt')}>
        <TextField span="half" type="email" label={translate('E-mail do kontaktu')} {...line('contact_email')} />
        <TextField
          span="half"
          type="email"
          label={translate('E-mail do praw dotyczących danych')}
          {...line('privacy_email')}
        />
        <TextField span="half" type="tel" label={translate('Telefon')} {...line('phone')} />
      </FormSection>
      <FormSection icon="Archive" title={translate('Przechowywanie danych')}>
        <TextField span="half" label={translate('Dostawca hostingu')} {...line('hosting_provider')} />
        <TextField span="half" label={translate('Region przechowywania danych')} {...line('hosting_region')} />
        <NumberField
          span="half"
          max={60}
          label={translate('Planowany okres przechowywania zapytań (miesiące)')}
          {...period('contact_retention_months')}
        />
        <NumberField
          span="half"
          max={365}
          label={translate('Planowany okres zamknięcia konta (dni)')}
          {...period('account_retention_days')}
        />
        {isOperator && (
          <>
            <TextAreaField
              span="half"
              label={translate('Aplikacje w formularzu kontaktowym · jedna na wiersz')}
              {...list('contact_apps')}
            />
            <TextAreaField
              span="half"
              label={translate('Tematy rozmowy · jeden na wiersz')}
              {...list('contact_topics')}
            />
          </>
        )}
        <p class="footnote">
          {translate('Okresy opisują politykę firmy; nie uruchamiają automatycznego kasowania danych.')}
          {isOperator &&
            translate(' Listy publicznego formularza usługodawcy zmieniają się po publikacji profilu platformy.')}
        </p>
      </FormSection>
    </ProfileForm>
  );
}

/**
 * The version in the save bar is the one the draft started from, so it does not move with typing.
 * `followed` is optional and a missing value counts as false: CompanyForm gets none, and its bar
 * is the last thing on the screen.
 */
function ProfileForm({
  title,
  draft,
  busy,
  followed,
  onSave,
  children,
}: FormProps & { title: string; children: ComponentChildren }) {
  // Saving hangs on the form's submit event and not on a click, so Enter in a text field saves
  // too. Without preventDefault the browser would submit the form itself and load a page, and the
  // draft held in memory would be lost.
  const submit = (event: Event) => {
    event.preventDefault();
    onSave();
  };
  return (
    // The draft outlasts the other tabs, and asks by itself.
    <form class="block" aria-label={title} data-kept onSubmit={submit}>
      <FormCard title={title}>{children}</FormCard>
      <SaveBar last={!followed} state={translate('Profil · wersja {0}', draft.source.version)}>
        <Button icon="Check" busy={busy}>
          {translate(busy ? 'Zapisywanie…' : 'Zapisz profil firmy')}
        </Button>
      </SaveBar>
    </form>
  );
}
