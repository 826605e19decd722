import { sessionOwner } from '../session';

/** The person and organization that something on this phone belongs to. */
export interface DeviceOwner {
  user_id: string;
  tenant_id: string;
}

export function ownerOf(user: { id?: unknown; tenant_id?: unknown } | null | undefined): DeviceOwner | null {
  return user?.id && user.tenant_id ? { user_id: String(user.id), tenant_id: String(user.tenant_id) } : null;
}

export function isSameOwner(a: Partial<DeviceOwner> | null | undefined, b: DeviceOwner | null): boolean {
  return !!a && !!b && a.user_id === b.user_id && a.tenant_id === b.tenant_id;
}

/** Whether it belongs to whoever is signed in. */
export const isOwn = ({ user_id, tenant_id }: DeviceOwner) => sessionOwner() === `${tenant_id}|${user_id}`;
