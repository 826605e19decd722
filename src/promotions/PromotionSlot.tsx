import { useLoad } from '../core/hooks';
import { teamRoles, type UserRole } from '../core/session';
import { lazyCard } from '../ui';
import { useLanguage } from '../ui/translation';
import { type PromotionFeed, panelFeedAddress, publicFeedAddress } from './api';

// This file comes with the panel's frame and with the home page. What draws is fetched once there is something to show.

const PromotionCarousel = lazyCard(async () => {
  const loaded = await import('./PromotionCarousel').catch(() => undefined);
  // An advertisement whose code cannot be fetched is not worth an error card.
  return loaded?.PromotionCarousel ?? (() => null);
});
const PreferenceSection = lazyCard(() => import('./PreferenceSection').then((m) => m.PreferenceSection));

function usePromotionFeed(address: string | null) {
  return useLoad<PromotionFeed>(address, { every: 30_000 });
}

interface Viewer {
  tenant: string;
  role: UserRole;
}

const usePanelFeed = ({ tenant, role }: Viewer) =>
  usePromotionFeed(teamRoles.includes(role) ? panelFeedAddress(tenant) : null);

export function PromotionSlot(viewer: Viewer) {
  const language = useLanguage();
  const { data } = usePanelFeed(viewer);
  return data?.items?.length ? <PromotionCarousel data={data} language={language} /> : null;
}

/** The organization's choice whether to show promotions, where it has one. Stands last: nothing moves when it comes. */
export function PromotionPreference(viewer: Viewer) {
  const { data, replace } = usePanelFeed(viewer);
  return data?.can_edit ? <PreferenceSection tenant={viewer.tenant} feed={data} onSaved={replace} /> : null;
}

export function PublicPromotionSlot() {
  const { data } = usePromotionFeed(publicFeedAddress);
  if (!data?.items?.length) return null;
  const [language = ''] = document.documentElement.lang.split('-');
  return <PromotionCarousel data={data} language={language} publicLook />;
}
