/*
 * Describes the make-up records and sends the requests about them. Families read their credits and
 * bookings together and then act on a proposal by its id; staff read the decision log. Lists may
 * be missing or null, so callers supply their own fallback.
 */
import { apiPath, apiQuestion, apiRequest } from '../../../../core/api';

export interface MakeupProposal {
  id: string;
  group_name: string;
  start: string;
  free_seats: number;
}

export interface CreditProposals {
  credit_id: string;
  participant_name: string;
  category?: string | null;
  level?: string | null;
  expires: string;
  proposals?: MakeupProposal[] | null;
}

/**
 * Undoing needs no separate booking id, since accept and undo address the same proposal.
 */
export interface MakeupBooking {
  /** Of the accepted proposal. */
  id: string;
  participant_name: string;
  group_name: string;
  start: string;
  can_undo?: boolean;
  undo_until?: string | null;
}

export interface FamilyProposals {
  credits?: CreditProposals[] | null;
  accepted?: MakeupBooking[] | null;
}

/**
 * Also keys the totals of the log and the table of labels, so a new action has to be given a label
 * there before the code compiles.
 */
export type MakeupDecisionAction = 'proposed' | 'accepted' | 'dismissed' | 'undone';

export interface MakeupDecision {
  id: string;
  participant_name: string;
  group_name: string;
  start?: string | null;
  action: MakeupDecisionAction;
  actor_name?: string | null;
  actor_role?: string | null;
  created_at: string;
  note?: string | null;
}

export interface DecisionLog {
  items?: MakeupDecision[] | null;
  /**
   * Partial, as an action may have no total.
   */
  summary?: Partial<Record<MakeupDecisionAction, number>> | null;
  open_proposals?: number;
}

export interface Dismissal {
  /**
   * True extends the dismissal from the one class to its group.
   */
  exclude_group: boolean;
}

/** A POST, since the server draws the proposals up anew at every reading. */
export function refreshProposals(): Promise<FamilyProposals> {
  return apiQuestion('/engagement/makeup/refresh', {});
}

export function acceptProposal(id: string): Promise<unknown> {
  // The id in the path says everything, so the body is empty.
  return apiRequest(apiPath`/engagement/makeup/proposals/${id}/accept`, {});
}

export function undoBooking(id: string): Promise<unknown> {
  return apiRequest(apiPath`/engagement/makeup/proposals/${id}/undo`, {});
}

export function dismissProposal(id: string, dismissal: Dismissal): Promise<unknown> {
  return apiRequest(apiPath`/engagement/makeup/proposals/${id}/dismiss`, dismissal);
}

export function loadDecisionLog(): Promise<DecisionLog> {
  return apiRequest('/engagement/makeup');
}
