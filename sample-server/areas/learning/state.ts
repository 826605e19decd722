import type { LearningSession } from '../../../src/core/records';
import { organizationState } from '../../world';

export const learningSessionsOf = organizationState<LearningSession[]>(() => []);
