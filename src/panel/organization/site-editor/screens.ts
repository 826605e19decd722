/*
 * Registers the section 'strona', whose editor is imported only when load is called.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'strona',
    load: () => import('./SiteEditor').then((m) => m.SiteEditor),
    props: ({ data, act, user }) => ({ data, act, user }),
  }),
];
