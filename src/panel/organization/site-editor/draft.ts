import type { SiteSectionKey, SiteSettings } from '../../../core/records';
import { brandColor, layoutStyle } from '../../../site';
import { translate } from '../../../ui/translation';

const defaultOrder: SiteSectionKey[] = ['hero', 'offers', 'team', 'contact', 'faq'];

/** What the form decides of a site or of one of its versions; of a new site without either. */
export function draftOf(site?: Partial<SiteSettings>) {
  return {
    name: site?.name ?? 'Strona organizatora',
    title: site ? (site.title ?? '') : translate('Rozwijamy pasje. Tworzymy możliwości.'),
    description: site?.description ?? '',
    hero: site?.hero || 'hero',
    color: brandColor(site?.color),
    published: site?.published ?? false,
    layout: layoutStyle(site?.layout),
    sections: site?.sections ?? defaultOrder,
  };
}

export type SiteDraft = ReturnType<typeof draftOf>;

/** The row at `from` takes the place `to`; the others keep their order. */
export function moved<Row>(rows: readonly Row[], from: number, to: number): Row[] {
  const next = [...rows];
  next.splice(to, 0, ...next.splice(from, 1));
  return next;
}
