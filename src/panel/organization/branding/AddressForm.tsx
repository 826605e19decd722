/*
 * A form for a new short public address that leads either to the organizer's site or to one offer.
 * It keeps the draft and leaves the saving to onAdd, whose answer decides whether the address
 * field is emptied. The chosen kind decides whether an offer must be picked and whether its id is
 * sent.
 */
import { useForm } from '../../../core/hooks';
import type { Group } from '../../../core/records';
import { publicHost } from '../../../core/settings';
import { Button, Field, FieldGrid, Notice, SelectField, tidied } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { NewShortAddress } from './api';
import { offerName } from './offer-name';

interface Props {
  /**
   * The offers to choose from, used only when the address leads to one.
   */
  groups: readonly Group[];
  /**
   * Adds a notice that a sample organization stays private; the form itself works the same.
   */
  synthetic?: boolean;
  busy: boolean;
  /** True when the address was saved. */
  onAdd: (address: NewShortAddress) => Promise<boolean>;
}

export function AddressForm({ groups, synthetic, busy, onAdd }: Props) {
  // The slug is the end of the address after "/s/". Its pattern takes one letter or digit and 2 to
  // 47 further characters, which makes the 3 to 48 that the hint promises.
  const { form, change, field } = useForm<NewShortAddress>({ slug: '', kind: 'site', target_id: '' });
  const forOffer = form.kind === 'group';
  const submit = async (event: Event) => {
    // Without this the browser would send the form itself and load the page anew.
    event.preventDefault();
    // An offer picked earlier stays in the draft after a switch back to the site, so the id is
    // blanked here: kind "site" goes out with target_id "" whatever was chosen before. Only the
    // slug is cleared after a save, and the kind and offer remain for the next address. When onAdd
    // gives false, the typed slug stays to be corrected.
    if (await onAdd({ ...form, target_id: forOffer ? form.target_id : '' })) change({ slug: '' });
  };

  return (
    <form class="card form-card brand-form" onSubmit={submit}>
      <p>
        {translate(
          'Adres pozostaje zarezerwowany dla Twojej organizacji także po wyłączeniu. Możesz później ponownie go aktywować.',
        )}
      </p>
      <FieldGrid>
        <Field label={translate('Końcówka adresu')}>
          {(control) => (
            <div class="brand-slug">
              <span>{publicHost}/s/</span>
              <input
                {...control}
                class="input"
                required
                minLength={3}
                maxLength={48}
                pattern="[a-z0-9][a-z0-9\-]{2,47}"
                title={translate('3–48 małych liter bez polskich znaków, cyfr i myślników; bez myślnika na początku.')}
                placeholder={translate('akademia-odkrywcow')}
                autocapitalize="none"
                autocomplete="off"
                spellcheck={false}
                {...tidied(field('slug'), (slug) => slug.toLowerCase())}
              />
            </div>
          )}
        </Field>
        <SelectField label={translate('Dokąd prowadzi?')} {...field('kind')}>
          <option value="site">{translate('Strona organizatora')}</option>
          <option value="group">{translate('Wybrana oferta zajęć')}</option>
        </SelectField>
        {forOffer && (
          <SelectField
            label={translate('Oferta')}
            required
            options={groups.map((group) => ({
              value: group.id,
              label: offerName(group),
            }))}
            {...field('target_id')}
          >
            <option value="">{translate('Wybierz zajęcia')}</option>
          </SelectField>
        )}
      </FieldGrid>
      <Button icon="Plus" disabled={busy}>
        {translate('Dodaj adres')}
      </Button>
      <p class="footnote">
        {translate(
          'Do 500 adresów na organizację. 3–48 małych liter, cyfr i myślników. Publiczny adres wymaga aktywnej organizacji oraz opublikowanej strony i oferty.',
        )}
      </p>
      {synthetic && (
        <Notice calm>
          {translate('Organizacja przykładowa pozostaje prywatna. Adresy sprawdzisz w podglądzie po zalogowaniu.')}
        </Notice>
      )}
    </form>
  );
}
