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

interface PromotionSlotProps {
  tenant: string;
  role: UserRole;
  /** In place of the promotions, the organization's choice whether to show them. */
  settings?: boolean;
}

export function PromotionSlot({ tenant, role, settings = false }: PromotionSlotProps) {
  const language = useLanguage();
  const { data, replace } = usePromotionFeed(teamRoles.includes(role) ? panelFeedAddress(tenant) : null);
  if (settings) {
    return data?.can_edit ? <PreferenceSection tenant={tenant} feed={data} onSaved={replace} /> : null;
  }
  return data?.items?.length ? <PromotionCarousel data={data} language={language} /> : null;
}

export function PublicPromotionSlot() {
  // The page's language attribute follows the chosen language.
  useLanguage();
  const { data } = usePromotionFeed(publicFeedAddress);
  if (!data?.items?.length) return null;
  const [language = ''] = document.documentElement.lang.split('-');
  return <PromotionCarousel data={data} language={language} publicLook />;
}
