/*
 * Registers the company profile page, imported dynamically, under the `firma` section.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'firma',
    load: () => import('./CompanyProfilePage').then((m) => m.CompanyProfilePage),
    props: () => ({}),
  }),
];
