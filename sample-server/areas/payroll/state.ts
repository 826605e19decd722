import type { PayrollRow } from '../../../src/core/records';
import { organizationState } from '../../world';

/** The settlements as they were approved, by month. */
export const approvedPayOf = organizationState<Record<string, PayrollRow[]>>(() => ({}));
