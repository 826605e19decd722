/*
 * Runs describeAuditDetail over a table of entries and compares the whole line, separators
 * included. Several rows leave parts out: a missing flag falls back to the resource id or a
 * general word, a null state adds nothing, and a foreign action gives "" although its detail has a
 * flag.
 */
import { expect, test } from 'vitest';
import { describeAuditDetail } from './entry';

test.each([
  [
    { action: 'platform.flag_set', detail: { flag: 'x', scope: 'global', enabled: false } },
    'x · globalnie · wyłączona',
  ],
  [{ action: 'platform.flag_cleared', resource_id: 'y', detail: { scope: 'foczka', enabled: null } }, 'y · foczka'],
  [{ action: 'platform.flag_set', detail: null }, 'flaga · —'],
  [
    { action: 'platform.notice_created', detail: { severity: 'critical', audience: 'all' } },
    'Awaria · Wszyscy użytkownicy',
  ],
  [{ action: 'platform.notice_withdrawn', detail: { audience: 'admins' } }, 'Tylko administracja'],
  [{ action: 'invoice.settled', detail: { flag: 'x', severity: 'info' } }, ''],
])('%j reads "%s"', (entry, line) => expect(describeAuditDetail(entry)).toBe(line));
