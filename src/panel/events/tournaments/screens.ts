/*
 * Registers the tournaments section, whose component is imported only when `load` runs.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'turnieje',
    load: () => import('./Tournaments').then((m) => m.Tournaments),
    props: ({ user, data }) => ({ user, participants: data.participants }),
  }),
];
