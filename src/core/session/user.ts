import type { UserRole } from './roles';

/** The areas that an access policy can close for a member of the staff. */
export type AccessArea =
  | 'participants'
  | 'schedule'
  | 'finance'
  | 'staff'
  | 'store'
  | 'workflows'
  | 'documents'
  | 'learning'
  | 'messages'
  | 'reports'
  | 'sites'
  | 'ai'
  | 'catalog'
  | 'settings'
  | 'operations'
  | 'crm';

/** What an organization takes away from one member's role. Without branches and groups the role's scope holds. */
export interface AccessPolicy {
  deny_read: AccessArea[];
  deny_write: AccessArea[];
  branch_ids: string[];
  group_ids: string[];
  version: number;
}

/** One organization that the person belongs to. */
interface Membership {
  tenant_id: string;
  /** The organization's name. */
  name: string;
  role: UserRole;
}

/** The signed-in person, as GET /me answers. */
export interface SessionUser {
  id: string;
  tenant_id: string;
  tenant_name: string;
  role: UserRole;
  name: string;
  email: string;
  mfa_enrollment_required?: boolean;
  /** An account of a sample organization. */
  synthetic?: boolean;
  access_policy?: AccessPolicy | null;
  memberships?: Membership[];
  csrf?: string;
}

export function canRead(user: SessionUser, area: AccessArea): boolean {
  return !user.access_policy?.deny_read?.includes(area);
}

export function canWrite(user: SessionUser, area: AccessArea): boolean {
  return canRead(user, area) && !user.access_policy?.deny_write?.includes(area);
}
