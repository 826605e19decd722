import type { StaffingRequest } from '../../../src/core/records';
import { organizationState } from '../../world';

export const staffingRequestsOf = organizationState<StaffingRequest[]>(() => []);

/** When a group's instructor was changed, and who had the group until then. */
export const leaderChangesOf = organizationState<{ group_id: string; former: string | null; at: string }[]>(() => []);
