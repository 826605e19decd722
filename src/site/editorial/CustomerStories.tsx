/*
 * Draws the customer stories page as a list of links, one for each entry of `industryLinks`,
 * leading to that industry's own page. The entry gives the name, the slug and the lane; the icon
 * is looked up here by the slug.
 */
import { Link } from 'wouter-preact';
import { Icon, type IconName } from '../../ui';
import { industryLinks } from '../industries';
import { Lead } from '../parts/Headings';
import { ArrowButton } from '../parts/Links';
import type { IndustrySlug } from '../paths';

/**
 * The Record type demands an icon for every `IndustrySlug`, so adding an industry without one
 * fails the type check.
 */
const icons: Record<IndustrySlug, IconName> = {
  sport: 'Activity',
  education: 'GraduationCap',
  music: 'Music',
  dance: 'PersonStanding',
  robotics: 'Bot',
  art: 'Palette',
  camp: 'Tent',
};

export function CustomerStories() {
  // The slug is used three times, as key, as icon key and as the end of the link, so it has to
  // match the industry page's path.
  return (
    <section class="mk-section mk-customers">
      <div>
        <Icon name="Heart" size={36} />
        <h2 class="mk-display">Historie mają znaczenie.</h2>
        <Lead lines={['Wybierz rodzaj zajęć i sprawdź, jak wygląda codzienna praca z Orvano.']} />
      </div>
      <ul>
        {industryLinks.map(({ name, slug, lane }) => (
          <li key={slug} class={`lane-${lane}`}>
            <Link href={`/rozwiazania/${slug}`}>
              <span>
                <Icon name={icons[slug]} size={20} />
              </span>
              {name}
              <Icon name="ArrowUpRight" size={16} className="go" />
            </Link>
          </li>
        ))}
      </ul>
      <ArrowButton secondary href="/kontakt">
        Porozmawiajmy o Twojej placówce
      </ArrowButton>
    </section>
  );
}
