import { organizationState } from '../../world';

/** Whom a family pays by transfer. Empty until the organization has given it. */
export const payeeOf = organizationState(() => ({ address: '', bank_account: '' }));
