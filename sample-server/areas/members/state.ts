import type { UserRole } from '../../../src/core/session';
import { platformState } from '../../world';

interface Invitation {
  token: string;
  email: string;
  role: UserRole;
  participant_id?: string;
  expires: string;
}

export const invitationsOf = platformState<Invitation[]>(() => []);
