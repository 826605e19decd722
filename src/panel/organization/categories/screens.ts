/*
 * Registers the catalog screen, whose component is imported only when load is called.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'katalog',
    load: () => import('./CategoryCatalog').then((m) => m.CategoryCatalog),
    props: ({ reload }) => ({ onDone: reload }),
  }),
];
