import type { SiteSettings } from '../../../src/core/records';
import type { ShortAddress } from '../../../src/panel/organization/branding/api';
import type { SiteVersion } from '../../../src/panel/organization/site-editor/api';
import { organizationState, type World } from '../../world';

export const shortAddressesOf = organizationState<ShortAddress[]>(() => []);

/** The newest first. */
export const siteVersionsOf = organizationState<SiteVersion[]>(() => []);

export function keepSiteVersion(world: World, site: SiteSettings): void {
  siteVersionsOf(world).unshift({ version: site.version, data: structuredClone(site) });
}

/** The organization that has reserved a short address, whether it is switched on or not. */
export function holderOfAddress({ platform }: World, slug: string) {
  for (const world of platform.worlds.values()) {
    const address = shortAddressesOf(world).find((one) => one.slug === slug);
    if (address) return { world, address };
  }
  return undefined;
}
