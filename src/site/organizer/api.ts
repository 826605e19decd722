import { apiPath, apiRequest } from '../../core/api';
import type { Branch, PhotoKey, SiteSettings } from '../../core/records';
import { translate } from '../../ui/translation';

export type OrganizerContact = Partial<
  Record<'name' | 'legal_name' | 'address' | 'tax_no' | 'contact_email' | 'phone' | 'website', string | null>
>;

export interface SiteOffer {
  id: string;
  name: string;
  description?: string | null;
  image?: PhotoKey | null;
  price: number;
  /** Free places. */
  available: number;
}

interface SitePerson {
  name: string;
  /** The job title. */
  role?: string | null;
  qualifications?: string | null;
}

export interface OrganizerSiteData {
  site: Pick<SiteSettings, 'title' | 'description' | 'hero' | 'color' | 'layout' | 'sections'>;
  organization: { name: string; slug: string; contact?: OrganizerContact | null };
  groups?: SiteOffer[] | null;
  staff?: SitePerson[] | null;
  branches?: Pick<Branch, 'id' | 'name' | 'address' | 'city'>[] | null;
}

/** An organization's own address, or a short one, which its staff may preview. */
interface SiteAddress {
  slug?: string;
  alias?: string;
  preview?: boolean;
}

export async function loadOrganizerSite({ slug = '', alias, preview }: SiteAddress): Promise<OrganizerSiteData> {
  // In a path these would lead a step up, to another call.
  if (/^\.{0,2}$/.test(alias ?? slug)) throw new Error(translate('Nie znaleźliśmy strony o tym adresie.'));
  if (alias === undefined) return apiRequest(apiPath`/public/site/${slug}`);
  return apiRequest(preview ? apiPath`/branding/preview/${alias}` : apiPath`/public/links/${alias}`);
}
