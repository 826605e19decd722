/*
 * Joins family safety to the sample server with its seed data, its routes and two listeners.
 * Seeding comes after attendance among others, because the handovers are made from attendance and
 * class records.
 */
import type { Area } from '../../area';
import { guardianInvited, roleChanged } from '../members/happenings';
import { beginGuardianship } from './guardians';
import { endGuardianships } from './lost-access';
import { familySafetyPaths } from './paths';
import { seedFamilySafety } from './seed';

export const area: Area = {
  after: ['calendar', 'attendance', 'messages', 'announcements'],
  seed: seedFamilySafety,
  paths: familySafetyPaths,
  listen() {
    guardianInvited.listen((world, { participant_id, account }) =>
      beginGuardianship(world, participant_id, account, account),
    );
    roleChanged.listen(endGuardianships);
  },
};
