import { withQuery } from '../core/api';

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

const publicRoot = '/api/v1/public';

export const publicMediaAddress = (path: string) => publicRoot + path;

/** Where a promotion's file lies below the API's root; "" without one, or when its address would lead out of there. */
export function promotionFile({ media_url }: Pick<Promotion, 'media_url'>): string {
  if (!media_url) return '';
  // Read as the browser reads it: dots, also escaped ones, lead a step up.
  const { pathname, search } = new URL(publicRoot + media_url, 'https://host.invalid');
  return pathname.startsWith(`${publicRoot}/`) ? pathname.slice(publicRoot.length) + search : '';
}
