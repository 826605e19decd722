import type { Area } from '../../area';
import { legalPaths } from './paths';

export const area: Area = { paths: legalPaths };
