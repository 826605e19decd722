import type { BootstrapData, Enrollment } from '../../../src/core/records';
import { happening } from '../../happening';
import type { Call } from '../../http';

/** What the panel loads at once. Waiting places are also listed apart, as the dashboard counts them. */
export type SharedData = BootstrapData & { waitlist?: Enrollment[] };

/**
 * The shared data of a call are about to be answered. A listener may put lists of its own in their places; it does not
 * change the lists that are there, which may be the organization's own.
 */
export const sharedDataGathered = happening<{ call: Call; data: SharedData }>();
