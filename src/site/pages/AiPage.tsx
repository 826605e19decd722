/*
 * Draws the page about the AI assistant: a grid of providers, then what the assistant helps with
 * beside the rules it is held to, and last a set of device screens. The providers, uses and rules
 * come from the `ai` module, so their wording changes there, while headings and leads are written
 * here.
 */
import { Icon, Pill } from '../../ui';
import { Lines, SectionTitle } from '../parts/Headings';
import { tie } from '../parts/text';
import { DeviceShowcase } from '../screenshots/DeviceShowcase';
import { aiGuards, aiProviders, aiUses } from './ai';
import { GridCard } from './GridCard';
import { Ticks } from './Ticks';

/**
 * Every provider card carries the same pill, as it is fixed here and not part of the provider's
 * data. Titles and rule names serve as keys, so they must differ within their list. Each guard is
 * a pair: the rule in bold, then its explanation.
 */
export function AiPage() {
  return (
    <>
      <section class="mk-section mp-ai">
        <SectionTitle
          centred
          eyebrow="TRZECH DOSTAWCÓW. JEDNE ZASADY."
          title="AI, które pomaga,"
          accent="a decyzje zostawia Tobie."
          lead={[
            'Orva AI przygotowuje propozycje.',
            'Wpis w grafiku, wysłanie wiadomości czy zwrot zawsze zatwierdza uprawniona osoba.',
          ]}
        />
        <div class="mp-grid is-thirds">
          {aiProviders.map((provider) => (
            <GridCard key={provider.title} card={provider} iconSize={28}>
              <Pill tone="muted">Po konfiguracji</Pill>
            </GridCard>
          ))}
        </div>
      </section>
      <section class="mk-section mp-ai-uses mk-canvas">
        <div class="mp-split">
          <div class="reveal">
            <p class="eyebrow">{tie('W CZYM POMAGA')}</p>
            <h2 class="mk-title">
              <Lines lines={['Mniej pisania.', 'Więcej czasu na zajęcia.']} />
            </h2>
            <Ticks items={aiUses} />
          </div>
          <div class="mp-box mp-guard mk-violet reveal">
            <Icon name="ShieldCheck" size={36} />
            <h3 class="mk-title">Zasady bezpieczeństwa</h3>
            {aiGuards.map(([rule, text]) => (
              <p key={rule} class="mk-text">
                <b>{tie(rule)}</b> {tie(text)}
              </p>
            ))}
          </div>
        </div>
        <DeviceShowcase set="organizer" compact autoplay={false} />
      </section>
    </>
  );
}
