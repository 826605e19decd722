/*
 * Lets a platform operator page through the audit log and look up the consents behind an e-mail
 * address. The log is that of the world in the caller's session, and entries other than the
 * platform's own actions are cut down to id, action and time. Both routes only read.
 */
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import type { AcceptanceRecord, OperatorAuditPage } from '../../../src/panel/operator/audit/api';
import { allow, type Env } from '../../http';
import { auditOf } from '../audit/state';
import { consentHistory } from '../legal/state';

const isPlatforms = ({ action }: { action: string }) => action.startsWith('platform.');

export function platformAuditPaths(api: Hono<Env>) {
  api.get('/platform-center/audit', (call) => {
    allow(call, 'platform');
    const { q = '', only_platform, limit = 50, before } = call.req.query();
    // Sorting upwards and then reversing puts the later added of two entries with equal times
    // first, which a descending sort would not do. The log itself keeps its order, as `toSorted`
    // copies.
    const all = auditOf(call.get('world'))
      .toSorted((a, b) => a.created_at.localeCompare(b.created_at))
      .reverse();
    // Without `before`, or with an unknown id, `findIndex` gives -1 and the slice starts at 0. An
    // id at index 49 starts it at 50.
    const found = all
      .slice(all.findIndex(({ id }) => id === before) + 1)
      .filter((entry) => entry.action.includes(q.toLowerCase()) && (only_platform !== 'true' || isPlatforms(entry)));
    const items = found
      .slice(0, Number(limit))
      .map((entry) =>
        isPlatforms(entry) ? entry : { id: entry.id, action: entry.action, created_at: entry.created_at },
      );
    return call.json({
      items,
      next: found.length > items.length ? items.at(-1)?.id : null,
    } satisfies OperatorAuditPage);
  });

  api.get('/legal/admin/acceptances', (call) => {
    const user = allow(call, 'platform');
    const world = call.get('world');
    const wanted = call.req.query('email')?.toLowerCase();
    // A sample operator finds sample accounts only. An address without a match gives an empty
    // list, not an error.
    const account = world.accounts.find(({ email, synthetic }) => email === wanted && (synthetic || !user.synthetic));
    const items = (account ? consentHistory(world, account.id) : []).map((entry) => ({
      ...entry,
      document_id: /terms|age/.test(entry.consent_key) ? 'regulamin' : 'polityka-prywatnosci',
      locale: 'pl',
      channel: 'web',
    }));
    return call.json({ items } satisfies Items<AcceptanceRecord>);
  });
}
