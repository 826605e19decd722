import type { ComponentChildren } from 'preact';
import type { SiteSettings } from '../../core/records';
import { photoSources } from '../../ui';
import { translate } from '../../ui/translation';
import { tie } from '../parts/text';
import './site-look.css';

interface Props {
  site: Pick<SiteSettings, 'title' | 'description' | 'hero'>;
  /** The organization's, which stands above; the heading where there is no title. */
  name: string;
  heading: 'h1' | 'h3';
  /** The call to action. */
  children: ComponentChildren;
}

/** The top of an organizer's page, inside a `site-brand`, whose width it follows. */
export function SiteHero({ site, name, heading: Heading, children }: Props) {
  return (
    <div class="site-hero">
      <div class="site-hero-words">
        <Heading>{tie(site.title || name)}</Heading>
        {site.description && <p class="site-hero-text">{tie(site.description)}</p>}
        {children}
      </div>
      <div class="site-hero-photo">
        <img
          {...photoSources(site.hero ?? 'hero', '(max-width: 560px) 100vw, 70vw')}
          alt={translate('Zdjęcie ilustracyjne')}
        />
      </div>
    </div>
  );
}
