import { apiChange, apiRequest } from '../core/api';
import { type PreferenceChange, type PromotionFeed, type PromotionPreference, panelFeedAddress } from './api';

/**
 * Turns the organization's promotions off or on, and gives the feed as it stands afterwards. Apart from the other calls,
 * for the public site has no use for it.
 */
export async function flipPreference(tenant: string, held: PromotionFeed): Promise<PromotionFeed> {
  const change: PreferenceChange = { tenant_id: tenant, hidden: !held.hidden, expected_version: held.version ?? 0 };
  const load = () => apiRequest<PromotionPreference>(panelFeedAddress(tenant));
  const leaves = { hidden: change.hidden };
  const preference = await apiChange<PromotionPreference>('/promotions/preference', change, load, {
    method: 'PUT',
    leaves,
  });
  // The choice is saved even when the feed cannot be read again.
  const feed = await apiRequest<PromotionFeed>(panelFeedAddress(tenant)).catch(() => held);
  return { ...feed, hidden: change.hidden, ...preference };
}
