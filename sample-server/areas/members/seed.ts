import type { Seeding } from '../../area';
import { hours, iso } from '../../clock';
import { accountOf, emailOf, secondOrganization } from '../../seed/accounts';
import type { World } from '../../world';
import { joinStaff } from './people';
import { invitationsOf } from './state';

export function seedMembers(world: World, { now }: Seeding): void {
  const second = world.platform.worlds.get(secondOrganization.id);
  if (second) joinStaff(second, accountOf(world, 'owner'), 'Właściciel');
  const expires = iso(now + hours(48));
  const tenant_id = world.organization.id;
  invitationsOf(world).push(
    { token: 'zaproszenie-prowadzacego', email: emailOf('nowa.osoba'), role: 'instructor', tenant_id, expires },
    { token: 'zaproszenie-rodzica', email: emailOf('parent'), role: 'parent', tenant_id, expires },
  );
}
