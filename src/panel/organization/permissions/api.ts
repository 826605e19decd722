import { apiChange, apiPath, apiRequest } from '../../../core/api';
import type { AccessArea, AccessPolicy } from '../../../core/session';

export interface StaffMember {
  user_id: string;
  name: string;
  role: string;
  /** None while the member has the role's defaults. */
  policy?: Partial<AccessPolicy> | null;
}

interface Named {
  id: string;
  name: string;
}

export interface Permissions {
  members: StaffMember[];
  /** The areas that can be closed, in display order. */
  modules: AccessArea[];
  branches: Named[];
  groups: Named[];
}

export type Limits = Omit<AccessPolicy, 'version'>;

/** Whether the person sees only some branches or groups. */
export const isScoped = (policy?: Partial<Limits> | null) =>
  !!(policy?.branch_ids?.length || policy?.group_ids?.length);

export interface PolicyChange extends Limits {
  user_id: string;
  name: string;
  /** 0 for a member without a policy. */
  expected_version: number;
}

export function loadPermissions(): Promise<Permissions> {
  return apiRequest('/permissions');
}

export function savePolicy({ user_id, name, policy }: StaffMember, limits: Limits): Promise<unknown> {
  const change: PolicyChange = { user_id, name, ...policy, ...limits, expected_version: policy?.version ?? 0 };
  const load = async () => (await loadPermissions()).members.find((member) => member.user_id === user_id)?.policy;
  return apiChange(apiPath`/permissions/${user_id}`, change, load, { leaves: limits });
}
