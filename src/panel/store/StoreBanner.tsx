/*
 * Draws the store's banner: a heading in two parts, a text, optional buttons and a photo.
 */
import type { ComponentChildren } from 'preact';
import { photoSources } from '../../ui';
import './store.css';

interface Props {
  eyebrow: string;
  heading: 'h1' | 'h2';
  title: readonly [first: string, emphasised: string];
  text: string;
  photoText: string;
  /** Its buttons. */
  children?: ComponentChildren;
}

/**
 * The heading is renamed with a capital letter because JSX reads a lowercase name as a literal
 * tag, not as the variable holding h1 or h2.
 */
export function StoreBanner({ eyebrow, heading: Heading, title, text, photoText, children }: Props) {
  return (
    <section class="shop-hero">
      <div>
        <p class="eyebrow">{eyebrow}</p>
        <Heading>
          {title[0]} <em>{title[1]}</em>
        </Heading>
        <p>{text}</p>
        {children && <div class="shop-hero-actions">{children}</div>}
      </div>
      <img {...photoSources('sport', '(max-width: 720px) 76vw, 40vw')} alt={photoText} />
    </section>
  );
}
