/*
 * Edits one store product, or a new one when none is given, in a form dialog. The form holds
 * numbers and prices as typed text: productForm fills it, and productTerms turns it back into
 * values when the form is submitted. Photo handling and variant rows are left to child components,
 * which hold no copy of the lists and hand changed ones back here. A photo is prepared and
 * uploaded as soon as it is chosen, but it joins the product only when the offer is saved.
 */
import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useForm, useLatest } from '../../../core/hooks';
import { optionsOf } from '../../../core/labels';
import {
  Button,
  CheckField,
  FieldGrid,
  FormDialog,
  NumberField,
  photoLabels,
  SelectField,
  TextAreaField,
  TextField,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { type ProductTerms, uploadPhoto } from '../api';
import type { DialogFrame } from '../dialog';
import { preparePhotoUpload } from '../photos/prepare-photo';
import type { StoreProduct, StoreSellerDirectory } from '../records';
import { ProductPhotos } from './ProductPhotos';
import { mostVariants, newVariantDefaults, productForm, productTerms, variantForm } from './product-form';
import { VariantFields } from './VariantFields';

interface Props extends DialogFrame {
  /** None for a new one. */
  product: StoreProduct | undefined;
  /**
   * Without it, or without can_manage in it, the seller choice is not drawn. The seller_id of the
   * form then stays as the product gave it and is still sent on saving.
   */
  directory: StoreSellerDirectory | undefined;
  onSave: (terms: ProductTerms) => Promise<unknown>;
}

/** The working copy and its uploads end with the dialog, so a late photo never reaches another product. */
export function ProductEditor({ product, directory, busy, onSave, onClose }: Props) {
  const { form, change, field } = useForm(() => productForm(product));
  const { variants } = form;
  const action = useAction();
  // The photo list can change while an upload is awaited, since making a cover and detaching stay
  // possible then. Reading the list from here after the wait keeps those changes; the list of the
  // render that started the upload would bring a detached photo back.
  const photos = useLatest(form.photos);
  // Covers both a write of the screen and an upload or save started in this dialog.
  const working = busy || !!action.busy;

  const addPhoto = (file: File) =>
    action.run(async () => {
      const { id } = await uploadPhoto(await preparePhotoUpload(file));
      // The new id goes last, so the cover changes only if there was no photo yet. The Set drops
      // an id that is already listed: a, b and then b stays a, b, while c gives a, b, c.
      change({ photos: [...new Set([...photos.current, id])] });
    });
  const save = () => action.run(() => onSave(productTerms(form)));
  const half = (name: 'category' | 'delivery_days') => ({ span: 'half' as const, required: true, ...field(name) });
  // A checkbox takes its state as checked, so the boolean is passed under that name and only the
  // change handler comes from the field.
  const flag = (name: 'personalized' | 'marketplace' | 'published') => ({
    checked: form[name],
    onValue: field(name).onValue,
  });

  // A changed variant is put back by its place, because every edit makes a new object, while
  // removal finds the variant by identity. The last one left gets no onRemove, so the form cannot
  // lose all its variants. The empty seller option stands for the organizer and is sent as null.
  return (
    <FormDialog
      closableWhileBusy
      title={translate(product ? 'Edytuj ofertę' : 'Nowy produkt klubowy')}
      submitLabel={translate('Zapisz ofertę')}
      busy={working}
      error={failureText(action.error)}
      onSubmit={save}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField label={translate('Nazwa produktu')} required maxLength={150} {...field('name')} />
        <TextField label={translate('Kategoria / kolekcja')} maxLength={150} {...half('category')} />
        <NumberField label={translate('Czas przygotowania · dni')} min={0} max={365} {...half('delivery_days')} />
        {directory?.can_manage && (
          <SelectField label={translate('Sprzedawca')} span="half" {...field('seller_id')}>
            <option value="">{translate('Organizator')}</option>
            {directory.items.map(({ id, legal_name, ready }) => (
              <option key={id} value={id}>
                {joinFacts(legal_name, !ready && translate('Wymaga weryfikacji'))}
              </option>
            ))}
          </SelectField>
        )}
        <SelectField
          label={translate('Zdjęcie kolekcji')}
          span="half"
          options={optionsOf(photoLabels)}
          {...field('image')}
        />
        <TextAreaField
          label={translate('Opis, materiał, pielęgnacja i rozmiarówka')}
          required
          maxLength={8000}
          {...field('description')}
        />
      </FieldGrid>
      <CheckField label={translate('Pozwól dopisać personalizację, np. nazwisko i numer')} {...flag('personalized')} />
      <CheckField
        label={translate(
          'Pokaż ofertę w publicznym marketplace po publikacji i uzupełnieniu danych sprzedawcy. Organizacje przykładowe pozostają prywatne.',
        )}
        {...flag('marketplace')}
      />
      <ProductPhotos photos={form.photos} busy={working} onFile={addPhoto} onChange={field('photos').onValue} />
      <fieldset class="shop-part">
        <legend>{translate('Warianty i magazyn')}</legend>
        {variants.map((variant, place) => (
          <VariantFields
            key={variant.key}
            variant={variant}
            onChange={(changed) => change({ variants: variants.map((one, at) => (at === place ? changed : one)) })}
            onRemove={
              variants.length > 1 ? () => change({ variants: variants.filter((one) => one !== variant) }) : undefined
            }
          />
        ))}
        <Button
          type="button"
          lead
          data-steps
          icon="Plus"
          disabled={variants.length >= mostVariants}
          onClick={() => change({ variants: [...variants, variantForm(newVariantDefaults())] })}
        >
          {translate('Dodaj rozmiar / kolor')}
        </Button>
      </fieldset>
      <CheckField label={translate('Opublikuj dla rodzin w organizacji')} {...flag('published')} />
    </FormDialog>
  );
}
