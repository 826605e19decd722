import { accountOf } from '../../seed/accounts';
import type { World } from '../../world';
import { unreadMessagesOf } from './state';

export function seedMessages(world: World): void {
  Object.assign(unreadMessagesOf(world), {
    [accountOf(world, 'parent').id]: 2,
    [accountOf(world, 'instructor').id]: 1,
    [accountOf(world, 'owner').id]: 4,
  });
}
