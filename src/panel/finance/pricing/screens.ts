/*
 * Registers the `cennik` section for staff roles; its component is imported once `load` runs.
 */
import { screen } from '../../../core/sections';
import { staffRoles } from '../../../core/session';

export default [
  screen({
    section: 'cennik',
    roles: staffRoles,
    load: () => import('./PricingAndFees').then((m) => m.PricingAndFees),
    props: ({ user, data, reload }) => ({ user, data, onDone: reload }),
  }),
];
