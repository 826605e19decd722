import { apiChange, apiPath, apiRequest } from '../../../core/api';
import { inTime } from '../../../core/api/in-time';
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

const load = () => apiRequest<Items<SiteSettings>>('/resources/sites');

/** The site as it stands now, where the server says so in time: the shared data may be long in coming. */
export async function loadSite(patience?: number): Promise<SiteSettings | undefined> {
  const now = await inTime(load(), patience).catch(() => undefined);
  return now?.items?.[0];
}

/** Gives the site as it stands afterwards. */
export async function saveSite(act: Act, draft: SiteDraft, site?: SiteSettings): Promise<SiteSettings | undefined> {
  const how = { method: 'PATCH', act, leaves: draft } as const;
  await (site
    ? apiChange(apiPath`/resources/sites/${site.id}`, { ...site, ...draft }, load, how)
    : act('/resources/sites', draft));
  return (await loadSite()) ?? (site && { ...site, ...draft, version: site.version + 1 });
}
