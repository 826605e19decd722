import { useCallback, useRef } from 'preact/hooks';

const noticeable = 300;

/**
 * For the `ref` of a card above a home that appears only once the server has answered: whoever reads or aims at something
 * below keeps it in place, and finds the card above. A change of `anew` is an occasion on which the card is expected.
 */
export function useKeepPlace(anew?: unknown) {
  const drawn = useRef({ anew, at: performance.now() });
  if (drawn.current.anew !== anew) drawn.current = { anew, at: performance.now() };
  return useCallback((card: HTMLElement | null) => {
    if (!card?.parentElement || performance.now() - drawn.current.at < noticeable) return;
    // Below the top most browsers see to it themselves.
    if (window.scrollY > 0 && CSS.supports('overflow-anchor', 'auto')) return;
    window.scrollBy(0, card.offsetHeight + (Number.parseFloat(getComputedStyle(card.parentElement).rowGap) || 0));
  }, []);
}
