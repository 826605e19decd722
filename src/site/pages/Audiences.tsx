/*
 * Shows one card for each audience role, with a photo, a short text and a list of highlights, all
 * taken from `audienceRoles`.
 */
import { Icon } from '../../ui';
import { portfolioPhoto } from '../marketing-photos';
import { SectionTitle } from '../parts/Headings';
import { tie } from '../parts/text';
import { audienceRoles } from './audience-roles';
import { Ticks } from './Ticks';

/**
 * The accent says six in words, so it has to follow when a role is added or removed. The photos
 * have an empty alt because they only decorate: the title and text beside them say what matters.
 */
export function Audiences() {
  return (
    <section class="mk-section mp-audiences mk-canvas">
      <SectionTitle
        centred
        eyebrow="KAŻDY MA SWÓJ WIDOK"
        title="Jeden system."
        accent="Sześć codziennych perspektyw."
        lead={['Interfejs dopasowuje się do roli — każdy widzi to, czego potrzebuje, i nic ponad to.']}
      />
      <div class="mp-grid is-thirds">
        {audienceRoles.map(({ icon, title, text, photo, highlights, tone }) => (
          <article key={title} class={`mp-card is-quiet mp-audience reveal ${tone}`}>
            <img loading="lazy" {...portfolioPhoto(photo, '(max-width: 760px) 100vw, 420px')} alt="" />
            <h3>
              <Icon name={icon} size={18} />
              {tie(title)}
            </h3>
            <p>{tie(text)}</p>
            <Ticks items={highlights} />
          </article>
        ))}
      </div>
    </section>
  );
}
