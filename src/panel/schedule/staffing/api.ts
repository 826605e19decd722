import { apiPath, apiQuestion, apiRequest } from '../../../core/api';
import type {
  ClassOccurrence,
  Items,
  StaffAvailability,
  StaffingCandidate,
  StaffingData,
  StaffingPreview,
  StaffingRequest,
} from '../../../core/records';

export interface SubstituteNeed {
  occurrence_id: string;
  /** Of the class, as the person saw it. */
  expected_version: number;
  reason: string;
}

export type Decision = 'accept' | 'decline' | 'cancel';

export type TimeRange = Omit<StaffAvailability, 'id' | 'version'>;

export function loadStaffing(): Promise<StaffingData> {
  return apiRequest('/staffing');
}

export function requestSubstitute({ id, version }: ClassOccurrence, reason: string): Promise<{ id: string }> {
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
  return apiRequest(apiPath`/staffing/requests/${id}/offer`, { version, instructor_id: userId });
}

export function decideRequest({ id, version }: StaffingRequest, decision: Decision): Promise<unknown> {
  return apiRequest(apiPath`/staffing/requests/${id}/decision`, { version, decision });
}

/** Asked for only once the person's qualifications have been checked. */
export function previewChange({ id, version }: StaffingRequest, roomId: string): Promise<StaffingPreview> {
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
  return apiRequest(apiPath`/staffing/availability/${id}/archive`, { version });
}
