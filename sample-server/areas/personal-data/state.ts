import { platformState } from '../../world';

export const graceDays = 30;

/** By the account's id. A cancelled deletion keeps its version, and has no day. */
export const accountDeletionsOf = platformState<Record<string, { version: number; scheduled_for: string | null }>>(
  () => ({}),
);
