import { apiPath, apiRequest } from '../../../core/api';
import type { Items } from '../../../core/records';
import type { UserRole } from '../../../core/session';
import type { Language } from '../../../ui/translation';
import type { SignupFlags } from '../legal/consents';

export interface OrganizationMember {
  /** The id of the person's account. */
  id: string;
  name: string;
  email: string;
  role: UserRole;
}

export interface MemberInvitation {
  email: string;
  role: UserRole;
  /** The participant whom a guardian looks after. */
  participant_id?: string;
}

export interface InvitationLink {
  message?: string;
  /** Private: whoever has it can accept the invitation. */
  url: string;
}

export interface InvitationAcceptance extends SignupFlags {
  token: string;
  name?: string;
  /** For a new account. One that exists is confirmed by the other three. */
  password?: string;
  existing_password?: string;
  otp?: string;
  recovery?: string;
  locale: Language;
}

export function loadMembers(): Promise<Items<OrganizationMember>> {
  return apiRequest('/members');
}

export function inviteMember(invitation: MemberInvitation): Promise<InvitationLink> {
  return apiRequest('/members/invite', invitation);
}

export function changeRole({ id }: OrganizationMember, role: UserRole): Promise<{ message?: string }> {
  return apiRequest(apiPath`/members/${id}/role`, { role });
}

export function deactivateMember({ id }: OrganizationMember): Promise<{ message?: string }> {
  return apiRequest(apiPath`/members/${id}/deactivate`, {});
}

export function acceptInvitation(acceptance: InvitationAcceptance): Promise<{ message?: string }> {
  return apiRequest('/public/invite/accept', acceptance);
}
