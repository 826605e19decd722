import type { ComponentChildren } from 'preact';

/** One chapter of the kit's page. */
export function Piece({ title, text, children }: { title: string; text: string; children: ComponentChildren }) {
  return (
    <section class="kit-piece">
      <header>
        <h2>{title}</h2>
        <p>{text}</p>
      </header>
      <div>{children}</div>
    </section>
  );
}

/** One state of a piece, with its name below. */
export function Sample({ name, children }: { name: string; children: ComponentChildren }) {
  return (
    <div>
      {children}
      <small>{name}</small>
    </div>
  );
}
