import { deviceStorage } from '../storage';
import type { DeviceOwner } from './device-owner';

/** "1" once the person has pushes or has said "not now": nobody asks again. Else whether there was an invitation. */
export type PushInvitation = '1' | 'open' | 'none';

const keyOf = ({ tenant_id, user_id }: DeviceOwner) => `orva_push_onboarding_v1:${tenant_id}:${user_id}`;

/** How it stood when the app was last open: the home begins with the same card, so nothing moves under a finger. */
export const lastPushInvitation = (owner: DeviceOwner) => deviceStorage.get(keyOf(owner)) as PushInvitation | null;

export function keepPushInvitation(owner: DeviceOwner, found: PushInvitation): void {
  deviceStorage.set(keyOf(owner), found);
}
