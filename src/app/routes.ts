import type { ComponentChildren, ComponentType } from 'preact';
import type { SessionUser } from '../core/session';
import { AppLoader, lazyCard, lazyScreen, loadIcons } from '../ui';
import { translate } from '../ui/translation';

/** Stands in the place of a page until it can be drawn. */
export const waiting = () => AppLoader({ label: translate('Przygotowujemy Twoją przestrzeń…') });

const nothing = () => null;

/** A screen outside the panel's sections, which is fetched when a path needs it. */
const page = <Props extends object>(load: () => Promise<ComponentType<Props>>) => lazyScreen(load, waiting);

export const Panel = page<{
  user: SessionUser;
  onLogout: () => Promise<void>;
  keptPlan?: ComponentChildren;
}>(async () => {
  const [module] = await Promise.all([import('../panel/shell/Panel'), loadIcons()]);
  return module.Panel;
});

export const AccountSecurity = page<{ required?: boolean; onComplete?: () => void }>(() =>
  import('../panel/organization/AccountSecurity').then((module) => module.AccountSecurity),
);

export const OfflinePlan = page(() => import('./offline/OfflinePlan').then((module) => module.OfflinePlan));

export const KeptPlanButton = lazyCard(() =>
  import('./offline/KeptPlanButton').then((module) => module.KeptPlanButton),
);

export const SignInPage = page(() => import('./SignInPage').then((module) => module.SignInPage));

export const OrganizationRegistration = page(() =>
  import('../panel/organization/registration/OrganizationRegistration').then((m) => m.OrganizationRegistration),
);

export const InvitePage = page(() =>
  import('../panel/organization/members/InvitePage').then((module) => module.InvitePage),
);

export const MarketingSite = page(() => import('../site/MarketingSite').then((module) => module.MarketingSite));

export const ProductAccessFooter = lazyScreen(
  // No page needs its footer, so one that cannot be fetched is left out without a word.
  () =>
    import('../site/footer/ProductAccessFooter').then(
      (module) => module.ProductAccessFooter,
      () => nothing,
    ),
  nothing,
);

export const StoreMarketplace = page(() =>
  import('../panel/store/marketplace/StoreMarketplace').then((module) => module.StoreMarketplace),
);

export const LeaveQuestion = lazyCard(() => import('./LeaveQuestion').then((module) => module.LeaveQuestion));

const loadPortal = () => import('../site/portal/public-portal');

export const PublicCatalog = page(() => loadPortal().then((module) => module.PublicCatalog));

export const OrganizerSite = page<{ preview?: boolean }>(() => loadPortal().then((module) => module.OrganizerSite));

/** Every piece of the kit in every state; only while developing. */
export const KitPage = import.meta.env.DEV
  ? page(() => import('../ui/kit-page/KitPage').then((module) => module.KitPage))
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
