/*
 * Lays out a person's own account page, from identity and security to comfort settings and
 * personal data. Text size belongs to the caller and comes in with `font` and `setFont`, whereas
 * contrast is kept in this page's state and in the device's storage. A move to another
 * organization is handed to `depart` as a callback and is not carried out directly.
 */
import { useState } from 'preact/hooks';
import type { Depart } from '../../core/screen-props';
import type { SessionUser } from '../../core/session';
import { deviceStorage } from '../../core/storage';
import { Avatar, Button, FieldGrid, Icon, LanguagePicker, LinkButton, Pill, roleLabel, SelectField } from '../../ui';
import { translate } from '../../ui/translation';
import { SafetyCasesDialog } from '../communication';
import { DeviceReminderSettings } from '../device';
import { OwnReviewSlot } from '../operator';
import { AccountSecurity } from './AccountSecurity';
import { enterOrganization } from './account/api';
import { SettingsCard } from './account/SettingsCard';
import { ConsentCenter } from './legal/ConsentCenter';
import { AccountDeletionCard } from './personal-data/AccountDeletionCard';
import { PersonalDataRights } from './personal-data/PersonalDataRights';

interface MyAccountProps {
  user: SessionUser;
  depart: Depart;
  onLogout: () => void;
  /** The factor that multiplies the panel's text sizes. */
  font: number;
  setFont: (factor: number) => void;
}

/**
 * The role is tested twice because the comfort card and the review slot, which do not depend on
 * that test, stand between the two groups. For `platform`, the safety cases, device reminders,
 * personal data rights and account deletion are left out.
 */
export function MyAccount({ user, depart, onLogout, font, setFont }: MyAccountProps) {
  return (
    <div class="screen">
      <IdentityCard user={user} depart={depart} onLogout={onLogout} />
      <AccountSecurity />
      <ConsentCenter />
      {user.role !== 'platform' && (
        <>
          <SettingsCard title={translate('Bezpieczeństwo')}>
            <div>
              <SafetyCasesDialog />
            </div>
          </SettingsCard>
          <DeviceReminderSettings user={user} />
        </>
      )}
      <ComfortCard font={font} setFont={setFont} />
      <OwnReviewSlot user={user} />
      {user.role !== 'platform' && (
        <>
          <PersonalDataRights />
          <AccountDeletionCard />
        </>
      )}
    </div>
  );
}

function IdentityCard({ user, depart, onLogout }: Pick<MyAccountProps, 'user' | 'depart' | 'onLogout'>) {
  return (
    <section class="card acc-identity">
      <Avatar id={user.id} name={user.name} size={72} />
      <div class="grow">
        <h2>{user.name}</h2>
        <p>{user.email}</p>
        <Pill>{translate(roleLabel(user.role))}</Pill>
      </div>
      <OrganizationSwitch user={user} depart={depart} />
      <Button type="button" secondary icon="LogOut" onClick={onLogout}>
        {translate('Wyloguj się')}
      </Button>
    </section>
  );
}

function OrganizationSwitch({ user, depart }: Pick<MyAccountProps, 'user' | 'depart'>) {
  // The value is never read. Each new `{}` differs from the last by identity, so setting it forces
  // a redraw even though nothing else has changed.
  const [, redraw] = useState({});
  const here = { tenant_id: user.tenant_id, name: user.tenant_name, role: user.role };
  // A missing or empty list is replaced by the present organization, so that the field has an
  // option that matches its value.
  const memberships = user.memberships?.length ? user.memberships : [here];

  const choose = (id: string) => {
    // Takes the field back to where the person is still.
    redraw({});
    // Choosing the present organization ends here. For another one the request is wrapped in a
    // function, which leaves it to `depart` when to send it; calling `enterOrganization` directly
    // would switch before `depart` had its say.
    if (id !== user.tenant_id) depart(() => enterOrganization(id));
  };

  return (
    <SelectField
      label={translate('Organizacja')}
      value={user.tenant_id}
      onValue={choose}
      options={memberships.map(({ tenant_id, name, role }) => ({
        value: tenant_id,
        label: `${name} · ${translate(roleLabel(role))}`,
      }))}
    />
  );
}

/**
 * Options hold strings while the factor is a number, so it is converted both ways: 1.15 selects
 * "1.15", and choosing "1.3" calls `setFont` with 1.3. A factor outside the three listed would
 * match no option.
 */
function ComfortCard({ font, setFont }: Pick<MyAccountProps, 'font' | 'setFont'>) {
  // Anything stored other than `high` counts as the standard contrast, so the state matches one of
  // the two options from the start. The function form reads the storage on the first render only.
  const [contrast, setContrast] = useState(() => (deviceStorage.get('orva_contrast') === 'high' ? 'high' : ''));

  // Three places have to stay in step: the state drives the select, the storage keeps the choice
  // on the device, and the class on the root element changes the page at once. The root lies
  // outside this component's markup, so its class is set by hand. The second argument of `toggle`
  // says whether the class should be there, so the same choice made twice does not flip it.
  const chooseContrast = (value: string) => {
    setContrast(value);
    deviceStorage.set('orva_contrast', value);
    document.documentElement.classList.toggle('ov-contrast', value === 'high');
  };

  return (
    <SettingsCard title={translate('Twój komfort')} lead={translate('Dostosuj czytelność interfejsu.')}>
      <FieldGrid>
        <SelectField
          label={translate('Rozmiar tekstu')}
          span="half"
          value={String(font)}
          onValue={(value) => setFont(Number(value))}
          options={[
            { value: '1', label: translate('Standardowy') },
            { value: '1.15', label: translate('Powiększony') },
            { value: '1.3', label: translate('Duży') },
          ]}
        />
        <SelectField
          label={translate('Kontrast')}
          span="half"
          value={contrast}
          onValue={chooseContrast}
          options={[
            { value: '', label: translate('Standardowy') },
            { value: 'high', label: translate('Wysoki kontrast') },
          ]}
        />
      </FieldGrid>
      <p class="sub">{translate('Ograniczenie animacji jest odczytywane z ustawień systemu.')}</p>
      <div class="acc-language">
        <h3>{translate('Język aplikacji')}</h3>
        <LanguagePicker />
        <p class="sub">
          {translate(
            'Wybór zapisuje się na tym urządzeniu. Nazwy zajęć, wiadomości i dokumenty organizacji pozostają w języku, w którym je dodano.',
          )}
        </p>
      </div>
      <LinkButton href="/panel/pomoc">
        {translate('Pomoc i prawa dotyczące danych')}
        <Icon className="go" name="ArrowRight" size={16} />
      </LinkButton>
    </SettingsCard>
  );
}
