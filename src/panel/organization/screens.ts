/*
 * Describes the account screen, whose module is imported only when load is called.
 */
import { screen } from '../../core/sections';

export default [
  screen({
    section: 'konto',
    load: () => import('./MyAccount').then((m) => m.MyAccount),
    props: ({ user, depart, onLogout, font, setFont }) => ({ user, depart, onLogout, font, setFont }),
  }),
];
