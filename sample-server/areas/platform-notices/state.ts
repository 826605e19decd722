import type { PlatformNotice } from '../../../src/panel/operator/notices/api';
import { iso } from '../../clock';
import { platformState } from '../../world';

export interface StoredNotice extends Omit<PlatformNotice, 'state'> {
  withdrawn?: boolean;
  request_key?: string;
}

/** What the platform's operator tells everybody at the top of the panel. The newest first. */
export const platformNoticesOf = platformState<StoredNotice[]>(() => []);

export function stateOf({ withdrawn, visible_from, visible_to }: StoredNotice): string {
  const now = iso(Date.now());
  if (withdrawn) return 'withdrawn';
  if (now < visible_from) return 'scheduled';
  return now < visible_to ? 'active' : 'expired';
}
