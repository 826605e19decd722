import { accountOf } from '../../seed/accounts';
import type { World } from '../../world';

/** A manager who is held to one branch, and an instructor without the assistant. */
export function seedPolicies(world: World): void {
  const { id } = world.organization;
  const branch_ids = [world.data.branches[0]!.id];
  accountOf(world, 'enrol').policies = {
    [id]: { deny_read: ['store'], deny_write: ['finance'], branch_ids, group_ids: [], version: 2 },
  };
  accountOf(world, 'dorota.glab').policies = {
    [id]: { deny_read: ['ai'], deny_write: [], branch_ids: [], group_ids: [], version: 1 },
  };
}
