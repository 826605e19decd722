/*
 * Registers the 'rezerwacje' section, importing its component when `load` is called and deriving
 * the role flags from the user.
 */
import { screen } from '../../../core/sections';
import { isStaff } from '../../../core/session';

export default [
  screen({
    section: 'rezerwacje',
    load: () => import('./AppointmentsAndSeatOffers').then((m) => m.AppointmentsAndSeatOffers),
    props: ({ data, user, reload }) => ({
      data,
      admin: isStaff(user.role),
      trainer: user.role === 'instructor',
      onDone: reload,
    }),
  }),
];
