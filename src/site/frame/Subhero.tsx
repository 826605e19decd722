/*
 * Draws the top of a subpage from the texts and photograph that subheroOf supplies. Without a
 * photograph the section gets the class is-plain and no image.
 */
import { classNames, photoSources } from '../../ui';
import { Lead, Lines } from '../parts/Headings';
import { ArrowButton } from '../parts/Links';
import type { SubheroContent } from './subheroes';

/** A `short` one has no button: what it leads to stands right under it. */
export function Subhero({ title, lead, photo, short }: SubheroContent & { short: boolean }) {
  // Splits the title after full stops: "Dobre pytania. Jasne odpowiedzi." gives two lines, "Daj
  // pasji wybrzmieć." one and an undefined second. A third sentence would be dropped. An empty
  // title matches nothing and stays as it is.
  const [first = title, second] = title.match(/\S[^.]*\.?/g) ?? [];
  return (
    <section class={classNames('mk-hero mk-subhero mk-dark', !photo && 'is-plain', short && 'is-short')}>
      {photo && (
        <img
          class="mk-backdrop"
          fetchpriority="high"
          {...photoSources(photo, '(max-width: 540px) 100vw, 960px')}
          alt=""
        />
      )}
      <div class="mk-hero-copy">
        <p class="eyebrow">WIĘCEJ NIŻ ZAJĘCIA. LEPSZE JUTRO.</p>
        <h1>
          <Lines lines={[first, second]} />
        </h1>
        <Lead lines={[lead]} />
        {!short && (
          <ArrowButton href="/demo" secondary>
            Zobacz prawdziwe ekrany
          </ArrowButton>
        )}
      </div>
    </section>
  );
}
