import { useLocation } from 'wouter-preact';
import { isNative } from '../core/platform';
import { marketingPathOf } from '../site';
import { Button, Icon, Logo } from '../ui';
import { translate } from '../ui/translation';
import { MarketingSite, waiting } from './routes';

/** Every path that no route claims: a page of the public site, or a place that does not exist. */
export function NotFoundPage() {
  const [path] = useLocation();
  // The phone app is on its way to the panel or to signing in.
  if (marketingPathOf(path)) return isNative ? waiting() : <MarketingSite />;
  return (
    <main class="plain-page">
      <Logo />
      <p class="eyebrow">{translate('404 · ZNAJDŹ SWÓJ KIERUNEK')}</p>
      <h1>{translate('Ta strona jest poza planem.')}</h1>
      <p>{translate('Adres mógł się zmienić. Wróć do swojej przestrzeni lub odkryj nowe zajęcia.')}</p>
      <div class="plain-page-actions">
        <Button href="/">
          {translate('Strona główna')}
          <Icon name="ArrowRight" size={18} />
        </Button>
        <Button secondary href="/panel">
          {translate('Mój panel')}
        </Button>
      </div>
    </main>
  );
}
