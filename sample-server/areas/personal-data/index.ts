import type { Area } from '../../area';
import { days, iso } from '../../clock';
import { membersOf } from '../members/people';
import { personalDataPaths } from './paths';
import { accountDeletionsOf } from './state';

export const area: Area = {
  // These give guardians their accounts, and one of them is about to leave.
  after: ['messages', 'family-safety'],
  seed(world, { now }) {
    const leaving = membersOf(world).findLast(({ role }) => role === 'parent');
    if (leaving) accountDeletionsOf(world)[leaving.account.id] = { version: 1, scheduled_for: iso(now + days(19)) };
  },
  paths: personalDataPaths,
};
