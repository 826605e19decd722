/*
 * Joins signing in and account security into one area's paths.
 */
import type { Area } from '../../area';
import { accountPaths } from './paths';
import { accountSecurityPaths } from './security';

export const area: Area = {
  paths(api) {
    accountPaths(api);
    accountSecurityPaths(api);
  },
};
