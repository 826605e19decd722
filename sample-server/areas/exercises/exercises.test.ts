/*
 * Checks the exercise library through requests made as an instructor, an admin and a parent. The
 * tests share one app, and where two people take part they sign in with the same random `copy`.
 * The path runs from the built-in drills through searching, own versions and archiving to homework
 * that reaches the families.
 */
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { signIn } from '../../testing';
import { builtinDrills } from './builtin';
import { contentOf } from './content';
import { ownExerciseId } from './seed';

const app = createApp();
const drill = 'taniec.warmup.echo-rytmiczne';
const idsOf = ({ items }: { items: { id: string }[] }) => items.map(({ id }) => id);

test('an own version of any built-in drill can be saved unchanged', () => {
  // Ties the limits in `contentOf` to the library: a built-in drill that exceeded one could be
  // copied but not saved. The id is left out, as it is no part of the content, and names the drill
  // if the check fails.
  for (const { id, ...content } of builtinDrills) expect(contentOf(content), id).toMatchObject(content);
});

test('filters narrow the search together, and favourites are each person’s own', async () => {
  const copy = crypto.randomUUID();
  const [instructor, admin] = [await signIn('instructor', app, copy), await signIn('admin', app, copy)];
  // The searched word is in capitals and without Polish letters, and still has to find its drill.
  const { answer } = await instructor('/exercises?discipline=taniec&phase=warmup&age=4&family_safe=1&q=ZAMROZONY');
  expect(idsOf(answer)).toEqual(['taniec.warmup.zamrozony-taniec']);
  expect((await instructor('/exercises?discipline=pilka-nozna&page=2')).answer).toMatchObject({ total: 36, pages: 2 });

  await admin(`/exercises/${drill}/favorite`, undefined, 'PUT');
  expect(idsOf((await admin('/exercises?favorites=1')).answer)).toEqual([drill]);
  // The admin's favourite must not show for the instructor, who reads the same drill.
  expect((await instructor(`/exercises/${drill}`)).answer.favorite).toBe(false);
});

test('an own version is edited by its version, and once archived is found by id alone', async () => {
  const instructor = await signIn('instructor', app);
  const { answer: copy } = await instructor(`/exercises/${drill}/fork`, {});
  const path = `/exercises/${copy.id}`;
  expect(copy).toMatchObject({ builtin_id: drill, source: 'custom', editable: true });
  expect((await instructor(`/exercises/${drill}`)).answer.forks).toEqual([{ id: copy.id, title: copy.title }]);

  // Sends back the version that was read with the copy; the answer then has version 2.
  expect((await instructor(path, { ...copy, intensity: 5 }, 'PATCH')).answer).toMatchObject({
    version: 2,
    intensity: 5,
  });
  // Version 1 is out of date after the edit, so the archiving is refused until the current one is
  // sent.
  expect((await instructor(`${path}/archive`, { version: 1 })).status).toBe(409);
  await instructor(`${path}/archive`, { version: 2 });
  expect(idsOf((await instructor('/exercises?source=custom')).answer)).not.toContain(copy.id);
  // Homework and other links may still hold the id, so an archived exercise can be read by it. An
  // unknown id is passed over without an error.
  expect(idsOf((await instructor(`/exercises?ids=${copy.id},unknown`)).answer)).toEqual([copy.id]);
  // Neither a built-in drill nor this prepared exercise may be archived by the instructor.
  for (const id of [drill, ownExerciseId('winda')]) {
    expect((await instructor(`/exercises/${id}/archive`, { version: 1 })).status).toBe(403);
  }
});

test('homework reaches the group’s families once for each key, and only when it is safe at home', async () => {
  const copy = crypto.randomUUID();
  const [instructor, parent] = [await signIn('instructor', app, copy), await signIn('parent', app, copy)];
  const { groups } = (await instructor('/bootstrap')).answer;
  const { id: group_id } = groups.find(({ name }: { name: string }) => name === 'Taniec współczesny');
  const share = { group_id, note: 'Powodzenia', lang: 'pl', request_key: 'first' };
  // Read before sharing, since the family may have homework already.
  const before = idsOf((await parent('/exercises/shared')).answer);

  const { answer: sent } = await instructor(`/exercises/${drill}/share`, share);
  expect(sent.deduplicated).toBe(false);
  // The same `request_key` gives the first answer again, marked as a repeat, and the list below
  // grows by one only.
  expect((await instructor(`/exercises/${drill}/share`, share)).answer).toEqual({ ...sent, deduplicated: true });
  expect((await instructor(`/exercises/${ownExerciseId('most')}/share`, share)).status).toBe(409);
  expect(idsOf((await parent('/exercises/shared')).answer)).toEqual([drill, ...before]);
  expect((await parent('/message-center')).answer.threads[0].subject).toBe('Ćwiczenie domowe: Rytmiczne echo');
});
