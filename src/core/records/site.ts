import type { PhotoKey } from './group';
import type { ServerRecord } from './record';

export type SiteSectionKey = 'hero' | 'offers' | 'team' | 'contact' | 'faq';
export type SiteLayoutStyle = 'editorial' | 'immersive' | 'studio';

/** An organization's public page. */
export interface SiteSettings extends ServerRecord {
  name: string;
  title?: string | null;
  description?: string | null;
  hero?: PhotoKey | null;
  /** Meant to be "#" and six hexadecimal digits. */
  color?: string | null;
  published?: boolean;
  layout?: SiteLayoutStyle | null;
  /** In the order of the page. */
  sections?: SiteSectionKey[] | null;
}
