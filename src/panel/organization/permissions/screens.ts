/*
 * Registers the permissions screen for its section; the screen's code is imported only when `load`
 * is called.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'uprawnienia',
    load: () => import('./StaffPermissions').then((m) => m.StaffPermissions),
    props: () => ({}),
  }),
];
