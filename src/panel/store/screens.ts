/*
 * Registers two screens under one section, split by role: instructors get the seller finance view
 * and other roles the store, each imported when its `load` runs.
 */
import { screen } from '../../core/sections';
import { isStaff } from '../../core/session';

export default [
  screen({
    section: 'sklep',
    notRoles: ['instructor'],
    load: () => import('./ClubStore').then((m) => m.ClubStore),
    props: ({ data, user, reload }) => ({ data, admin: isStaff(user.role), onDone: reload }),
  }),
  screen({
    section: 'sklep',
    roles: ['instructor'],
    load: () => import('./sellers/StoreSellerFinance').then((m) => m.StoreSellerFinance),
    props: () => ({ directory: undefined }),
  }),
];
