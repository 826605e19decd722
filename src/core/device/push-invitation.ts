import type { DeviceOwner } from './device-owner';

/** Where this phone keeps "1" once a person has pushes, or does not want them: the home then invites to them no more. */
export function pushInvitationKey({ tenant_id, user_id }: DeviceOwner): string {
  return `orva_push_onboarding_v1:${tenant_id}:${user_id}`;
}
