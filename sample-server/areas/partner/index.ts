/*
 * Joins the partner keys and webhooks into one area.
 */
import type { Area } from '../../area';
import { listenForWebhooks } from './deliveries';
import { keyPaths } from './key-paths';
import { seedPartners } from './seed';
import { webhookPaths } from './webhook-paths';

/**
 * Invoices and the calendar come first because the seeded deliveries refer to paid invoices and
 * classes.
 */
export const area: Area = {
  after: ['invoices', 'calendar'],
  seed: seedPartners,
  paths(api) {
    keyPaths(api);
    webhookPaths(api);
  },
  listen: listenForWebhooks,
};
