/*
 * Registers the two payment screens, each loaded by dynamic import when needed. Both pass on
 * `reload`, under different prop names; the first is limited to parents.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'platnosci',
    roles: ['parent'],
    load: () => import('./family/FamilyPayments').then((m) => m.FamilyPayments),
    props: ({ data, reload }) => ({ data, refresh: reload }),
  }),
  screen({
    section: 'rozliczenia',
    load: () => import('./centre/BillingCenter').then((m) => m.BillingCenter),
    props: ({ data, user, reload }) => ({ data, user, onDone: reload }),
  }),
];
