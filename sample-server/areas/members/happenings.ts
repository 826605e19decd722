import type { UserRole } from '../../../src/core/session';
import { happening } from '../../happening';
import type { Account } from '../../world';

/** Somebody has accepted an invitation to look after a child. */
export const guardianInvited = happening<{ account: Account; participant_id: string }>();

export interface RoleChange {
  account: Account;
  former?: UserRole;
  /** The new one; without it the person has lost the access. */
  role?: UserRole;
  actor: { id: string; name: string };
}

/** Somebody's role in the organization was changed or taken away. */
export const roleChanged = happening<RoleChange>();
