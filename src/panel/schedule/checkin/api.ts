/*
 * Wraps the two check-in calls to the server: one fetches a participant's current code, the other
 * submits a scanned or typed one for a class.
 */
import { apiQuestion, apiRequest, withQuery } from '../../../core/api';
import type { CheckinAnswer, CheckinCode } from '../../../core/records';

export function loadCheckinCode(participantId: string): Promise<CheckinCode> {
  return apiRequest(withQuery('/checkin/code', { participant_id: participantId }));
}

export function scanCheckinCode(occurrenceId: string, token: string): Promise<CheckinAnswer> {
  return apiQuestion('/checkin/scan', { occurrence_id: occurrenceId, token });
}
