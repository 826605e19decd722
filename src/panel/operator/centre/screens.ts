/*
 * Registers the operator's home for the platform role and imports its code on demand.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: '',
    roles: ['platform'],
    load: () => import('./PlatformCentre').then((m) => m.PlatformCentre),
    props: ({ user }) => ({ user }),
  }),
];
