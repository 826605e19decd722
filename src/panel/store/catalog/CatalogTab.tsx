/*
 * Draws the collection with its search and category filters, one card for each product that passes
 * both. It holds no state: the filters and the variant chosen on each card come in through `view`,
 * and each change goes back through `onView` for the owner to merge. From the stored variant id it
 * works out the offer that a card shows, and the same offer decides what is put into the cart.
 */
import { FilterBar, FilterSelect, LongList, PanelEmptyState, SearchField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { StoreProduct, StoreVariant } from '../records';
import { categoriesOf, findProducts, offerOf } from './offer';
import { StoreProductCard } from './StoreProductCard';

/** What the buyer has chosen in the collection; it outlasts a look at another tab. */
interface CatalogView {
  search: string;
  /**
   * Empty for all categories.
   */
  category: string;
  /** The chosen variant's id by product. */
  variants: Record<string, string>;
}

export const wholeCatalog: CatalogView = { search: '', category: '', variants: {} };

interface Props {
  products: readonly StoreProduct[];
  view: CatalogView;
  admin: boolean;
  busy: boolean;
  /**
   * Gets only the fields that changed, so the receiver has to keep the others.
   */
  onView: (change: Partial<CatalogView>) => void;
  onAdd: (product: StoreProduct, variant: StoreVariant | undefined) => void;
  onEdit: (product: StoreProduct) => void;
}

export function CatalogTab({ products, view, admin, busy, onView, onAdd, onEdit }: Props) {
  const categories = categoriesOf(products);
  // The last product of the chosen category may have been moved to another.
  const category = categories.includes(view.category) ? view.category : '';
  // Takes the checked category, not the stored one: a category that no longer exists would
  // otherwise leave the list empty while the select shows all collections.
  const listed = findProducts(products, view.search, category);

  // `variants` is sent as a whole record, since a change replaces that field and would drop the
  // choices made on other cards. `onEdit` is left out for anyone but an admin, and the card then
  // draws no edit button.
  const drawCard = (product: StoreProduct) => {
    // A stored id whose variant is no longer active falls back to the first active one. That is
    // why `onAdd` passes on `offer.variant`, the one the card shows, and not the stored id.
    const offer = offerOf(product, view.variants[product.id]);
    return (
      <StoreProductCard
        key={product.id}
        product={product}
        offer={offer}
        busy={busy}
        onVariant={(id) => onView({ variants: { ...view.variants, [product.id]: id } })}
        onAdd={() => onAdd(product, offer.variant)}
        onEdit={admin ? () => onEdit(product) : undefined}
      />
    );
  };

  // An empty store is told apart from a filter without results, as only the second can be helped
  // by changing the filter.
  return (
    <>
      <FilterBar>
        <SearchField
          label={translate('Szukaj produktu')}
          value={view.search}
          onValue={(search) => onView({ search })}
        />
        <FilterSelect
          label={translate('Kategoria')}
          labelHidden
          value={category}
          onValue={(category) => onView({ category })}
          options={[
            { value: '', label: translate('Wszystkie kolekcje') },
            ...categories.map((name) => ({ value: name, label: name })),
          ]}
        />
      </FilterBar>
      {products.length === 0 ? (
        <PanelEmptyState
          icon="ShoppingBag"
          title={translate('Tu pojawi się Twoja kolekcja')}
          text={translate(
            admin
              ? 'Dodaj produkt, rozmiary i stany, następnie opublikuj ofertę.'
              : 'Organizator przygotowuje ofertę. Zajrzyj ponownie później.',
          )}
        />
      ) : listed.length === 0 ? (
        <PanelEmptyState
          icon="SearchX"
          title={translate('Brak wyników dla wybranego filtra')}
          text={translate('Zmień filtr lub wyczyść wyszukiwanie, aby zobaczyć wszystkie pozycje.')}
        />
      ) : (
        <div class="shop-grid">
          <LongList rows={listed} choice={`${category} ${view.search}`} draw={drawCard} />
        </div>
      )}
    </>
  );
}
