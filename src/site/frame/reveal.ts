import { useEffect } from 'preact/hooks';

/** Fades the elements with the class `reveal` in as they scroll into view, those of sections that come later too. */
export function useRevealOnScroll(path: string): void {
  useEffect(() => {
    if (!('IntersectionObserver' in window && 'MutationObserver' in window)) return;

    const show = (element: Element) => {
      element.classList.add('is-visible');
      entering.unobserve(element);
    };
    const entering = new IntersectionObserver(
      (entries) => {
        for (const { isIntersecting, target } of entries) if (isIntersecting) show(target);
      },
      { rootMargin: '0px 0px -8% 0px', threshold: 0.08 },
    );

    let frame = 0;
    const scan = () => {
      frame = 0;
      for (const element of document.querySelectorAll('.reveal:not(.is-visible)')) {
        if (element.getBoundingClientRect().top < window.innerHeight) show(element);
        else entering.observe(element);
      }
    };
    scan();
    // After the scan, so that what a page drawn ahead already shows is never hidden for a moment.
    document.documentElement.classList.add('js-reveal');

    const changes = new MutationObserver(() => {
      frame ||= requestAnimationFrame(scan);
    });
    changes.observe(document.getElementById('root') ?? document.body, {
      childList: true,
      subtree: true,
      attributeFilter: ['class'],
    });

    return () => {
      entering.disconnect();
      changes.disconnect();
      cancelAnimationFrame(frame);
    };
  }, [path]);
}
