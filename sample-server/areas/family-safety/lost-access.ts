import type { World } from '../../world';
import type { RoleChange } from '../members/happenings';
import { endGuardianship } from './guardians';
import { contactsOf } from './state';

/** Whoever may no longer enter the organization looks after none of its children. */
export function endGuardianships(world: World, { account, role, actor }: RoleChange): void {
  if (role) return;
  for (const { id } of world.data.participants) {
    if (!account.participant_ids.includes(id)) continue;
    endGuardianship(world, id, account, actor);
    delete contactsOf(world)[id];
  }
}
