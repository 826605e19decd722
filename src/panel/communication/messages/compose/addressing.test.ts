import { expect, test } from 'vitest';
import { runHook } from '../../../../../tests/support/hook';
import type { ReplyPermission } from '../message';
import { useAddressing } from './addressing';

const group = { key: 'group', mode: 'group' as const };
const parent = { key: 'p', mode: 'direct' as const, recipient_id: 'p' };
const offered = (...options: ReplyPermission['options'] & object) => ({ allowed: true, default: 'p', options });

const run = (reply: ReplyPermission) =>
  runHook(
    ({ reply, ...writing }: { reply: ReplyPermission } & Parameters<typeof useAddressing>[1]) => {
      return useAddressing(reply, writing);
    },
    { reply },
  );

test('the proposed addressee stays when the server proposes another, and none follows one that is gone', async () => {
  const hook = await run({ allowed: false });
  expect(hook.current.option).toBeUndefined();
  await hook.draw({ reply: offered(group, parent) });
  expect(hook.current.option).toBe(parent);
  await hook.draw({ reply: { ...offered(group, parent), default: 'group' } });
  expect(hook.current.option).toBe(parent);

  await hook.draw({ reply: offered(group) });
  expect(hook.current.option).toBeUndefined();
  await hook.draw({ reply: { allowed: false } });
  await hook.draw({ reply: offered(group) });
  expect(hook.current.option).toBeUndefined();
  await hook.draw({ reply: offered(group), kept: 'group' });
  expect(hook.current.option).toBe(group);
});

test('whoever has written to the reader alone is proposed, but never over what is begun', async () => {
  const reply = { ...offered(group, parent), default: 'group' };
  const hook = await run(reply);
  for (const [writing, addressee, isNews = false] of [
    [{}, 'group'],
    [{ asker: 'gone' }, 'group'],
    [{ asker: 'p', kept: 'group' }, 'group'],
    [{ asker: 'p', hasFiles: true }, 'group'],
    [{ asker: 'p' }, 'p', true],
    [{}, 'p'],
    [{ today: 'Friday', hasFiles: true }, 'p'],
    [{ today: 'Friday' }, 'p'],
    [{ today: 'Monday' }, 'group'],
  ] as const) {
    await hook.draw({ reply, ...writing });
    expect([writing, hook.current.current, hook.current.isNews]).toEqual([writing, addressee, isNews]);
  }
});
