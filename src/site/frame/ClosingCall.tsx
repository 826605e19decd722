/*
 * Draws the closing invitation to register, with no props or state. The drawing behind it is
 * hidden from screen readers.
 */
import { ArrowButton } from '../parts/Links';

export function ClosingCall() {
  // "slice" fills the box and crops the rest: a square box shows only x 340 to 1020 of 1360,
  // without the ball at 1188.
  return (
    <section class="mk-section mk-call mk-dark">
      <svg class="mk-lines" viewBox="0 0 1360 680" preserveAspectRatio="xMidYMid slice" aria-hidden="true">
        <path class="lane-gold" d="M-400 470 1000 740" />
        <circle class="lane-green" cx="-70" cy="40" r="270" />
        <path class="lane-pink" d="M1040 -60 1560 420" />
        <circle class="lane-violet" cx="1400" cy="760" r="330" />
        <circle class="ball" cx="1188" cy="507" r="30" />
      </svg>
      <p class="eyebrow">LUDZIE · PASJA · ROZWÓJ · TECHNOLOGIA</p>
      <h2>
        Zrób miejsce
        <br />
        <em>na większe możliwości.</em>
      </h2>
      <ArrowButton href="/rejestracja">Rozpocznij z Orvano</ArrowButton>
    </section>
  );
}
