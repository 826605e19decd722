/*
 * Lays out `processSteps` as an ordered list under a centred heading, one item for each step, with
 * its number, icon, title and text.
 */
import { Icon } from '../../ui';
import { SectionTitle } from '../parts/Headings';
import { ordinal, tie } from '../parts/text';
import { processSteps } from './process-steps';

/** The home page shows it too, so it is fetched apart from the other sections of this folder. */
export function ProcessSteps() {
  // The index from `map` does two jobs: `ordinal` turns it into the printed number, 0 giving "01",
  // and `--d` hands it to the stylesheet. Reordering the steps therefore renumbers them by itself.
  return (
    <section class="mk-section mp-process reveal">
      <SectionTitle
        centred
        eyebrow="SZEŚĆ KROKÓW DO SPOKOJNEJ CODZIENNOŚCI"
        title="Od konfiguracji"
        accent="do rozwoju Twojej organizacji."
        lead={['Tak wygląda praca z Orvano — od pierwszego dnia po kolejny sezon.']}
      />
      <ol class="mp-lanes">
        {processSteps.map(([icon, title, text, lane], place) => (
          <li key={title} class={`lane-${lane} reveal`} style={{ '--d': place }}>
            <span class="mp-lane-no num">{ordinal(place)}</span>
            <span class="mp-run">
              <span>
                <Icon name={icon} size={24} />
              </span>
            </span>
            <h3>{title}</h3>
            <p>{tie(text)}</p>
          </li>
        ))}
      </ol>
    </section>
  );
}
