import { apiPath, apiRequest } from '../../../core/api';
import type { Items, SiteSettings } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import type { SiteDraft } from './draft';

export interface SiteVersion {
  version: number;
  data: Partial<SiteSettings>;
}

export function loadSiteHistory(id: string): Promise<Items<SiteVersion>> {
  return apiRequest(apiPath`/resources/sites/${id}/history`);
}

/** A restored draft still carries its old version: the server is told the current one. */
export function saveSite(act: Act, draft: SiteDraft, site: SiteSettings | undefined): Promise<unknown> {
  if (!site) return act('/resources/sites', draft);
  return act(apiPath`/resources/sites/${site.id}`, { ...draft, version: site.version }, 'PATCH');
}
