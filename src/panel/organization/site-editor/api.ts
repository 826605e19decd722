import { apiPath, apiRequest } from '../../../core/api';
import type { BootstrapData, Items, SiteSettings } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import type { SiteDraft } from './draft';

export interface SiteVersion {
  version: number;
  data: Partial<SiteSettings>;
}

export async function loadSite(): Promise<SiteSettings | undefined> {
  return (await apiRequest<BootstrapData>('/bootstrap')).sites?.[0];
}

export function loadSiteHistory(id: string): Promise<Items<SiteVersion>> {
  return apiRequest(apiPath`/resources/sites/${id}/history`);
}

export function saveSite(act: Act, draft: SiteDraft, site: SiteSettings | undefined): Promise<unknown> {
  if (!site) return act('/resources/sites', draft);
  return act(apiPath`/resources/sites/${site.id}`, { ...site, ...draft }, 'PATCH');
}
