/*
 * Registers the 'kalendarz' section for parents and imports its component only on demand.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'kalendarz',
    roles: ['parent'],
    load: () => import('./FamilyCalendar').then((m) => m.FamilyCalendar),
    props: ({ data, user }) => ({ shared: data, user }),
  }),
];
