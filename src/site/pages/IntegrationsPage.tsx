/*
 * Draws the integrations page: a heading and a grid of cards, each with a pill that tells its
 * status.
 */
import { Pill } from '../../ui';
import { SectionTitle } from '../parts/Headings';
import { GridCard } from './GridCard';
import { integrationCards } from './integrations';

/**
 * The pill's colour depends on the exact text 'Dostępne'; any other status is muted, so rewording
 * it in the data needs the same change here.
 */
export function IntegrationsPage() {
  return (
    <section class="mk-section mp-integrations">
      <SectionTitle
        centred
        eyebrow="TWOJE USŁUGI. TWOJE KONTA."
        title="Połączenia,"
        accent="nad którymi masz kontrolę."
        lead={[
          'Klucze i umowy wprowadza administrator, a status każdej integracji jest widoczny:',
          'nigdy nie udajemy aktywnego połączenia.',
        ]}
      />
      <div class="mp-grid">
        {integrationCards.map((card) => (
          <GridCard key={card.title} card={card}>
            <Pill tone={card.status === 'Dostępne' ? 'success' : 'muted'}>{card.status}</Pill>
          </GridCard>
        ))}
      </div>
    </section>
  );
}
