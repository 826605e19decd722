/*
 * Draws the contact invitation: a heading and the promises, followed by Contact, whose module is
 * imported only when slot asks for it.
 */
import { ContactPromises } from '../contact/ContactPromises';
import { Heading } from '../parts/Headings';
import { slot } from '../slot';

const Contact = slot<object>(() => import('../contact/Contact').then((m) => m.Contact));

/** The invitation to write, above the footer of the other pages. */
export function ContactPreFooter() {
  // The aria-labelledby must repeat the id given to Heading, or the section loses its name.
  return (
    <section class="mk-section mk-contact mk-canvas" aria-labelledby="mk-contact-title">
      <div>
        <Heading
          id="mk-contact-title"
          eyebrow="DOBRY KONTAKT. DOBRY POCZĄTEK."
          title="Porozmawiajmy"
          lead={['Pomożemy ustalić zakres, przenieść dane i spokojnie wystartować.']}
        />
        <ContactPromises />
      </div>
      <Contact />
    </section>
  );
}
