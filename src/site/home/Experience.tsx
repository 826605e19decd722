/*
 * Draws a fixed section of the home page: a heading with a link and two tags, then a photograph
 * with a caption. It takes no props and keeps no state. The addresses of the photograph are
 * written out here, so a new picture means changing srcSet, src, the dimensions and the alt text
 * together.
 */
import { Icon } from '../../ui';
import { Heading } from '../parts/Headings';
import { ArrowLink } from '../parts/Links';

export function Experience() {
  // The sizes let the browser choose a file: a 1400px window draws the picture 840px wide, for
  // which the 960 file is enough, while a screen of double density needs 1680 and so the 1916 one.
  // The width and height reserve the right shape before the lazy picture arrives.
  return (
    <section class="mk-section mk-experience mk-warm">
      <div>
        <Heading
          eyebrow="TECHNOLOGIA W TLE. LUDZIE NA PIERWSZYM PLANIE."
          title="Więcej niż zajęcia."
          accent="To ich przyszłość."
          lead={[
            'Pierwszy gol, pierwszy akord, pierwsza własna miska.',
            'Ty jesteś przy nich, a Orvano pilnuje reszty.',
          ]}
        />
        <ArrowLink href="/dla-kogo">Zobacz swoją przestrzeń</ArrowLink>
        <ul class="mk-tags">
          <li class="pink">
            <Icon name="Heart" size={18} />
            Blisko rodziny
          </li>
          <li class="green">
            <Icon name="Sprout" size={18} />
            Przestrzeń na rozwój
          </li>
        </ul>
      </div>
      <figure>
        <img
          loading="lazy"
          sizes="(max-width: 820px) 100vw, 60vw"
          srcSet="/campaign-20261017/hero-960.webp 960w, /campaign-20261017/hero-1916.webp 1916w"
          src="/campaign-20261017/hero-1916.webp"
          width={1916}
          height={821}
          alt="Gliniany wazon na toczku w pracowni ceramicznej, wokół misy, kubki i pędzle"
        />
        <figcaption class="mk-float">
          <span class="eyebrow">SPORT, SZTUKA, NAUKA</span>
          <b>Każda pasja zasługuje na przestrzeń.</b>
          <ArrowLink small href="/rozwiazania/art">
            Poznaj zajęcia twórcze
          </ArrowLink>
        </figcaption>
      </figure>
    </section>
  );
}
