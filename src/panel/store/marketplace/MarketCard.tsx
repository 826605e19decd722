/*
 * Draws one product of the marketplace as a card with its photo, seller, lowest price and sizes.
 * It only shows what it is given; the button leaves opening the product to the parent.
 */
import { joinFacts } from '../../../core/facts';
import { formatMoney } from '../../../core/money';
import { Button, Pill, photoSources } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type MarketProduct, publicPhotoUrl } from './api';

export function MarketCard({ product, onOpen }: { product: MarketProduct; onOpen: () => void }) {
  const { name, description, category, seller } = product;
  // The first photo is the cover. Without one, the card shows the collection picture named by
  // product.image, with an alternative text that calls it illustrative.
  const cover = product.photos?.[0];
  const variants = product.variants ?? [];
  // The price is left out when there are no variants, since Math.min of nothing is Infinity.
  // Prices of 9900 and 7500 show the 7500. The Set names a size once however many colours it has:
  // M, M, L becomes M, L.
  return (
    <article class="card shop-card" aria-label={name}>
      <div class="shop-photo">
        <img
          src={cover ? publicPhotoUrl(cover) : photoSources(product.image).src}
          alt={cover ? name : translate('Zdjęcie ilustracyjne kolekcji')}
          loading="lazy"
        />
        {category && <Pill>{category}</Pill>}
      </div>
      <div class="shop-about">
        <small>{joinFacts(seller.name, seller.city)}</small>
        <h2>{name}</h2>
        <p class="typed is-quiet">{description}</p>
      </div>
      <footer>
        {variants.length > 0 && (
          <p class="shop-price">
            <b class="num">{translate('od ') + formatMoney(Math.min(...variants.map(({ price }) => price)))}</b>
          </p>
        )}
        <small>{joinFacts(...new Set(variants.map(({ size }) => size)))}</small>
        <div class="shop-actions">
          <Button type="button" secondary onClick={onOpen}>
            {translate('Poznaj produkt')}
          </Button>
        </div>
      </footer>
    </article>
  );
}
