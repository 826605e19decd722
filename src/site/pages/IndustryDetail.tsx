/*
 * Draws the part of an industry's page that is specific to it: typical cases beside a photo, the
 * modules used most and a day in practice. The slug is first looked up in the list of industries,
 * which gives the lane colour, and then in the profiles, which give the texts. A new industry
 * therefore needs an entry in both.
 */
import { Icon, photoSources } from '../../ui';
import { industryLinks } from '../industries';
import { Heading } from '../parts/Headings';
import { tie } from '../parts/text';
import { industryProfiles } from './industry-profiles';

export function IndustryDetail({ slug }: { slug: string }) {
  // `slug` is any string, so it may match no industry, and then nothing is drawn.
  const industry = industryLinks.find((link) => link.slug === slug);
  if (!industry) return null;
  // The slug of the link found is used, not the parameter, because its type is narrow enough to
  // index the profiles. Cases are keyed by title, modules by name and the day's lines by time, so
  // none of these may repeat within its list.
  const { name, cases, modules, day } = industryProfiles[industry.slug];
  return (
    <section class={`mk-section mp-industry lane-${industry.lane}`}>
      <div class="mp-split reveal">
        <img {...photoSources(slug, '(max-width: 760px) 100vw, 640px')} alt={`${name} — zdjęcie ilustracyjne`} />
        <div>
          <Heading eyebrow={name.toUpperCase()} title="Jak Orvano wspiera tę branżę" />
          <ul class="mp-cases">
            {cases.map(([title, text]) => (
              <li key={title}>
                <Icon name="CircleCheck" size={22} />
                <b>{tie(title)}</b>
                <small>{tie(text)}</small>
              </li>
            ))}
          </ul>
        </div>
      </div>
      <div class="mp-pair">
        <div class="mp-box mk-canvas reveal">
          <h3 class="mk-title">Najczęściej używane moduły</h3>
          <ul class="mp-chips">
            {modules.map((module) => (
              <li key={module}>{module}</li>
            ))}
          </ul>
          <p class="mk-note">
            {tie(
              'Moduły branżowe włączasz w ustawieniach organizacji — mała pracownia nie widzi narzędzi, których nie potrzebuje.',
            )}
          </p>
        </div>
        <div class="mp-box mk-warm reveal">
          <h3 class="mk-title">{tie('Dzień w praktyce')}</h3>
          <ol class="mp-day">
            {day.map(([time, line]) => (
              <li key={time}>
                <time class="num">{time}</time>
                <p>{tie(line)}</p>
              </li>
            ))}
          </ol>
        </div>
      </div>
    </section>
  );
}
