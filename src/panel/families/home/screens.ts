/*
 * Declares the home screen for parents, with its component behind a dynamic import.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: '',
    roles: ['parent'],
    load: () => import('./FamilyHome').then((m) => m.FamilyHome),
    props: ({ data, user, edit, act }) => ({ data, user, edit, act }),
  }),
];
