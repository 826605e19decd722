import { apiPath, apiRequest, withQuery } from '../../../core/api';
import type { Act } from '../../../core/screen-props';
import type { ParticipantHistory } from './history';

/** One charge that a change of an enrollment touches; amounts in grosze. */
export interface BillingImpactItem {
  invoice_id: string;
  name?: string | null;
  amount: number;
  paid: number;
  action: string;
  /** The correction that will be booked. */
  reversal: number;
}

/** What cancelling an enrollment would do to its charges. */
export interface EnrollmentCancelPreview {
  billing: {
    action: string;
    items?: BillingImpactItem[] | null;
    /** A received payment is not refunded by itself: the reception gets a task. */
    review_required?: boolean;
    /** That payment. */
    kept?: number | null;
  };
  /** The organizer may keep the charges due. */
  can_retain?: boolean;
}

/** Whether unpaid charges are cancelled with the enrollment or stay due. */
export type BillingChoice = 'reverse' | 'retain';

/** The server has a default for what is left out. */
export interface Cancellation {
  reason?: string;
  billing?: BillingChoice;
}

interface GroupSeatSummary {
  free: number;
  capacity: number;
  /** How many people wait. */
  waitlist: number;
  on_waitlist: boolean;
  /** How many of them come before the participant. */
  queue_ahead: number;
}

export interface EnrollmentTransferPreview {
  preview_hash: string;
  /** With "waitlist" the participant stays in the present group and queues for the other. */
  outcome: 'transfer' | 'waitlist';
  blocked?: { message: string } | null;
  seats?: GroupSeatSummary | null;
  billing?: {
    cancellation?: { items?: BillingImpactItem[] | null } | null;
    /** Payments counted toward the new charge. */
    carried?: number | null;
    /** An earlier charge of the target group that counts against its price. */
    reopened?: number | null;
    new_invoice_amount?: number | null;
    overpayment?: number | null;
  } | null;
  to?: { price: number } | null;
}

export interface Transfer {
  group_id: string;
  confirm: true;
  preview_hash: string;
  waitlist: boolean;
  reason: string;
}

export function loadParticipantHistory(participantId: string): Promise<ParticipantHistory> {
  return apiRequest(apiPath`/participants/${participantId}/history`);
}

export function loadCancelPreview(enrollmentId: string): Promise<EnrollmentCancelPreview> {
  return apiRequest(apiPath`/enrollments/${enrollmentId}/cancel-preview`);
}

/** Also settles the charges of an enrollment that was cancelled before. */
export function cancelEnrollment(act: Act, enrollmentId: string, cancellation: Cancellation) {
  return act(apiPath`/enrollments/${enrollmentId}/cancel`, cancellation);
}

export function loadTransferPreview(enrollmentId: string, groupId: string): Promise<EnrollmentTransferPreview> {
  return apiRequest(withQuery(apiPath`/enrollments/${enrollmentId}/transfer-preview`, { group_id: groupId }));
}

export function transferEnrollment(act: Act, enrollmentId: string, transfer: Transfer) {
  return act(apiPath`/enrollments/${enrollmentId}/transfer`, transfer);
}
