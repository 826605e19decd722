/*
 * Holds the sections that an organizer can put on the public page, and the map from a section's
 * key to its component. `OrganizerSite` looks up each key of the saved order there and passes the
 * same props to whichever component it finds, so a section picks its own part of the data. Lists
 * may be null or absent, and each section copes with that itself.
 */
import type { ComponentType } from 'preact';
import type { SiteSectionKey } from '../../core/records';
import { PublicFaq } from '../../panel/communication';
import { Icon, Pill } from '../../ui';
import { translate } from '../../ui/translation';
import { EntryFee, OfferCard } from '../portal/OfferCard';
import type { OrganizerSiteData } from './api';
import { SiteHero } from './SiteHero';

type Props = OrganizerSiteData & { preview: boolean };

/**
 * The link leads to the id that `Offers` sets, so both have to change together. This is the page's
 * h1; `OrganizerSite` adds a hidden one only when the hero is not in the order.
 */
function Hero({ site, organization }: Props) {
  return (
    <SiteHero site={site} name={organization.name} heading="h1">
      <a class="button" href="#oferta">
        {translate('Znajdź swoje zajęcia')}
        <Icon name="ArrowRight" size={18} />
      </a>
    </SiteHero>
  );
}

/**
 * `!!price` matters for a price of 0: a bare 0 would be passed on as `terms`, and Preact draws the
 * number 0 as text, whereas it draws nothing for false.
 */
function Offers({ groups }: Props) {
  return (
    <section id="oferta" class="organizer-section">
      <h2>{translate('Rozwijaj z nami swoją pasję.')}</h2>
      <div class="portal-grid">
        {groups?.map(({ id, name, description, image, price }) => (
          <OfferCard key={id} image={image} action={translate('Zapisy')} terms={!!price && <EntryFee price={price} />}>
            <h3>{name}</h3>
            <p>{description}</p>
          </OfferCard>
        ))}
      </div>
    </section>
  );
}

/**
 * Without staff the whole section goes, heading included. People come without an id and two may
 * share a name, so the position is the key.
 */
function Team({ staff }: Props) {
  if (!staff?.length) return null;
  return (
    <section class="organizer-section organizer-team">
      <h2>{translate('Ludzie, którzy inspirują.')}</h2>
      <div class="portal-grid">
        {staff.map(({ name, role, qualifications }, place) => (
          <article key={place} class="organizer-card">
            <Icon name="GraduationCap" size={30} />
            <h3>{name}</h3>
            {role && <Pill>{role}</Pill>}
            {qualifications && <p>{qualifications}</p>}
          </article>
        ))}
      </div>
    </section>
  );
}

/**
 * The fallback is built here and handed to `PublicFaq`, which gets the organization's slug and the
 * preview flag to find the questions by.
 */
function Questions({ organization, preview }: Props) {
  const fallback = (
    <section>
      <h2>{translate('Przed pierwszymi zajęciami')}</h2>
      <p>
        {translate(
          'Szczegółowe zasady, dokumenty i harmonogram znajdziesz w panelu uczestnika. Skontaktuj się z organizacją w sprawie wymagań właściwych dla wybranych zajęć.',
        )}
      </p>
    </section>
  );
  return (
    <div class="organizer-section organizer-questions">
      <PublicFaq slug={organization.slug} preview={preview} fallback={fallback} />
    </div>
  );
}

/**
 * Empty parts are filtered out before joining, so a branch with a city but no address shows just
 * the city, without a leading comma.
 */
function Places({ branches }: Props) {
  return (
    <section class="organizer-section organizer-places">
      <h2>{translate('Gdzie się spotykamy?')}</h2>
      <div class="portal-grid">
        {branches?.map(({ id, name, address, city }) => (
          <article key={id} class="organizer-card">
            <Icon name="MapPin" size={30} />
            <h3>{name}</h3>
            <p>{[address, city].filter(Boolean).join(', ')}</p>
          </article>
        ))}
      </div>
    </section>
  );
}

/**
 * The Record type makes a new `SiteSectionKey` fail to compile until it has a component here. The
 * keys are the server's names and need not match those of the components: 'contact' draws the
 * branches.
 */
export const sections: Record<SiteSectionKey, ComponentType<Props>> = {
  hero: Hero,
  offers: Offers,
  team: Team,
  faq: Questions,
  contact: Places,
};
