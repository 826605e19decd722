/*
 * Lays out the contact page: a picture card and the next steps in one column section, the enquiry
 * form beside them in the markup. It holds no state and passes nothing to `Contact`, which loads
 * its own options and does the sending.
 */
import { Icon, photoSources } from '../../ui';
import { tie } from '../parts/text';
import { Contact } from './Contact';
import { ContactPromises } from './ContactPromises';

/** The body of the contact page. */
export function ContactLayout() {
  // The page's path and slug, given to every block, are not needed here. The form has its own
  // `lang`, while these texts stay Polish.
  return (
    <section class="mk-section mk-contact mk-canvas">
      <section>
        <div class="mk-contact-card">
          <img
            loading="lazy"
            {...photoSources('education', '(max-width: 900px) 100vw, 540px')}
            alt="Przestrzeń do rozmowy, nauki i rozwoju"
          />
          <div>
            <p class="eyebrow">DOBRY KONTAKT. DOBRY POCZĄTEK.</p>
            <h2 class="mk-title">Przestrzeń na Twoje pytania.</h2>
            <p class="mk-text">{tie('Wybierz temat i opisz swoją sprawę, a od razu otrzymasz jej numer.')}</p>
            <p class="mk-note">
              <Icon name="ShieldCheck" />
              Przekazujesz tylko dane potrzebne do obsługi zapytania.
            </p>
          </div>
        </div>
        <ContactNextSteps />
      </section>
      <Contact />
    </section>
  );
}

/**
 * In the order in which they happen, as the numbers are taken from the place in this array.
 */
const nextSteps = [
  'Zapisujemy zgłoszenie i nadajemy mu numer sprawy.',
  'Osoba z zespołu Tessaro odpowiada na podany adres e-mail.',
  'Wspólnie ustalamy zakres, wdrożenie i termin uruchomienia.',
];

function ContactNextSteps() {
  // The visible number is hidden from assistive technology, since the ordered list already conveys
  // the position. The step's text is its key, so no two steps may read the same.
  return (
    <div class="mk-next">
      <ContactPromises />
      <h3>Co dalej?</h3>
      <ol>
        {nextSteps.map((step, place) => (
          <li key={step}>
            <b aria-hidden="true">{place + 1}</b>
            {tie(step)}
          </li>
        ))}
      </ol>
    </div>
  );
}
