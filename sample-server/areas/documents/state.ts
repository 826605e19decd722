import type { DocumentAcceptance } from '../../../src/core/records';
import { organizationState } from '../../world';

/** Accepted document versions, by user id. */
export const acceptancesOf = organizationState<Record<string, DocumentAcceptance[]>>(() => ({}));
