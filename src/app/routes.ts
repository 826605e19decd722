import type { ComponentChildren } from 'preact';
import type { SessionUser } from '../core/session';
import { AppLoader, lazyCard, lazyScreen, loadIcons } from '../ui';
import { translate } from '../ui/translation';

/** Stands in the place of a page until it can be drawn. */
export const waiting = () => AppLoader({ label: translate('Przygotowujemy Twoją przestrzeń…') });

const nothing = () => null;

/** The screens outside the panel's sections that are fetched when a path needs them. */
export const Panel = lazyScreen<{
  user: SessionUser;
  onLogout: () => Promise<void>;
  keptPlan?: ComponentChildren;
}>(async () => {
  const [module] = await Promise.all([import('../panel/shell/Panel'), loadIcons()]);
  return module.Panel;
}, waiting);

export const AccountSecurity = lazyScreen<{ required?: boolean; onComplete?: () => void }>(
  () => import('../panel/organization/AccountSecurity').then((module) => module.AccountSecurity),
  waiting,
);

export const OfflinePlan = lazyScreen(
  () => import('./offline/OfflinePlan').then((module) => module.OfflinePlan),
  waiting,
);

export const KeptPlanButton = lazyCard(() =>
  import('./offline/KeptPlanButton').then((module) => module.KeptPlanButton),
);

export const SignInPage = lazyScreen(() => import('./SignInPage').then((module) => module.SignInPage), waiting);

export const OrganizationRegistration = lazyScreen(
  () => import('../panel/organization/registration/OrganizationRegistration').then((m) => m.OrganizationRegistration),
  waiting,
);

export const InvitePage = lazyScreen(
  () => import('../panel/organization/members/InvitePage').then((module) => module.InvitePage),
  waiting,
);

export const MarketingSite = lazyScreen(
  () => import('../site/MarketingSite').then((module) => module.MarketingSite),
  waiting,
);

export const ProductAccessFooter = lazyScreen(
  // No page needs its footer, so one that cannot be fetched is left out without a word.
  () =>
    import('../site/footer/ProductAccessFooter').then(
      (module) => module.ProductAccessFooter,
      () => nothing,
    ),
  nothing,
);

export const StoreMarketplace = lazyScreen(
  () => import('../panel/store/marketplace/StoreMarketplace').then((module) => module.StoreMarketplace),
  waiting,
);

export const LeaveQuestion = lazyCard(() => import('./LeaveQuestion').then((module) => module.LeaveQuestion));

const loadPortal = () => import('../site/portal/public-portal');

export const PublicCatalog = lazyScreen(() => loadPortal().then((module) => module.PublicCatalog), waiting);

export const OrganizerSite = lazyScreen<{ preview?: boolean }>(
  () => loadPortal().then((module) => module.OrganizerSite),
  waiting,
);

/** Every piece of the kit in every state; only while developing. */
export const KitPage = import.meta.env.DEV
  ? lazyScreen(() => import('../ui/kit-page/KitPage').then((module) => module.KitPage), waiting)
  : undefined;

/** First segments whose pages are drawn in the person's own language, so they wait for the English texts. */
const translatedPages =
  /^\/(panel|logowanie|odzyskaj-haslo|rejestracja|zaproszenie|zajecia|sklep-klubowy|organizator|s|podglad)(\/|$)/;

export function waitsForTexts(path: string): boolean {
  return translatedPages.test(path);
}

const phonePages = /^\/(panel|logowanie|odzyskaj-haslo|rejestracja|zaproszenie)(\/|$)/;

/** The phone app shows the panel and the ways into it, never the public site. */
export function isPhonePath(path: string): boolean {
  return phonePages.test(path);
}

/** Fetches the panel's frame while the session is checked. A failure shows when the frame is drawn. */
export function preloadPanel(): void {
  Panel.preload().catch(() => undefined);
}

/**
 * Fetches the screen that the first path needs, and gives what the first drawing should wait for. That is never the
 * panel: the root asks for `/me` once it is drawn, and the two travel side by side.
 */
export function preloadFirstScreen(path: string, signedIn: boolean): Promise<void> | undefined {
  const [, first] = path.split('/');
  if (first === 'logowanie' || first === 'odzyskaj-haslo') return SignInPage.preload();
  if (first === 'rejestracja') return OrganizationRegistration.preload();
  if (first === 'zaproszenie') return InvitePage.preload();
  if (first === 'panel' && !signedIn) return SignInPage.preload();
  if (first === 'panel') preloadPanel();
  return undefined;
}
