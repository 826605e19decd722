/*
 * Shows the public marketplace: a search form, the products found and a dialog for the one opened.
 * Three loads feed it: the products, the visitor, and the family, which is asked for only once the
 * visitor proves to be a parent. The visitor's data choose the header button and, with the family,
 * what the dialog offers. The page itself stays usable for somebody who is not signed in.
 */
import { useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { errorText } from '../../../core/api';
import { useDocumentTitle, useForm, useLoad } from '../../../core/hooks';
import { isSignedIn } from '../../../core/session';
import { Button, Logo, LongList, Notice, PanelEmptyState, Skeleton, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { StoreBanner } from '../StoreBanner';
import { loadFamily, loadVisitor, type MarketProduct, searchMarket } from './api';
import { MarketCard } from './MarketCard';
import { MarketProductDialog } from './MarketProductDialog';
import './marketplace.css';

/** What organizations and their sellers offer to everybody. Buying happens in the seller's own store. */
export function StoreMarketplace() {
  useDocumentTitle(translate('Klubowy marketplace'));
  // Both empty at first, so the first load asks without a search text or a city.
  const { form, field } = useForm({ q: '', city: '' });
  // The key does not depend on the query, so a new search has to be started by reload, as the
  // submit handler does.
  const products = useLoad(() => searchMarket(form), { key: 'market' });
  // For somebody not signed in this load fails. That is an ordinary case here: the data stay empty
  // and no error is shown for it.
  const visitor = useLoad(loadVisitor, { key: 'visitor' });
  // With null there is nothing to load. This covers the time before the visitor is known as well
  // as the other roles.
  const family = useLoad(visitor.data?.role === 'parent' ? loadFamily : null, { key: 'family' });
  // Until the answer comes, the local sign of a session decides, which keeps the header button
  // from changing for most visitors. Afterwards only the answer counts, so a session that the
  // server no longer accepts leads to the sign-in page.
  const isKnown = visitor.loading ? isSignedIn() : !!visitor.data;
  // Holds the product itself and not its place in the list, so a new search does not swap what the
  // dialog shows.
  const [opened, setOpened] = useState<MarketProduct>();
  const search = (event: Event) => {
    // Keeps the browser from sending the form itself and loading the page anew.
    event.preventDefault();
    // Not awaited, since the progress and the failure are read from products when drawing.
    void products.reload();
  };

  // The empty state needs a list that arrived with no items. After a failed first load there is no
  // list, so the error notice stands above an empty grid and nothing claims that there are no
  // offers. The dialog counts as loading until both the visitor and the family are settled.
  return (
    <div class="shop-market">
      <header>
        <Logo />
        <nav>
          <Link href="/zajecia">{translate('Odkrywaj zajęcia')}</Link>
          <Link href="/kontakt">{translate('Kontakt')}</Link>
        </nav>
        <Button secondary href={isKnown ? '/panel/sklep' : '/logowanie'}>
          {translate(isKnown ? 'Mój sklep' : 'Zaloguj się')}
        </Button>
      </header>
      <main>
        <StoreBanner
          heading="h1"
          eyebrow={translate('Klubowy marketplace')}
          title={[translate('Pasja ma'), translate('własne barwy.')]}
          text={translate(
            'Znajdź odzież, stroje i akcesoria od organizatorów. Kupujesz bezpośrednio od wskazanego sprzedawcy; każdy klub prowadzi własne zamówienia i płatności.',
          )}
          photoText={translate('Radość ze wspólnego sportu')}
        />
        <search>
          <form class="card shop-search" onSubmit={search}>
            <TextField
              label={translate('Szukaj w kolekcjach')}
              type="search"
              placeholder={translate('Koszulka, strój, akcesoria…')}
              maxLength={100}
              {...field('q')}
            />
            <TextField
              label={translate('Miejscowość')}
              placeholder={translate('Miasto sprzedawcy')}
              maxLength={100}
              {...field('city')}
            />
            <Button icon="Search" busy={products.loading}>
              {translate('Znajdź produkty')}
            </Button>
          </form>
        </search>
        {products.error !== undefined && (
          <Notice tone="red" live="alert">
            {errorText(products.error)}
          </Notice>
        )}
        {products.loading ? (
          <Skeleton shape="cards" label={translate('Wczytywanie kolekcji…')} />
        ) : products.data?.length === 0 ? (
          <PanelEmptyState
            icon="ShoppingBag"
            title={translate('Kolekcje czekają na publikację')}
            text={translate(
              'Znajdziesz tutaj wyłącznie oferty opublikowane przez sprzedawców, którzy włączyli obecność w marketplace. Spróbuj też zmienić zapytanie.',
            )}
          />
        ) : (
          <div class="shop-grid">
            <LongList
              rows={products.data ?? []}
              draw={(product) => <MarketCard key={product.id} product={product} onOpen={() => setOpened(product)} />}
            />
          </div>
        )}
        <footer>
          <Logo />
          <p>
            {translate(
              'Produkty sortowane alfabetycznie. Zakupy u różnych sprzedawców mają odrębne koszyki i rozliczenia.',
            )}
          </p>
          <Link href="/polityka-prywatnosci">{translate('Prywatność')}</Link>
        </footer>
      </main>
      {opened && (
        <MarketProductDialog
          product={opened}
          visitor={visitor.data}
          family={family.data}
          loading={visitor.loading || family.loading}
          onClose={() => setOpened(undefined)}
        />
      )}
    </div>
  );
}
