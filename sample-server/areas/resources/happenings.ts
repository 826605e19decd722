import type { SiteSettings } from '../../../src/core/records';
import { happening } from '../../happening';

/** The organization's public page was made or changed. */
export const siteSaved = happening<SiteSettings>();
