import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { formatMoney } from '../../../core/money';
import { NumberField, photoSources, selectAll, TextField, tidied } from '../../../ui';
import { translate } from '../../../ui/translation';
import { StorePhoto } from '../photos/StorePhoto';
import type { StoreCartLine, StoreProduct } from '../records';
import { goodsOf, mostPieces } from './lines';

interface Props {
  line: StoreCartLine;
  products: readonly StoreProduct[];
  /** For a cart with goods of several. */
  withSeller: boolean;
  /** While the cart is being ordered. */
  locked: boolean;
  onQuantity: (quantity: number) => void;
  onPersonalization: (words: string) => void;
  onTyped: () => void;
}

export function CartLine({ line, products, withSeller, locked, onQuantity, onPersonalization, onTyped }: Props) {
  const { product, variant, price, stock, onSale } = goodsOf(line, products);
  const name = product?.name ?? translate('Produkt niedostępny');
  /** What is no quantity stays in its field, where it holds the form back, and is not saved. */
  const [unfit, setUnfit] = useState<string>();
  const takeQuantity = ({ value, validity }: HTMLInputElement) => {
    setUnfit(validity.valid ? undefined : value);
    if (validity.valid) onQuantity(Number(value));
  };
  /** An emptied one counts as 0 once somebody goes on beyond the article. Whoever orders is asked for the number. */
  const leaveQuantity = (field: HTMLInputElement, next: HTMLButtonElement | null) => {
    const goesOn = next?.form === field.form && next?.type !== 'submit' && !field.closest('li')?.contains(next);
    if (!field.value && !field.validity.badInput && goesOn) onQuantity(0);
  };

  return (
    <li aria-label={name}>
      <StorePhoto id={product?.photos?.[0]} fallback={photoSources(product?.image).src} alt="" />
      <div>
        <b>{name}</b>
        <small class="sub">
          {joinFacts(
            product && !onSale && translate('Produkt niedostępny'),
            variant?.size,
            variant?.color,
            formatMoney(price),
            product && withSeller && (product.seller?.legal_name ?? translate('Organizator')),
            onSale && line.quantity > stock && translate('Dostępne: {0}', stock),
          )}
        </small>
      </div>
      <NumberField
        label={translate('Ilość')}
        min={0}
        max={mostPieces}
        required
        readOnly={locked}
        value={unfit ?? line.quantity}
        onFocus={(event) => selectAll(event.currentTarget)}
        onInput={(event) => takeQuantity(event.currentTarget)}
        onBlur={(event) => leaveQuantity(event.currentTarget, event.relatedTarget as HTMLButtonElement | null)}
      />
      {!!product?.personalized && (
        <TextField
          label={translate('Personalizacja')}
          maxLength={120}
          readOnly={locked}
          data-kept
          {...tidied({ value: line.personalization ?? '', onValue: onPersonalization }, (words) => words)}
          // Read-only once it is being ordered: then the order takes the words along.
          onBlur={({ currentTarget }) => currentTarget.readOnly || onTyped()}
        />
      )}
    </li>
  );
}
