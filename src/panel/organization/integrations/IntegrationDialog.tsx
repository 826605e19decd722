/*
 * Edits the settings of one integration in a dialog whose inputs are built from the field
 * descriptors that came with it. `control` ties each input to the shared form state, and
 * submitting hands that state to `saveOverNewest` together with `onSave`. The webhook address is
 * read-only and selects itself on focus, ready to be copied.
 */
import { useForm } from '../../../core/hooks';
import { CheckField, FormDialog, Notice, NumberField, selectAll, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type FieldDescriptor, type IntegrationSetting, type IntegrationValues, loadIntegrations } from './api';
import { StoredSecretField } from './StoredSecretField';
import { serviceLook } from './services';
import { useSaveOverNewest } from './stored-secret';

interface Props {
  item: IntegrationSetting;
  onSave: (settings: IntegrationValues) => Promise<unknown>;
  onClose: () => void;
}

export function IntegrationDialog({ item, onSave, onClose }: Props) {
  const { key, mode, webhook_url, fields } = item;
  // `enabled` sits beside `values` in the item. It is merged in last, so `item.enabled` wins over
  // a value of the same name, and its checkbox can go through `control` like the other fields.
  const { form, field } = useForm<IntegrationValues>({ ...item.values, enabled: item.enabled });
  const saveOverNewest = useSaveOverNewest(loadIntegrations, item);

  // The order of the checks matters. A checkbox returns before the conversion to text, because
  // String(false) is 'false' and would count as ticked. After that a missing value becomes '' and
  // 587 becomes '587'. A type other than checkbox, number or password is passed on to the text
  // field as its input type.
  const control = ([name, label, type]: FieldDescriptor) => {
    const { value, onValue } = field(name);
    const shared = { name: `integration-${key}-${name}`, label, onValue };
    if (type === 'checkbox') return <CheckField key={name} {...shared} checked={!!value} />;
    const typed = { ...shared, value: String(value ?? '') };
    if (type === 'number') return <NumberField key={name} {...typed} step="any" />;
    if (type !== 'password') return <TextField key={name} {...typed} type={type as 'text'} autoComplete="off" />;
    return <StoredSecretField key={name} {...typed} placeholder={translate('Wprowadź prywatny sekret')} />;
  };

  return (
    <FormDialog
      closableWhileBusy
      title={translate('Konfiguracja — {0}', serviceLook(key).title)}
      submitIcon="Lock"
      submitLabel={translate('Zapisz bezpiecznie')}
      busyLabel={translate('Zapisywanie…')}
      send={() => saveOverNewest(form, onSave)}
      onClose={onClose}
    >
      {mode === 'live' && (
        <Notice tone="amber" icon="ShieldCheck">
          {translate('Tryb produkcyjny — operacje obciążają prawdziwe środki.')}
        </Notice>
      )}
      {mode && mode !== 'live' && (
        <Notice icon="FlaskConical">{translate('Tryb próbny — operacje nie obciążają prawdziwych środków.')}</Notice>
      )}
      {webhook_url && (
        <TextField
          label={translate('Adres webhooka do wpisania u operatora')}
          hint={translate(
            'Stripe: checkout.session.completed i checkout.session.async_payment_succeeded. Przelewy24: adres powiadomienia jest również przekazywany przy rejestracji płatności.',
          )}
          readOnly
          value={webhook_url}
          onFocus={(event) => selectAll(event.currentTarget)}
        />
      )}
      {fields?.map(control)}
      {control(['enabled', translate('Włącz integrację po zapisaniu'), 'checkbox'])}
      <p class="footnote">{translate('Zmiana nie oznacza potwierdzonej dostawy, płatności ani gotowości modelu.')}</p>
    </FormDialog>
  );
}
