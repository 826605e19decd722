import type { Page } from '@playwright/test';
import { signInAs } from '../support/organization';

/** Takes an area of the club's records away from the manager, and tells who that is. */
export async function closeToManager(page: Page, area: string): Promise<{ name: string }> {
  const post = await signInAs(page, { email: 'owner@przyklad.test', password: 'orvano-przyklad' });
  const { members } = await (await page.request.get('/api/v1/permissions')).json();
  const manager = members.find(({ role }: { role: string }) => role === 'manager');
  const policy = { deny_read: [area], deny_write: [], branch_ids: [], group_ids: [] };
  await post(`/permissions/${manager.user_id}`, { ...policy, expected_version: manager.policy?.version ?? 0 });
  return manager;
}
