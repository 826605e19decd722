const industrySlugs = ['sport', 'education', 'music', 'dance', 'robotics', 'art', 'camp'] as const;
export type IndustrySlug = (typeof industrySlugs)[number];

export const productPaths = [
  '/funkcje',
  '/dla-kogo',
  '/demo',
  '/ai',
  '/integracje',
  '/aplikacja-mobilna',
  '/pomoc',
  '/faq',
  '/kontakt',
  '/blog',
  '/historie-klientow',
] as const;

export const articlePaths = [
  '/blog/dobry-plan-tygodnia',
  '/blog/rodzinny-kalendarz-pasji',
  '/blog/komunikacja-wokol-zajec',
] as const;

export const industryPaths = industrySlugs.map((slug) => `/rozwiazania/${slug}` as const);

export const legalPaths = ['/regulamin', '/polityka-prywatnosci', '/dostepnosc'] as const;

/** Every page of the marketing site. The router knows them by this list, and the build draws each ahead. */
export const marketingPaths = [
  '/',
  ...productPaths,
  ...articlePaths,
  ...industryPaths,
  ...legalPaths,
  '/polityka-cookies',
] as const;

export type MarketingPath = (typeof marketingPaths)[number];

export function normalPath(path: string): string {
  return path.replace(/\/+$/, '') || '/';
}

/** The page of the marketing site that an address shows, if any. */
export function marketingPathOf(path: string): MarketingPath | undefined {
  return marketingPaths.find((known) => known === normalPath(path));
}

/** Empty for a page that is no industry's. */
export function industrySlugOf(path: MarketingPath): IndustrySlug | '' {
  return industrySlugs.find((slug) => path === `/rozwiazania/${slug}`) ?? '';
}

const accessPages =
  /^\/(logowanie|rejestracja|odzyskaj-haslo|zaproszenie|sklep-klubowy|zajecia|(organizator|s)\/[^/]+)\/?$/;

/** Whether `ProductAccessFooter` stands under the page in a browser. */
export function hasAccessFooter(path: string): boolean {
  return accessPages.test(path);
}
