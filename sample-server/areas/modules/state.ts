/*
 * Starts an organization with every catalogue module enabled, at version 1.
 */
import { organizationState } from '../../world';
import { catalogue } from './catalogue';

export const modulesOf = organizationState(() => ({ enabled: catalogue.map(([key]) => key), version: 1 }));
