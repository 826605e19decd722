import { ApiError, apiPath, apiRequest, isAnswerLost, isGone, offlineError, withQuery } from '../../../core/api';
import { inTime } from '../../../core/api/in-time';
import type { Enrollment } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { sessionMemory } from '../../../core/session';
import { text } from '../../../ui/translation';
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

type Place = Pick<Enrollment, 'id' | 'participant_id'>;

const ended = () => new ApiError(text('Ten zapis jest już zakończony.'), { status: 409, code: 'ENROLLMENT_ENDED' });

/** The place as it has ended; undefined while it is held, and where only the server can say: the child may be archived. */
async function loadEnded({ id, participant_id }: Place) {
  const history = await loadParticipantHistory(participant_id).catch((failure: unknown) => {
    if (!isGone(failure)) throw failure;
  });
  return history?.enrollments?.find((one) => one.id === id && one.status !== 'active');
}

/** What cancelling would do to a place that is still held. Whether it is, the press asks once more. */
export async function prepareCancellation(place: Place): Promise<EnrollmentCancelPreview> {
  const looking = inTime(loadEnded(place)).catch(() => undefined);
  const preview = await loadCancelPreview(place.id);
  if (await looking) throw ended();
  return preview;
}

/** The last cancellation of each place that was sent from here. */
const sent = sessionMemory(() => new Map<string, { words: string; answer: Promise<unknown> }>());

/**
 * Only for a place that is still held: the server takes the cancellation of an ended one for its settlement, and would
 * cancel a charge that the manager has left to be paid.
 */
export function cancelEnrollment(act: Act, place: Place, cancellation: Cancellation) {
  const path = apiPath`/enrollments/${place.id}/cancel`;
  return act(path, cancellation, 'POST', async () => {
    const memory = sent();
    const words = JSON.stringify(cancellation);
    const earlier = memory.get(place.id);
    // Whoever has left the question while this was under way may have opened it again. A refused one has ended nothing.
    // Also true when nothing was sent: then there are no earlier words to match below.
    const mayBeOwn = await inTime(Promise.resolve(earlier?.answer)).then(() => true, isAnswerLost);
    const end = await loadEnded(place);
    // Whoever has signed in meanwhile cancels nothing.
    if (memory !== sent()) throw offlineError(true);
    if (!end) {
      const answer = apiRequest<{ message?: string }>(path, cancellation);
      memory.set(place.id, { words, answer });
      return answer;
    }
    const isAsWished = !end.transferred_to && !!end.settlement === (cancellation.billing === 'retain');
    if (!mayBeOwn || earlier?.words !== words || !isAsWished) throw ended();
    // It is this person's own, and the answer was lost.
    return {};
  });
}

/** Cancels the charges that an ended place has left open. */
export function settleEnrollment(act: Act, enrollmentId: string, settlement: Cancellation) {
  return act(apiPath`/enrollments/${enrollmentId}/cancel`, settlement);
}

export function loadTransferPreview(enrollmentId: string, groupId: string): Promise<EnrollmentTransferPreview> {
  return apiRequest(withQuery(apiPath`/enrollments/${enrollmentId}/transfer-preview`, { group_id: groupId }));
}

export function transferEnrollment(act: Act, enrollmentId: string, transfer: Transfer) {
  return act(apiPath`/enrollments/${enrollmentId}/transfer`, transfer);
}
