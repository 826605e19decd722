import { platformState } from '../../world';

interface SecurityEvent {
  user_id: string;
  action: string;
  created_at: string;
  by_you: boolean;
}

export const securityEventsOf = platformState<SecurityEvent[]>(() => []);

/** Links for a new password, by token. */
export const resetsOf = platformState<Record<string, { user_id: string; until: number }>>(() => ({}));

/** Until when the set-up of a second factor may be confirmed, by account. */
export const mfaSetupsOf = platformState<Record<string, number>>(() => ({}));
