/*
 * Follows one notice from publication to withdrawal and checks who sees it on the way.
 */
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { hours, iso } from '../../clock';
import { signIn } from '../../testing';

test('a notice reaches its audience inside its window, and is withdrawn once', async () => {
  // The sign-ins share one app and one copy, so that the others see what the operator writes.
  const [app, copy] = [createApp(), crypto.randomUUID()];
  const operator = await signIn('platform', app, copy);
  const path = '/platform-center/notices';
  const seenBy = async (name: string) => (await (await signIn(name, app, copy))(`${path}/active`)).answer.items;
  const window = { visible_from: iso(Date.now()), visible_to: iso(Date.now() + hours(1)) };
  await operator(path, { request_key: 'a', title: 'Prace', body: 'Dziś.', audience: 'admins', ...window });

  expect(await seenBy('parent')).toEqual([]);
  // The seeded notice that is active is for sample accounts, so the owner must see the new one
  // alone.
  const [{ id }, ...others] = await seenBy('owner');
  expect(others).toEqual([]);
  const withdraw = async (expected_version: number) =>
    (await operator(`${path}/${id}/withdraw`, { expected_version })).status;
  // The calls run in turn: the outdated version is refused, the right one withdraws, and a further
  // attempt is refused.
  expect([await withdraw(0), await withdraw(1), await withdraw(2)]).toEqual([409, 200, 409]);
  expect(await seenBy('owner')).toEqual([]);
});
