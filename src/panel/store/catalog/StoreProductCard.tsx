/*
 * Draws one product of the collection: its photos, description, variant select, price, stock and
 * buttons. What can be bought and at what price arrives ready in `offer`, so choosing another
 * variant only reports its id and waits for a new offer. The one thing kept here is which photo
 * the gallery shows.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { formatMoney } from '../../../core/money';
import { Button, classNames, IconButton, Pill, photoSources, SelectField } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { StorePhoto } from '../photos/StorePhoto';
import type { StoreProduct } from '../records';
import { type Offer, usualDeliveryDays } from './offer';

interface Props {
  product: StoreProduct;
  offer: Offer;
  busy: boolean;
  /**
   * Gets the id of one of `offer.variants`; the select is drawn only when the offer has a variant.
   */
  onVariant: (id: string) => void;
  onAdd: () => void;
  /** For the staff. */
  onEdit?: () => void;
}

export function StoreProductCard({ product, offer, busy, onVariant, onAdd, onEdit }: Props) {
  const { name, description, personalized, seller, published } = product;
  // Governs the look and the stock text only. The add button follows `offer.canAdd`, which also
  // asks that the product is published: a draft with 5 pieces shows them as available, but cannot
  // be added.
  const inStock = offer.stock > 0;
  // With `||` a value of 0 counts as not given, like a missing one, and shows the usual 7 days.
  const days = product.delivery_days || usualDeliveryDays;
  // Active variants without stock stay in the select with a count of 0, so a buyer sees that the
  // size exists. The edit button, unlike the add button, stays usable while `busy`.
  return (
    <article class={classNames('card shop-card', !inStock && 'is-out')} data-form aria-label={name}>
      <Gallery product={product} />
      <div class="shop-about">
        <small class={personalized ? 'is-personal' : undefined}>
          {translate(personalized ? 'Dostępna personalizacja' : 'Kolekcja organizatora')}
        </small>
        <h3>{name}</h3>
        {seller && <small>{joinFacts(translate('Sprzedawca'), seller.legal_name)}</small>}
        <p class="typed is-quiet">{description}</p>
        {offer.variant && (
          <SelectField
            label={translate('Rozmiar · kolor')}
            value={offer.variant.id}
            onValue={onVariant}
            options={offer.variants.map(({ id = '', size, color, stock }) => ({
              value: id,
              label: joinFacts(size, color, plural(stock ?? 0, 'szt.', 'szt.', 'szt.')),
            }))}
          />
        )}
      </div>
      <footer>
        <p class="shop-price">
          <b class="num">{formatMoney(offer.price)}</b>
          <span class={inStock ? 'green' : 'muted'}>
            <i class="ov-dot" />
            {inStock ? translate('Dostępne: {0}', offer.stock) : translate('Chwilowo niedostępne')}
          </span>
        </p>
        <small>
          {joinFacts(
            translate(days === 1 ? 'Przygotowanie do {0} dnia' : 'Przygotowanie do {0} dni', days),
            translate(published ? 'Oferta opublikowana' : 'Szkic oferty'),
          )}
        </small>
        {/* biome-ignore lint/a11y/useSemanticElements: it holds buttons, not fields */}
        <div class="shop-actions" role="group" aria-label={name}>
          <Button type="button" secondary data-steps icon="Plus" disabled={busy || !offer.canAdd} onClick={onAdd}>
            {translate('Dodaj')}
          </Button>
          {onEdit && (
            <Button type="button" secondary icon="Pencil" onClick={onEdit}>
              {translate('Edytuj')}
            </Button>
          )}
        </div>
      </footer>
    </article>
  );
}

/**
 * Turns through the photos in a circle. The pager appears from two photos on.
 */
function Gallery({ product }: { product: StoreProduct }) {
  // Counts turns and may run past the last photo; `place` brings it back into range.
  const [turned, setTurned] = useState(0);
  const photos = product.photos ?? [];
  // With 3 photos, going back from the first sets 0 + 3 - 1 = 2, the last one, and going on from
  // there sets 3, which gives 0 again. The remainder also keeps the place valid if photos are
  // removed meanwhile. Without photos it is NaN, which finds no id, so `StorePhoto` is left with
  // the fallback image.
  const place = turned % photos.length;
  return (
    <div class="shop-photo">
      <StorePhoto id={photos[place]} fallback={photoSources(product.image).src} alt={product.name} />
      {product.category && <Pill>{product.category}</Pill>}
      {photos.length > 1 && (
        <div class="shop-pager">
          <IconButton
            icon="ChevronLeft"
            label={translate('Poprzednie zdjęcie · {0}', product.name)}
            onClick={() => setTurned(place + photos.length - 1)}
          />
          <span class="num" aria-live="polite">{`${place + 1} / ${photos.length}`}</span>
          <IconButton
            icon="ChevronRight"
            label={translate('Następne zdjęcie · {0}', product.name)}
            onClick={() => setTurned(place + 1)}
          />
        </div>
      )}
    </div>
  );
}
