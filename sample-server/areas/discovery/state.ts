import { organizationState } from '../../world';

/** The groups that each account has saved, the last saved last. */
export const favoritesOf = organizationState<Record<string, string[]>>(() => ({}));
