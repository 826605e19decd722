/**
 * Lists the footer's links by column, in the order they are shown. The stories path has its own
 * constant because SiteFooter compares with it to hide that link.
 */
export const storiesPath = '/historie-klientow';

/**
 * SiteFooter appends the mail link to whichever column is last, so a column added at the end takes
 * it over.
 */
export const siteLinkColumns: readonly (readonly [label: string, path: string][])[] = [
  [
    ['Poradniki', '/blog'],
    ['Historie klientów', storiesPath],
    ['Prezentacja', '/demo'],
    ['Produkt', '/funkcje'],
    ['Dla kogo', '/dla-kogo'],
    ['AI', '/ai'],
    ['Integracje', '/integracje'],
  ],
  [
    ['Sklep klubowy', '/sklep-klubowy'],
    ['Kontakt', '/kontakt'],
    ['Pomoc', '/pomoc'],
    ['Zaloguj się', '/logowanie'],
  ],
  [
    ['Prywatność', '/polityka-prywatnosci'],
    ['Polityka cookies', '/polityka-cookies'],
    ['Regulamin', '/regulamin'],
    ['Dostępność', '/dostepnosc'],
  ],
];
