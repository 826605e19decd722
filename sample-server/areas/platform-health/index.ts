/*
 * Answers the operator's health page with a report built anew for each call. Uptime, memory and
 * the Node version are read from the running process, while the remaining figures are constants.
 */
import type { HealthReport } from '../../../src/panel/operator/health/api';
import type { Area } from '../../area';
import { iso } from '../../clock';
import { allow } from '../../http';

/** The process is the sample server's own. It has no database and no queues: theirs are the figures of a quiet day. */
function report(isSample: boolean): HealthReport {
  // One reading of the clock serves both times, so the worker's last beat lies exactly 8 seconds
  // before the report, in step with its `age_s`.
  const now = Date.now();
  const { rss, heapUsed, heapTotal } = process.memoryUsage();
  return {
    generated_at: iso(now),
    scope: isSample ? 'synthetic_only' : 'all',
    attention: { total: 0, outbox_dead: 0, deliveries_failed: 0, deliveries_unknown: 0 },
    process: {
      uptime_s: Math.round(process.uptime()),
      app_version: '2.14.0',
      node: process.version,
      memory: { rss_bytes: rss, heap_used_bytes: heapUsed, heap_total_bytes: heapTotal },
    },
    database: {
      file_bytes: 432_013_312,
      wal_bytes: 4_128_272,
      logical_bytes: 419_840_000,
      free_bytes: 12_173_312,
      journal_mode: 'wal',
    },
    outbox: { oldest_pending_age_s: 4, dead_letter: 0, by_status: { pending: 3, processing: 1, completed: 48_211 } },
    deliveries: {
      oldest_due_age_s: 1080,
      failed: 0,
      unknown: 0,
      by_status: { queued: 12, retry: 2, accepted: 31_540, skipped: 418 },
    },
    worker: isSample ? { available: false } : { available: true, last_beat_at: iso(now - 8000), age_s: 8 },
  };
}

export const area: Area = {
  paths(api) {
    // `allow` returns the user it has checked, and `!!` turns a missing mark into false.
    api.get('/platform-center/health', (call) => call.json(report(!!allow(call, 'platform').synthetic)));
  },
};
