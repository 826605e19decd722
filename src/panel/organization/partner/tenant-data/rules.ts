/*
 * Holds the rules the deletion and export views share: status looks, which requests are open, the
 * days a plan may use and how sizes read.
 */
import { addDays } from '../../../../core/time';
import type { StatusLook } from '../../../../ui';
import { text } from '../../../../ui/translation';
import type { TenantDeletionRequest } from './api';

export const deletionRequestStatuses: Record<string, StatusLook> = {
  requested: { label: text('Zgłoszony'), tone: 'gold' },
  scheduled: { label: text('Zaplanowany'), tone: 'green' },
  withdrawn: { label: text('Wycofany'), tone: 'muted' },
};

/**
 * Scheduled counts as open because it can still be withdrawn; only an end to all open requests
 * brings the form back.
 */
export const isOpen = ({ status }: TenantDeletionRequest) => status === 'requested' || status === 'scheduled';

/** The days for which a deletion can be planned. The server counts them in UTC. */
export function deletionDays(now: number): { min: string; max: string } {
  // toISOString is in UTC, so the local zone of the browser has no influence on the day.
  const today = new Date(now).toISOString().slice(0, 10);
  return { min: addDays(today, 1), max: addDays(today, 365) };
}

const megabyte = 1024 * 1024;

/**
 * Rounds to whole KB but never below 1, so 200 bytes read 1 KB and 1536 read 2 KB; 1572864 bytes
 * read 1.5 MB.
 */
export function exportSize(bytes: number): string {
  return bytes > megabyte ? `${(bytes / megabyte).toFixed(1)} MB` : `${Math.max(1, Math.round(bytes / 1024))} KB`;
}
