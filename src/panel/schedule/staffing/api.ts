/*
 * Makes the staffing calls: ask for a substitute, list candidates, offer the class to one, decide
 * the request, then preview and apply the change. Changes to an existing request or time range
 * send the version that was read together with its id. Proposing, deciding and archiving go
 * through apiChange, which is also handed loadStaffing and the values the change leaves behind.
 */
import { apiChange, apiPath, apiQuestion, apiRequest } from '../../../core/api';
import type {
  ClassOccurrence,
  Items,
  StaffAvailability,
  StaffingCandidate,
  StaffingData,
  StaffingPreview,
  StaffingRequest,
  StaffingStatus,
} from '../../../core/records';

export interface SubstituteNeed {
  occurrence_id: string;
  /** Of the class, as the person saw it. */
  expected_version: number;
  reason: string;
}

export type Decision = 'accept' | 'decline' | 'cancel';

/**
 * A range that is still to be added has no id or version; archiveRange needs both, so it takes the
 * loaded record instead.
 */
export type TimeRange = Omit<StaffAvailability, 'id' | 'version'>;

export function loadStaffing(): Promise<StaffingData> {
  return apiRequest('/staffing');
}

export function requestSubstitute({ id, version }: ClassOccurrence, reason: string): Promise<{ id: string }> {
  // The class's id and version go out under the longer keys of SubstituteNeed; `satisfies` makes a
  // missing or misspelt one a type error.
  return apiRequest('/staffing/requests', {
    occurrence_id: id,
    expected_version: version,
    reason,
  } satisfies SubstituteNeed);
}

export function loadCandidates({ id }: StaffingRequest): Promise<Items<StaffingCandidate>> {
  return apiRequest(apiPath`/staffing/requests/${id}/candidates`);
}

export function proposeSubstitute({ id, version }: StaffingRequest, userId: string): Promise<unknown> {
  const offer = { version, instructor_id: userId };
  // The chosen person is sent as `instructor_id` but stands on the request as `target_id`, so the
  // same id appears here under another key.
  const leaves = { status: 'offered', target_id: userId };
  return apiChange(apiPath`/staffing/requests/${id}/offer`, offer, loadStaffing, { leaves });
}

/**
 * Declining leads back to 'open' and not to an end state, so staff can propose somebody else.
 */
const decided: Record<Decision, StaffingStatus> = { accept: 'accepted', decline: 'open', cancel: 'cancelled' };

export function decideRequest({ id, version }: StaffingRequest, decision: Decision): Promise<unknown> {
  const leaves = { status: decided[decision] };
  return apiChange(apiPath`/staffing/requests/${id}/decision`, { version, decision }, loadStaffing, { leaves });
}

/** Asked for only once the person's qualifications have been checked. */
export function previewChange({ id, version }: StaffingRequest, roomId: string): Promise<StaffingPreview> {
  // An empty `roomId` goes out as null, not as an empty id.
  return apiQuestion(apiPath`/staffing/requests/${id}/preview`, {
    version,
    room_id: roomId || null,
    qualifications_reviewed: true,
  });
}

export function applyChange({ id }: StaffingPreview): Promise<unknown> {
  return apiRequest(apiPath`/staffing/previews/${id}/apply`, { confirm: true });
}

export function addRange(range: TimeRange): Promise<unknown> {
  return apiRequest('/staffing/availability', range);
}

export function archiveRange({ id, version }: StaffAvailability): Promise<unknown> {
  return apiChange(apiPath`/staffing/availability/${id}/archive`, { version }, loadStaffing, { leaves: null });
}
