/*
 * Renders a heading beside the list of questions, and passes homeFaq on to Questions unchanged.
 */
import { Heading } from '../parts/Headings';
import { Questions } from '../parts/Questions';
import { homeFaq } from './content';

export function ShortQuestions() {
  return (
    <section class="mk-section mk-faq">
      <div>
        <Heading eyebrow="DOBRZE WIEDZIEĆ" title="Masz pytania?" second="Jesteśmy blisko." />
      </div>
      <Questions items={homeFaq} />
    </section>
  );
}
