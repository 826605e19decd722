/*
 * Joins the four groups of notification routes and the two seeders into one area; notices are
 * seeded before deliveries.
 */
import type { Area } from '../../area';
import { deliveryPaths } from './delivery-paths';
import { devicePaths } from './device-paths';
import { inboxPaths } from './inbox-paths';
import { preferencePaths } from './preference-paths';
import { seedNotices } from './seed';
import { seedDeliveries } from './seed-deliveries';

export const area: Area = {
  after: ['calendar', 'announcements', 'messages', 'safety'],
  seed(world, seeding) {
    seedNotices(world, seeding);
    seedDeliveries(world, seeding);
  },
  paths(api) {
    inboxPaths(api);
    preferencePaths(api);
    devicePaths(api);
    deliveryPaths(api);
  },
};
