/*
 * Edits the pickup address, shipping offer and sales terms in one form. Stored values are turned
 * into form values when the form is set up, with the price as typed text, and the price is parsed
 * back on saving. The save runs through `useAction`, which supplies the error that the dialog
 * shows.
 */
import { failureText } from '../../../core/api';
import { useAction, useForm } from '../../../core/hooks';
import { moneyAsTyped, parseMoney } from '../../../core/money';
import { CheckField, FormDialog, MoneyField, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { DialogFrame } from '../dialog';
import type { StoreSettings } from '../records';

interface Props extends DialogFrame {
  settings: StoreSettings;
  /**
   * The form has no `version`, so whoever implements this must supply one if the save needs it.
   */
  onSave: (terms: Omit<StoreSettings, 'version'>) => Promise<unknown>;
}

export function SettingsDialog({ settings, onSave, ...frame }: Props) {
  const action = useAction();
  // Shipping on with a null price shows a typed zero; shipping off with a null or zero price shows
  // an empty field. A price of 15 stays visible even while shipping is off.
  const { form, change, field } = useForm({
    pickup_address: settings.pickup_address ?? '',
    shipping_enabled: !!settings.shipping_enabled,
    // Free shipping is typed by whoever first offers it.
    shipping_price:
      settings.shipping_enabled || settings.shipping_price ? moneyAsTyped(settings.shipping_price ?? 0) : '',
    terms: settings.terms ?? '',
  });
  // The price is required only while shipping is offered. Text that parses to nothing is saved as
  // 0.
  const save = () => onSave({ ...form, shipping_price: parseMoney(form.shipping_price) ?? 0 });
  return (
    <FormDialog
      {...frame}
      closableWhileBusy
      title={translate('Dostawa i warunki sklepu')}
      submitLabel={translate('Zapisz warunki')}
      error={failureText(action.error)}
      onSubmit={() => action.run(save)}
    >
      <TextField label={translate('Adres odbioru')} {...field('pickup_address')} />
      <CheckField
        label={translate('Oferuj wysyłkę')}
        checked={form.shipping_enabled}
        onValue={(shipping_enabled) => change({ shipping_enabled })}
      />
      <MoneyField
        label={translate('Cena dostawy · PLN')}
        required={form.shipping_enabled}
        {...field('shipping_price')}
      />
      <TextAreaField
        label={translate('Warunki sprzedawcy: dane, realizacja, reklamacje i zwroty')}
        required
        rows={8}
        minLength={50}
        maxLength={10_000}
        {...field('terms')}
      />
    </FormDialog>
  );
}
