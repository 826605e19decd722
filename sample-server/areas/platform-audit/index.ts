/*
 * Seeds the operator's log after the notices, because the seed reads them.
 */
import type { Area } from '../../area';
import { platformAuditPaths } from './paths';
import { seedPlatformAudit } from './seed';

export const area: Area = { after: ['platform-notices'], seed: seedPlatformAudit, paths: platformAuditPaths };
