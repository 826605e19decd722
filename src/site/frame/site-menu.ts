/*
 * Holds the header's menu as data. SiteHeader looks for a path in each group: with one it draws a
 * plain link, otherwise a drop-down of the entries. The industry entries are made from
 * industryLinks, so a new industry appears by itself.
 */
import { industryLinks } from '../industries';
import type { MarketingPath } from '../paths';

type Entry = readonly [label: string, path: MarketingPath, description: string];

/** A drop-down with entries, or a plain link. */
type MenuGroup = { label: string } & ({ entries: readonly Entry[] } | { path: MarketingPath });

/**
 * SiteHeader uses the label as key and as the name of the open group, where '' means none, so
 * labels must be unique and not empty.
 */
export const siteMenu: readonly MenuGroup[] = [
  {
    label: 'Produkt',
    entries: [
      ['Funkcje', '/funkcje', 'Wszystkie moduły systemu'],
      ['Dla kogo', '/dla-kogo', 'Role i perspektywy'],
      ['Orva AI', '/ai', 'Asystent z akceptacją człowieka'],
      ['Integracje', '/integracje', 'Płatności, faktury, API'],
      ['Aplikacja mobilna', '/aplikacja-mobilna', 'Rodzic i prowadzący'],
      ['Prezentacja', '/demo', 'Zobacz prawdziwe ekrany'],
    ],
  },
  { label: 'Rozwiązania', entries: industryLinks.map(({ name, slug, line }) => [name, `/rozwiazania/${slug}`, line]) },
  {
    label: 'Pomoc',
    entries: [
      ['Centrum pomocy', '/pomoc', 'Instrukcje krok po kroku'],
      ['Pytania i odpowiedzi', '/faq', 'Krótko o tym, co ważne'],
      ['Poradniki', '/blog', 'Inspiracje dla organizatorów'],
    ],
  },
  { label: 'Kontakt', path: '/kontakt' },
];
