import type { Area } from '../../area';
import { platformNoticePaths } from './paths';

export const area: Area = { paths: platformNoticePaths };
