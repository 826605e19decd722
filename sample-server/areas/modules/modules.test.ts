/*
 * Walks one small club through switching modules off, from the refused role to the audit entry.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';

// Puts the real clock back so that faked time does not reach another test.
afterEach(() => vi.useRealTimers());

test('a module that is off takes no writes and keeps its records readable', async () => {
  const { owner, reception } = await smallClub();
  const off = { enabled: ['store'], expected_version: 1 };
  expect((await reception('/org-modules', off, 'PUT')).status).toBe(403);
  expect((await owner('/org-modules', off, 'PUT')).answer).toMatchObject({ enabled: ['store'], version: 2 });
  // The same body is stale now: it expects version 1, but the save above made it 2.
  expect((await owner('/org-modules', off, 'PUT')).answer.code).toBe('VERSION_CONFLICT');
  expect((await reception('/passes', {})).answer.code).toBe('MODULE_DISABLED');
  expect((await reception('/passes')).status).toBe(200);
  expect((await owner('/audit-log')).answer.items).toMatchObject([
    { action: 'org_modules.updated', actor: 'Joanna Świątek' },
  ]);
});
