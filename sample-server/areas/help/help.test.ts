/*
 * Checks votes, the editing of questions, publishing, search and links by sending requests as
 * different roles. The cases lean on the seeded data, above all on “faktura”, which starts as a
 * disabled builtin question in version 1. Each accepted change raises that version by one, so the
 * order of requests inside a test matters.
 */
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { organization } from '../../seed/accounts';
import { browser, type Send, signIn } from '../../testing';

/**
 * Everybody named here shares one app, so a change made by one person is visible to the others and
 * to the visitor.
 */
async function club(...names: string[]) {
  const app = createApp();
  return { visitor: browser(app, 'club'), people: await Promise.all(names.map((name) => signIn(name, app, 'club'))) };
}

/**
 * Reads the question from the list as the given person sees it; the result is undefined when that
 * person's list lacks it.
 */
const question = async (send: Send, id: string) =>
  (await send('/help/faq')).answer.items.find((item: { id: string }) => item.id === id);

test('a person has one vote for an article, and none for another role’s', async () => {
  const [parent, owner] = (await club('parent', 'owner')).people as [Send, Send];
  const rating = async () =>
    (await owner('/help/feedback')).answer.items.find(({ slug }: { slug: string }) => slug === 'zapis-dziecka');
  await parent('/help/zapis-dziecka/feedback', { helpful: true });
  // Taken after the first vote, so the parent is already counted as helpful. Changing the vote
  // must then move one from helpful to not_helpful, not add another.
  const before = await rating();
  await parent('/help/zapis-dziecka/feedback', { helpful: false });
  expect(await rating()).toMatchObject({ helpful: before.helpful - 1, not_helpful: before.not_helpful + 1 });
  expect((await parent('/help/import-wyciagu/feedback', { helpful: true })).status).toBe(404);
  expect((await parent('/help?audience=instructor')).status).toBe(403);
});

test('an edit makes a copy, and the ready-made text can be had back', async () => {
  const owner = await signIn('owner');
  const ready = await question(owner, 'faktura');
  await owner('/help/faq/faktura', { expected_version: 1, enabled: true }, 'PATCH');
  expect(await question(owner, 'faktura')).toMatchObject({ source: 'builtin', enabled: true });
  const edit = { answer: { pl: 'W recepcji.', en: '' } };
  // The edit above moved the question to version 2, so version 1 is out of date and the text must
  // not change.
  expect((await owner('/help/faq/faktura', { expected_version: 1, ...edit }, 'PATCH')).status).toBe(409);
  await owner('/help/faq/faktura', { expected_version: 2, ...edit }, 'PATCH');
  expect(await question(owner, 'faktura')).toMatchObject({ source: 'copy', customized: true, answer: 'W recepcji.' });
  // Version 3 is current here, so this 409 comes from the source: a copy of a ready question can't
  // be deleted.
  expect((await owner('/help/faq/faktura', { expected_version: 3 }, 'DELETE')).status).toBe(409);
  await owner('/help/faq/faktura/restore', { expected_version: 3 });
  // Restoring brings back the text only; the question stays enabled, as the first edit left it.
  expect(await question(owner, 'faktura')).toMatchObject({ customized: false, enabled: true, answer: ready.answer });
});

test('what the owner publishes is on the site, and locked for the manager', async () => {
  const { visitor, people } = await club('owner', 'manager', 'reception');
  const [owner, manager, reception] = people as [Send, Send, Send];
  const patch = async (send: Send, changes: object) => (await send('/help/faq/faktura', changes, 'PATCH')).status;
  expect(await patch(reception, { expected_version: 1, enabled: true })).toBe(403);
  expect(await patch(manager, { expected_version: 1, publish_on_site: true })).toBe(403);
  // Still version 1, because the two refused attempts changed nothing.
  expect(await patch(owner, { expected_version: 1, publish_on_site: true })).toBe(200);
  expect(await question(manager, 'faktura')).toMatchObject({ locked: true });
  // The manager sends no publish_on_site, yet is refused, because the stored question is already
  // on the site.
  expect(await patch(manager, { expected_version: 2, enabled: true })).toBe(403);
  expect((await visitor(`/public/faq/${organization.slug}?locale=en`)).answer.items).toContainEqual(
    expect.objectContaining({ question: 'Can I get an invoice?' }),
  );
});

// The phrases are what a person would type, not the title itself; other articles may be found
// beside the expected one.
test.each(['zaprosić instruktora', 'strona placówki'])(
  'a new owner who looks for “%s” is told where to begin',
  async (q) => {
    const owner = await signIn('owner');
    const { articles } = (await owner(`/help?q=${encodeURIComponent(q)}`)).answer;
    expect(articles.map(({ title }: { title: string }) => title)).toContain('Pierwsze kroki');
  },
);

test('an article does not lead a reader to a section closed to their role', async () => {
  const [manager, reception] = (await club('manager', 'reception')).people as [Send, Send];
  expect((await manager('/help/import-wyciagu')).answer.article.links).toMatchObject([{ path: '/panel/wyciagi' }]);
  // The reception may read the article, so only the link is left out, not the whole answer.
  expect((await reception('/help/import-wyciagu')).answer.article.links).toEqual([]);
});
