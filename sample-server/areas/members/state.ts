import type { UserRole } from '../../../src/core/session';
import { platformState } from '../../world';

export interface Invitation {
  token: string;
  tenant_id: string;
  email: string;
  role: UserRole;
  participant_id?: string;
  expires: string;
}

export const invitationsOf = platformState<Invitation[]>(() => []);
