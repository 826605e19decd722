/*
 * Supplies the title and description for the head of a marketing page. Descriptions come from one
 * table by path; titles come first from the page's subhero and only then from a second table,
 * which is filled from the article list and a few fixed entries. Both tables may lack a path, and
 * the gap is passed on as undefined.
 */
import { articles } from './editorial/articles';
import { subheroOf } from './frame/subheroes';
import type { MarketingPath } from './paths';

/**
 * Partial, so a page without an entry is no type error, and a lookup may give undefined.
 */
type ByPage = Partial<Record<MarketingPath, string>>;

/**
 * Blog articles have no entry here, so `pageHead` returns a title for them but no description.
 */
const pageMeta: ByPage = {
  '/': 'Orvano łączy grafik zajęć, zapisy, obecności, płatności i kontakt z rodzicami w jednym systemie dla klubów, szkół i pracowni.',
  '/funkcje': 'Moduły Orvano: kalendarz, uczestnicy, obecności, rozliczenia, komunikacja, kadra, raporty i więcej.',
  '/dla-kogo': 'Orvano dla organizatorów, recepcji, prowadzących, rodziców i uczestników: każdy ma swój widok.',
  '/ai': 'Asystent Orva AI w Orvano korzysta z Mirelo, OpenAI lub Claude, a każdą propozycję zatwierdza człowiek.',
  '/integracje': 'Integracje Orvano: płatności online, faktury, kalendarze, import danych oraz API i webhooki.',
  '/aplikacja-mobilna':
    'Aplikacja Orvano dla rodziców, uczestników i prowadzących: plan zajęć, obecności, wiadomości i opłaty.',
  '/pomoc': 'Centrum pomocy Orvano: pierwsze kroki, zapisy, obecności, płatności i bezpieczeństwo konta.',
  '/faq': 'Odpowiedzi na najczęstsze pytania o Orvano.',
  '/demo': 'Zobacz prawdziwe ekrany Orvano i interfejs, który dopasowuje się do roli.',
  '/kontakt': 'Napisz do zespołu Orvano: każde zgłoszenie otrzymuje własny numer sprawy.',
  '/blog': 'Poradniki Orvano dla organizatorów zajęć, prowadzących i rodzin.',
  '/historie-klientow': 'Potwierdzone historie klientów Orvano.',
  '/regulamin': 'Regulamin usług Orvano.',
  '/polityka-prywatnosci': 'Polityka prywatności Orvano.',
  '/polityka-cookies': 'Polityka cookies Orvano — wyłącznie niezbędne pliki cookies, bez reklam i analityki.',
  '/dostepnosc': 'Dostępność serwisu i aplikacji Orvano.',
};

/** Of the pages that have no subhero to take a title from. */
const titles: ByPage = {
  ...Object.fromEntries(articles.map(({ slug, title }) => [`/blog/${slug}`, title])),
  '/regulamin': 'Regulamin',
  '/polityka-prywatnosci': 'Polityka prywatności',
  '/polityka-cookies': 'Polityka cookies',
  '/dostepnosc': 'Dostępność',
};

/** What a page drawn ahead says of itself; what is missing stays as in the base page. */
export function pageHead(path: MarketingPath): { title?: string; description?: string } {
  // A subhero's title wins over `titles`, so an entry there for a page that has a subhero title
  // takes no effect. One full stop at the end is cut before the suffix: 'Kontakt.' becomes
  // 'Kontakt — Orvano'. A missing title stays undefined and gets no suffix, so the base page's
  // title can remain.
  const title = subheroOf(path)?.title ?? titles[path];
  return { title: title && `${title.replace(/\.$/, '')} — Orvano`, description: pageMeta[path] };
}
