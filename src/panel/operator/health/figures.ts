import { type Figure, noFigure } from '../../../core/numbers';
import type { Tone } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { HealthReport } from './api';

export function formatBytes(bytes: Figure): string {
  if (typeof bytes !== 'number') return translate('brak danych');
  if (bytes < 2 ** 10) return `${bytes} B`;
  if (bytes < 2 ** 20) return `${(bytes / 2 ** 10).toFixed(1)} KB`;
  if (bytes < 2 ** 30) return `${(bytes / 2 ** 20).toFixed(1)} MB`;
  return `${(bytes / 2 ** 30).toFixed(2)} GB`;
}

export function formatAge(seconds: Figure): string {
  if (typeof seconds !== 'number') return noFigure;
  if (seconds < 60) return `${seconds} s`;
  if (seconds < 3600) return `${Math.round(seconds / 60)} min`;
  if (seconds < 86_400) return translate('{0} godz.', (seconds / 3600).toFixed(1));
  return translate('{0} dn.', Math.round(seconds / 86_400));
}

const longestWait = 900;
const longestSilence = 120;

const above = (figure: Figure, limit: number, tone: Tone) => ((figure ?? 0) > limit ? tone : undefined);

/** The tones of the figures that have passed their limits. */
export function alarmsOf({ outbox, deliveries, worker }: Pick<HealthReport, 'outbox' | 'deliveries' | 'worker'>) {
  return {
    oldestPending: above(outbox.oldest_pending_age_s, longestWait, 'amber'),
    deadLetter: above(outbox.dead_letter, 0, 'red'),
    oldestDue: above(deliveries.oldest_due_age_s, longestWait, 'amber'),
    failed: above(deliveries.failed, 0, 'red'),
    unknown: above(deliveries.unknown, 0, 'amber'),
    heartbeat: above(worker.age_s, longestSilence, 'red'),
  };
}
