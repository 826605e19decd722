/*
 * Carries news of a new support ticket to its listeners.
 */
import type { WorkItem } from '../../../src/core/records';
import { happening } from '../../happening';

export const ticketCreated = happening<WorkItem>();
