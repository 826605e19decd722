/*
 * Prepares an organization's data as a JSON file, lists the exports made so far and sends a file
 * while it is still valid. An export is a snapshot: its content is serialized when it is prepared,
 * and later downloads send that same file. Whether it is ready or expired is not stored but worked
 * out from expires_at at each request.
 */
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import { ownerRoles } from '../../../src/core/session/roles';
import type { TenantExport } from '../../../src/panel/organization/partner/tenant-data/api';
import { days, iso } from '../../clock';
import { sendFile, storedFile } from '../../files';
import { allow, body, type Call, type Env, refuse } from '../../http';
import { find, once } from '../../records';
import type { World } from '../../world';
import { audit } from '../audit/state';
import { conversationsOf } from '../messages/state';
import { exportsOf, type StoredExport } from './state';

const mostInADay = 3;

/**
 * The instant of expires_at itself already counts as expired.
 */
const isReady = ({ expires_at }: StoredExport) => Date.parse(expires_at) > Date.now();

/**
 * Messages go out as who wrote to whom and when, without their text; thread_id keeps the link to
 * the conversation.
 */
function recordsOf(world: World) {
  const { participants, groups, occurrences, enrollments, attendance, invoices } = world.data;
  const messages = conversationsOf(world).flatMap(({ id: thread_id, messages }) =>
    messages.map(({ id, sender_id, recipient_id, created_at }) => ({
      id,
      thread_id,
      sender_id,
      recipient_id,
      created_at,
    })),
  );
  return { participants, groups, occurrences, enrollments, attendance, invoices, messages };
}

function prepare(call: Call): { id: string } {
  const world = call.get('world');
  const now = Date.now();
  // A sliding window of 24 hours, not a calendar day: with exports made 1, 5 and 23 hours ago a
  // fourth is refused, and an hour later the oldest no longer counts.
  if (exportsOf(world).filter(({ created_at }) => Date.parse(created_at) > now - days(1)).length >= mostInADay) {
    refuse(429, 'EXPORT_LIMIT', 'Możesz przygotować do 3 eksportów na dobę.');
  }
  const records = recordsOf(world);
  const file = storedFile(
    'eksport.json',
    'application/json',
    JSON.stringify({ organization: world.organization, ...records }),
  );
  // The file's id is also the export's. In counts, flat() joins the lists one level deep, so 5
  // participants and 2 groups alone would give 7.
  exportsOf(world).unshift({
    id: file.id,
    file,
    created_at: iso(now),
    expires_at: iso(now + days(7)),
    size_bytes: file.content.size,
    counts: { entities: Object.values(records).flat().length },
    download_count: 0,
  });
  audit(world, call.get('user'), 'tenant_export.created', file.id);
  return { id: file.id };
}

export function exportPaths(api: Hono<Env>) {
  api.get('/tenant-export', (call) => {
    allow(call, ...ownerRoles);
    // The stored file is taken out of the answer, and the status is added in its place.
    const items = exportsOf(call.get('world')).map(({ file, ...item }) => ({
      ...item,
      status: isReady(item) ? 'ready' : 'expired',
    }));
    return call.json({ items } satisfies Items<TenantExport>);
  });

  api.post('/tenant-export', async (call) => {
    allow(call, ...ownerRoles);
    // The limit is checked inside the callback, so repeating a request_key gives neither a second
    // export nor a refusal.
    return call.json(once(call, (await body(call)).request_key, () => prepare(call)));
  });

  api.get('/tenant-export/:id', (call) => {
    const user = allow(call, ...ownerRoles);
    const item = find(exportsOf(call.get('world')), call.req.param('id'));
    // An export may have no file, as the seeded one does; it is refused like an expired one,
    // before the download is counted.
    if (!item.file || !isReady(item)) refuse(410, 'EXPORT_EXPIRED', 'Ten eksport wygasł. Przygotuj nowy.');
    item.download_count++;
    audit(call.get('world'), user, 'tenant_export.downloaded', item.id);
    return sendFile(call, item.file, 'attachment');
  });
}
