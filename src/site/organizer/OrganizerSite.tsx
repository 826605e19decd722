/*
 * Loads an organizer's public page and draws its sections in the order that the server gives. The
 * route's `slug` or `alias` and the `preview` flag form the address to load; until data arrives,
 * one and the same view reports either the loading or the error. After that the colour and layout
 * go to the outer element as style variables and a class, and each section gets the whole data and
 * takes what it needs.
 */
import { Link, useParams } from 'wouter-preact';
import { errorText } from '../../core/api';
import { useDocumentTitle, useLoad } from '../../core/hooks';
import { entryOf } from '../../core/tables';
import { Button, EmptyState, Icon, Logo } from '../../ui';
import { translate } from '../../ui/translation';
import { loadOrganizerSite } from './api';
import { brandVariables, layoutStyle } from './look';
import { OrganizerContactCard } from './OrganizerContactCard';
import { sections } from './sections';
import '../portal/portal.css';
import './organizer.css';

/** An organization's public page, by its own address or a short one. */
export function OrganizerSite({ preview = false }: { preview?: boolean }) {
  const { slug, alias } = useParams<{ slug?: string; alias?: string }>();
  const address = { slug, alias, preview };
  // `address` is a new object on every render, but its JSON text stays equal for an equal address,
  // so the text serves as the key.
  const { data, error } = useLoad(() => loadOrganizerSite(address), { key: JSON.stringify(address) });
  // The name has a fallback because the title hook must run before the early return below: hooks
  // need the same order on every render.
  const name = data?.organization.name ?? translate('Strona organizatora');
  useDocumentTitle(name);

  if (!data) {
    return (
      <main class="portal organizer-absent" aria-live="polite">
        <h1 class="sr-only">{name}</h1>
        <Logo />
        <EmptyState
          icon="Globe"
          title={error === undefined ? translate('Wczytywanie strony organizatora…') : errorText(error)}
          text={translate('Publiczna strona udostępnia wyłącznie opublikowaną ofertę.')}
        />
      </main>
    );
  }

  const { color, layout } = data.site;
  // With no sections the page still has its header, a hidden h1 and the footer. The hidden h1
  // appears just when 'hero' is absent, since that section brings its own.
  const order = data.site.sections ?? [];
  return (
    <div class={`portal organizer site-brand site-style-${layoutStyle(layout)}`} style={brandVariables(color)}>
      <header>
        <Logo />
        <b>{name}</b>
        <Button secondary href="/logowanie">
          {translate('Panel uczestnika')}
          <Icon name="ArrowRight" size={18} />
        </Button>
      </header>
      <main>
        {preview && (
          <p class="organizer-preview amber">
            <Icon name="Eye" size={18} />
            {translate('Podgląd po zalogowaniu')}
          </p>
        )}
        {!order.includes('hero') && <h1 class="sr-only">{name}</h1>}
        {order.map((key, place) => {
          // The keys come from the server, so one without an entry in `sections` draws nothing.
          const Section = entryOf(sections, key);
          return Section && <Section key={place} {...data} preview={preview} />;
        })}
        <footer class="portal-foot">
          <Logo />
          <OrganizerContactCard contact={data.organization.contact ?? {}} name={name} />
          <Link href="/polityka-prywatnosci" className="portal-link">
            {translate('Prywatność')}
          </Link>
        </footer>
      </main>
    </div>
  );
}
