/*
 * Checks how versions and the audit log follow the changes of a flag, and who is refused. The
 * first test is one chain of writes in which each expected version depends on the write before it.
 */
import { expect, test } from 'vitest';
import { organization } from '../../seed/accounts';
import { signIn } from '../../testing';

const path = '/platform-center/flags';
const change = (enabled: boolean | null, expected_version: number, tenant_id: string | null = organization.id) => ({
  flag: 'sms_delivery',
  tenant_id,
  enabled,
  expected_version,
});

test('a cleared value keeps its version, and only real changes reach the log', async () => {
  const send = await signIn('platform');
  expect((await send(path, change(true, 0), 'PUT')).answer.changed).toBe(true);
  // Sending the same value again is accepted but leaves the version at 1, so the clearing below
  // sends 1 too.
  expect((await send(path, change(true, 1), 'PUT')).answer.changed).toBe(false);
  await send(path, change(null, 1), 'PUT');
  // `sms_delivery` is the last flag in the list. Setting it gave version 1 and clearing it version
  // 2.
  expect((await send(path)).answer.items.at(-1)).toMatchObject({ overrides: [], versions: { [organization.id]: 2 } });
  // Version 0 would pass if clearing had removed the record.
  expect((await send(path, change(false, 0), 'PUT')).status).toBe(409);

  const { items } = (await send('/platform-center/audit?q=flag&limit=3')).answer;
  // The accepted writes left two entries, so the third is already the newest seeded one.
  expect(items).toMatchObject([
    { detail: { enabled: null } },
    { detail: { enabled: true } },
    { detail: { scope: 'foczka' } },
  ]);
});

// The demo account is a sample one: it may not touch the global value, and a real organization is
// not found for it at all.
test.each([
  ['owner', organization.id, 403],
  ['demo', null, 403],
  ['demo', organization.id, 404],
])('%s may not set a flag for %s', async (account, tenantId, status) => {
  const send = await signIn(account);
  expect((await send(path, change(true, 0, tenantId), 'PUT')).status).toBe(status);
});
