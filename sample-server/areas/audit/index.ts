import type { Area } from '../../area';
import { auditPaths } from './paths';
import { seedAudit } from './seed';

export const area: Area = {
  after: ['attendance', 'invoices', 'company', 'permissions'],
  seed: seedAudit,
  paths: auditPaths,
};
