/*
 * Seeds the log after the areas it draws on, and adds its paths.
 */
import type { Area } from '../../area';
import { auditPaths } from './paths';
import { seedAudit } from './seed';
import { logWrites } from './writes';

export const area: Area = {
  after: ['attendance', 'payments', 'company', 'permissions'],
  seed: seedAudit,
  paths(api) {
    // Hono runs handlers in the order they were added, so logging has to come before what it
    // covers.
    api.use(logWrites);
    auditPaths(api);
  },
};
