/*
 * Gives the sample accounts a consent history with old signups, a withdrawal and accepted new
 * documents, and sets two deadlines for accepting.
 */
import type { Seeding } from '../../area';
import { days, iso } from '../../clock';
import { accountOf, sampleAccounts } from '../../seed/accounts';
import type { World } from '../../world';
import { giveConsent, reacceptancesOf, withdrawConsent } from './state';

export function seedConsents(world: World, { now }: Seeding): void {
  // Counts back from now, so a negative number lies ahead: ago(-18) is in 18 days.
  const ago = (count: number) => iso(now - days(count));
  for (const [name, , role] of sampleAccounts) {
    const { id } = accountOf(world, name);
    giveConsent(world, id, role === 'owner' ? 'org_terms_dpa' : 'terms', ago(420), '2.0');
    giveConsent(world, id, 'privacy_ack', ago(420), '2.0');
    if (role === 'owner' || role === 'parent') giveConsent(world, id, 'marketing_email', ago(420), '2.0');
    // Must follow the granting above, as withdrawing a consent that is not held records nothing.
    if (role === 'parent') withdrawConsent(world, id, 'marketing_email', ago(9));
    giveConsent(world, id, 'reaccept_terms', ago(12));
    giveConsent(world, id, 'reaccept_privacy', ago(12));
  }
  // Two instructors have not seen the new documents: one still has time, the other has none.
  Object.assign(reacceptancesOf(world), {
    [accountOf(world, 'kamil.rozanski').id]: ago(-18),
    [accountOf(world, 'beata.jozwiak').id]: ago(1),
  });
}
