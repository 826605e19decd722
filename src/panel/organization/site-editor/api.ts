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

/** Gives the page as the next save must know it; undefined when that cannot be found out. */
export async function saveSite(
  act: Act,
  draft: SiteDraft,
  site: SiteSettings | undefined,
): Promise<SiteSettings | undefined> {
  const load = async () => (await loadShared()).sites?.find(({ id }) => !site || id === site.id);
  const saved = site
    ? await apiChange<Partial<SiteSettings>>(apiPath`/resources/sites/${site.id}`, { ...site, ...draft }, load, {
        method: 'PATCH',
        act,
        leaves: draft,
      })
    : await act<Partial<SiteSettings>>('/resources/sites', draft);
  return saved.id && saved.version ? (saved as SiteSettings) : load().catch(() => undefined);
}
