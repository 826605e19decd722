import { useLocation } from 'wouter-preact';
import { useLoad } from '../core/hooks';
import { PublicPromotionSlot } from '../promotions';
import { ErrorBoundary, memo } from '../ui';
import { loadReviews } from './api';
import { blocksOf } from './blocks';
import { SiteFooter } from './footer/SiteFooter';
import { ClosingCall } from './frame/ClosingCall';
import { ContactPreFooter } from './frame/ContactPreFooter';
import { CookieNotice } from './frame/CookieNotice';
import { useRevealOnScroll } from './frame/reveal';
import { SiteHeader } from './frame/SiteHeader';
import { Subhero } from './frame/Subhero';
import { subheroOf } from './frame/subheroes';
import { HomeHero } from './home/HomeHero';
import { industrySlugOf, legalPaths, type MarketingPath, marketingPathOf } from './paths';
import { ReviewsSection } from './reviews/ReviewsSection';
import { hasReviews } from './reviews/reviews';
import { slot } from './slot';
import './styles/site.css';

/*
 * The public site. `paths.ts` lists its pages, `blocks.ts` says which blocks each shows. The build draws them ahead into
 * `dist/pages/<path>/index.html`, which a server sends for its path; the page asks for its scripts once it is shown
 * (`pages/start.js`). So a first drawing never depends on the browser, and all styles come through `styles/site.css`. A
 * section fetched on demand is a `slot`: it takes its own markup over when its code has come. The texts stay Polish, and
 * `tie` keeps one-letter words off a line's end.
 *
 * The `catalogue` and an `organizer`'s page are not drawn ahead: they come as one unit (`portal`), with their own styles,
 * and are translated. The panel's site editor shows the page's own `SiteHero` as its preview.
 */

/** Not among the blocks, which start anew on every page: it keeps its package from one legal text to the next. */
const Legal = slot(() => import('./legal').then((m) => m.Legal));

/** The frame of every marketing page. It stays while the visitor moves between them. */
export function MarketingSite() {
  const [location] = useLocation();
  const path = marketingPathOf(location) ?? '/';
  const { data: reviews } = useLoad(loadReviews, { key: 'reviews' });
  useRevealOnScroll(path);

  // Articles and legal texts stand alone between the header and the footer.
  const hasTail = path === '/' || subheroOf(path) !== undefined;

  return (
    <div class="mk-site" lang="pl">
      <a class="skip" href="#main">
        Przejdź do treści
      </a>
      <SiteHeader path={path} />
      <main id="main" class={path === '/' ? 'mk-home' : undefined} tabIndex={-1}>
        <PageContent path={path} />
        {hasTail && (
          <>
            {/* The page does without them when the server's answer cannot be drawn. */}
            <ErrorBoundary around={() => <></>}>
              <ReviewsSection data={reviews} />
            </ErrorBoundary>
            <ClosingCall />
            {path !== '/kontakt' && path !== '/blog' && <ContactPreFooter key={path} />}
          </>
        )}
        {path === '/' && <PublicPromotionSlot />}
      </main>
      <SiteFooter showStories={hasReviews(reviews)} />
      <CookieNotice />
    </div>
  );
}

/** Nearly all of the page: it is not drawn again when the session is known or the reviews come. */
const PageContent = memo(({ path }: { path: MarketingPath }) => {
  const subhero = subheroOf(path);
  return (
    <>
      {path === '/' && <HomeHero />}
      {subhero && <Subhero key={path} {...subhero} short={path === '/kontakt'} />}
      {legalPaths.some((legal) => legal === path) && <Legal path={path} />}
      {blocksOf(path).map((Block, place) => (
        <Block key={`${path} ${place}`} path={path} slug={industrySlugOf(path)} />
      ))}
    </>
  );
});
