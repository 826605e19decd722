/*
 * Offers the audit log as the section "dziennik", its code imported only on load.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'dziennik',
    load: () => import('./AuditLog').then((m) => m.AuditLog),
    props: () => ({}),
  }),
];
