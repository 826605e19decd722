/*
 * Shows the registration wizard until it reports success, then replaces the whole page with a
 * confirmation and the next steps. The switch rests on one piece of state, which is empty until
 * the wizard hands over an e-mail address and a message. Both views use the same photo settings
 * and link to the sign-in page.
 */
import { useState } from 'preact/hooks';
import { Button, EntryPage, Icon, LinkButton, takeFocus } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import { RegistrationWizard } from './RegistrationWizard';
import './registration.css';

const photo = { photo: 'education', photoSize: '(max-width: 900px) 100vw, 45vw' };

/** The public page on which an organization registers itself, with its first place and its owner. */
export function OrganizationRegistration() {
  // Nothing here resets this, so once it is set the wizard does not come back until the page is
  // mounted anew.
  const [done, setDone] = useState<{ email?: string; message?: string }>();

  // Tests for the object and not for its fields: a reply without a message still counts as
  // success, with '' in the message's place.
  if (done) {
    return (
      <EntryPage {...photo}>
        <div class="reg-done">
          <Icon name="BadgeCheck" size={44} />
          <h1 ref={takeFocus} tabIndex={-1}>
            {translate('Organizacja utworzona')}
          </h1>
          <p>{translateServerMessage(done.message ?? '')}</p>
          <ol>
            <li>
              {translate('Zaloguj się adresem ')}
              <b>{done.email}</b>.
            </li>
            <li>{translate('Włącz logowanie dwuskładnikowe dla bezpieczeństwa organizacji.')}</li>
          </ol>
          <Button href="/logowanie">
            {translate('Przejdź do logowania')}
            <Icon name="ArrowRight" size={18} />
          </Button>
        </div>
      </EntryPage>
    );
  }

  const slogan = (
    <h2>
      {translate('Zrób miejsce')}
      <br />
      {translate('na rozwój.')}
    </h2>
  );
  return (
    <EntryPage {...photo} slogan={slogan}>
      <p class="eyebrow">{translate('ZAŁÓŻ ORGANIZACJĘ')}</p>
      <h1>{translate('Rejestracja organizacji')}</h1>
      <RegistrationWizard onDone={setDone} />
      <p class="reg-sign-in">
        {translate('Masz już konto? ')}
        <LinkButton href="/logowanie">{translate('Zaloguj się')}</LinkButton>
      </p>
    </EntryPage>
  );
}
