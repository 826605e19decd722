import type { PublishedWorkflow, StoredWorkflow, WorkflowRun } from '../../../src/panel/insight/workflows/api';
import { organizationState } from '../../world';

export const rulesOf = organizationState<StoredWorkflow[]>(() => []);
/** By the rule's id; the first is the live one. */
export const publicationsOf = organizationState<Record<string, PublishedWorkflow[]>>(() => ({}));
/** The newest first. */
export const runsOf = organizationState<WorkflowRun[]>(() => []);
