/*
 * Draws the fields of one variant and reports each edit as a whole new variant, keeping no state
 * of its own. The parent puts that object in place of the old one and passes it back in.
 */
import { joinFacts } from '../../../core/facts';
import { CheckField, FieldGrid, LinkButton, MoneyField, NumberField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { VariantForm } from './product-form';

interface Props {
  variant: VariantForm;
  onChange: (variant: VariantForm) => void;
  /** None for the last variant. */
  onRemove?: () => void;
}

export function VariantFields({ variant, onChange, onRemove }: Props) {
  // Builds the shared props of the six text-valued fields. Numbers and the price stay as typed
  // here, so a half-written value is not changed under the cursor; productTerms converts them
  // later.
  const cell = (name: 'sku' | 'size' | 'color' | 'price' | 'stock' | 'minimum') => ({
    required: true,
    span: 'third' as const,
    short: true,
    value: variant[name],
    // The spread carries over the other fields, among them the key by which the parent tells the
    // rows apart. Typing 5 into stock gives the same variant with stock '5'.
    onValue: (value: string) => onChange({ ...variant, [name]: value }),
  });
  return (
    <fieldset class="shop-box" aria-label={joinFacts(variant.size, variant.color)}>
      <FieldGrid>
        <TextField label={translate('SKU')} {...cell('sku')} />
        <TextField label={translate('Rozmiar')} {...cell('size')} />
        <TextField label={translate('Kolor')} {...cell('color')} />
        <MoneyField label={translate('Cena · PLN')} min={1} {...cell('price')} />
        <NumberField label={translate('Stan · szt.')} min={0} {...cell('stock')} />
        <NumberField label={translate('Stan minimalny')} min={0} {...cell('minimum')} />
      </FieldGrid>
      <div class="shop-variant-foot">
        <CheckField
          label={translate('W sprzedaży')}
          checked={variant.active}
          onValue={(active) => onChange({ ...variant, active })}
        />
        {onRemove && (
          <LinkButton danger onClick={onRemove}>
            {translate('Wycofaj wariant')}
          </LinkButton>
        )}
      </div>
    </fieldset>
  );
}
