/*
 * Offers the registration routes to the server as an area with neither seed nor listeners.
 */
import type { Area } from '../../area';
import { registrationPaths } from './paths';

export const area: Area = { paths: registrationPaths };
