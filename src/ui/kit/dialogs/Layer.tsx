import { type ComponentChildren, createPortal } from 'preact';
import { useLayoutEffect, useState } from 'preact/hooks';

/**
 * Draws its children above the page: inside the panel's shell, where the chosen text size reaches them, and
 * outside whatever opened them, so that no ancestor clips them or holds them below the bars.
 */
export function Layer({ children }: { children: ComponentChildren }) {
  const [host, setHost] = useState<HTMLElement | null>(null);
  useLayoutEffect(() => {
    const element = document.createElement('div');
    element.className = 'ov-layer';
    (document.querySelector('.app-shell') ?? document.body).append(element);
    setHost(element);
    return () => element.remove();
  }, []);
  return host && createPortal(children, host);
}
