import type { MakeupDecision } from '../../../src/panel/families/engagement/proposals/api';
import type { NewCampaign } from '../../../src/panel/families/engagement/renewals/api';
import { organizationState } from '../../world';

export interface Campaign extends Omit<NewCampaign, 'request_key'> {
  id: string;
  version: number;
  status: 'active' | 'closed';
}

/** Its status is not kept: it follows from the answer, the place in the target group and the deadline. */
export interface Offer {
  id: string;
  version: number;
  campaign_id: string;
  participant_id: string;
  answer?: 'accepted' | 'declined';
  reason?: string;
  last_reminded_at?: string;
}

export interface Proposal {
  id: string;
  credit_id: string;
  occurrence_id: string;
  /** "lapsed": the class or the credit went before anybody decided. */
  status: MakeupDecision['action'] | 'lapsed';
}

/** What the office has done about one participant's absences from one group. */
export interface FollowUp {
  task_id?: string;
  handled?: { last_absence_at: string; by_name: string; note: string };
}

/** The newest first. */
export const campaignsOf = organizationState<Campaign[]>(() => []);
export const offersOf = organizationState<Offer[]>(() => []);

export const proposalsOf = organizationState<Proposal[]>(() => []);
export const decisionsOf = organizationState<(MakeupDecision & { participant_id: string })[]>(() => []);
/** The groups that a family does not want proposed for a child. */
export const exclusionsOf = organizationState<{ participant_id: string; group_id: string }[]>(() => []);

/** By the key of the signal. */
export const followUpsOf = organizationState<Record<string, FollowUp>>(() => ({}));
