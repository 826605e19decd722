import { screen } from '../../../core/sections';
import { staffRoles } from '../../../core/session';

export default [
  screen({
    section: 'platnosci',
    roles: ['parent'],
    load: () => import('./family/FamilyPayments').then((m) => m.FamilyPayments),
    props: ({ data, reload }) => ({ data, refresh: reload }),
  }),
  screen({
    section: 'rozliczenia',
    roles: staffRoles,
    load: () => import('./centre/BillingCenter').then((m) => m.BillingCenter),
    props: ({ data, user, reload }) => ({ data, user, onDone: reload }),
  }),
];
