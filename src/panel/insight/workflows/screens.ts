/*
 * Registers the workflow studio's section; its module is imported only when load runs.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'automatyzacje',
    load: () => import('./WorkflowStudio').then((m) => m.WorkflowStudio),
    props: () => ({}),
  }),
];
