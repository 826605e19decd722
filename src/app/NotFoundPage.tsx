import { useLocation } from 'wouter-preact';
import { Button, Icon, Logo } from '../ui';
import { translate } from '../ui/translation';
import { isMarketingPath } from './routes';

/** Every path that no route claims: a page of the public site, or a place that does not exist. */
export function NotFoundPage() {
  const [path] = useLocation();
  if (isMarketingPath(path)) return <WelcomePage />;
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

/** Stands where the public site will open; until then it leads straight into the program. */
function WelcomePage() {
  return (
    <main class="plain-page">
      <Logo />
      <h1>{translate('Wszystkie pasje. Jedno miejsce.')}</h1>
      <p>{translate('Strona publiczna jest w przygotowaniu. Swoją przestrzeń otworzysz już teraz.')}</p>
      <div class="plain-page-actions">
        <Button href="/logowanie">
          {translate('Zaloguj się')}
          <Icon name="ArrowRight" size={18} />
        </Button>
      </div>
    </main>
  );
}
