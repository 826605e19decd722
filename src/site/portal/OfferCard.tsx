import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../core/money';
import { Button, Icon, Pill, photoSources } from '../../ui';
import { translate } from '../../ui/translation';

interface Props {
  image?: string | null;
  /** Lies on the photograph. */
  category?: string | null;
  /** The words of the link to signing in. */
  action: string;
  /** The line above that link. */
  terms: ComponentChildren;
  /** The heading and what follows it. */
  children: ComponentChildren;
}

export function OfferCard({ image, category, action, terms, children }: Props) {
  return (
    <article class="portal-offer">
      <div class="portal-offer-photo">
        <img
          loading="lazy"
          {...photoSources(image, '(max-width: 680px) 100vw, 400px')}
          alt={translate('Zdjęcie ilustracyjne')}
        />
        {category && <Pill>{category}</Pill>}
      </div>
      <div class="portal-offer-about">{children}</div>
      <footer>
        {terms}
        <Button lead small={false} href="/logowanie">
          {action}
          <Icon name="ArrowRight" size={17} />
        </Button>
      </footer>
    </article>
  );
}

/** A month has its own price, which the organizer tells. */
export function EntryFee({ price }: { price: number }) {
  return (
    <span>
      <b class="num">{formatMoney(price)}</b> <small>{translate('opłata za zapis')}</small>
    </span>
  );
}
