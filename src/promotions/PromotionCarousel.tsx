/*
 * Draws the sponsored card and lets its promotions take turns. PromotionCarousel keeps those whose
 * time window is open, PromotionCard owns the hover and focus state and asks useRotation which one
 * is current, and PromotionContent renders every item, marking those that wait. The current item
 * alone gets real media. Rotation, film state and the step buttons all act on the same filtered
 * list, so it can shrink or grow while the card is on the screen.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { openExternal } from '../core/device';
import { useAction, usePageVisible, useReducedMotion } from '../core/hooks';
import { safeHref } from '../core/links';
import { apiBaseUrl, isNative } from '../core/platform';
import { useNow } from '../core/time';
import { ArrowUpRight, classNames, IconButton, LinkButton, Megaphone } from '../ui';
import { type Promotion, type PromotionFeed, promotionFile } from './api';
import { promotionLabels, sponsoredLabel } from './labels';
import { PromotionMedia } from './PromotionMedia';
import { isFilm, isRunning } from './promotion';
import { useRotation } from './rotation';
import './promotions.css';

interface Look {
  language: string;
  publicLook?: boolean;
}

/** One sponsored promotion at a time, of those that are within their window. */
export function PromotionCarousel({ data, ...look }: Look & { data: PromotionFeed }) {
  // The windows are tested against a ticking clock, so a promotion comes and goes on time even
  // when no new feed has arrived.
  const now = useNow(1000);
  const items = (data.items ?? []).filter((item) => isRunning(item, now));
  // When none is running the card is removed altogether, and its hover, focus and rotation state
  // start afresh with the next one.
  return items.length > 0 ? <PromotionCard items={items} {...look} /> : null;
}

function PromotionCard({ items, language, publicLook = false }: Look & { items: Promotion[] }) {
  const card = useRef<HTMLElement>(null);
  const [hovered, setHovered] = useState(false);
  // The effect below has no dependency list, so it reads the real focus again after each render.
  // It cannot loop, because setting the same boolean again leads to no further change.
  const [focused, setFocused] = useState(false);
  // A focused link that leaves with its promotion does not tell that it has lost the focus.
  useEffect(() => setFocused(!!card.current?.contains(document.activeElement)));
  const reducedMotion = useReducedMotion();
  const pageVisible = usePageVisible();
  // Rotation is held while somebody points at or has focus in the card, prefers reduced motion or
  // has the page hidden. This is separate from paused, which the pause button switches.
  const rotation = useRotation(items, hovered || focused || reducedMotion || !pageVisible);
  // Items are compared with current by identity further down, so it has to be an element of this
  // very items array; an equal copy would leave all of them waiting.
  const { current, paused, filmOpen } = rotation;
  const labels = promotionLabels(language);

  return (
    <aside
      ref={card}
      class={classNames('card promo', publicLook && 'is-public')}
      aria-label={sponsoredLabel(language)}
      onPointerEnter={() => setHovered(true)}
      onPointerLeave={() => setHovered(false)}
      onFocusIn={() => setFocused(true)}
      onFocusOut={() => setFocused(false)}
    >
      {items.map((item) => (
        <PromotionContent
          key={item.id}
          item={item}
          shown={item === current}
          filmOpen={filmOpen}
          onFilm={rotation.openFilm}
          language={language}
          publicLook={publicLook}
        />
      ))}
      {items.length > 1 && (
        <div class="promo-steps">
          <IconButton icon="ChevronLeft" label={labels.prev} onClick={() => rotation.move(-1)} />
          <span class="num">
            {rotation.place + 1} / {items.length}
          </span>
          <IconButton icon="ChevronRight" label={labels.next} onClick={() => rotation.move(1)} />
          <IconButton
            className="promo-pause"
            icon={paused ? 'Play' : 'Pause'}
            label={paused ? labels.play : labels.pause}
            onClick={() => rotation.setPaused(!paused)}
          />
        </div>
      )}
    </aside>
  );
}

interface ContentProps extends Look {
  item: Promotion;
  shown: boolean;
  /**
   * One flag for the whole card, so it counts only together with shown: a waiting film must not
   * lose its play button because another film is open.
   */
  filmOpen: boolean;
  onFilm: () => void;
}

/** Those that wait for their turn take their room too, so that the card keeps the height of the tallest. */
function PromotionContent({ item, shown, filmOpen, onFilm, language, publicLook = false }: ContentProps) {
  // The key on the actions below contains shown, so the link is mounted anew when its promotion's
  // turn begins or ends, and an old message about a failed opening does not come back with it.
  const labels = promotionLabels(language);
  // False also when promotionFile refuses the address; then there is neither a placeholder nor a
  // play button. A waiting film gets no placeholder either, as its media takes no room until it is
  // opened.
  const hasFile = promotionFile(item) !== '';
  // For text this gives promo-text on the current item and promo-text is-waiting on the others.
  const part = (name: string) => classNames(`promo-${name}`, !shown && 'is-waiting');
  return (
    <>
      <div class={part('text')}>
        <p class="promo-sponsor">
          <Megaphone size={14} />
          <b>{sponsoredLabel(language)}</b> {item.sponsor}
        </p>
        <h2>{item.title}</h2>
        <p>{item.body}</p>
      </div>
      {shown ? (
        <PromotionMedia
          key={item.media_url}
          item={item}
          publicLook={publicLook}
          filmOpen={filmOpen}
          unavailable={labels.unavailable}
        />
      ) : (
        hasFile && !isFilm(item) && <div class={part('media')} />
      )}
      <div key={`${shown} ${item.media_url}`} class={part('actions')}>
        <PromotionLink item={item} inApp={isNative && !publicLook} unavailable={labels.unavailable} />
        {isFilm(item) && hasFile && !(shown && filmOpen) && (
          <LinkButton icon="Play" onClick={onFilm}>
            {labels.video}
          </LinkButton>
        )}
      </div>
    </>
  );
}

function PromotionLink({ item, inApp, unavailable }: { item: Promotion; inApp: boolean; unavailable: string }) {
  // Each link has its own action state, so a failure to open is reported beside the link that was
  // pressed.
  const opening = useAction();
  const href = safeHref(item.href);
  // Without an acceptable address the promotion is still shown, just without a link.
  if (!href) return null;

  // Used only in the native app outside the public look; elsewhere the anchor opens its new tab by
  // itself. The default has to be prevented first, or the anchor would navigate as well.
  const openInApp = (event: Event) => {
    event.preventDefault();
    // A relative address is completed with apiBaseUrl, while an absolute one ignores that base and
    // stays as it is.
    void opening.run(() => openExternal(new URL(href, apiBaseUrl).href));
  };
  return (
    <>
      <a
        class="small-link"
        href={href}
        target="_blank"
        rel="noopener noreferrer sponsored"
        referrerPolicy="no-referrer"
        onClick={inApp ? openInApp : undefined}
      >
        {item.link_text || item.sponsor}
        <ArrowUpRight size={16} />
      </a>
      {opening.error !== undefined && <p role="status">{unavailable}</p>}
    </>
  );
}
