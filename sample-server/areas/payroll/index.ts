/*
 * Hands the payroll paths to the server as one area.
 */
import type { Area } from '../../area';
import { payrollPaths } from './paths';

export const area: Area = { paths: payrollPaths };
