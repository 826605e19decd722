import { organizationState, platformState } from '../../world';

/** A message in somebody's inbox; made with `notify`. */
export interface Notice {
  id: string;
  user_id: string;
  title: string;
  body: string;
  category: string;
  /** The place in the panel that it leads to; null once that is gone. */
  path: string | null;
  urgent: boolean;
  created_at: string;
  read_at: string | null;
}

export interface Preferences {
  email: boolean;
  push: boolean;
  sms: boolean;
  matrix: Record<string, Record<string, boolean>>;
  quiet_start: number;
  quiet_end: number;
  urgent_bypass: boolean;
  language: 'pl' | 'en';
  language_set: boolean;
  version: number;
}

export const noticesOf = organizationState<Notice[]>(() => []);

/** By user id; who never changed them has the usual ones. */
export const preferencesOf = organizationState<Record<string, Preferences>>(() => ({}));

/** Phones registered for push, by device token. */
export const devicesOf = platformState<Record<string, { user_id: string; tenant_id: string; platform: string }>>(
  () => ({}),
);
