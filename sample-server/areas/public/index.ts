/*
 * Brings together the page's seed, its public and staff routes, and the listener that stores a
 * version when a site is saved.
 */
import type { Area } from '../../area';
import { siteSaved } from '../resources/happenings';
import { brandingPaths } from './branding-paths';
import { publicPaths } from './paths';
import { seedSite } from './seed';
import { keepSiteVersion } from './state';

export const area: Area = {
  seed: seedSite,
  paths(api) {
    publicPaths(api);
    brandingPaths(api);
  },
  listen: () => siteSaved.listen(keepSiteVersion),
};
