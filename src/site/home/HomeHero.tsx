/*
 * Renders the opening banner: a backdrop photograph, the headline with a button, a row of benefits
 * and a closing line of words. The benefits and words come from content.ts and keep their order
 * there. The round link at the end jumps to the element with the id "branze", which Industries
 * sets on its grid, so the two sections belong on one page and the id must change in both places.
 */
import { Fragment } from 'preact';
import { Icon } from '../../ui';
import { Lead } from '../parts/Headings';
import { ArrowButton } from '../parts/Links';
import { heroBenefits, heroWords } from './content';

/**
 * The star is drawn before each word except the first, so five words get four stars, and
 * aria-hidden keeps the stars out of what a screen reader says. The stated width and height let
 * the browser reserve the picture's shape before it loads.
 */
export function HomeHero() {
  return (
    <section class="mk-hero mk-dark">
      <img
        class="mk-backdrop"
        fetchpriority="high"
        sizes="100vw"
        srcSet="/campaign-20261018/football-960.webp 960w, /campaign-20261018/football-1942.webp 1942w"
        src="/campaign-20261018/football-1942.webp"
        width={1942}
        height={809}
        alt="Biało-fioletowa piłka na murawie w niskim słońcu, za nią pachołki i bramka"
      />
      <div class="mk-hero-copy">
        <p class="eyebrow">NOWA GENERACJA ZARZĄDZANIA ZAJĘCIAMI</p>
        <h1>
          Wszystkie zajęcia.
          <br />
          <em>Jedno miejsce.</em>
        </h1>
        <Lead
          lines={[
            'Grafik, zapisy, płatności i rozmowy z rodzicami.',
            'Wspólna przestrzeń dla klubów, szkół i pracowni.',
          ]}
        />
        <ArrowButton href="/funkcje">Poznaj system</ArrowButton>
      </div>
      <ul class="mk-benefits">
        {heroBenefits.map(([icon, title, line, lane]) => (
          <li key={title} class={`lane-${lane}`}>
            <Icon name={icon} size={26} />
            <p>
              <b>{title}</b>
              {line}
            </p>
          </li>
        ))}
      </ul>
      <div class="mk-hero-line">
        <p class="eyebrow">STWORZONE DLA LUDZI Z PASJĄ</p>
        <p class="mk-words">
          {heroWords.map((word, place) => (
            <Fragment key={word}>
              {place > 0 && <i aria-hidden="true">✦</i>}
              <span>{word}</span>
            </Fragment>
          ))}
        </p>
        <a class="icon-button round" href="#branze" aria-label="Odkryj możliwości">
          <Icon name="ArrowDown" />
        </a>
      </div>
    </section>
  );
}
