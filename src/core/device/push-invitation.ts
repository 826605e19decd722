import { deviceStorage } from '../storage';
import type { DeviceOwner } from './device-owner';

/** "1" for good, once the person has pushes or does not want them; else whether there was something to invite to. */
export type PushInvitation = '1' | 'open' | 'none';

const keyOf = ({ tenant_id, user_id }: DeviceOwner) => `orva_push_onboarding_v1:${tenant_id}:${user_id}`;

/** How it stood at the last look, on any run: the home begins as it was left. */
export const lastPushInvitation = (owner: DeviceOwner) => deviceStorage.get(keyOf(owner)) as PushInvitation | null;

export function keepPushInvitation(owner: DeviceOwner, found: PushInvitation): void {
  deviceStorage.set(keyOf(owner), found);
}
