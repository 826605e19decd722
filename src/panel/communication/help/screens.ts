/*
 * Registers the help centre under the section "pomoc", with its code imported on demand.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'pomoc',
    load: () => import('./HelpCentre').then((m) => m.HelpCentre),
    props: ({ user, data, reload }) => ({ user, data, onDone: reload }),
  }),
];
