/*
 * Puts the given cards on a titled rail and, when there is more than one card, adds two arrow
 * buttons that scroll it.
 */
import type { VNode } from 'preact';
import { useRef } from 'preact/hooks';
import { useReducedMotion } from '../../../core/hooks';
import { IconButton, RecordGrid } from '../../../ui';
import { translate } from '../../../ui/translation';

/** A rail of cards that scrolls sideways. */
export function FeaturedOffers({ children }: { children: VNode[] }) {
  const section = useRef<HTMLElement>(null);
  const isCalm = useReducedMotion();
  const scroll = (direction: -1 | 1) => {
    // The ref sits on the section, so the rail is found by its class; if nothing matches, a press
    // does nothing.
    const rail = section.current?.querySelector('.record-grid');
    // A press moves 80% of the visible width but at least 240 pixels: a rail 1000 wide moves 800,
    // one 280 wide moves 240.
    rail?.scrollBy({ left: direction * Math.max(240, rail.clientWidth * 0.8), behavior: isCalm ? 'auto' : 'smooth' });
  };
  return (
    <section ref={section} class="block fd-featured" aria-label={translate('Polecane zajęcia')}>
      <div class="block-head">
        <div>
          <h2>{translate('Polecane zajęcia')}</h2>
          <p class="sub">{translate('Najbliższe terminy z wolnymi miejscami')}</p>
        </div>
        {children.length > 1 && (
          <div class="line">
            <IconButton lined icon="ChevronLeft" label={translate('Przewiń w lewo')} onClick={() => scroll(-1)} />
            <IconButton lined icon="ChevronRight" label={translate('Przewiń w prawo')} onClick={() => scroll(1)} />
          </div>
        )}
      </div>
      <RecordGrid>{children}</RecordGrid>
    </section>
  );
}
