/*
 * Gives the owner a staff card in the second organization and leaves two open invitations, one for
 * an instructor and one for the sample parent. The owner is their author, so they pass the check
 * of mayInvite.
 */
import type { Seeding } from '../../area';
import { hours, iso } from '../../clock';
import { accountOf, emailOf, secondOrganization } from '../../seed/accounts';
import type { World } from '../../world';
import { joinStaff } from './people';
import { invitationsOf } from './state';

export function seedMembers(world: World, { now }: Seeding): void {
  const second = world.platform.worlds.get(secondOrganization.id);
  // A platform without that second world gets no card, and the rest goes on.
  if (second) joinStaff(second, accountOf(world, 'owner'), 'Właściciel');
  // Counted from the moment given to the seeding.
  const expires = iso(now + hours(48));
  const common = { tenant_id: world.organization.id, author_id: accountOf(world, 'owner').id, expires };
  invitationsOf(world).push(
    { token: 'zaproszenie-prowadzacego', email: emailOf('nowa.osoba'), role: 'instructor', ...common },
    { token: 'zaproszenie-rodzica', email: emailOf('parent'), role: 'parent', ...common },
  );
}
