/*
 * Draws a small likeness of the public page from the unsaved draft: the brand colour as style
 * variables, the hero through SiteHero, and below it the first published groups. It follows the
 * draft prop on each render and changes nothing in it; the only state of its own is the chosen
 * width.
 */
import { useState } from 'preact/hooks';
import type { Group } from '../../../core/records';
import { brandVariables, SiteHero } from '../../../site';
import { ChipGroup, classNames, Icon, Pill, photoSources } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { SiteDraft } from './draft';

interface Props {
  draft: SiteDraft;
  /** The organization's. */
  name: string;
  groups: readonly Group[];
}

/** The top of the public page as the form would make it. */
export function SitePreview({ draft, name, groups }: Props) {
  // Only a matter of looks: 'mobile' adds the class is-mobile to the section, and neither the
  // draft nor the groups depend on it.
  const [width, setWidth] = useState<'desktop' | 'mobile'>('desktop');
  // The filter comes before the cut, so unpublished groups take up none of the four places: of six
  // groups whose first two are unpublished, the last four are shown. With none published the list
  // is left out.
  const offers = groups.filter(({ published }) => published).slice(0, 4);
  return (
    <section
      class={classNames(`card site-preview site-style-${draft.layout}`, width === 'mobile' && 'is-mobile')}
      aria-label={translate('Podgląd strony organizatora')}
    >
      <header>
        <ChipGroup
          label={translate('Szerokość podglądu')}
          value={width}
          onValue={setWidth}
          options={[
            { id: 'desktop', title: translate('Komputer') },
            { id: 'mobile', title: translate('Telefon') },
          ]}
        />
        <Pill>{translate('Podgląd')}</Pill>
      </header>
      <div class="site-brand" style={brandVariables(draft.color)}>
        <SiteHero site={draft} name={name} heading="h3">
          <span class="button">
            {translate('Odkryj zajęcia')}
            <Icon name="ArrowRight" size={16} />
          </span>
        </SiteHero>
        {offers.length > 0 && (
          <ul>
            {offers.map(({ id, name, image }) => (
              <li key={id}>
                <img {...photoSources(image, '180px')} alt="" />
                {name}
              </li>
            ))}
          </ul>
        )}
        <p class="footnote">
          {translate(
            'Oferta automatycznie korzysta z opublikowanych grup. Uczestnicy i ich harmonogramy nie są publikowani.',
          )}
        </p>
      </div>
    </section>
  );
}
