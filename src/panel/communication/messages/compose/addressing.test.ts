import { expect, test } from 'vitest';
import { runHook } from '../../../../../tests/support/hook';
import type { ReplyPermission } from '../message';
import { useAddressing } from './addressing';

const group = { key: 'group', mode: 'group' as const };
const parent = { key: 'p', mode: 'direct' as const, recipient_id: 'p' };
const offered = (...options: ReplyPermission['options'] & object) => ({ allowed: true, default: 'p', options });

test('the proposed addressee stays when the server proposes another, and none follows one that is gone', async () => {
  const hook = await runHook(useAddressing, { allowed: false } as ReplyPermission);
  expect(hook.current.option).toBeUndefined();
  await hook.draw(offered(group, parent));
  expect(hook.current.option).toBe(parent);
  await hook.draw({ ...offered(group, parent), default: 'group' });
  expect(hook.current.option).toBe(parent);

  await hook.draw(offered(group));
  expect(hook.current.option).toBeUndefined();
  await hook.draw({ allowed: false });
  await hook.draw(offered(group));
  expect(hook.current.option).toBeUndefined();
  await hook.step(() => hook.current.choose('group'));
  expect(hook.current.option).toBe(group);
});
