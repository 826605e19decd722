import type { UserRole } from '../../../src/core/session';
import { platformState, type World } from '../../world';

export interface Invitation {
  token: string;
  tenant_id: string;
  /** Who has made it. It is worth what this person is when it is accepted. */
  author_id: string;
  email: string;
  role: UserRole;
  participant_id?: string;
  expires: string;
}

export const invitationsOf = platformState<Invitation[]>(() => []);

/** Ends the open invitations of an address to this organization, or only those to look after one child. */
export function withdrawInvitations(world: World, address: string, childId?: string): void {
  const invitations = invitationsOf(world);
  const isMeant = ({ tenant_id, email, participant_id }: Invitation) =>
    tenant_id === world.organization.id && email === address && (!childId || participant_id === childId);
  invitations.splice(0, invitations.length, ...invitations.filter((one) => !isMeant(one)));
}
