import type { StaffingRequest } from '../../../src/core/records';
import { organizationState } from '../../world';

export const staffingRequestsOf = organizationState<StaffingRequest[]>(() => []);
