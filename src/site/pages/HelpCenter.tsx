/*
 * Draws the help centre: a card with numbered steps for each help topic, then a box that leads to
 * the contact form.
 */
import { Icon } from '../../ui';
import { ArrowButton } from '../parts/Links';
import { tie } from '../parts/text';
import { GridCard } from './GridCard';
import { helpTopics } from './help-topics';

/**
 * The cards take h2 because no heading stands above them in this section; `GridCard` would use h3
 * otherwise. Each step's text is its key, so a topic must not repeat a step.
 */
export function HelpCenter() {
  return (
    <section class="mk-section mp-help mk-canvas">
      <div class="mp-grid">
        {helpTopics.map((topic) => (
          <GridCard key={topic.title} card={topic} heading="h2">
            <ol class="mp-steps">
              {topic.steps.map((step) => (
                <li key={step}>{tie(step)}</li>
              ))}
            </ol>
          </GridCard>
        ))}
      </div>
      <div class="mp-box mp-ask mk-tint reveal">
        <Icon name="LifeBuoy" size={44} />
        <div>
          <h2 class="mk-title">Nie znalazłeś odpowiedzi?</h2>
          <p class="mk-text">{tie('Napisz do nas: wybierz aplikację i temat, a zgłoszenie otrzyma numer sprawy.')}</p>
        </div>
        <ArrowButton href="/kontakt">Formularz kontaktowy</ArrowButton>
      </div>
    </section>
  );
}
