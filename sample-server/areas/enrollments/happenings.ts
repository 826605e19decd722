import type { Enrollment } from '../../../src/core/records';
import { happening } from '../../happening';

/** Somebody has given up a place in a group. */
export const enrollmentCancelled = happening<Enrollment>();

/** Somebody has got a place in a group. */
export const participantEnrolled = happening<Enrollment>();
