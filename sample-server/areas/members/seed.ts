import type { Seeding } from '../../area';
import { hours, iso } from '../../clock';
import { emailOf } from '../../seed/accounts';
import type { World } from '../../world';
import { invitationsOf } from './state';

export function seedInvitations(world: World, { now }: Seeding): void {
  const expires = iso(now + hours(48));
  const tenant_id = world.organization.id;
  invitationsOf(world).push(
    { token: 'zaproszenie-prowadzacego', email: emailOf('nowa.osoba'), role: 'instructor', tenant_id, expires },
    { token: 'zaproszenie-rodzica', email: emailOf('parent'), role: 'parent', tenant_id, expires },
  );
}
