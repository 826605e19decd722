import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'obecnosci',
    load: () => import('./AttendanceList').then((m) => m.AttendanceList),
    props: ({ data, user, act, reload }) => ({ data, user, act, refresh: reload }),
  }),
];
