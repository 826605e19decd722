/*
 * Draws the modules section: a centred heading over a grid with one card for each entry of
 * `moduleCatalogEntries`, the entry's highlights ticked off inside its card.
 */
import { SectionTitle } from '../parts/Headings';
import { GridCard } from './GridCard';
import { moduleCatalogEntries } from './modules';
import { Ticks } from './Ticks';

/**
 * The entry's title doubles as the list key, so two entries must not share one.
 */
export function ModulesCatalog() {
  return (
    <section class="mk-section mp-modules">
      <SectionTitle
        centred
        eyebrow="MODUŁY ORVANO"
        title="Wszystko, czego potrzebuje"
        accent="Twoja organizacja."
        lead={['Każdy moduł pracuje na tych samych danych, więc niczego nie przepisujesz.']}
      />
      <div class="mp-grid">
        {moduleCatalogEntries.map((entry) => (
          <GridCard key={entry.title} card={entry} iconSize={26}>
            <Ticks items={entry.highlights} />
          </GridCard>
        ))}
      </div>
    </section>
  );
}
