/*
 * Checks `useCreation` against a small server in memory that stores a record and may then lose its
 * answer. Each test opens an editor of its own, because the hook remembers its unanswered tries
 * for as long as it is open. `stored` shows what the server holds, whatever the editor was told.
 */
import { expect, test } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { ApiError } from '../api';
import { useCreation } from './creation';

interface Goal {
  child: string;
  text: string;
  request_key: string;
}

/** An editor over a server that makes one record for each key, and loses its answers while it is silent. */
async function openEditor() {
  const server = { goals: new Map<string, Goal>(), isSilent: false, changes: 0 };
  const { goals } = server;
  // Called after the record is stored, so a silent server has done the work although the caller
  // sees a failure.
  const answer = (key: string) => {
    if (server.isSilent) throw new ApiError('Awaria', { status: 502 });
    return key;
  };
  const editor = await runHook(
    () =>
      useCreation({
        ownerOf: ({ child }: Goal) => child,
        create: async (goal) => {
          // A repeat under a known key leaves the first record as it was, even if the new text
          // differs.
          if (!goals.has(goal.request_key)) goals.set(goal.request_key, goal);
          return answer(goal.request_key);
        },
        update: async (goal, key) => {
          server.changes++;
          goals.set(key, goal);
          return answer(key);
        },
      }),
    undefined,
  );
  const save = (child: string, text: string) => editor.current({ child, text, request_key: 'first' });
  const stored = () => [...goals.values()].map(({ child, text }) => `${child}: ${text}`);
  return { server, save, stored };
}

test('what was typed after a lost answer follows as a change, however often the answer is lost', async () => {
  const { server, save, stored } = await openEditor();
  server.isSilent = true;
  await expect(save('Ala', 'A')).rejects.toThrow('Awaria');
  await expect(save('Ala', 'B')).rejects.toThrow('Awaria');
  server.isSilent = false;
  // The server still holds A, but the lost try with B differs from this draft, so `update` follows
  // and writes A again.
  await save('Ala', 'A');
  expect(stored()).toEqual(['Ala: A']);
  await save('Ala', 'C');
  expect(stored()).toEqual(['Ala: C']);
});

test('a plain repeat changes nothing', async () => {
  const { server, save, stored } = await openEditor();
  server.isSilent = true;
  await expect(save('Ala', 'A')).rejects.toThrow('Awaria');
  server.isSilent = false;
  await save('Ala', 'A');
  // The one unanswered try has the same content as this draft, so `create` is enough and `update`
  // is never called.
  expect([stored(), server.changes]).toEqual([['Ala: A'], 0]);
});

test('for another owner the record is created anew, once', async () => {
  const { server, save, stored } = await openEditor();
  server.isSilent = true;
  await expect(save('Ala', 'A')).rejects.toThrow('Awaria');
  // The first unanswered try belongs to another owner, so the draft gets a key made for "Olek"
  // instead of "first".
  await expect(save('Olek', 'A')).rejects.toThrow('Awaria');
  server.isSilent = false;
  // The same key finds the record with A from the lost try, and `update` then brings it to B; a
  // new key here would leave a third record.
  await save('Olek', 'B');
  expect(stored()).toEqual(['Ala: A', 'Olek: B']);
});
