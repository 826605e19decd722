import { organizationState } from '../../world';

/** Whom a family pays by transfer. Empty until the organization has given it. */
export const payeeOf = organizationState(() => ({ address: '', bank_account: '' }));

/** Money received for what was called off, which waits to be returned or credited: grosze by the participant's id. */
export const heldPaymentsOf = organizationState<Record<string, number>>(() => ({}));
