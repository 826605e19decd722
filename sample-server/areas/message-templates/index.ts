/*
 * Bundles the seeding and the route registration of message templates into one area object.
 */
import type { Area } from '../../area';
import { messageTemplatePaths } from './paths';
import { seedMessageTemplates } from './seed';

export const area: Area = { seed: seedMessageTemplates, paths: messageTemplatePaths };
