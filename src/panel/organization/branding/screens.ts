/*
 * Registers the branding screen for its section and maps the panel's reload to the screen's
 * onDone.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'marka',
    // The dynamic import defers loading the screen's code until load is called.
    load: () => import('./BrandStudio').then((m) => m.BrandStudio),
    props: ({ data, user, reload }) => ({ data, user, onDone: reload }),
  }),
];
