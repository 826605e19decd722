/*
 * Offers the attendance list in every build and, only where `isNative` holds, a second screen for
 * `teamRoles`; each component is imported when its own `load` runs.
 */
import { screen } from '../../../core/sections';
import { isNative, teamRoles } from '../../../core/session';

const refusedOnHome = screen({
  section: '',
  roles: teamRoles,
  order: -3,
  load: () => import('./RefusedWrites').then((m) => m.RefusedWrites),
  props: ({ data, user }) => ({ data, user }),
});

export default [
  screen({
    section: 'obecnosci',
    load: () => import('./AttendanceList').then((m) => m.AttendanceList),
    props: ({ data, user, writeAttendance, reload }) => ({ data, user, write: writeAttendance, refresh: reload }),
  }),
  ...(isNative ? [refusedOnHome] : []),
];
