/*
 * Drives the category routes as the owner of a small club and checks both the answers and the
 * stored world. The helpers return the answer of a call whether it succeeded or was refused, so a
 * test can read a category or an error code from the same value.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Category } from '../../../src/core/records';
import { smallClub } from '../../small-club';

// A fake clock set during one test must not reach the next.
afterEach(() => vi.useRealTimers());

/**
 * The slug is numbered by the categories stored so far, which keeps added ones apart. An edit
 * sends the whole category as the test holds it, including its version.
 */
async function club() {
  const { world, owner } = await smallClub();
  const look = { color: '#7164D8', icon: 'Layers3', image: 'sport', order: 0, enabled: true };
  const add = async (name: string, values: object = {}) =>
    (await owner('/catalog/categories', { ...look, name, slug: `adres-${world.data.categories.length}`, ...values }))
      .answer;
  const edit = async (category: Category, values: object) =>
    (await owner(`/catalog/categories/${category.id}`, { ...category, ...values }, 'PATCH')).answer;
  return { world, owner, add, edit };
}

test('a renamed category keeps its offers and its former name, and passes its switch down', async () => {
  const { world, owner, add, edit } = await club();
  const dance = await add('Taniec');
  await add('Balet', { parent_id: dance.id });
  await edit(dance, { name: 'Scena', enabled: false });
  // The child keeps its own switch on while the parent's switch turns it off in effect.
  expect((await owner('/catalog')).answer.items).toMatchObject([
    { aliases: ['Taniec'], used: 1 },
    { path: ['Scena', 'Balet'], enabled: true, effective_enabled: false },
  ]);
  expect(world.data.groups[0]?.category).toBe('Scena');
  // The test still holds version 1 of a category now at version 2. The next line shows that a
  // former name stays taken, whatever its case or leading space.
  expect((await edit(dance, {})).code).toBe('VERSION_CONFLICT');
  expect((await add('Ruch', { aliases: [' TANIEC'] })).code).toBe('ALIAS_TAKEN');
  expect((await owner(`/catalog/categories/${dance.id}/history`)).answer.items).toMatchObject([
    { version: 2 },
    { version: 1 },
  ]);
});

test('the tree has four levels and no circle', async () => {
  const { world, add, edit } = await club();
  const chain: Category[] = [];
  for (const name of ['Raz', 'Dwa', 'Trzy', 'Cztery']) chain.push(await add(name, { parent_id: chain.at(-1)?.id }));
  const other = await add('Obok');
  const before = structuredClone(world.data.categories);
  // In turn: a fifth level, a chain of four moved below another root, and a parent placed under
  // its own child.
  for (const refusal of [
    await add('Pięć', { parent_id: chain[3]!.id }),
    await edit(chain[0]!, { parent_id: other.id }),
    await edit(chain[0]!, { parent_id: chain[1]!.id }),
  ]) {
    expect(refusal.fields).toMatchObject([{ field: 'parent_id' }]);
  }
  expect(world.data.categories).toEqual(before);
});

test('the starter is applied as it was previewed, keeps what is there and adds nothing twice', async () => {
  const { world, owner, add } = await club();
  const preview = async () => (await owner('/catalog/starter')).answer;
  const apply = async ({ fingerprint }: { fingerprint: string }) =>
    (await owner('/catalog/starter/apply', { fingerprint, confirm: true, organize_existing: true })).answer;
  // Taken before the new category is added, so its fingerprint no longer fits the list.
  const outdated = await preview();
  const swimming = await add('Pływanie', { aliases: ['futbol'] });
  expect((await apply(outdated)).code).toBe('PREVIEW_CHANGED');

  // Swimming exists already, so one fewer is created and that one is updated. It holds "futbol",
  // which football therefore cannot take.
  expect(await apply(await preview())).toEqual({ created: outdated.total - 1, updated: 1, skipped: ['futbol'] });
  expect(world.data.categories.find(({ id }) => id === swimming.id)).toMatchObject({
    path: ['Sport', 'Pływanie'],
    aliases: ['futbol', 'basen', 'swimming'],
  });
  // The skipped alias is reported again on a second run, so the counts alone are compared.
  expect(await apply(await preview())).toMatchObject({ created: 0, updated: 0 });
});
