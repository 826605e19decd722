/*
 * Decides which blocks fill a marketing page between its head and its tail, and in what order.
 * Blocks imported at the top come with this module, while those wrapped in `slot` fetch their code
 * by a dynamic import. Both kinds stand in one table, and `blocksOf` picks the rows that name the
 * path. A new block therefore needs a row at the right height of the table, and a new page has to
 * be named in the rows that it wants.
 */
import type { ComponentType } from 'preact';
import { Experience } from './home/Experience';
import { FeatureSection } from './home/FeatureSection';
import { Industries } from './home/Industries';
import { MobileSection } from './home/MobileSection';
import { QuickStories } from './home/QuickStories';
import { RoleSection } from './home/RoleSection';
import { ShortQuestions } from './home/ShortQuestions';
import { articlePaths, type IndustrySlug, industryPaths, type MarketingPath } from './paths';
import { slot } from './slot';

/**
 * Every block is handed both props, whether it reads them or not: `ContactLayout` takes neither.
 * An empty `slug` is allowed for, so a block must not count on an industry.
 */
interface BlockProps {
  path: MarketingPath;
  slug: IndustrySlug | '';
}

/**
 * The name is checked against the exports of `./pages` by type alone, which pulls in no code. Each
 * call makes a component of its own, but all of them import the same module.
 */
const pageSection = (name: keyof typeof import('./pages')) =>
  slot<BlockProps>(() => import('./pages').then((m) => m[name]));

/**
 * Slots are made once, at module level. One made during a drawing would be a new component type
 * each time, and its content would be mounted anew.
 */
const Editorial = slot<BlockProps>(() => import('./editorial/Editorial').then((m) => m.Editorial));
const CookiePolicy = slot<BlockProps>(() => import('./legal').then((m) => m.CookiePolicy));
const ContactLayout = slot<BlockProps>(() => import('./contact/ContactLayout').then((m) => m.ContactLayout));
/**
 * Imported by its own path and not through `pageSection`, so it does not ask for the whole of
 * `./pages`.
 */
const ProcessSteps = slot<BlockProps>(() => import('./pages/ProcessSteps').then((m) => m.ProcessSteps));
const BusinessShowcase = slot<BlockProps>(() => import('./showcases/BusinessShowcase').then((m) => m.BusinessShowcase));
const LearningShowcase = slot<BlockProps>(() => import('./showcases/LearningShowcase').then((m) => m.LearningShowcase));
const JourneyShowcase = slot<BlockProps>(() => import('./showcases/JourneyShowcase').then((m) => m.JourneyShowcase));
const OperationsShowcase = slot<BlockProps>(() =>
  import('./showcases/OperationsShowcase').then((m) => m.OperationsShowcase),
);
const BrandShowcase = slot<BlockProps>(() => import('./showcases/BrandShowcase').then((m) => m.BrandShowcase));

/** What stands between a page's head and its tail: one order for all pages, each block with the pages that show it. */
const blocks: readonly [Block: ComponentType<BlockProps>, pages: readonly MarketingPath[]][] = [
  [CookiePolicy, ['/polityka-cookies']],
  [ContactLayout, ['/kontakt']],
  [Editorial, ['/blog', '/historie-klientow', ...articlePaths]],
  [pageSection('IndustryDetail'), industryPaths],
  [pageSection('ModulesCatalog'), ['/funkcje']],
  [pageSection('Audiences'), ['/dla-kogo']],
  [pageSection('AiPage'), ['/ai']],
  [pageSection('IntegrationsPage'), ['/integracje']],
  [pageSection('MobilePage'), ['/aplikacja-mobilna']],
  [pageSection('HelpCenter'), ['/pomoc']],
  [pageSection('FaqFull'), ['/faq']],
  [Industries, ['/', '/dla-kogo']],
  [QuickStories, ['/']],
  [RoleSection, ['/', '/funkcje', '/dla-kogo', '/demo', ...industryPaths]],
  [ProcessSteps, ['/', '/funkcje']],
  [Experience, ['/']],
  [BusinessShowcase, ['/', '/integracje', '/funkcje']],
  [LearningShowcase, ['/', '/funkcje']],
  [JourneyShowcase, ['/', '/aplikacja-mobilna']],
  [OperationsShowcase, ['/', '/funkcje']],
  [BrandShowcase, ['/', '/dla-kogo']],
  [FeatureSection, ['/', ...industryPaths]],
  [MobileSection, ['/']],
  [ShortQuestions, ['/', '/pomoc']],
];

/**
 * Filtering keeps the order of the table, whatever the order of paths within a row. For '/funkcje'
 * it gives ModulesCatalog, RoleSection, ProcessSteps, BusinessShowcase, LearningShowcase and
 * OperationsShowcase. A path that no row names gives an empty array.
 */
export function blocksOf(path: MarketingPath): ComponentType<BlockProps>[] {
  return blocks.filter(([, pages]) => pages.includes(path)).map(([Block]) => Block);
}
