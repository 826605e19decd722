/*
 * Offers parents the attendance code card when the data holds at least one participant, importing
 * its module on demand.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: '',
    roles: ['parent'],
    order: 1,
    when: ({ data }) => !!data.participants?.length,
    load: () => import('./AttendanceCodeCard').then((m) => m.AttendanceCodeCard),
    props: ({ data }) => ({ participants: data.participants ?? [] }),
  }),
];
