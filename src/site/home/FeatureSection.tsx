/*
 * Renders a section heading and a list with one card for each entry of featureCards, in the order
 * of that array. The last field of an entry becomes the card's class, and the title is also its
 * key, so two entries must not share a title. The cards all link to the same address.
 */
import { Icon } from '../../ui';
import { SectionTitle } from '../parts/Headings';
import { ArrowLink } from '../parts/Links';
import { tie } from '../parts/text';
import { featureCards } from './content';

export function FeatureSection() {
  return (
    <section class="mk-section">
      <SectionTitle
        eyebrow="JEDEN SYSTEM. CAŁA TWOJA ORGANIZACJA."
        title="Od pierwszego „cześć”"
        second="do kolejnego osiągnięcia."
      />
      <ul class="mk-index">
        {featureCards.map(([icon, title, line, tone]) => (
          <li key={title} class={tone}>
            <Icon name={icon} size={28} />
            <h3>{tie(title)}</h3>
            <p>{tie(line)}</p>
            <ArrowLink small href="/funkcje">
              Poznaj funkcje
            </ArrowLink>
          </li>
        ))}
      </ul>
    </section>
  );
}
