/*
 * Offers the server the workflows' seed, HTTP paths and event listeners as one area.
 */
import type { Area } from '../../area';
import { workflowPaths } from './paths';
import { listenToEvents } from './runs';
import { seedWorkflows } from './seed';

export const area: Area = { seed: seedWorkflows, paths: workflowPaths, listen: listenToEvents };
