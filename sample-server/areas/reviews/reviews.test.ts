/*
 * Drives the review endpoints of the sample server as a signed-in parent and a platform operator.
 * One test checks how refused content is reported; the other takes a single review through saving,
 * hiding, editing and deletion, so its requests depend on the version left by the ones before.
 */
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { signIn } from '../../testing';

const form = { rating: 5, title: '', text: 'Wszystko mam w jednym miejscu.' };

test('a refusal of the content names its field and rule', async () => {
  const parent = await signIn('parent');
  const { answer } = await parent('/me/review', { ...form, title: 'klub.pl', expected_version: 0 }, 'PUT');
  expect(answer).toMatchObject({ code: 'REVIEW_LINKS', fields: [{ field: 'title', rule: 'url' }] });
});

test('a hidden review leaves the site and stays hidden when its author edits it', async () => {
  // Both sign-ins share one app and one copy id, so the operator sees what the parent saves.
  const [app, copy] = [createApp(), crypto.randomUUID()];
  const [parent, operator] = [await signIn('parent', app, copy), await signIn('platform', app, copy)];
  const save = (expected_version: number) => parent('/me/review', { ...form, expected_version }, 'PUT');
  const newest = async (path: string) => (await operator(path)).answer.items[0];
  await save(0);
  expect((await save(0)).status).toBe(409);
  const { id } = await newest('/public/reviews');
  const path = `/platform-center/reviews/${id}`;

  expect((await parent(`${path}/hide`, { reason: 'Próba', expected_version: 1 })).status).toBe(403);
  await operator(`${path}/hide`, { reason: 'Próba', expected_version: 1 });
  // The author's version is still 1 after the hide, while the operator's count moves on: the hide
  // takes it to 2 and this edit to 3, so 2 is refused below.
  await save(1);
  expect((await newest('/public/reviews')).id).not.toBe(id);
  expect(await newest('/platform-center/reviews')).toMatchObject({ id, status: 'hidden', edited_after_hide: true });
  expect((await operator(`${path}/unhide`, { expected_version: 2 })).status).toBe(409);

  expect((await operator(path, { expected_version: 3 }, 'DELETE')).status).toBe(422);
  await operator(path, { confirm: true, expected_version: 3 }, 'DELETE');
  expect((await parent('/me/review', { expected_version: 2 }, 'DELETE')).status).toBe(404);
});
