import { screen } from '../../core/sections';

export default [
  screen({
    section: 'konto',
    load: () => import('./MyAccount').then((m) => m.MyAccount),
    props: ({ user, onLogout, font, setFont }) => ({ user, onLogout, font, setFont }),
  }),
];
