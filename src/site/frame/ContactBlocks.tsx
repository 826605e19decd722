/*
 * Sets the same Contact component in two surroundings: the contact page, with a photograph and the
 * next steps, and the invitation under other pages, with a heading and the promises. Both share
 * the eyebrow text and the one slot through which Contact is loaded.
 */
import { Icon, photoSources } from '../../ui';
import { ContactNextSteps, ContactPromises } from '../contact/ContactPromises';
import { Heading } from '../parts/Headings';
import { tie } from '../parts/text';
import { slot } from '../slot';

/**
 * The import runs only when slot calls the function, so Contact is not among the static imports.
 * The promise gives the whole module, hence the step that picks the named export.
 */
const Contact = slot<object>(() => import('../contact/Contact').then((m) => m.Contact));

const eyebrow = 'DOBRY KONTAKT. DOBRY POCZĄTEK.';

/** The body of the contact page. */
export function ContactLayout() {
  // The sizes tell the browser how wide the photograph is drawn: the full window up to 900px,
  // 540px above that.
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
            <p class="eyebrow">{eyebrow}</p>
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

/** The invitation to write, above the footer of the other pages. */
export function ContactPreFooter() {
  // The section takes its name from the heading, so aria-labelledby and the id must stay equal,
  // and the block may stand only once on a page.
  return (
    <section class="mk-section mk-contact mk-canvas" aria-labelledby="mk-contact-title">
      <div>
        <Heading
          id="mk-contact-title"
          eyebrow={eyebrow}
          title="Porozmawiajmy"
          lead={['Pomożemy ustalić zakres, przenieść dane i spokojnie wystartować.']}
        />
        <ContactPromises />
      </div>
      <Contact />
    </section>
  );
}
