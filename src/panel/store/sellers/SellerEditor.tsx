/*
 * Edits a new or existing seller in a dialog. `sellerForm` turns the draft into form values and
 * `sellerDraft` turns them back on saving, so the fields work on the form's own shape, such as
 * `commission` in percent. The chosen provider decides how the account field is labelled and which
 * ids it accepts. Saving runs through `useAction`, which gives the dialog its error and part of
 * its busy state.
 */
import { failureText } from '../../../core/api';
import { useAction, useForm } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { plainNumber } from '../../../core/numbers';
import {
  CheckField,
  FieldGrid,
  FormDialog,
  MoneyField,
  NumberField,
  SelectField,
  TextAreaField,
  TextField,
  tidied,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import type { DialogFrame } from '../dialog';
import type { StoreSellerDirectory } from '../records';
import type { SellerDraft } from './api';
import { sellerDraft, sellerForm, sellerProviderLabel } from './seller';

interface Props extends DialogFrame {
  /**
   * A draft without an `id` is a new seller, and the dialog's title follows from that.
   */
  seller: SellerDraft;
  /** Those who can be given access to the seller's statements. */
  staff: StoreSellerDirectory['staff'];
  onSave: (seller: SellerDraft) => Promise<unknown>;
}

export function SellerEditor({ seller, staff, busy, onSave, onClose }: Props) {
  const action = useAction();
  const { form, change, field } = useForm(() => sellerForm(seller, staff));
  // Shared props for a half-width field that must be filled in. The shipping price and the
  // delegate take `span` by hand instead, because both may stay empty: no price turns shipping
  // off, and no delegate is a choice of its own.
  const half = <Name extends keyof typeof form>(name: Name) => ({
    span: 'half' as const,
    required: true,
    ...field(name),
  });
  // The two providers name accounts differently: `p24` takes one to ten digits without a leading
  // zero, Stripe an `acct_` id. Hence the provider select also clears `account_id` when it
  // changes; an id typed for one would not fit the pattern of the other.
  const account =
    form.provider === 'p24'
      ? ({
          label: translate('Identyfikator subpartnera Przelewy24'),
          inputMode: 'numeric',
          pattern: '[1-9][0-9]{0,9}',
        } as const)
      : { label: translate('Konto Stripe Connect'), placeholder: 'acct_…', pattern: 'acct_[A-Za-z0-9]{8,64}' };

  // The dialog is busy when the parent says so or while its own save runs. `tax_no` passes through
  // `tidied` with `plainNumber` and has to end up as ten digits. `staff` may be null or absent,
  // which leaves just the choice of no delegate.
  return (
    <FormDialog
      title={translate(seller.id ? 'Edytuj sprzedawcę' : 'Nowy sprzedawca')}
      submitLabel={translate('Zapisz sprzedawcę')}
      busy={busy || !!action.busy}
      error={failureText(action.error)}
      onSubmit={() => action.run(() => onSave(sellerDraft(form)))}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField label={translate('Nazwa prawna sprzedawcy')} required maxLength={150} {...field('legal_name')} />
        <TextField
          label={translate('NIP')}
          inputMode="numeric"
          pattern="[0-9]{10}"
          {...tidied(half('tax_no'), plainNumber)}
        />
        <TextField label={translate('Kontakt sprzedawcy')} type="email" maxLength={150} {...half('contact_email')} />
        <TextField label={translate('Adres sprzedawcy')} required maxLength={400} {...field('address')} />
        <SelectField
          label={translate('Operator sprzedawcy')}
          span="half"
          value={form.provider}
          onValue={(provider) => change({ provider, account_id: '' })}
          options={['stripe', 'p24'].map((value) => ({ value, label: sellerProviderLabel(value) }))}
        />
        <TextField {...account} {...half('account_id')} />
        <NumberField
          label={translate('Prowizja od produktów (%)')}
          min={0}
          max={50}
          step={0.01}
          {...half('commission')}
        />
        <TextField label={translate('Adres odbioru')} maxLength={400} {...half('pickup_address')} />
        <MoneyField
          label={translate('Wysyłka w PLN · puste pole wyłącza')}
          span="half"
          max={100_000}
          {...field('shipping_price')}
        />
        <SelectField
          label={translate('Pracownik z dostępem do zestawień')}
          span="half"
          options={[{ value: '', label: translate('Bez delegowania') }, ...nameOptions(staff ?? [])]}
          {...field('delegate_id')}
        />
        <TextAreaField
          label={translate('Warunki sprzedaży i zwrotów')}
          required
          rows={5}
          minLength={50}
          maxLength={10_000}
          {...field('terms')}
        />
      </FieldGrid>
      <CheckField
        label={translate('Zezwól na sprzedaż po weryfikacji')}
        note={translate('Zweryfikuj konto u operatora. Klucz organizacji uzupełnisz w Ustawieniach → Integracje.')}
        checked={form.active}
        onValue={(active) => change({ active })}
      />
    </FormDialog>
  );
}
