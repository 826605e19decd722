import { organizationState } from '../../world';

/** By user id. */
export const unreadMessagesOf = organizationState<Record<string, number>>(() => ({}));
