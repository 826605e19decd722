/*
 * Holds passes and pass products per organization, both empty at first.
 */
import type { Pass, PassProduct } from '../../../src/core/records';
import { organizationState } from '../../world';

export const passesOf = organizationState<Pass[]>(() => []);
export const passProductsOf = organizationState<PassProduct[]>(() => []);
