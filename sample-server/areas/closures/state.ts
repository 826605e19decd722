/*
 * Keeps a world's list of days off, empty at first.
 */
import type { Closure } from '../../../src/core/records';
import { organizationState } from '../../world';

export const closuresOf = organizationState<Closure[]>(() => []);
