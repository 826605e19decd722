import { apiRequest, withQuery } from '../core/api';

export type PromotionPlacement = 'both' | 'staff' | 'marketing';
/** "scheduled" is the published one: such a campaign is shown within its window. */
export type PromotionState = 'draft' | 'scheduled' | 'paused' | 'archived';

/** A sponsored campaign. */
export interface Promotion {
  id: string;
  version: number;
  title: string;
  sponsor: string;
  body: string;
  href?: string | null;
  link_text?: string | null;
  placement: PromotionPlacement;
  state: PromotionState;
  starts_at: string;
  ends_at: string;
  priority: number;
  /** Its time on the screen in the rotation. */
  seconds: number;
  media_type?: string | null;
  /** Below the API's root. */
  media_url?: string | null;
}

export interface PromotionPreference {
  /** The organization has switched promotions off for all its staff. */
  hidden?: boolean;
  version?: number;
  can_edit?: boolean;
}

/** The public feed has `items` alone. */
export interface PromotionFeed extends PromotionPreference {
  items?: Promotion[] | null;
}

export interface PreferenceChange {
  tenant_id: string;
  hidden: boolean;
  expected_version: number;
}

export const publicFeedAddress = '/public/promotions';

export const panelFeedAddress = (tenant: string) => withQuery('/promotions', { context: tenant });

export const publicMediaAddress = (mediaUrl: string) => `/api/v1/public${mediaUrl}`;

/** Turns the organization's promotions off or on, and gives the feed as it stands afterwards. */
export async function flipPreference(tenant: string, held: PromotionFeed): Promise<PromotionFeed> {
  const change: PreferenceChange = { tenant_id: tenant, hidden: !held.hidden, expected_version: held.version ?? 0 };
  const preference = await apiRequest<PromotionPreference>('/promotions/preference', change, 'PUT');
  // The choice is saved even when the feed cannot be read again.
  const feed = await apiRequest<PromotionFeed>(panelFeedAddress(tenant)).catch(() => held);
  return { ...feed, hidden: change.hidden, ...preference };
}
