/*
 * Formats an instant for the partner screens, with a dash where formatStamp gives nothing.
 */
import { formatStamp } from '../../../core/time';

export function formatPartnerStamp(instant: string | null | undefined): string {
  return formatStamp(instant) || '—';
}
