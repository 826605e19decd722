/*
 * Joins the staffing area to the server; it comes after the calendar because its seed picks from
 * the classes.
 */
import type { Area } from '../../area';
import { roleChanged } from '../members/happenings';
import { releaseClasses } from './leaving';
import { staffingPaths } from './paths';
import { seedStaffing } from './seed';

export const area: Area = {
  after: ['calendar'],
  seed: seedStaffing,
  paths: staffingPaths,
  listen: () => roleChanged.listen(releaseClasses),
};
