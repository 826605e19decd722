/*
 * Registers the reports screen, whose component is imported when `load` runs.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'raporty',
    load: () => import('./ReportsAnalytics').then((m) => m.ReportsAnalytics),
    props: ({ data, user }) => ({ data, user }),
  }),
];
