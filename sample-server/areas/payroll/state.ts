import { organizationState } from '../../world';

/** Approved settlements as `YYYY-MM:staff id`. */
export const approvedPayOf = organizationState<string[]>(() => []);
