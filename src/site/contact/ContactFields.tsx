/*
 * Draws the inputs of the contact form without keeping their values in state. Their `name`
 * attributes are the contract with the sender, which gathers them through FormData, so each has to
 * match a key of `ContactTexts`. Applications and topics come from the server, and their selects
 * are disabled until then; the customer types are fixed here. The address can preselect a topic
 * through `contactPreset`.
 */
import { useSearch } from 'wouter-preact';
import { Field, SelectField, TextField } from '../../ui';
import { text, translate } from '../../ui/translation';
import type { ContactOptions } from './api';
import { contactPreset } from './preset';

/**
 * The keys are the values sent, in the order in which they are offered. The labels are only marked
 * by `text` here and translated while drawing, because the language can change after this module
 * has loaded.
 */
const customerTypes = {
  organizer: text('Organizator'),
  parent: text('Rodzic'),
  instructor: text('Prowadzący'),
  partner: text('Partner'),
  other: text('Inny'),
};

/** A generated id could be one of the page's too, because a slot is a root of its own. */
const named = (name: string) => ({ name, id: `contact-${name}` });
/**
 * The name and id of `named`, plus the span of a half-width field: `half('email')` gives the name
 * 'email' and the id 'contact-email'.
 */
const half = (name: string) => ({ ...named(name), span: 'half' as const });

/** The fields keep their own values, so what is typed into the page drawn ahead survives the coming of its code. */
export function ContactFields({ options }: { options: ContactOptions | undefined }) {
  // Empty until the options have come, and also when the server sends null.
  const topics = options?.topics ?? [];
  // With no topics yet the preset is an empty string. Once they have come, '?topic=payments' gives
  // 'Płatności i faktury' if the server offers that title, and its option is drawn as the default.
  const { topic } = contactPreset(useSearch(), topics);
  // Both selects with server choices begin with an empty option. It stays selected when no title
  // matches the preset, and `required` then makes the visitor choose. The `honeypot` input is kept
  // out of the tab order and hidden from assistive technology, yet its value is sent like the
  // others.
  return (
    <div class="mk-fields">
      <TextField
        {...half('name')}
        label={translate('Imię i nazwisko')}
        required
        minLength={2}
        maxLength={150}
        autocomplete="name"
      />
      <TextField
        {...half('organization')}
        label={translate('Placówka lub firma (opcjonalnie)')}
        maxLength={150}
        autocomplete="organization"
      />
      <TextField
        {...half('email')}
        label={translate('E-mail')}
        type="email"
        required
        maxLength={254}
        autocomplete="email"
      />
      <TextField
        {...half('phone')}
        label={translate('Telefon (opcjonalnie)')}
        type="tel"
        maxLength={50}
        autocomplete="tel"
      />
      <SelectField
        {...half('application')}
        label={translate('Której aplikacji dotyczy sprawa?')}
        required
        disabled={!options}
      >
        <option value="">{translate('Wybierz aplikację')}</option>
        <Choices titles={options?.applications ?? []} preset="Orvano" />
      </SelectField>
      <SelectField
        {...half('customer_type')}
        label={translate('Typ klienta')}
        required
        options={Object.entries(customerTypes).map(([value, label]) => ({ value, label: translate(label) }))}
      />
      <SelectField {...named('topic')} label={translate('Temat rozmowy')} required disabled={!options}>
        <option value="">{translate('Wybierz temat')}</option>
        <Choices titles={topics} preset={topic} />
      </SelectField>
      <Field id="contact-message" label={translate('Opowiedz nam, czego potrzebujesz')}>
        {(control) => (
          <textarea {...control} name="message" class="textarea" rows={5} required minLength={10} maxLength={6000} />
        )}
      </Field>
      <label class="mk-trap" aria-hidden="true">
        {translate('Dodatkowy adres')}
        <input name="honeypot" tabIndex={-1} autocomplete="off" />
      </label>
    </div>
  );
}

/** The preset is the control's default, so the form also returns to it when it is reset. */
function Choices({ titles, preset }: { titles: readonly string[]; preset: string }) {
  // Titles serve as key, value and label at once, so they must be distinct within a list. The
  // comparison with the preset is exact, and an empty preset marks no option.
  return (
    <>
      {titles.map((title) => (
        <option key={title} value={title} {...{ defaultSelected: title === preset }}>
          {title}
        </option>
      ))}
    </>
  );
}
