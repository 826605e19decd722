/*
 * Renders a mosaic of linked photographs, one for each entry of industryLinks. The order of that
 * array matters, because sizesAt announces a wider picture for the first place than for the rest.
 * The grid's id is the target of the round link in HomeHero.
 */
import { Link } from 'wouter-preact';
import { photoSources } from '../../ui';
import { industryLinks } from '../industries';
import { SectionTitle } from '../parts/Headings';
import { Arrow } from '../parts/Links';
import { tie } from '../parts/text';

/** The first photograph of the mosaic is two rows high. */
const sizesAt = (place: number) => (place === 0 ? '(max-width: 900px) 100vw, 740px' : '(max-width: 900px) 55vw, 310px');

/**
 * One slug serves as key, address and photograph name: "sport" leads to /rozwiazania/sport. It
 * stands at place 0, so its picture is announced as 740px wide above the 900px breakpoint, the
 * others as 310px.
 */
export function Industries() {
  return (
    <section class="mk-section">
      <SectionTitle
        eyebrow="NIE OGRANICZAJ SWOICH MOŻLIWOŚCI"
        title="Każda pasja."
        accent="Jej własna przestrzeń."
        lead={['Od pierwszego treningu po wielką scenę.', 'Jeden system, który dotrzymuje Ci kroku.']}
      />
      <div id="branze" class="mk-industries">
        {industryLinks.map(({ name, line, slug, lane }, place) => (
          <Link key={slug} href={`/rozwiazania/${slug}`} className={`lane-${lane}`}>
            <span class="mk-photo">
              <img loading="lazy" {...photoSources(slug, sizesAt(place))} alt={`${name} — zdjęcie ilustracyjne`} />
            </span>
            <span class="mk-industry">
              <b>{name.toUpperCase()}</b>
              <small>{tie(line)}</small>
              <Arrow />
            </span>
          </Link>
        ))}
      </div>
    </section>
  );
}
