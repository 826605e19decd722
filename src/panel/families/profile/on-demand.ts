/*
 * Wraps the participant profile as a lazy dialog whose module arrives through a dynamic import.
 */
import { lazyDialog } from '../../../ui';

export const ParticipantProfile = lazyDialog(() => import('./ParticipantProfile').then((m) => m.ParticipantProfile));
