import type { ServerRecord } from '../../../src/core/records';
import { platformState } from '../../world';

interface PlatformNotice extends ServerRecord {
  title: string;
  body: string;
  severity: 'info' | 'warning' | 'critical';
  visible_to: string;
}

/** What the platform's operator tells everybody at the top of the panel. */
export const platformNoticesOf = platformState<PlatformNotice[]>(() => []);
