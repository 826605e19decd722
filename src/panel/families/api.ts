/*
 * Holds the two requests behind cancelling an enrollment: one reads the preview of its charges,
 * the other sends the cancellation through the given `act`.
 */
import { apiPath, apiRequest } from '../../core/api';
import type { Act } from '../../core/screen-props';
import type { EnrollmentCancelPreview } from './cancel-preview';

export function loadCancelPreview(enrollmentId: string): Promise<EnrollmentCancelPreview> {
  return apiRequest(apiPath`/enrollments/${enrollmentId}/cancel-preview`);
}

export function cancelEnrollment(act: Act, enrollmentId: string) {
  return act(apiPath`/enrollments/${enrollmentId}/cancel`, {});
}
