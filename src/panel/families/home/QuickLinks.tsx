/*
 * Draws the shortcuts it is given as a navigation card, translating the Polish labels only at this
 * point. Which of them a person gets is decided before they arrive here.
 */
import { Link } from 'wouter-preact';
import { Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { QuickLink } from './quick-links';

export function QuickLinks({ items }: { items: readonly QuickLink[] }) {
  // Without this an empty list would leave a card with a heading and no links.
  if (!items.length) return null;
  return (
    <nav class="card fh-links" aria-labelledby="fh-links-title">
      <h2 id="fh-links-title">{translate('Szybkie skróty')}</h2>
      <div class="rows">
        {items.map(({ icon, label, description, section, tone }) => (
          <Link key={section} class={`row ${tone}`} href={`/panel/${section}`}>
            <Icon name={icon} />
            <span class="grow">
              <b>{translate(label)}</b>
              <small>{translate(description)}</small>
            </span>
            <Icon name="ChevronRight" size={18} />
          </Link>
        ))}
      </div>
    </nav>
  );
}
