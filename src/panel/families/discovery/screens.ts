/*
 * Registers the discovery section for parents, importing its component when `load` is called.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'odkrywaj',
    roles: ['parent'],
    load: () => import('./FamilyDiscovery').then((m) => m.FamilyDiscovery),
    props: ({ data, act }) => ({ data, act }),
  }),
];
