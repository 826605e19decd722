import { apiChange, apiPath, apiRequest, loadShared } from '../../../core/api';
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

export function saveSite(act: Act, draft: SiteDraft, site: SiteSettings | undefined): Promise<unknown> {
  const load = async () => (await loadShared()).sites?.find(({ id }) => id === site?.id);
  return site
    ? apiChange(apiPath`/resources/sites/${site.id}`, { ...site, ...draft }, load, {
        method: 'PATCH',
        act,
        leaves: draft,
      })
    : act('/resources/sites', draft);
}
